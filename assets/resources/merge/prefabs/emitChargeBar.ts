import { definePrefab } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';

/** How much a generator can still give. The board shows `whole/emitChargeBar`, which also moves the bar. */
export default definePrefab(() => bar('emitChargeBar', 'yellow-small', 140));
