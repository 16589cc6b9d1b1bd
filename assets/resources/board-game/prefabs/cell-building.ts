import { definePrefab } from '@quorvane/stage';
import { TILE_DROP } from '#assets/kit/dice-board/places';
import { plate } from '#assets/kit/dice-board/plate';

/** The tile in front of a building. The board sets its picture. */
export default definePrefab(() => plate('cell', TILE_DROP));
