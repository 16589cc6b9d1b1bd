import { definePrefab } from '@quorvane/stage';
import { decorator } from '#assets/kit/boardParts';

/** A cushion under an item that an order asks for. */
export default definePrefab(() => decorator('cellTask', { active: false }));
