import { definePrefab } from '@quorvane/stage';
import { plate } from '../../../kit/dice-board/plate';

/** A medal on the cell. */
export default definePrefab(() => plate('experience', 14));
