import { definePrefab } from '@quorvane/stage';
import { TILE_DROP } from '../../../kit/dice-board/places';
import { plate } from '../../../kit/dice-board/plate';

export default definePrefab(() => plate('cell', TILE_DROP));
