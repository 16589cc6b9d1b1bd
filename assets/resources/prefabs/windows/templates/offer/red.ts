import { definePrefab } from '@quorvane/stage';
import { offerWindow } from '../../../../../kit/windows/eventWindow';

export default definePrefab(() => offerWindow('red'));
