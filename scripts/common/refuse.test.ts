import {
  BUTTON_PRESSED,
  Button,
  bundles,
  globalEvents,
  Label,
  loadAsset,
  make,
  memorySource,
  node,
  Prefab,
  RENDER_GROUPS,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { hideRefusalIn, refuse } from './refuse';

let stage: TestStage;
beforeEach(async () => {
  stage = createStage();
  const bubble = new Prefab(() => {
    const text = make(Label, { string: 'Finish the earlier room first!' });
    const children = [node({ name: 'tail', y: -68 }), node({ name: 'text', components: [text] })];
    return node({ name: 'refusal', width: 440, height: 100, children });
  });
  bundles.setSource(memorySource({ resources: { 'prefabs/interface/refusal': bubble } }));
  await loadAsset('resources/prefabs/interface/refusal');
});
afterEach(() => {
  bundles.setSource(null);
  stage.destroy();
});

const bubbles = () => stage.canvas.children.filter(({ name }) => name === 'refusal');

function thing(x: number, y: number) {
  const box = node({ width: 120, height: 120, x, y });
  stage.canvas.addChild(box);
  return box;
}

test('repeated refusals shake an item, leave it in its place and show a single bubble', async () => {
  const box = thing(100, 0);
  refuse(box, 'pop-up-wait');
  await stage.play(0.02);
  expect(box.x).not.toBe(100);
  refuse(box, 'pop-up-wait');
  await stage.play(0.5);
  expect(box.x).toBeCloseTo(100);
  expect(bubbles()).toHaveLength(1);
  // Slow readers need 3 seconds.
  await stage.play(2.5);
  expect(bubbles()[0]?.opacity).toBe(255);
  await stage.play(1);
  expect(bubbles()).toEqual([]);
});

test('the bubble goes when the player presses a button, and the answer to that press stays', () => {
  refuse(thing(0, 0), 'pop-up-wait');
  globalEvents.emit(BUTTON_PRESSED, new Button());
  expect(bubbles()).toEqual([]);
  refuse(thing(0, 0), 'pop-up-wait');
  expect(bubbles()).toHaveLength(1);
});

test('a window that closes takes its bubble along, but not one about the board behind it', () => {
  const [board, window] = [thing(0, 0), thing(0, 0)];
  const button = node();
  window.addChild(button);
  refuse(board, 'pop-up-none-found');
  hideRefusalIn(window);
  expect(bubbles()).toHaveLength(1);
  refuse(button, 'pop-up-wait');
  hideRefusalIn(window);
  expect(bubbles()).toEqual([]);
});

test('the bubble is seen above a window', async () => {
  const window = thing(0, 0);
  window.group = 'highlight';
  refuse(window, 'pop-up-wait');
  await stage.play(0.3);
  const [below, above] = [window, bubbles()[0]!].map((shown) =>
    RENDER_GROUPS.indexOf(shown.groupInHierarchy),
  );
  expect(above).toBeGreaterThan(below!);
});

// A bubble is above its item, unless it would hide the counters at the top of the screen.
test.each([
  ['in the middle', 0, 0, 'above'],
  ['at the upper edge', 0, 470, 'below'],
  ['below the counters', 0, 250, 'below'],
  ['in a corner', 900, -480, 'above'],
])('the bubble of an item %s stays on the screen and points at it', async (_where, x, y, side) => {
  refuse(thing(x, y), 'pop-up-wait');
  await stage.play(0.3);
  const bubble = bubbles()[0]!;
  expect(bubble.y > y ? 'above' : 'below').toBe(side);
  expect(Math.abs(bubble.x) + bubble.width / 2).toBeLessThanOrEqual(960);
  expect(Math.abs(bubble.y) + bubble.height / 2).toBeLessThanOrEqual(540);
  const tail = bubble.child('tail')!;
  expect(Math.sign(tail.y)).toBe(side === 'above' ? -1 : 1);
  // The item reaches 60 to each side.
  expect(Math.abs(bubble.x + tail.x - x)).toBeLessThan(60);
});
