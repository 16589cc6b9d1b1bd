import { definePrefab } from '@quorvane/stage';
import { offerWindow } from '#assets/kit/windows/eventWindow';

export default definePrefab(() => offerWindow('orange'));
