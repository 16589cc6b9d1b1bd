import { BlockInput, make, type Node, node } from '@quorvane/stage';
import { EventTrigger, SelectionViewComponent } from '@quorvane/tesselix/view';
import { MergeGridViewComponent } from '#scripts/merge-game/panels/grid/MergeGridViewComponent';
import { FitComponent } from '../FitComponent';
import { picture, sheet } from '../pictures';
import { filling } from '../place';

/** How far the tray, and the frame around it, reach beyond the cells. */
const TRAY = 16;
const FRAME = 52;
const CELL = 128;
const [ROWS, COLUMNS] = [7, 10];

/** The board in its frame, as large as there is room for it. */
export function boardView(): { node: Node; grid: MergeGridViewComponent; selection: SelectionViewComponent } {
  const cells = node({ name: 'cells' });
  const entities = node({ name: 'entities' });
  const target = node({ name: 'marker', components: [picture('board/selection')] });
  const selection = make(SelectionViewComponent, { target });
  const grid = make(MergeGridViewComponent, {
    cells,
    entities,
    eventTrigger: EventTrigger.OnTouchEnd,
    draggable: true,
    holding: true,
  });
  const board = node({
    name: 'board',
    components: [grid],
    children: [
      // Events pass below it.
      node({
        name: 'frame',
        components: [sheet('board/tray-frame'), filling(-FRAME), make(BlockInput)],
      }),
      node({ name: 'tray', components: [sheet('board/tray'), filling(-TRAY)] }),
      cells,
      node({ name: 'selection', components: [selection], children: [target] }),
      entities,
    ],
  });
  const root = node({
    name: 'fit',
    width: COLUMNS * CELL + 2 * FRAME,
    height: ROWS * CELL + 2 * FRAME,
    components: [make(FitComponent)],
    children: [board],
  });
  return { node: root, grid, selection };
}
