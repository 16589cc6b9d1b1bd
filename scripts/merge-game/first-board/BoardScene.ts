/*
 * Builds the scene of the board and ties fingers, rules and pictures together. Touches on the grid
 * and clicks on orders go into the board as inputs, and showRules gets the views in which the
 * results are to be seen. Drags are partly handled here: the item follows the finger without the
 * board being asked, and only the start and the drop are passed on.
 */
import {
  instantiateFrom,
  type Node,
  NodeEvent,
  node,
  Scene,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import { DragComponent, Input } from '@quorvane/tesselix/engine';
import {
  type GridDragRecord,
  GridEvent,
  type GridTouchRecord,
  GridViewComponent,
  SelectionViewComponent,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { COUNTED, Counters } from './Counters';
import { createRenderer } from './decorators';
import type { FirstBoard } from './FirstBoard';
import { Flights } from './Flights';
import { layOut } from './layOut';
import { lift, shake } from './moves';
import { OrderList } from './OrderList';
import { Selection } from './Selection';
import { Storage } from './Storage';
import { showRules } from './showRules';

const VISIBLE_ORDERS = 3;

const create = (name: string): Node => instantiateFrom(`resources/merge/scene/${name}`);

/** The board with everything around it, bound to its rules. */
export function boardScene(board: FirstBoard): Scene {
  const scene = new Scene('FirstBoard');
  const { canvas } = scene;
  const parts = {
    grid: create('grid'),
    counters: COUNTED.map((name) => Object.assign(create('counter'), { name })),
    level: create('level'),
    orders: Array.from({ length: VISIBLE_ORDERS }, (_, i) => node({ name: `order-${i}` })),
    sale: create('sale'),
    storage: create('storage'),
  };
  const flying = node({ name: 'flying' });
  const { grid, counters, level, orders, sale, storage } = parts;
  // The flying layer comes last, because what travels on it has to lie over the counters, the
  // orders and the grid.
  for (const part of [create('background'), ...orders, level, ...counters, storage, sale, grid, flying]) {
    canvas.addChild(part);
  }
  canvas.on(NodeEvent.SIZE_CHANGED, () => layOut(parts, canvas.size));
  // The listener above hears only of later changes, so the size the canvas already has needs a
  // call of its own.
  layOut(parts, canvas.size);

  const view = grid.getComponent(GridViewComponent)!;
  // Nothing on this board is held, and a finger that rests a moment still means to drag.
  view.holding = false;
  const counting = new Counters(board.wallet, counters, level);
  const flights = new Flights(flying, counting);
  // An order is handed in as an input like any touch, so the board decides whether it may be paid.
  const handIn = (task: object): void => board.input('task', { task });
  showRules(board, {
    grid: view,
    renderer: createRenderer(),
    selection: new Selection(board, grid.getComponentInChildren(SelectionViewComponent)!, sale),
    orders: new OrderList(orders, flights, handIn),
    storage: new Storage(board, storage),
    counters: counting,
    flights,
  });
  listen(board, view);
  return scene;
}

/** A finger on the board: a tap, or an item in the hand that keeps the place where it was taken. */
function listen(board: FirstBoard, { entities, node: grid }: GridViewComponent): void {
  let grip: Vec2 | null = null;
  // The board gets a copy of the record, so the view's own object isn't shared with an input that
  // may be kept.
  const pass = (type: string, record: GridTouchRecord, force = false): void =>
    board.input(type, { ...record }, force);
  grid.on(GridEvent.INPUT, (record: GridTouchRecord) => pass(Input.TYPE_RAW, record));
  grid.on(GridEvent.DRAG_START, (record: GridDragRecord, touch: TouchEvent) => {
    const node = viewNodeOf(record.entity)!;
    // Forgotten at each start. A drag that is refused below leaves it null, and the drags and the
    // drop that follow then do nothing.
    grip = null;
    if (!record.entity.hasEnabledComponent(DragComponent.KEY)) {
      shake(node, viewNodeOf(record.startCell)!.position);
      return;
    }
    const { x, y } = entities.toLocal(touch.startLocation);
    // The distance from the finger to the item's own position, both in the space of the entities.
    // With the item at (100, 50) and the finger at (110, 45) it is (-10, 5), so a later position
    // of (210, 145) puts the item at (200, 150) and it doesn't jump under the finger.
    grip = { x: node.x - x, y: node.y - y };
    lift(node);
    pass(Input.TYPE_DRAG_START, record);
  });
  grid.on(GridEvent.DRAG, ({ entity, position }: GridDragRecord) => {
    if (grip) viewNodeOf(entity)!.position = { x: position.x + grip.x, y: position.y + grip.y };
  });
  // An item in the hand has to land, whatever plays.
  grid.on(GridEvent.DROP, (record: GridDragRecord) => grip && pass(Input.TYPE_DROP, record, true));
}
