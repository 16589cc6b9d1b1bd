import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../kit/boardParts';

/** Not used: on the board, `whole/lightning` replaces it. */
export default definePrefab(() => decorator('lightning'));
