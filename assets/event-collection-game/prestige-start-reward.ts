import { definePrefab } from '@quorvane/stage';
import { plainCelebration } from '#assets/kit/album/celebration';

/** Shows the packs that a player gets for starting a full album over. */
export default definePrefab(() => plainCelebration('greatStart', 'collectionGamePrestigeRestartDescription'));
