import { afterEach, beforeEach, expect, test } from 'vitest';
import { MOUSE_KINDS, NodeEvent } from '../events';
import { type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { input, type KeyEvent, keys, PointerEvent } from '.';

let stage: TestStage;
let log: string[];

beforeEach(() => {
  stage = createStage({ width: 1000, height: 1000 });
  log = [];
});
afterEach(() => stage.destroy());

/** A 100 × 100 box that writes down its mouse events. `x` counts from the middle of the stage, at 500. */
function box(name: string, x: number): Node {
  const made = node({ name, x, width: 100, height: 100 });
  for (const kind of MOUSE_KINDS) {
    made.on(kind, (event) => log.push(`${name} ${kind.slice(6)}${event.isButtonDown ? ' held' : ''}`));
  }
  return made;
}

test('the mouse enters and leaves nodes, and says whether a button is held', () => {
  stage.canvas.addChild(box('a', 0)).addChild(box('b', 100));
  input.mouseMove(500, 500);
  input.mouseDown(500, 500);
  input.mouseMove(600, 500);
  input.mouseUp(600, 500);
  expect(log).toEqual([
    'a enter',
    'a move',
    'a down held',
    'a leave held',
    'b enter held',
    'b move held',
    'b up',
  ]);
});

test('a mouse that leaves the surface first leaves its node, then `PointerEvent.LEFT` is emitted', () => {
  stage.canvas.addChild(box('a', 0));
  input.events.once(PointerEvent.LEFT, () => log.push('left'));
  input.mouseMove(500, 500);
  input.pointerLeft();
  expect(log).toEqual(['a enter', 'a move', 'a leave', 'left']);
});

test('a mouse button released outside the surface cancels its touch', () => {
  const seen: string[] = [];
  stage.canvas.on(NodeEvent.TOUCH_CANCEL, () => seen.push('cancel'));
  input.mouseDown(5, 5);
  // `false`: no button is down any more.
  input.mouseMove(9, 9, false);
  expect(seen).toEqual(['cancel']);
});

test('the touch of the left button ends even if only the release of the right one is reported', () => {
  const seen: string[] = [];
  stage.canvas.on(NodeEvent.TOUCH_END, () => seen.push('end'));
  input.mouseDown(5, 5);
  input.mouseUp(5, 5, 2);
  expect(seen).toEqual(['end']);
});

test('a stopped key event reaches no later listener, and `keyDown` returns true for it', () => {
  const first = (event: KeyEvent) => event.code === 'back' && event.stop();
  const second = (event: KeyEvent) => log.push(event.code);
  keys.on('keydown', first).on('keydown', second);
  expect([input.keyDown('back'), input.keyDown('Escape')]).toEqual([true, false]);
  keys.off('keydown');
  // Codes are in lower case, whatever the platform sends.
  expect(log).toEqual(['escape']);
});

test('a once listener that a stopped key event did not reach still gets the next one', () => {
  const keep = (event: KeyEvent) => event.stop();
  keys.on('keydown', keep).once('keydown', (event: KeyEvent) => log.push(event.code));
  input.keyDown('back');
  keys.off('keydown', keep);
  input.keyDown('tab');
  keys.off('keydown');
  expect(log).toEqual(['tab']);
});
