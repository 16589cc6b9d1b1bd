import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../../kit/boardParts';

/** Appears when an order asks for what lies there. */
export default definePrefab(() => decorator('task', { active: false }));
