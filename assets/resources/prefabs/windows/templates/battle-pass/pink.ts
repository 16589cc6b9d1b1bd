import { definePrefab } from '@quorvane/stage';
import { passWindow } from '../../../../../kit/pass/passWindow';

export default definePrefab(() => passWindow('pink'));
