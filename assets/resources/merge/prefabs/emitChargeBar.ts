import { definePrefab } from '@quorvane/stage';
import { bar } from '../../../kit/bars';

/** How much a generator can still give. `whole/emitChargeBar` adds what moves the bar. */
export default definePrefab(() => bar('emitChargeBar', 'yellow-small', 140));
