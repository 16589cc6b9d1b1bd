import { afterEach, beforeEach, expect, test } from 'vitest';
import { NodeEvent, TOUCH_KINDS } from '../events';
import { type Node, type NodeFields, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { input, setHitFilter, type TouchEvent } from '.';

let stage: TestStage;
let log: string[];

beforeEach(() => {
  stage = createStage({ width: 1000, height: 1000 });
  log = [];
});
afterEach(() => stage.destroy());

/** A 100 × 100 box in the middle of its parent that writes down the touches it gets. */
function box(name: string, fields: NodeFields = {}): Node {
  return listen(node({ name, width: 100, height: 100, ...fields }));
}

function listen(to: Node, capture = false): Node {
  for (const kind of TOUCH_KINDS) {
    to.on(kind, () => log.push(`${to.name}${capture ? '↓' : ''} ${kind.slice(6)}`), undefined, capture);
  }
  return to;
}

function takeLog(): string {
  const text = log.join(', ');
  log = [];
  return text;
}

test('the topmost listening node is hit, whatever it shows, and "Canvas" where there is none', () => {
  const deaf = node({ width: 500, height: 500 });
  const invisible = box('top', { opacity: 0 });
  stage.canvas.addChild(box('below')).addChild(invisible).addChild(deaf);
  stage.tap(deaf);
  expect(takeLog()).toBe('top start, top end');
  invisible.active = false;
  stage.tap(deaf);
  expect(takeLog()).toBe('below start, below end');
  listen(stage.canvas);
  stage.tap({ x: 10, y: 10 });
  expect(takeLog()).toBe('Canvas start, Canvas end');
});

test('what a later render group draws on top is hit first', () => {
  const counter = box('counter');
  const panel = node({ children: [counter] });
  stage.canvas.addChild(panel).addChild(box('window', { group: 'windowsCamera' }));
  stage.tap(counter);
  expect(takeLog()).toBe('window start, window end');
  panel.group = 'topCamera';
  stage.tap(counter);
  expect(takeLog()).toBe('counter start, counter end');
  counter.group = 'default';
  stage.tap(counter);
  expect(takeLog()).toBe('window start, window end');
});

test('the pressed node gets the rest of the touch, even under another parent; a release elsewhere is a cancel', () => {
  const dragged = box('dragged');
  stage.canvas.addChild(dragged).addChild(box('other', { x: 300 }));
  const finger = stage.touch(dragged).move({ x: 800, y: 500 });
  const layer = node({ x: 300 });
  stage.canvas.addChild(layer);
  layer.addChild(dragged);
  finger.release();
  stage.touch({ x: 800, y: 500 }).release({ x: 0, y: 0 });
  expect(takeLog()).toBe('dragged start, dragged move, dragged end, dragged start, dragged cancel');
});

test('a touch event carries its positions, its movement and its nodes', () => {
  let seen: unknown[] = [];
  const inner = box('inner');
  stage.canvas.addChild(inner);
  stage.canvas.on(NodeEvent.TOUCH_MOVE, (event) => {
    const { startLocation, location, delta, target, currentTarget } = event;
    seen = [startLocation, location, delta, target.name, currentTarget.name];
  });
  stage.touch(inner).move({ x: 505, y: 500 }).move({ x: 510, y: 502 });
  expect(seen).toEqual([{ x: 500, y: 500 }, { x: 510, y: 502 }, { x: 5, y: 2 }, 'inner', 'Canvas']);
});

test('other fingers are ignored until the first touch is over', () => {
  stage.canvas.addChild(box('a'));
  input.touchStart(1, 500, 500);
  input.touchStart(2, 500, 500);
  input.touchMove(2, 500, 500);
  input.touchEnd(2, 500, 500);
  expect(takeLog()).toBe('a start');
  input.touchCancel();
  input.touchStart(2, 500, 500);
  expect(takeLog()).toBe('a cancel, a start');
});

test('a new start of the same finger cancels its earlier touch', () => {
  stage.canvas.addChild(box('a'));
  input.touchStart(1, 500, 500);
  input.touchStart(1, 500, 500);
  input.touchEnd(1, 500, 500);
  expect(takeLog()).toBe('a start, a cancel, a start, a end');
});

test('capturing listeners are called from the root down, then the others from the target up', () => {
  const inner = box('inner');
  const outer = box('outer', { children: [inner] });
  stage.canvas.addChild(outer);
  for (const each of [stage.canvas, outer, inner]) listen(each, true);
  stage.touch(inner);
  expect(takeLog()).toBe('Canvas↓ start, outer↓ start, inner↓ start, inner start, outer start');
});

test('a stopped event still reaches the other listeners of its node and phase; the next event is not stopped', () => {
  stage.canvas.addChild(box('button'));
  stage.canvas.on(NodeEvent.TOUCH_START, (event) => event.stopPropagation(), undefined, true);
  listen(stage.canvas, true);
  stage.tap({ x: 500, y: 500 });
  expect(takeLog()).toBe('Canvas↓ start, Canvas↓ end, button end');
});

test('a touch event that is emitted on a node reaches that node only', () => {
  const inner = box('inner');
  stage.canvas.addChild(box('outer', { children: [inner] }));
  inner.emit(NodeEvent.TOUCH_CANCEL);
  expect(takeLog()).toBe('inner cancel');
});

test('touches do not reach nodes behind a blocker or bubble past it, but they reach its children', () => {
  const child = box('child', { x: 100 });
  const blocker = node({ name: 'blocker', width: 300, height: 300, children: [child] });
  blocker.blocksInput = true;
  stage.canvas
    .addChild(box('below'))
    .addChild(box('outer', { width: 400, height: 400, children: [blocker] }));
  listen(stage.canvas, true);
  stage.touch({ x: 500, y: 500 }).release();
  expect(takeLog()).toBe('Canvas↓ start, Canvas↓ end');
  listen(blocker);
  stage.touch(child);
  expect(takeLog()).toBe('Canvas↓ start, child start, blocker start');
});

test('while all input is paused, a window that opens later still takes taps', () => {
  const button = box('button');
  stage.canvas.addChild(button);
  listen(stage.canvas);
  // `true`: with all nodes below it.
  stage.canvas.pauseInput(true);
  stage.tap(button);
  expect(takeLog()).toBe('');
  stage.canvas.addChild(box('error window'));
  stage.tap(button);
  expect(takeLog()).toBe('error window start, error window end');
  stage.canvas.resumeInput(true);
  // Without `true`, only "Canvas" itself is paused.
  stage.canvas.pauseInput();
  stage.tap(button.parent!.child('error window')!);
  expect(takeLog()).toBe('error window start, error window end');
});

// Only a destroyed node leaves the rest of the touch to its ancestors; otherwise the touch is cancelled.
test.each<[string, (pressed: Node) => void, string]>([
  [
    'hidden',
    (pressed) => {
      pressed.active = false;
    },
    'pressed cancel, Canvas cancel',
  ],
  [
    'hidden with its window',
    (pressed) => {
      pressed.parent!.active = false;
    },
    'pressed cancel, Canvas cancel',
  ],
  ['paused', (pressed) => pressed.pauseInput(), 'pressed cancel, Canvas cancel'],
  ['destroyed', (pressed) => pressed.destroy(), 'Canvas move, Canvas end'],
  ['destroyed with its window', (pressed) => pressed.parent!.destroy(), 'Canvas move, Canvas end'],
])('a pressed node that is %s loses the touch', (_name, act, rest) => {
  const pressed = box('pressed');
  stage.canvas.addChild(node({ children: [pressed] }));
  listen(stage.canvas);
  const finger = stage.touch(pressed);
  takeLog();
  act(pressed);
  stage.advance(0);
  finger.move({ x: 0, y: 0 }).release();
  expect(takeLog()).toBe(rest);
});

test('a button that hides itself at the end of a touch gets no cancel', () => {
  const button = box('button');
  stage.canvas.addChild(button);
  button.on(NodeEvent.TOUCH_END, () => {
    button.active = false;
  });
  stage.tap(button);
  stage.advance(0);
  expect(takeLog()).toBe('button start, button end');
});

test('a list takes the touch over from what was pressed in it', () => {
  const item = box('item');
  const list = box('list', { width: 300, height: 300, children: [box('row', { children: [item] })] });
  stage.canvas.addChild(list);
  const finger = stage.touch(item);
  takeLog();
  input.passTouchTo(list);
  finger.move({ x: 550, y: 500 }).release();
  expect(takeLog()).toBe('item cancel, row cancel, list move, list end');
});

test('a node that a mask hides or that has a scale of 0 is not hit', () => {
  const top = box('top');
  stage.canvas.addChild(box('below')).addChild(top);
  const former = setHitFilter((node, point) => node !== top || point.x < 500);
  stage.tap({ x: 520, y: 500 });
  setHitFilter(former);
  top.scaleX = 0;
  stage.tap({ x: 500, y: 500 });
  expect(takeLog()).toBe('below start, below end, below start, below end');
});

test('the left mouse button sends mouse and then touch events, the right one only mouse, a finger only touch events', () => {
  const seen: string[] = [];
  const canvas = stage.canvas;
  const note = (event: TouchEvent | { type: string }) => seen.push(event.type);
  for (const kind of [NodeEvent.MOUSE_DOWN, NodeEvent.MOUSE_MOVE, NodeEvent.MOUSE_UP]) canvas.on(kind, note);
  for (const kind of TOUCH_KINDS) canvas.on(kind, note);
  input.mouseDown(5, 5);
  input.mouseMove(6, 6);
  input.mouseUp(6, 6);
  input.mouseDown(5, 5, 2);
  input.mouseUp(5, 5, 2);
  stage.tap({ x: 5, y: 5 });
  expect(seen.join(' ')).toBe(
    'mouse-down touch-start mouse-move touch-move mouse-up touch-end mouse-down mouse-up touch-start touch-end',
  );
});
