import { Component, component, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  type EmitRecord,
  EmitSystem,
  EntityPoolSystem,
  MergeHelpSystem,
  SaleComponent,
  SaleSystem,
} from '@quorvane/tesselix/engine';
import { EmitAnimationBuilder, viewNodeOf } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { shake } from '#scripts/common/refuse';
import { DragInputStatusDragHandler } from '../../drag/DragInputStatusDragHandler';
import type { StorageViewComponent } from '../../panels/storage/StorageViewComponent';
import { carry, SCALE, type ShownBoard, showBoard } from '../board.fixture';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { ActionUtils } from '../toolkit/ActionUtils';
import { AsyncAnimationBuilder } from '../wrappers/AsyncAnimationBuilder';
import { StopActionDecoratorActionBuilder } from '../wrappers/StopActionDecoratorActionBuilder';
import {
  EmitOnRemoveAnimationCreator,
  EmitOnTapAnimationCreator,
  SeparateMoveAnimationBuilder,
} from './emitted';
import { DragAnimationBuilder } from './hand';
import { RemoveEntityAnimationBuilder, UndoSaleAnimationBuilder } from './leaving';
import { SimilarMergeHelpAnimationBuilder } from './SimilarMergeHelpAnimationBuilder';
import { PopItemFromStorageAnimationBuilder } from './storage';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

@component('TestStorageButton')
class StorageButton extends Component {
  updates = 0;
  updateState(): void {
    this.updates++;
  }
}

const openBoard = (text: string) => {
  const storage = make(StorageButton);
  const button = node({ x: 400, y: 300, components: [storage] });
  stage.canvas.addChild(button);
  const shown = showBoard(stage, text, {
    items: {
      cup: { drag: {}, moveOnDrop: {} },
      robot: { drag: {}, emitAuto: {} },
    },
    pipeline: ({ world }) => [
      [
        {
          state: DragInputStatusDragHandler.STATE_DRAG,
          builder: new StopActionDecoratorActionBuilder(new DragAnimationBuilder(world)),
        },
      ],
      [{ state: SaleSystem.STATE_SALE, builder: new RemoveEntityAnimationBuilder() }],
      [{ state: SaleSystem.STATE_UNDO_SALE, builder: new UndoSaleAnimationBuilder() }],
      [
        {
          state: EntityPoolSystem.STATE_POP_ENTITY,
          builder: new PopItemFromStorageAnimationBuilder(
            storage as Component as StorageViewComponent,
            world,
          ),
        },
      ],
      [
        {
          state: EmitSystem.STATE_EMIT,
          builder: new AsyncAnimationBuilder(
            new EmitAnimationBuilder({
              creators: {
                emitOnTap: new EmitOnTapAnimationCreator(world),
                emitOnRemove: new EmitOnRemoveAnimationCreator({ bubble: 0.12 }),
              },
            }),
          ),
        },
      ],
      [{ state: MergeHelpSystem.STATE_HELP, builder: new SimilarMergeHelpAnimationBuilder() }],
    ],
  });
  return { ...shown, storage };
};

/** Puts a new item on a cell, as a rule would leave it. */
const put = ({ board }: ShownBoard, type: string, row: number, col: number) => {
  const entity = board.entitySystem.createEntity(type);
  board.cell(row, col).setEntity(entity);
  return entity;
};

const emit = (shown: ShownBoard, type: string, trigger = 'emitOnTap') => {
  const { board } = shown;
  const newEntity = put(shown, type, 0, 2);
  const record: EmitRecord = {
    grid: board.grid,
    trigger,
    emitterCell: board.cell(0, 0),
    emitterEntity: board.at(0, 0),
    prevEntity: null,
    newEntity,
    targetCell: board.cell(0, 2),
  };
  board.world.pushState(EmitSystem.STATE_EMIT, record);
  board.run();
  return viewNodeOf(newEntity)!;
};

test('a new item is out of sight until it jumps out of its generator, and lands as large as the others', async () => {
  const shown = openBoard('mill . .');
  const item = emit(shown, 'cup');
  expect([item.opacity, shown.isOpen()]).toEqual([0, false]);
  await stage.play(1 / 60);
  expect([shown.heard(), shown.isOpen()]).toEqual([['emitEntity'], true]);
  await stage.play(0.2);
  expect(item.y).toBeGreaterThan(60);
  expect(item.scale).toBeGreaterThan(SCALE);
  await stage.play(0.4);
  expect([item.position, item.scale, item.opacity]).toEqual([shown.placeOf(0, 2).position, SCALE, 255]);
  // The z-order of row 0, column 2.
  expect(item.zIndex).toBe(-2);
});

test('the item that a bubble leaves behind fades in on its cell', async () => {
  const shown = openBoard('mill . .');
  const item = emit(shown, 'cup', 'emitOnRemove');
  await stage.play(0.3);
  expect([item.opacity, item.position]).toEqual([255, shown.placeOf(0, 2).position]);
});

const pop = (shown: ShownBoard, type: string) => {
  const entity = put(shown, type, 1, 0);
  shown.board.world.setState(EntityPoolSystem.STATE_POP_ENTITY, { cell: shown.board.cell(1, 0), entity });
  shown.board.run();
  return viewNodeOf(entity)!;
};

test('an item that flies out of the storage can be caught, and stays with the finger', async () => {
  const shown = openBoard('. . / . .');
  const item = pop(shown, 'cup');
  await stage.play(0.17);
  expect([shown.storage.updates, shown.heard(), shown.isOpen()]).toEqual([1, ['popFromStorage'], true]);
  const held = shown.placeOf(0, 1).position;
  carry(shown, shown.board.cell(1, 0), shown.board.cell(0, 1));
  await stage.play(0.6);
  expect([item.position, item.scale, item.opacity]).toEqual([held, SCALE, 255]);
  // Still above all others: the end of the flight must not put it down.
  expect(item.zIndex).toBe(8);
});

test('the board stays locked until an automatic generator from the storage has landed', async () => {
  const shown = openBoard('. . / . .');
  const item = pop(shown, 'robot');
  await stage.play(0.2);
  expect(shown.isOpen()).toBe(false);
  await stage.play(0.5);
  expect([shown.isOpen(), item.position]).toEqual([true, shown.placeOf(1, 0).position]);
});

test.each([
  ['sold for money', { cost: 5 }, 0.15],
  ['given away', { cost: 0 }, 0.3],
])('the board stays locked until an item that is %s has disappeared', async (_name, sale, seconds) => {
  const shown = openBoard('coin');
  const { board } = shown;
  const [cell, entity] = [board.cell(0, 0), board.at(0, 0)];
  entity.addComponent(SaleComponent.KEY, new SaleComponent({ resource: 1, ...sale }));
  const record = { grid: board.grid, cell, entity, sale: entity.getComponent(SaleComponent.KEY)! };
  board.world.setState(SaleSystem.STATE_SALE, record);
  board.run();
  const item = shown.nodeAt(0, 0);
  await stage.play(seconds - 0.02);
  expect(shown.isOpen()).toBe(false);
  await stage.play(0.05);
  expect([item.scale, item.opacity, shown.isOpen()]).toEqual([0, 0, true]);
});

test('an item that is bought back grows into its cell, and the row below still covers it', async () => {
  const shown = openBoard('. . / . cup');
  const { board } = shown;
  const entity = put(shown, 'cup', 0, 1);
  board.world.setState(SaleSystem.STATE_UNDO_SALE, { grid: board.grid, cell: board.cell(0, 1), entity });
  board.run();
  await stage.play(0.2);
  const { scale, position, zIndex } = shown.nodeAt(0, 1);
  expect([scale, position, zIndex]).toEqual([SCALE, shown.placeOf(0, 1).position, -2]);
});

test('a booster splits an item in two: the first bounces, the second jumps to its own cell', async () => {
  const shown = openBoard('cup . .');
  const { board } = shown;
  const newEntity = put(shown, 'cup', 0, 2);
  board.run();
  const entity = board.at(0, 0);
  const record = {
    currentCell: board.cell(0, 0),
    entity,
    emitterEntity: entity,
    newEntity,
    targetCell: board.cell(0, 2),
    soundName: 'effectSeparate' as const,
  };
  const [group] = new SeparateMoveAnimationBuilder(board.world).build({ type: 'separate', data: [record] });
  for (const { animation } of group) animation.run();
  await stage.play(0.1);
  expect(shown.heard()).toEqual(['effectSeparate']);
  expect(shown.nodeAt(0, 0).scale).not.toBe(SCALE);
  await stage.play(0.6);
  expect([shown.nodeAt(0, 0).scale, shown.nodeAt(0, 2).scale]).toEqual([SCALE, SCALE]);
  expect(shown.nodeAt(0, 2).position).toEqual(shown.placeOf(0, 2).position);
  // Both stand among the others, which lower rows cover.
  expect(shown.nodeAt(0, 0).zIndex).toBe(shown.nodeAt(0, 2).zIndex - 2);
});

test('a hint moves two items towards each other, never twice at once, and ends for the one that is dragged', async () => {
  const shown = openBoard('cup cup .');
  const { board, nodeAt, placeOf } = shown;
  const help = {
    cell1: board.cell(0, 0),
    entity1: board.at(0, 0),
    cell2: board.cell(0, 1),
    entity2: board.at(0, 1),
  };
  const hint = () => {
    board.world.setState(MergeHelpSystem.STATE_HELP, { key: 'similar', help });
    board.run();
  };
  hint();
  await stage.play(0.3);
  const [left, right] = [nodeAt(0, 0), nodeAt(0, 1)];
  // 20 units, to within 5.
  const nudge = expect.closeTo(20, -1);
  expect([left.x - placeOf(0, 0).x, placeOf(0, 1).x - right.x]).toEqual([nudge, nudge]);
  hint();
  // The second hint moves nothing. It only locks the board for a moment, as every animation does.
  expect(shown.isOpen()).toBe(false);
  carry(shown, board.cell(0, 0), board.cell(0, 2));
  await stage.play(0.4);
  expect(left.position).toEqual(placeOf(0, 2).position);
  await stage.play(3);
  expect(right.position).toEqual(placeOf(0, 1).position);
  expect(right.scale).toBe(SCALE);
});

test('an item that is shaken during a hint, and gets another one from elsewhere, returns to its place', async () => {
  const { board, nodeAt, placeOf } = openBoard('cup cup .');
  const [cell1, cell2] = [board.cell(0, 0), board.cell(0, 1)];
  const pair = { cell1, entity1: board.at(0, 0), cell2, entity2: board.at(0, 1) };
  new SimilarMergeHelpAnimationBuilder().show(pair);
  await stage.play(0.1);
  shake(nodeAt(0, 0));
  new SimilarMergeHelpAnimationBuilder().show(pair);
  await stage.play(4);
  for (const col of [0, 1]) expect(nodeAt(0, col).x).toBeCloseTo(placeOf(0, col).x);
});

test('an item that gets a hint while it flies out of a generator lands in its cell, and leans at the next one', async () => {
  const shown = openBoard('mill cup .');
  const { board, nodeAt, placeOf } = shown;
  emit(shown, 'cup');
  await stage.play(0.2);
  const [cell1, cell2] = [board.cell(0, 1), board.cell(0, 2)];
  const pair = { cell1, entity1: board.at(0, 1), cell2, entity2: board.at(0, 2) };
  new SimilarMergeHelpAnimationBuilder().show(pair);
  await stage.play(3);
  expect(nodeAt(0, 2).position).toEqual(placeOf(0, 2).position);
  new SimilarMergeHelpAnimationBuilder().show(pair);
  await stage.play(0.3);
  expect(placeOf(0, 2).x - nodeAt(0, 2).x).toBeGreaterThan(10);
});

test('after a hint, an idle player waits for the next one, but a tap gets it at once', async () => {
  const { board, nodeAt, placeOf } = openBoard('cup cup .');
  const [cell1, cell2] = [board.cell(0, 0), board.cell(0, 1)];
  const help = { cell1, entity1: board.at(0, 0), cell2, entity2: board.at(0, 1) };
  const remind = () => {
    board.world.setState(MergeHelpSystem.STATE_HELP, { key: 'similar', help });
    board.run();
  };
  const offset = async () => {
    await stage.play(0.3);
    return nodeAt(0, 0).x - placeOf(0, 0).x;
  };
  remind();
  await stage.play(1.5);
  remind();
  expect(await offset()).toBeCloseTo(0);
  new SimilarMergeHelpAnimationBuilder().show(help);
  expect(await offset()).toBeGreaterThan(10);
  await stage.play(4);
  remind();
  expect(await offset()).toBeGreaterThan(10);
});

test('only the requested flights are stopped, and finished ones stay as they are', async () => {
  const item = node();
  stage.canvas.addChild(item);
  const stopped: string[] = [];
  const fly = (tag: number) => {
    const flight = ActionUtils.spitOut({ x: 0, y: 0 }, { x: 10, y: 0 });
    return ActionAnimationController.stoppableAction(item, flight, tag, () => stopped.push(String(tag)));
  };
  const [first, second] = [fly(1), fly(2)];
  const ended: string[] = [];
  first.run().then(() => ended.push('first'));
  second.run().then(() => ended.push('second'));
  await stage.play(0.1);
  const controller = ActionAnimationController.of(item);
  controller.stopActions([3]);
  controller.stopActions([1]);
  await stage.play(0);
  expect([stopped, ended]).toEqual([['1'], ['first']]);
  await stage.play(1);
  controller.stopActions();
  expect([stopped, ended]).toEqual([['1'], ['first', 'second']]);
});
