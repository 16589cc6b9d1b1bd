import type { Node } from '@quorvane/stage';
import type { Cell } from '../../engine';
import { CellViewComponent } from '../grid';
import { EntityRenderDecorator } from './EntityRenderDecorator';

/** Holes lie above the ground, so that their edges cover that of their neighbours. */
const HOLE_Z_INDEX = 2;

/** Lays the cells out as a checkerboard. */
export class CellRenderDecorator extends EntityRenderDecorator {
  override decorate(_name: string, cell: Cell, cellNode: Node): void {
    if (cell.isEnabled) cellNode.getComponent(CellViewComponent)?.setSpriteFrame((cell.row + cell.col) % 2);
    else cellNode.zIndex = HOLE_Z_INDEX;
  }
}
