import { definePrefab } from '@quorvane/stage';
import { effect } from '../../../kit/boardParts';

/** Not used: on the board, `whole/landingAnim` replaces it. */
export default definePrefab(() => effect('landingAnim'));
