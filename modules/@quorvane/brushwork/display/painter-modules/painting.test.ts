import { errorHook, input, Mask, type MouseButton, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { beforeEach, expect, test } from 'vitest';
import { scratchCard, toText } from '../../testing/scratchCard';
import { GestureController } from './gestures/GestureController';
import { MouseDragHandler } from './gestures/MouseDragHandler';
import { SingleTouchDragHandler } from './gestures/SingleTouchDragHandler';
import { ScratchCardRenderModule } from './ScratchCardRenderModule';
import { SimpleInteractionModule } from './SimpleInteractionModule';
import { DirectTargetResolver } from './target-resolvers/DirectTargetResolver';

let stage: TestStage;
let picture: Node;

/** The picture has 30 × 10 pixels, each 10 units wide. Its top left corner is at (100, 200), with y up. */
beforeEach(() => {
  stage = createStage({ width: 1000, height: 1000 });
  picture = node({ width: 300, height: 100, x: -250, y: -350 });
  stage.canvas.addChild(picture);
});
const pixel = (x: number, y: number) => ({ x: 100 + x * 10 + 5, y: 200 - y * 10 - 5 });

async function card(points = 1000) {
  const controller = new GestureController({
    handlers: [new MouseDragHandler({ drawButton: 0 }), new SingleTouchDragHandler({ triggerMargin: 0 })],
  });
  const interaction = new SimpleInteractionModule({
    imports: { activeTool: 'tool' },
    controller,
    targetResolvers: [new DirectTargetResolver()],
  });
  const interactionOptions = { interactionNode: picture };
  const parts = await scratchCard({ width: 30, height: 10, points, interaction, interactionOptions });
  const events: string[] = [];
  for (const event of ['cantUseTool', 'gestureEnd'])
    interaction.on(event, () => {
      events.push(event);
    });
  // All strokes below are in row 5, where each circle is 8 pixels wide.
  return { ...parts, events, columns: () => toText(parts.painter)[5] };
}

const COVERED = '#'.repeat(30);
/** The pixels of a whole circle. Each costs one point. */
const CIRCLE = 52;

test('a tap reveals one circle around the finger', async () => {
  const { columns, events, resource } = await card();
  stage.tap(pixel(4, 5));
  expect(columns()).toBe(`........${'#'.repeat(22)}`);
  expect(resource.getResource()).toBe(1000 - CIRCLE);
  expect(events).toEqual(['gestureEnd']);
});

test('a stroke reveals a circle at every reported position of the finger except the first', async () => {
  const { columns, events } = await card();
  const finger = stage.touch(pixel(4, 5)).move(pixel(12, 5));
  expect(columns()).toBe('########........##############');
  finger.move(pixel(26, 5)).release();
  expect(columns()).toBe('########........######........');
  expect(events).toEqual(['gestureEnd']);
});

test('without points a stroke reveals nothing, and emits `cantUseTool` and `gestureEnd`', async () => {
  const { columns, events } = await card(0);
  stage.touch(pixel(4, 5)).move(pixel(12, 5)).move(pixel(14, 5)).release();
  expect(columns()).toBe(COVERED);
  expect(events).toEqual(['cantUseTool', 'gestureEnd']);
});

test('a mouse stroke counts once, although the left button also acts as a finger', async () => {
  const { columns, events, resource } = await card();
  const [a, b] = [pixel(4, 5), pixel(12, 5)];
  input.mouseDown(a.x, a.y);
  input.mouseMove(b.x, b.y);
  input.mouseUp(b.x, b.y);
  // Unlike a finger, the mouse already draws where it is pressed.
  expect(columns()).toBe(`................${'#'.repeat(14)}`);
  expect(resource.getResource()).toBe(1000 - 2 * CIRCLE);
  expect(events).toEqual(['gestureEnd']);
  // Fingers work again afterwards.
  stage.tap(pixel(26, 5));
  expect(events).toHaveLength(2);
});

test('a stroke with another mouse button reveals only where it ends', async () => {
  const { columns } = await card();
  const [a, b] = [pixel(4, 5), pixel(12, 5)];
  input.mouseDown(a.x, a.y, 2);
  input.mouseMove(b.x, b.y);
  expect(columns()).toBe(COVERED);
  input.mouseUp(b.x, b.y, 2);
  expect(columns()).toBe('########........##############');
});

test.each<[which: string, button: MouseButton, events: string[]]>([
  ['left', 0, ['gestureEnd']],
  // The picture only notices this release when the mouse comes back.
  ['right', 2, []],
])('after the %s button was released beside the picture, fingers draw again', async (_, button, ending) => {
  const { columns, events } = await card();
  const [a, outside] = [pixel(4, 5), { x: 900, y: 900 }];
  input.mouseDown(a.x, a.y, button);
  input.mouseMove(outside.x, outside.y);
  input.mouseUp(outside.x, outside.y, button);
  expect(events).toEqual(ending);
  input.mouseMove(a.x, a.y);
  stage.tap(pixel(26, 5));
  expect(columns()).toMatch(/\.{8}$/);
});

test('a stroke is abandoned without a `gestureEnd` when the pointer leaves the page', async () => {
  const { columns, events } = await card();
  const [a, b] = [pixel(4, 5), pixel(26, 5)];
  input.mouseDown(a.x, a.y);
  input.pointerLeft();
  // The mouse comes back with its button still pressed.
  input.mouseMove(b.x, b.y, true);
  input.mouseUp(b.x, b.y);
  expect(columns()).toBe(`........${'#'.repeat(22)}`);
  expect(events).toEqual([]);
});

test('a failing listener is reported and does not block the next stroke', async () => {
  const { columns, interaction } = await card();
  const faults: unknown[] = [];
  errorHook.on((fault) => faults.push(fault));
  const fault = new Error('no window');
  interaction.on('gestureEnd', () => {
    throw fault;
  });
  const a = pixel(4, 5);
  input.mouseDown(a.x, a.y);
  input.mouseUp(a.x, a.y);
  stage.tap(pixel(12, 5));
  expect(columns()).toBe(`................${'#'.repeat(14)}`);
  await stage.play(0);
  expect(faults).toEqual([fault, fault]);
});

test('a destroyed picture no longer listens to input', async () => {
  await card();
  // The event that the mouse has left the page.
  expect(input.events.hasListener('left')).toBe(true);
  picture.destroy();
  expect(input.events.hasListener('left')).toBe(false);
});

test('the mask gets a circle for every revealed pixel', async () => {
  const mask = make(Mask, { type: 'drawn' });
  stage.canvas.addChild(node({ width: 300, height: 100, components: [mask] }));
  const render = new ScratchCardRenderModule({ fillBufferSize: 2 });
  const { painter } = await scratchCard({
    width: 30,
    height: 10,
    // Touches aren't needed here, so the module to test takes the place of theirs.
    interaction: render,
    interactionOptions: { mask, overlay: picture },
  });
  const pixels = new Uint8Array(300);
  pixels.set([1, 0, 1, 1]);
  painter.loadStores({ progress: pixels });
  await painter.start();
  const { drawings } = mask.graphics;
  // The circles of the three revealed pixels, at most two to a drawing.
  expect(drawings.map(({ shapes }) => shapes.length)).toEqual([2, 1]);
  // The pixel's lower left corner, relative to the picture's middle.
  expect(drawings[0].shapes[0]).toMatchObject({ x: -150, y: 40, radiusX: expect.closeTo(14.14) });
  // The tool's target is still (0, 0), which is already revealed.
  await painter.useTool('needle');
  expect(drawings).toHaveLength(2);
});
