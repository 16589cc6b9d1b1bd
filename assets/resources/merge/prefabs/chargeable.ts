import { definePrefab } from '@quorvane/stage';
import { sign } from '#assets/kit/itemMarks';

/** Marks an item that opens when the player has fed it with others. */
export default definePrefab(() => sign('chargeable'));
