import { definePrefab } from '@quorvane/stage';
import { TILE_DROP } from '#assets/kit/dice-board/places';
import { plate } from '#assets/kit/dice-board/plate';

/** The tile on which the piece begins. The board sets its picture. */
export default definePrefab(() => plate('cell', TILE_DROP));
