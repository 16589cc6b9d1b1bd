import { BackdropController, WindowComponent } from '@quorvane/playrig';
import { Button, type Component, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refuse, shake } from '#scripts/common/refuse';
import { answerRefusedTouches } from './answerRefusedTouches';

vi.mock('#scripts/common/refuse', () => ({ refuse: vi.fn(), shake: vi.fn() }));

let stage: TestStage;
let layer: BackdropController;
let other: Node;

beforeEach(() => {
  vi.clearAllMocks();
  stage = createStage();
  layer = make(BackdropController);
  other = node({ x: 300, width: 90, height: 90, components: [make(Button)] });
  stage.canvas.addChild(node({ components: [layer] }));
  stage.canvas.addChild(other);
  answerRefusedTouches(layer);
});
afterEach(() => stage.destroy());

function touchable(...components: Component[]): Node {
  const thing = node({ x: -300, width: 90, height: 90, components });
  stage.canvas.addChild(thing);
  layer.attachInput(thing);
  return thing;
}

test('during a tutorial, a touch on anything else points out what the tutorial waits for', async () => {
  // Nothing to tap, so the tutorial can't wait for it.
  touchable();
  const button = touchable(make(Button));
  stage.tap(other);
  expect(refuse).not.toHaveBeenCalled();
  layer.enable();
  stage.tap(other);
  expect(vi.mocked(refuse).mock.calls).toEqual([[button, 'pop-up-this-first']]);
  stage.tap(button);
  expect(refuse).toHaveBeenCalledTimes(1);
  // While the rest is dark, the button only shakes.
  void layer.fadeIn(0);
  stage.tap(other);
  expect([vi.mocked(refuse).mock.calls.length, vi.mocked(shake).mock.calls]).toEqual([1, [[button]]]);
});

test('a touch beside an open window shows no hint', () => {
  touchable(make(WindowComponent), make(Button));
  layer.enable();
  stage.tap(other);
  expect([refuse, shake].map((answer) => vi.mocked(answer).mock.calls.length)).toEqual([0, 0]);
});
