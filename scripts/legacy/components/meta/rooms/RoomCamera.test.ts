import { globals, make, type Node, node, type Rect, view } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { onScreen } from '../items/AnimatedItem';
import { baseRoomMetaComponent } from './baseRoomMetaComponent';
import { RoomCamera } from './RoomCamera';

let stage: TestStage;
let camera: RoomCamera;
let room: Node;

/** The lower part of the screen, without the host's corner at the right. Its middle is (−240, −240). */
const free: Rect = { x: -960, y: -540, width: 1440, height: 600 };

beforeEach(() => {
  stage = createStage({ width: 1920, height: 1080 });
  camera = make(RoomCamera);
  room = node({ name: 'room', components: [camera] });
  stage.canvas.addChild(room);
  stage.advance(0.1);
});
afterEach(() => {
  stage.destroy();
  for (const key of ['roomScale', 'roomOffset']) delete globals[key];
});

/** `measure` is the room's own scale. */
function enterRoom(measure = 1): void {
  room.scale = measure;
  room.addChild(node({ components: [make(baseRoomMetaComponent)] }));
  stage.advance(0.1);
}
const thing = (x: number, y: number, width: number, height: number): Node => {
  const made = node({ x, y, width, height });
  room.addChild(made);
  return made;
};
/** In units of the screen, from its middle. */
function seen(one: Node): Rect {
  const { x, y, ...size } = one.worldBoundingBox();
  return { x: x - 960, y: y - 540, ...size };
}

test.each([
  ['a lamp on the floor', thing.bind(null, 100, -250, 120, 260), 1.35],
  ['a table by the wall', thing.bind(null, -300, -60, 400, 240), 1.35],
  ['a cupboard too tall for the full zoom', thing.bind(null, 0, -100, 300, 480), 1.125],
  ['a tree that just fits without any zoom', thing.bind(null, -100, -100, 300, 560), 1],
])(
  'the camera shows %s as large as possible, in the middle of the free part of the screen',
  (_, place, scale) => {
    const chosen = place();
    camera.lookAt(chosen, free);
    stage.advance(1);
    const { x, y, width, height } = seen(chosen);
    expect(room.scale).toBeCloseTo(scale);
    expect(x + width / 2).toBeCloseTo(-240);
    expect(y + height / 2).toBeCloseTo(-240);
  },
);

test('the camera shows nothing beyond the edge of the room', () => {
  camera.lookAt(thing(1200, -650, 100, 100), free);
  stage.advance(1);
  const all = seen(thing(0, 0, 2560, 1440));
  expect(all.x + all.width).toBeCloseTo(960);
  expect(all.y).toBeCloseTo(-540);
});

test.each([
  ['a lamp in the middle', 0, 120, true],
  ['a shell in front, below what the camera can reach', -660, 60, false],
  ['a tall tree in front, of which the free part shows less than half', -500, 700, false],
  ['a carpet in front, of which the free part shows little more than half', -360, 240, false],
])('the camera knows whether it can show %s above the mini shop', (_, y, height, isShown) => {
  const chosen = thing(0, y, 100, height);
  const above: Rect = { x: -960, y: -100, width: 1440, height: 640 };
  expect(camera.canShow(chosen, above)).toBe(isShown);
  // The answer doesn't depend on what the camera looks at.
  camera.lookAt(thing(300, 300, 100, 100), above);
  stage.advance(0.2);
  expect(camera.canShow(chosen, above)).toBe(isShown);
  camera.lookAt(chosen, above);
  stage.advance(1);
  const box = seen(chosen);
  expect(box.y + box.height / 4 > above.y).toBe(isShown);
});

test('what the screen cuts off anyway does not count as covered by a mini shop at the top', () => {
  const carpet = thing(0, -400, 100, 700);
  expect(camera.canShow(carpet, { x: -960, y: -540, width: 1440, height: 640 })).toBe(true);
});

test('the camera returns to the full view when asked to, and when a wall is chosen', () => {
  const lamp = thing(100, -250, 120, 260);
  for (const turnAway of [() => camera.rest(), () => camera.lookAt(thing(0, 0, 2560, 1000), free)]) {
    camera.lookAt(lamp, free);
    stage.advance(1);
    turnAway();
    stage.advance(1);
    expect([room.scale, room.x, room.y]).toEqual([1, 0, 0]);
  }
});

test('while the camera still moves, `onScreen` already returns where a thing will be seen in the end', () => {
  const lamp = thing(100, -250, 120, 260);
  camera.lookAt(lamp, free);
  const dust = onScreen(lamp);
  stage.advance(1);
  const { x, y, width, height } = seen(lamp);
  expect(dust.x).toBeCloseTo(x + width / 2);
  expect(dust.y).toBeCloseTo(y + height / 2);
});

test('the full view has the scale of the room, even if it is set after the camera has loaded', async () => {
  const measure = 2;
  enterRoom(measure);
  // The same lamp and the same wall as in the tests above, in the units of this room.
  const lamp = thing(50, -125, 60, 130);
  const wall = thing(0, 0, 1280, 500);
  for (let visit = 0; visit < 2; visit++) {
    camera.lookAt(lamp, free);
    await stage.play(1);
    expect(room.scale).toBeCloseTo(1.35 * measure);
    expect(seen(lamp).y + seen(lamp).height / 2).toBeCloseTo(-240);
    camera.lookAt(wall, free);
    await stage.play(1);
    expect([room.scale, room.x, room.y]).toEqual([measure, 0, 0]);
    // The camera turns round on its way, twice: the next visit begins before it is back.
    camera.lookAt(lamp, free);
    await stage.play(0.2);
    camera.rest();
    await stage.play(0.2);
  }
  await stage.play(1);
  expect(room.scale).toBe(measure);
});

test.each([
  ['of a phone', 2337, 1],
  ['of a phone with browser bars', 2976, 2976 / 2560],
  ['of a much wider window', 4000, 1.2],
])('the room fills the screen %s, but grows by a factor of 1.2 at most', (_, width, filling) => {
  view.setFrame(width, 1080);
  enterRoom(2);
  expect([room.scale, globals.roomScale]).toEqual([2 * filling, 2 * filling]);
});

test('resizing the page during a zoom leaves no empty edges, neither then nor in the full view', () => {
  enterRoom(2);
  camera.lookAt(thing(600, -300, 60, 130), free);
  stage.advance(0.2);
  view.setFrame(2976, 1080);
  // As large as the whole room, whose units are twice those of the screen.
  const { x, width } = seen(thing(0, 0, 1280, 720));
  const edges = [x + 960, x + width + 960];
  expect(edges[0]).toBeLessThanOrEqual(0);
  expect(edges[1]).toBeGreaterThanOrEqual(2976 - 0.001);
  expect(camera.isZoomedIn).toBe(true);
  camera.rest();
  stage.advance(1);
  expect(room.scale).toBeCloseTo((2 * 2976) / 2560);
  view.setFrame(1920, 1080);
  expect([room.scale, room.x, room.y, globals.roomScale]).toEqual([2, 0, 0, 2]);
});

test('after a purchase the full view is shifted for a while if the item is beside it, unless a dialog or another item needs the camera', () => {
  const [lamp, table] = [thing(1150, -250, 120, 260), thing(-300, -60, 400, 240)];
  const buy = (): void => {
    camera.lookAt(lamp, free);
    stage.advance(1);
    camera.rest(1);
    stage.advance(0.9);
    expect(globals.roomScale).toBe(1);
    expect(seen(lamp).x + 120).toBeLessThan(960);
  };
  buy();
  stage.advance(0.2);
  expect(globals.roomOffset?.x).toBe(0);

  buy();
  const talk = busy.switch(GameFlags.DIALOG_IS_ACTIVE);
  talk(true);
  stage.advance(0.01);
  expect(globals.roomOffset?.x).toBe(0);
  talk(false);

  buy();
  camera.lookAt(table, free);
  stage.advance(2);
  expect(globals.roomScale).toBeCloseTo(1.35);
});
