import { make, type Node } from '@quorvane/stage';
import {
  type Cell,
  DragSystem,
  InventorySystem,
  MergeHelpSystem,
  type StateKey,
} from '@quorvane/tesselix/engine';
import { MergeHelpAnimationBuilder, viewNodeOf } from '@quorvane/tesselix/view';
import { beforeEach, expect, test, vi } from 'vitest';
import { carry, SCALE, type ShownBoard, showBoard } from '../../presentation/board.fixture';
import { openPanels, type Panels } from '../panels.fixture';
import { AddItemToInventoryAnimationBuilder } from './AddItemToInventoryAnimationBuilder';
import { GetItemFromInventoryAnimationBuilder } from './GetItemFromInventoryAnimationBuilder';
import { InventoryMergeHelpAnimationBuilder } from './InventoryMergeHelpAnimationBuilder';
import { InventorySlotViewComponent } from './InventorySlotViewComponent';

const FRONT_Z_INDEX = 1000;
let panels: Panels;
let slot: Node;
beforeEach(async () => {
  panels = await openPanels();
});

/** Shows a board with the inventory beside it. */
function openBoard(text: string): ShownBoard {
  const view = panels.add(make(InventorySlotViewComponent));
  const inventoryNode = view.node;
  inventoryNode.x = 300;
  slot = inventoryNode;
  return showBoard(panels.stage, text, {
    items: { cup: { drag: {}, moveOnDrop: {} }, robot: { drag: {}, emitAuto: {} } },
    pipeline: ({ world }) => [
      [
        {
          state: DragSystem.STATE_DRAG_START,
          builder: new InventoryMergeHelpAnimationBuilder({ inventoryNode, removeTweensByTag: true }),
        },
      ],
      [
        { state: InventorySystem.STATE_ADD_ITEM, builder: new AddItemToInventoryAnimationBuilder(view) },
        {
          state: InventorySystem.STATE_GET_ITEM,
          builder: new GetItemFromInventoryAnimationBuilder(view, { getWorld: () => world, tick: vi.fn() }),
        },
      ],
      [
        {
          state: MergeHelpSystem.STATE_HELP,
          builder: new MergeHelpAnimationBuilder({
            Inventory: new InventoryMergeHelpAnimationBuilder({ inventoryNode }),
          }),
        },
      ],
    ],
  });
}

/** Takes an item out of the inventory and into the first cell. With `targetCell`, the player dragged it. */
function take({ board }: ShownBoard, type: string, targetCell?: Cell): Node {
  const entity = board.entitySystem.createEntity(type);
  const cell = board.cell(0, 0);
  cell.setEntity(entity);
  board.world.setState(InventorySystem.STATE_GET_ITEM as StateKey<object>, { cell, entity, targetCell });
  board.run();
  return viewNodeOf(entity)!;
}

// The robot gives things by itself, which it must not do before it has landed.
test.each([
  ['cup', true],
  ['robot', false],
])('a %s flies from the slot to its cell; the board accepts input meanwhile: %s', async (type, isOpen) => {
  const shown = openBoard('. . / . .');
  const item = take(shown, type);
  expect(item.parent?.toWorld(item.position)).toEqual(slot.toWorld({ x: 0, y: 0 }));
  await panels.stage.play(0.3);
  // The z-orders of an item in flight, and of one that rests in the first cell.
  const [flying, resting] = [8, -3];
  expect([shown.heard(), shown.isOpen(), item.zIndex]).toEqual([['popFromStorage'], isOpen, flying]);
  await panels.stage.play(0.6);
  expect([item.position, item.scale, item.zIndex]).toEqual([shown.placeOf(0, 0).position, SCALE, resting]);
  expect(shown.isOpen()).toBe(true);
});

test('an item that was dragged out of the inventory lies where it was dropped', async () => {
  const shown = openBoard('. .');
  const item = take(shown, 'cup', shown.board.cell(0, 0));
  await panels.stage.play(0.05);
  expect([item.position, shown.heard()]).toEqual([shown.placeOf(0, 0).position, []]);
});

test('an item dropped on the slot shrinks to nothing, and the slot pulses', async () => {
  const shown = openBoard('cup .');
  const { board } = shown;
  const [cell, entity] = [board.cell(0, 0), board.at(0, 0)];
  const item = shown.nodeAt(0, 0);
  board.world.setState(InventorySystem.STATE_ADD_ITEM as StateKey<object>, {
    grid: board.grid,
    cell,
    entity,
  });
  board.run();
  await panels.stage.play(0.2);
  expect(slot.scale).toBeGreaterThan(1.05);
  await panels.stage.play(0.3);
  expect([shown.isOpen(), item.scale, slot.scale]).toEqual([true, 0, 1]);
});

test('a hint moves an item towards the inventory until it is dragged, and isn’t repeated at once', async () => {
  const shown = openBoard('cup . / . .');
  const { board } = shown;
  const item = shown.nodeAt(0, 0);
  const { x } = item;
  const hint = () => {
    board.world.setState(MergeHelpSystem.STATE_HELP as StateKey<object>, {
      key: 'Inventory',
      help: { entities: [board.at(0, 0)] },
    });
    board.run();
  };
  hint();
  await panels.stage.play(0.3);
  expect([item.zIndex, item.x > x + 15]).toEqual([FRONT_Z_INDEX, true]);
  carry(shown, board.cell(0, 0), board.cell(1, 1));
  const draggedTo = item.x;
  await panels.stage.play(0.5);
  expect(item.x).toBe(draggedTo);
  // The slot is still busy with the first hint.
  hint();
  await panels.stage.play(0.3);
  expect(item.x).toBe(draggedTo);
  await panels.stage.play(1.7);
  expect([slot.angle, slot.scale]).toEqual([0, 1]);
});
