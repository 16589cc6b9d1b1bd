import { Inject } from '@quorvane/corebits';
import { bundles, loadAsset, make, memorySource, type Node, node, Prefab } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  type Cell,
  type ComponentKey,
  ComponentKeys,
  type Entity,
  type RenderComponent,
  TaskPartComponent,
} from '@quorvane/tesselix/engine';
import { boardFrom, type TestBoard } from '@quorvane/tesselix/engine/testing';
import {
  AnimationComponent,
  CellViewComponent,
  DummyAnimation,
  EventTrigger,
  type GridDragRecord,
  GridEvent,
  type GridTapRecord,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refuse } from '#scripts/common/refuse';
import { SimilarMergeHelpAnimationBuilder } from '../../presentation/flights/SimilarMergeHelpAnimationBuilder';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';
import { worldPosition } from '../places';
import { DividedPopUpMessageComponent } from './DividedPopUpMessageComponent';
import { LidComponent } from './LidComponent';
import { MergeGridViewComponent } from './MergeGridViewComponent';

vi.mock('#scripts/common/refuse', async (load) => {
  const real = await load<typeof import('#scripts/common/refuse')>();
  return { ...real, refuse: vi.fn(real.refuse) };
});

const CELL = 100;
const RENDER: ComponentKey<RenderComponent<Node>> = ComponentKeys.render;
const entities = {
  ...Object.fromEntries(['cup', 'pot', 'lid'].map((type) => [type, { components: { render: {} } }])),
  seed: {
    components: { render: {}, animation: {}, drag: {}, taskPart: {}, merge: { entityType: 'cup' } },
  },
};

let stage: TestStage;
beforeEach(async () => {
  stage = createStage();
  const bubble = new Prefab(() => node({ name: 'refusal' }));
  bundles.setSource(memorySource({ resources: { 'prefabs/interface/refusal': bubble } }));
  await loadAsset('resources/prefabs/interface/refusal');
});
afterEach(() => bundles.setSource(null));

const renderer = {
  render(entity: Entity): void {
    const component = entity.getEnabledComponent(RENDER);
    if (!component || component.node) return;
    const isCell = 'row' in entity;
    const size = isCell ? CELL : CELL / 2;
    const components = isCell ? [make(CellViewComponent)] : entity.type === 'lid' ? [make(LidComponent)] : [];
    const children = isCell ? [node({ name: 'ground' })] : [];
    component.node = node({ name: entity.type, width: size, height: size, components, children });
  },
};

/** Shows a board on which items of the same type merge. */
function show(text: string) {
  const board: TestBoard = boardFrom(text, {
    entities: { ...entities, cell: { components: { render: {} } } },
    components: { animation: AnimationComponent },
  });
  const [cells, items] = [node(), node()];
  const view = make(MergeGridViewComponent, { cells, entities: items, draggable: true, scale: 1 });
  stage.canvas.addChild(node({ components: [view], children: [cells, items] }));
  view.setMergeSystem({ canMerge: (a, b) => a.type === b.type });
  view.renderGrid(board.grid, renderer);
  let target: Cell | null = null;
  view.node.on(GridEvent.DRAG, ({ cell }: GridDragRecord) => {
    target = cell;
  });
  const placeOf = (col: number, x = 0) => {
    const { x: middle, y } = worldPosition(viewNodeOf(board.cell(0, col))!);
    return { x: middle + x, y };
  };
  return {
    board,
    view,
    placeOf,
    hovered: () => target?.col,
    nodeAt: (row: number, col: number): Node => viewNodeOf(board.at(row, col))!,
  };
}

test('lower rows lie over upper ones', () => {
  const { nodeAt } = show('cup pot cup / pot cup pot / cup pot cup');
  expect([nodeAt(0, 0), nodeAt(1, 1), nodeAt(2, 2)].map(({ zIndex }) => zIndex)).toEqual([-4, 0, 4]);
});

test('the ground of a closed cell is seen when its lid has gone', () => {
  const { board, nodeAt } = show('lid cup');
  const grounds = () => [0, 1].map((col) => viewNodeOf(board.cell(0, col))?.child('ground')?.active);
  expect(grounds()).toEqual([false, true]);
  nodeAt(0, 0).destroy();
  expect(grounds()).toEqual([true, true]);
});

// Cells are 100 wide. One whose item merges with the dragged item also catches drops up to 30 beside it.
test.each([
  ['cup . cup', 10, 1],
  ['cup . cup', 30, 2],
  ['cup . pot', 30, 1],
])('on "%s", an item dragged %i units past the middle of column 1 lands on column %i', (text, x, col) => {
  const { placeOf, hovered } = show(text);
  stage.touch(placeOf(0)).move(placeOf(1, x)).release();
  expect(hovered()).toBe(col);
});

test('an item that is brought back doesn’t merge with the next one, as it does after a short drag', () => {
  const { board, view, placeOf } = show('cup cup');
  const drops: number[] = [];
  view.node.on(GridEvent.DROP, ({ cell }: GridDragRecord) => drops.push(cell.col));
  stage.touch(placeOf(0)).move(placeOf(0, 24)).release();
  stage.touch(placeOf(0, 24)).move(placeOf(1)).move(placeOf(0, 24)).release();
  // Taken while it is still on its way to the cell.
  const cup = board.at(0, 0);
  board.cell(0, 0).setEntity(null);
  const finger = stage.touch(placeOf(0)).move(placeOf(0, 2));
  board.cell(0, 0).setEntity(cup);
  finger.move(placeOf(0, 24)).release();
  expect(drops).toEqual([1, 0, 1]);
});

// How far beside the cup's middle the finger takes it, how far it then moves it, and how far away it drops it.
test.each([
  ['put back at once', 0, 0, 70, 5],
  ['held by its left edge and put back', 0, -24, 100, 0],
  ['held by its right edge and put back', 0, 24, 100, 35],
  ['that comes back only a little', 1, -24, 144, 64],
])('a cup %s lands on column %i', (_what, col, grip, farthest, end) => {
  const { view, placeOf } = show('cup cup');
  const drops: number[] = [];
  view.node.on(GridEvent.DROP, ({ cell }: GridDragRecord) => drops.push(cell.col));
  const finger = stage.touch(placeOf(0, grip)).move(placeOf(0, grip + farthest));
  finger.move(placeOf(0, grip + end)).release();
  expect(drops).toEqual([col]);
});

test('an item can’t be dropped on cells that a tutorial has darkened', () => {
  const { board, view, placeOf, hovered } = show('cup . .');
  view.setAvailableNodeHandler((cell) => cell !== viewNodeOf(board.cell(0, 2)));
  const finger = stage.touch(placeOf(0)).move(placeOf(1));
  finger.move(placeOf(2));
  expect(hovered()).toBe(1);
  finger.release();
});

test.each([
  ['storage', 'storage'],
  ['inventory', 'bag'],
  ['field', 'cup'],
])('a message of type "%s" shakes what it is about', async (type, name) => {
  const { board, nodeAt } = show('cup .');
  const [storage, bag] = [node({ name: 'storage' }), node({ name: 'bag' })];
  const sceneLayoutController = {
    getStorage: () => ({ node: storage }),
    getInventorySlot: () => ({ node: bag }),
  } as unknown as MergeGameSceneLayoutController;
  const messages = make(DividedPopUpMessageComponent, { sceneLayoutController });
  stage.canvas.addChild(node({ components: [messages], children: [storage, bag] }));
  const things = [storage, bag, nodeAt(0, 0)];
  const places = things.map(({ x }) => x);
  messages.show('pop-up-wait', type, { entity: board.at(0, 0) });
  await stage.play(0.02);
  expect(things.filter(({ x }, index) => x !== places[index]).map((thing) => thing.name)).toEqual([name]);
});

test.each([
  ['the item shakes, and so does the bag if it has room', 'field', true, ['item', 'bag']],
  ['only the item shakes if the bag is full, too', 'field', false, ['item']],
  ['only the bag shakes if an item can’t be taken out of it', 'inventory', true, ['bag']],
  ['the bag stays still if an item can’t be taken out of the storage', 'storage', true, ['storage']],
])('on a full board, %s', async (_when, type, hasRoom, shaking) => {
  const services = { isAvailablePlaceInInventory: () => hasRoom, getCurrentGame: () => null };
  Inject.setRegistry({ getInject: () => services });
  const [bag, storage] = [node({ name: 'bag' }), node({ name: 'storage' })];
  const slot = { node: bag, isInventoryEnabled: () => true };
  const sceneLayoutController = {
    getInventorySlot: () => slot,
    getStorage: () => ({ node: storage }),
  } as unknown as MergeGameSceneLayoutController;
  const messages = make(DividedPopUpMessageComponent, { sceneLayoutController });
  const { board, nodeAt } = show('cup');
  nodeAt(0, 0).name = 'item';
  stage.canvas.addChild(node({ components: [messages], children: [bag, storage] }));
  messages.show('pop-up-field-full', type, { entity: board.at(0, 0) });
  const things = [nodeAt(0, 0), bag, storage];
  const places = things.map(({ x }) => x);
  await stage.play(0.02);
  expect(things.filter(({ x }, index) => x !== places[index]).map(({ name }) => name)).toEqual(shaking);
  Inject.setRegistry(null);
});

test.each([
  ['asks for a merge and shows one', 'seed seed', false, true, 'pop-up-only-merge', 1],
  ['also mentions selling if orders want all that merges', 'seed seed', true, true, 'pop-up-field-full', 0],
  ['mentions no selling to a player who has not learnt it', 'seed seed', true, false, 'pop-up-only-merge', 0],
  ['mentions no merging if nothing merges', 'seed cup', false, true, 'pop-up-only-remove', 0],
])('the message about a full board %s', (_what, items, isWanted, isTutorialCompleted, words, hints) => {
  const { board } = show(items);
  board.at(0, 0).getComponent(TaskPartComponent.KEY)!.updateState(isWanted);
  board.at(0, 1).getComponent(TaskPartComponent.KEY)?.updateState(isWanted);
  const services = {
    getCurrentGame: () => ({ getWorld: () => board.world }),
    getCurrentGameTasksKey: () => 'officeFrontYard',
    isTutorialActiveAndIncomplete: () => false,
    isTutorialCompleted: () => isTutorialCompleted,
  };
  Inject.setRegistry({ getInject: () => services });
  const showHint = vi.spyOn(SimilarMergeHelpAnimationBuilder.prototype, 'show');
  const messages = make(DividedPopUpMessageComponent);
  stage.canvas.addChild(node({ components: [messages] }));
  // The tap makes the item bounce.
  board.at(0, 0).getComponent(AnimationComponent.KEY)!.addAnimation(new DummyAnimation());
  messages.show('pop-up-field-full', 'field', { entity: board.at(0, 0) });
  expect(vi.mocked(refuse).mock.lastCall?.[1]).toBe(words);
  expect(showHint).toHaveBeenCalledTimes(hints);
  showHint.mockRestore();
  Inject.setRegistry(null);
});

test('an item that repeats no taps can be tapped and dragged by a finger that has rested on it', () => {
  const { view, placeOf, hovered } = show('cup . pot');
  Object.assign(view, { eventTrigger: EventTrigger.OnTouchEnd, holding: true, repeatsTaps: () => false });
  const heard: string[] = [];
  view.node.on(GridEvent.INPUT, ({ entity }: GridTapRecord) => heard.push(entity.type));
  const tap = stage.touch(placeOf(2));
  stage.advance(5);
  tap.release();
  const drag = stage.touch(placeOf(0));
  stage.advance(5);
  drag.move(placeOf(1)).release();
  expect([heard, hovered()]).toEqual([['pot'], 1]);
});

test('a touch whose hold has ended early is no tap when the finger lifts', () => {
  const { view, nodeAt } = show('cup pot');
  Object.assign(view, { eventTrigger: EventTrigger.OnTouchEnd, holding: true });
  const heard: string[] = [];
  for (const event of [GridEvent.INPUT, GridEvent.HOLD_START])
    view.node.on(event, ({ entity }: GridTapRecord) => heard.push(`${event} ${entity.type}`));
  const finger = stage.touch(nodeAt(0, 0));
  stage.advance(0.6);
  view.resetHolded();
  finger.release();
  stage.tap(nodeAt(0, 1));
  expect(heard).toEqual(['holdstart cup', 'input pot']);
});
