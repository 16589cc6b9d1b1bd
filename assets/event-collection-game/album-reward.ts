import { definePrefab } from '@quorvane/stage';
import { plainCelebration } from '#assets/kit/album/celebration';

/** Shown when the album is complete. */
export default definePrefab(() => plainCelebration('wellDone', 'collectionCompleted'));
