import { make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  type Cell,
  type ComponentKey,
  ComponentKeys,
  type Entity,
  type RenderComponent,
} from '@quorvane/tesselix/engine';
import { boardFrom, type TestBoard } from '@quorvane/tesselix/engine/testing';
import { CellViewComponent, type GridDragRecord, GridEvent, viewNodeOf } from '@quorvane/tesselix/view';
import { beforeEach, expect, test } from 'vitest';
import { label } from '../../../meta/components/helpers/kit.fixture';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';
import { worldPosition } from '../places';
import { DividedPopUpMessageComponent } from './DividedPopUpMessageComponent';
import { MergeGridViewComponent } from './MergeGridViewComponent';

const CELL = 100;
const RENDER: ComponentKey<RenderComponent<Node>> = ComponentKeys.render;
const entities = Object.fromEntries(['cup', 'pot'].map((type) => [type, { components: { render: {} } }]));

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

const renderer = {
  render(entity: Entity): void {
    const component = entity.getEnabledComponent(RENDER);
    if (!component || component.node) return;
    const isCell = 'row' in entity;
    const size = isCell ? CELL : CELL / 2;
    const components = isCell ? [make(CellViewComponent)] : [];
    component.node = node({ name: entity.type, width: size, height: size, components });
  },
};

/** Items of one kind merge. */
function show(text: string) {
  const board: TestBoard = boardFrom(text, {
    entities: { ...entities, cell: { components: { render: {} } } },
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
    const { x: left, y } = worldPosition(viewNodeOf(board.cell(0, col))!);
    return { x: left + x, y };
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

test.each([
  ['cup . cup', 10, 1],
  ['cup . cup', 30, 2],
  ['cup . pot', 30, 1],
])('with "%s", %i beside the middle of the second cell an item is dropped on cell %i', (text, x, col) => {
  const { placeOf, hovered } = show(text);
  stage.touch(placeOf(0)).move(placeOf(1, x)).release();
  expect(hovered()).toBe(col);
});

test('cells that a lesson has left in the dark are no target', () => {
  const { board, view, placeOf, hovered } = show('cup . .');
  view.setAvailableNodeHandler((cell) => cell !== viewNodeOf(board.cell(0, 2)));
  const finger = stage.touch(placeOf(0)).move(placeOf(1));
  finger.move(placeOf(2));
  expect(hovered()).toBe(1);
  finger.release();
});

function openMessages(proportions = 'default') {
  const [center, right, left] = ['center', 'right', 'left'].map((name) => node({ name, active: false }));
  const viewNode = node({ width: 200, height: 100, active: false, children: [center, right, left] });
  const place = (x: number) => ({ getPopUpMessagePosition: () => ({ x, y: 50 }) });
  const layout = {
    getProportions: () => proportions,
    getInventorySlot: () => place(700),
    getStorage: () => place(100),
  } as unknown as MergeGameSceneLayoutController;
  const words = label();
  const messages = make(DividedPopUpMessageComponent, {
    ...{ viewNode, center, right, left },
    labels: [words],
    sceneLayoutController: layout,
  });
  const holder = node({ active: false, components: [messages], children: [viewNode] });
  stage.canvas.addChild(holder);
  const shape = () => [center, right, left].find(({ active }) => active)?.name;
  return { messages, words, viewNode, shape, place: () => worldPosition(holder) };
}

test.each([
  ['inventory', 'default', 'right', 700],
  ['inventory', 'squareScreen', 'center', 700],
  ['storage', 'default', 'left', 100],
])('a message about the %s on a "%s" screen has its tail at the %s', (type, proportions, side, x) => {
  const { messages, shape, place } = openMessages(proportions);
  messages.show('pop-up-field-full', type);
  expect(shape()).toBe(side);
  expect(place()).toEqual({ x, y: 50 });
});

test('a message rises and goes; another one in the meantime is left out', async () => {
  const { messages, words, viewNode } = openMessages();
  const { nodeAt } = show('cup');
  const shown = messages.show('pop-up-wait', 'field', {
    entity: { getEnabledComponent: () => ({ node: nodeAt(0, 0) }) },
  });
  await messages.show('pop-up-charging', 'storage');
  expect(words.text).toBe('pop-up-wait');
  await stage.play(1);
  expect([viewNode.active, viewNode.scale, viewNode.y]).toEqual([true, 1, 50]);
  await stage.play(0.6);
  await shown;
  expect(viewNode.active).toBe(false);
});
