import { definePrefab } from '@quorvane/stage';
import { cell } from '#assets/kit/boardParts';

/** The cells of the New Year board. */
export default definePrefab(() => cell('cell-snow'));
