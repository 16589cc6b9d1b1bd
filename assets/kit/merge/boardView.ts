import { BlockInput, make, type Node, node } from '@quorvane/stage';
import { EventTrigger, SelectionViewComponent } from '@quorvane/tesselix/view';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { MergeGridViewComponent } from '#scripts/merge-game/panels/grid/MergeGridViewComponent';
import {
  BackgroundStyle,
  MergeGameBackgroundComponent,
} from '#scripts/merge-game/panels/layout/MergeGameBackgroundComponent';
import { FitComponent } from '../FitComponent';
import { frameOf, picture, sheet } from '../pictures';
import { filling } from '../place';

/** How far the frame reaches beyond the cells. */
const FRAME = 52;
const CELL = 128;
const [ROWS, COLUMNS] = [7, 10];
/** Seconds after which a press repeats its tap. Many people press for half a second when they tap. */
export const HOLD_TIME = 0.8;

interface BoardView {
  node: Node;
  grid: MergeGridViewComponent;
  selection: SelectionViewComponent;
  /** Lies behind the cells; the board sets its size. */
  ground: MergeGameBackgroundComponent;
}

/** The board in its frame, as large as fits. */
export function boardView(): BoardView {
  const cells = node({ name: 'cells' });
  const entities = node({ name: 'entities' });
  const target = node({ name: 'marker', components: [picture('board/selection')] });
  // The board ignores taps while the marker pulses. With twice this, it would miss every other quick tap.
  const selection = make(SelectionViewComponent, { target, _duration: 0.05 });
  const grid = make(MergeGridViewComponent, {
    cells,
    entities,
    eventTrigger: EventTrigger.OnTouchEnd,
    draggable: true,
    holding: true,
    _holdTime: HOLD_TIME,
  });
  const ground = make(MergeGameBackgroundComponent, {
    _styles: [
      new BackgroundStyle(MergeGameKey.Main, frameOf('board/tray')),
      new BackgroundStyle(MergeGameKey.NewYear, frameOf('board/tray-snow')),
    ],
  });
  const board = node({
    name: 'board',
    components: [grid],
    children: [
      // Blocks taps on the widgets of timed events, which can be scrolled behind the frame.
      node({
        name: 'frame',
        components: [sheet('board/tray-frame'), filling(-FRAME), make(BlockInput)],
      }),
      node({ name: 'tray', components: [sheet('board/tray'), ground] }),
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
  return { node: root, grid, selection, ground };
}
