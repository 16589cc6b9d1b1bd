import { definePrefab } from '@quorvane/stage';
import { burst } from '#assets/kit/itemMarks';

/** Plays when the player has skipped the time that an item still needed. */
export default definePrefab(() => burst('timerSkipAnim'));
