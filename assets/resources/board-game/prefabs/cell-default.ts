import { definePrefab } from '@quorvane/stage';
import { spineView } from '#assets/kit/dice-board/look';

/** The tile of all cells but the start and those of buildings. The board sets its skeleton and its colour. */
export default definePrefab(() => spineView('cell'));
