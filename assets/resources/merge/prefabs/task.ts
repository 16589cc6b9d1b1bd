import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../kit/boardParts';

/** Not used: on the board, `whole/task` replaces it. */
export default definePrefab(() => decorator('task'));
