import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../../kit/boardParts';

/** Seen once an order asks for what lies there. */
export default definePrefab(() => decorator('cellTask', { active: false }));
