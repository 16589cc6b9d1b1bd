import { definePrefab } from '@quorvane/stage';
import { bar } from '../../../kit/bars';

/** How much a generator still holds. */
export default definePrefab(() => bar('emitChargeBar', 'yellow', 140, '-small'));
