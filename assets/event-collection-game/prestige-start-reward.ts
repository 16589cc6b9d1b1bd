import { definePrefab } from '@quorvane/stage';
import { plainCelebration } from '../kit/album/celebration';

/** The first packs of a new album. */
export default definePrefab(() => plainCelebration('greatStart', 'collectionGamePrestigeRestartDescription'));
