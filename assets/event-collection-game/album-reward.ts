import { definePrefab } from '@quorvane/stage';
import { plainCelebration } from '../kit/album/celebration';

/** Every card is there. */
export default definePrefab(() => plainCelebration('wellDone', 'collectionCompleted'));
