import { input, type Node, type TouchEvent, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Entity } from '../../engine';
import { boardFrom } from '../../engine/testing';
import { EventTrigger } from './GridViewComponent';
import type { GridDragRecord } from './gridEvents';
import { boxRenderer, CELL_SIZE, followFinger, showBoard } from './showBoard.fixture';
import { viewNodeOf } from './ViewComponent';

const visible = { components: { render: {} } };
const kinds = {
  cell: visible,
  cup: visible,
  pot: visible,
  sofa: { components: { render: {}, size: { rows: 2, cols: 2 } } },
};
/** The settings of the merge board. */
const MERGE = { eventTrigger: EventTrigger.OnTouchEnd, draggable: true, holding: true };

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const show = (text: string, fields: Parameters<typeof showBoard>[2] = MERGE) => {
  const board = boardFrom(text, { entities: kinds });
  return { board, ...showBoard(stage, board, fields) };
};

/** A point beside the middle of a node. */
const beside = (node: Node, x: number, y = 0) => {
  const middle = node.parent!.toWorld(node.position);
  return vec2(middle.x + x, middle.y + y);
};

test('the first row is the top one, and the enabled part lies in the middle', () => {
  const { view, board, nodeAt } = show('cup . . # / . . . #');
  const cellNode = viewNodeOf(board.cell(0, 0))!;
  expect([cellNode.position, viewNodeOf(board.cell(1, 3))!.position]).toEqual([
    vec2(-150, 50),
    vec2(150, -50),
  ]);
  expect(nodeAt(0, 0).position).toEqual(cellNode.position);
  expect([view.cells.position, view.entities.position]).toEqual([vec2(50, 0), vec2(50, 0)]);
  expect(view.node.size).toEqual({ width: 4 * CELL_SIZE, height: 2 * CELL_SIZE });
});

test('the enabled part is moved to the middle by the same distance at any scale', () => {
  const { view, board } = show('cup . # / # # #');
  view.node.scale = 0.25;
  view.renderGrid(board.grid, boxRenderer);
  expect(view.cells.position).toEqual(vec2(50, -50));
});

test('an item that is drawn again keeps its scale and listeners, and returns to its layer', () => {
  const { view, board, nodeAt, heard } = show('cup', {});
  nodeAt(0, 0).scale = 0.7;
  nodeAt(0, 0).zIndex = 90;
  view.renderEntity(board.at(0, 0), boxRenderer);
  expect([nodeAt(0, 0).scale, nodeAt(0, 0).zIndex]).toEqual([0.7, Entity.LAYER_DEFAULT]);
  nodeAt(0, 0).removeFromParent();
  view.renderEntity(board.at(0, 0), boxRenderer);
  stage.tap(nodeAt(0, 0));
  expect(heard).toEqual(['input 0,0']);
});

test.each<
  [
    gesture: string,
    settings: Parameters<typeof showBoard>[2],
    act: (cup: Node, pot: Node) => void,
    events: string[],
  ]
>([
  ['a tap can count as soon as the touch starts', {}, (cup) => stage.touch(cup), ['input 0,0']],
  [
    'a sliding finger taps only one more item',
    {},
    (cup, pot) => stage.touch(cup).move(pot).move(cup).move(pot).release(),
    ['input 0,0', 'input 0,1'],
  ],
  ['a tap may slip a bit', MERGE, (cup) => stage.touch(cup).move(beside(cup, 15)).release(), ['input 0,0']],
  [
    'a touch that slips off the item is no tap',
    { ...MERGE, draggable: false },
    (cup, pot) => stage.touch(cup).release(pot),
    [],
  ],
  [
    'a touch that is taken away is no tap',
    MERGE,
    (cup) => {
      stage.touch(cup);
      input.touchCancel();
    },
    [],
  ],
  [
    'a drag can end in the cell where it began',
    MERGE,
    (cup) =>
      stage
        .touch(cup)
        // 16 in total, just more than a finger may slip. The next move is within that, so it isn't reported.
        .move(beside(cup, 10, 6))
        .move(beside(cup, 3))
        .release(),
    ['dragstart 0,0>0,0', 'drag 0,0>0,0', 'drop 0,0>0,0'],
  ],
  [
    'a drag beyond the board ends in its last cell',
    MERGE,
    (cup, pot) => stage.touch(cup).move(pot).move(vec2(0, 0)).release(),
    [
      'dragstart 0,0>0,1',
      'drag 0,0>0,1',
      'dragleave 0,0>0,0',
      'dragenter 0,0>0,1',
      'drag 0,0>0,1',
      'drop 0,0>0,1',
    ],
  ],
  [
    'a held item is not dragged',
    MERGE,
    (cup, pot) => {
      const finger = stage.touch(cup);
      stage.advance(0.6);
      finger.move(pot).release();
    },
    ['holdstart 0,0', 'holdend 0,0'],
  ],
  [
    'an item can be dragged after less than the hold time',
    { ...MERGE, _holdTime: 1 },
    (cup) => {
      const finger = stage.touch(cup);
      stage.advance(0.6);
      finger.move(beside(cup, 20));
      stage.advance(0.6);
      finger.release();
    },
    ['dragstart 0,0>0,0', 'drag 0,0>0,0', 'drop 0,0>0,0'],
  ],
])('%s', (_gesture, settings, act, events) => {
  const { heard, nodeAt } = show('cup pot', settings);
  act(nodeAt(0, 0), nodeAt(0, 1));
  expect(heard).toEqual(events);
});

test('a dragged item lies under the finger wherever the board is', () => {
  const shown = show('cup . . / . . .');
  followFinger(shown);
  shown.view.node.setPosition(70, -20);
  shown.view.node.scale = 1.5;
  const at = vec2(1234, 345);
  stage.touch(shown.nodeAt(0, 0)).move(at);
  const { x, y } = beside(shown.nodeAt(0, 0), 0);
  expect([x, y]).toEqual([expect.closeTo(at.x), expect.closeTo(at.y)]);
});

test('a cancelled touch brings the dragged item back to where it was', () => {
  const shown = show('cup .');
  followFinger(shown);
  const { view, board, heard, nodeAt } = shown;
  const home = nodeAt(0, 0).position;
  const drops: [GridDragRecord, TouchEvent][] = [];
  view.node.on('drop', (record: GridDragRecord, touch: TouchEvent) => drops.push([record, touch]));
  const start = beside(nodeAt(0, 0), 0);
  stage.touch(nodeAt(0, 0)).move(viewNodeOf(board.cell(0, 1))!);
  input.touchCancel();
  expect(heard.at(-1)).toBe('drop 0,0>0,0');
  expect([drops[0][0].position, drops[0][1].location]).toEqual([home, start]);
});

test('a finger that lifts faster than the item follows drops it all the same', () => {
  const { board, heard, nodeAt } = show('cup .');
  stage
    .touch(nodeAt(0, 0))
    .move(viewNodeOf(board.cell(0, 1))!)
    .release();
  expect(heard.at(-1)).toBe('drop 0,0>0,1');
});

test.each<[string, seconds: number, after: string[]]>([
  [
    'dragged',
    0,
    ['dragstart 0,0>0,1', 'drag 0,0>0,1', 'dragleave 0,0>0,0', 'dragenter 0,0>0,1', 'drop 0,0>0,0'],
  ],
  ['held', 0.6, ['holdstart 0,0', 'holdend 0,0']],
])('a touch also ends if the %s item has left the board', (_how, seconds, after) => {
  const { heard, nodeAt } = show('cup pot');
  const finger = stage.touch(nodeAt(0, 0));
  if (seconds) stage.advance(seconds);
  finger.move(nodeAt(0, 1));
  nodeAt(0, 0).destroy();
  finger.release();
  expect(heard).toEqual(after);
  stage.tap(nodeAt(0, 1));
  expect(heard.at(-1)).toBe('input 0,1');
});

test('without a hold, none can end', () => {
  const { view, heard } = show('cup');
  view['_holdEnd']({} as never, {} as never);
  expect(heard).toEqual([]);
});

test('a drag passes over cells that are not available', () => {
  const { view, board, heard, nodeAt } = show('cup . .');
  const [, closed, open] = board.grid.cells[0].map((cell) => viewNodeOf(cell)!);
  view.setAvailableNodeHandler((node) => node !== closed);
  const finger = stage.touch(nodeAt(0, 0)).move(closed);
  expect(heard.at(-1)).toBe('drag 0,0>0,0');
  finger.move(open).move(closed).release();
  expect(heard.at(-1)).toBe('drop 0,0>0,2');
});

test('an item without a cell reports no drag until a cell holds it', () => {
  const { board, heard, nodeAt } = show('cup pot');
  const [cup, node] = [board.at(0, 0), nodeAt(0, 0)];
  board.cell(0, 0).setEntity(null);
  const finger = stage.touch(node).move(beside(node, 40));
  expect(heard).toEqual([]);
  board.cell(0, 0).setEntity(cup);
  finger.move(beside(node, 30));
  expect(heard).toEqual(['dragstart 0,0>0,0', 'drag 0,0>0,0']);
});

test('a large item stands in the middle of its cells and is taken by the one under the finger', () => {
  const { board, heard } = show('sofa . / . .');
  const node = viewNodeOf(board.at(0, 0))!;
  expect(node.position).toEqual(vec2(0, 0));
  stage.touch(beside(node, 20, -20)).move(beside(node, 39, -39));
  expect(heard[0]).toBe('dragstart 1,1>1,1');
});

test('cleaning the view forgets the current touch', () => {
  const { view, heard, nodeAt } = show('cup pot');
  const finger = stage.touch(nodeAt(0, 0));
  stage.advance(0.6);
  view.clean();
  finger.release();
  expect([heard, view.cells.children.length]).toEqual([['holdstart 0,0'], 0]);
});
