import { WindowComponent } from '@quorvane/playrig';
import { Button, CLICK, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Entrance, keepTap, play } from './entrance';

let stage: ReturnType<typeof createStage>;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('the gifts come one after the other, and all at once when the player taps', async () => {
  const window = make(WindowComponent);
  const gifts = [0, 1, 2].map(() => node());
  stage.canvas.addChild(node({ components: [window], children: gifts }));
  const entrance = new Entrance(window);
  entrance.dropRewards(
    gifts.map((gift) => ({ node: gift })),
    1,
  );
  const button = node({ scale: 0 });
  stage.canvas.addChild(button);
  // Without a tap, the button would appear after a minute.
  play(entrance.pop(button, 60, [[1, 0.2]]));
  const sizes = () => [...gifts, button].map(({ scaleX }) => scaleX > 0);

  await stage.play(0.9);
  expect(sizes()).toEqual([false, false, false, false]);
  await stage.play(0.2);
  expect(sizes()).toEqual([true, false, false, false]);
  await window.events.emit(WindowComponent.EVENT_TOUCH_END);
  await stage.play(0.1);
  expect(sizes()).toEqual([true, true, true, true]);
  await stage.play(1);
  expect([...gifts, button].map(({ scaleX, scaleY }) => [scaleX, scaleY])).toEqual(Array(4).fill([1, 1]));
});

test('a tap on a button that is still popping up presses it once it has settled', () => {
  const button = make(Button, { interactable: false });
  stage.canvas.addChild(node({ width: 100, height: 50, components: [button] }));
  const pressed = vi.fn();
  button.node.on(CLICK, pressed);
  const press = keepTap(button);
  stage.tap(button.node);
  expect(pressed).not.toHaveBeenCalled();
  button.interactable = true;
  press();
  expect(pressed).toHaveBeenCalledOnce();
});
