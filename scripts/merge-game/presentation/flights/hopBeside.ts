import { jumpTo, run, runningAction } from '@quorvane/stage';
import { type Cell, DragComponent, type Grid } from '@quorvane/tesselix/engine';
import { restingScale } from '../toolkit/boardPlaces';
import { itemNode, pictureNode } from '../toolkit/itemViews';

const HOP = 'hop';
const HEIGHT = 8;
/** Seconds. */
const TIME = 0.12;

const SIDES = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/** Whatever lies free beside the cell feels what happens there. Only pictures hop, so a hand can take the items. */
export function hopBeside(grid: Grid, { row, col }: Cell): void {
  for (const [down, right] of SIDES) {
    const item = grid.cells[row + down]?.[col + right]?.getEntity();
    const [node, picture] = [itemNode(item), pictureNode(item)];
    if (!node || !picture || !item?.hasEnabledComponent(DragComponent.KEY)) continue;
    if (runningAction(picture, HOP)) continue;
    void run(picture, jumpTo(TIME, picture.position, HEIGHT / restingScale(node), 1), HOP);
  }
}
