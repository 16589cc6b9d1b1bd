import { definePrefab } from '@quorvane/stage';
import { plate } from '#assets/kit/dice-board/plate';

/** A medal on the cell. */
export default definePrefab(() => plate('experience', 14));
