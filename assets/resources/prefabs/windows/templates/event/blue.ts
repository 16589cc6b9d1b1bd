import { definePrefab } from '@quorvane/stage';
import { eventWindow } from '../../../../../kit/windows/eventWindow';

export default definePrefab(() => eventWindow('blue'));
