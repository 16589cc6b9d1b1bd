import { type ComponentFields, make, type Node, node } from '@quorvane/stage';
import type { TestStage } from '@quorvane/stage/testing';
import { Cell, type Entity } from '../../engine';
import type { TestBoard } from '../../engine/testing';
import { CellViewComponent, type ViewRenderer } from './GridLayersComponent';
import { GridViewComponent } from './GridViewComponent';
import { type GridDragRecord, GridEvent } from './gridEvents';
import { renderComponentOf, viewNodeOf } from './ViewComponent';

export const CELL_SIZE = 100;
/** The size at which items are drawn. The view shows them at half of it. */
const ITEM_SIZE = 160;

/** Plain boxes in place of pictures. */
export const boxRenderer: ViewRenderer = {
  render(entity: Entity): void {
    const component = renderComponentOf(entity);
    if (!component || component.node) return;
    const isCell = entity instanceof Cell;
    const size = isCell ? CELL_SIZE : ITEM_SIZE;
    const components = isCell ? [make(CellViewComponent)] : [];
    component.node = node({ name: entity.type, width: size, height: size, components });
  },
};

export interface ShownBoard {
  view: GridViewComponent;
  /** The events of the view, as words: "drop 0,0>0,1" for a drag, "input 0,0" for the rest. */
  heard: string[];
  nodeAt(row: number, col: number): Node;
}

const wordsOf = (name: string, record: Partial<GridDragRecord>): string => {
  const placeOf = (cell: Cell | undefined): string => `${cell?.row},${cell?.col}`;
  return `${name} ${record.startCell ? `${placeOf(record.startCell)}>` : ''}${placeOf(record.cell)}`;
};

/** Shows a board in the middle of the test stage and records its view's events. */
export function showBoard(
  stage: TestStage,
  board: TestBoard,
  fields: ComponentFields<GridViewComponent> = {},
): ShownBoard {
  const cells = node({ name: 'cells' });
  const entities = node({ name: 'entities' });
  const view = make(GridViewComponent, { cells, entities, ...fields });
  stage.canvas.addChild(node({ name: 'board', components: [view], children: [cells, entities] }));
  const heard: string[] = [];
  for (const name of Object.values(GridEvent)) {
    view.node.on(name, (record: GridDragRecord) => heard.push(wordsOf(name, record)));
  }
  view.renderGrid(board.grid, boxRenderer);
  return { view, heard, nodeAt: (row, col) => viewNodeOf(board.at(row, col))! };
}

/** Lets a dragged item follow the finger, which is the board's task in a game. */
export function followFinger({ view }: ShownBoard): void {
  view.node.on(GridEvent.DRAG, ({ entity, position }: GridDragRecord) => {
    viewNodeOf(entity)!.position = position;
  });
}
