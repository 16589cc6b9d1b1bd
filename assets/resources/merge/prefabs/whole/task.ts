import { definePrefab } from '@quorvane/stage';
import { decorator } from '#assets/kit/boardParts';

/** A sign on an item that an order asks for. Not used yet: `cellTask` marks such items. */
export default definePrefab(() => decorator('task', { active: false }));
