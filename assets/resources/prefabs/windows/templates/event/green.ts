import { definePrefab } from '@quorvane/stage';
import { eventWindow } from '#assets/kit/windows/eventWindow';

export default definePrefab(() => eventWindow('green'));
