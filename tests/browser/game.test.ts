import { afterAll, afterEach, expect, test } from 'vitest';
import { walk } from '#tools/play/walk';
import { boardHand, PATIENCE, type Point } from './boardHand';
import { closeBrowser, type OpenPage, openHand, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const MONEY = 1;

const scene = () => open.page.evaluate(() => window.game?.scene());
const placeOf = (path: string) => open.page.evaluate((path) => window.game.placeOf(path), path);
const money = () => open.page.evaluate((id) => window.game.has(id), MONEY);
const tap = ({ x, y }: Point) => open.page.touchscreen.tap(x, y);

/** Taps where the player is asked to, until the scene is another one. */
async function tapUntil(next: string, path: () => Promise<Point | null>) {
  const tapOnce = async () => {
    const place = await path();
    if (place && (await scene()) !== next) await tap(place);
    return scene();
  };
  await expect.poll(tapOnce, { timeout: 120_000, interval: 700 }).toBe(next);
}

const openTasks = async () => {
  const button = await placeOf('Canvas/InterfaceComponent/openTasks');
  if (button) await tap(button);
  return open.page.evaluate(() => window.game.window());
};

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/game-${name}.png` });
}

test('a new player hears the story, merges, pays the first order and comes back into the room', async () => {
  open = await openPage('/');
  await expect.poll(scene, PATIENCE).toBe('main');
  // The same corner goes on with the talk and leads to the board.
  const { width, height } = open.page.viewportSize()!;
  await tapUntil('merge', async () => ({ x: width - 89, y: height - 28 }));
  const { board, cellAt, placesOf, ready, dragTo, tap: tapCell } = boardHand(open);
  await ready();
  await shoot('board');

  await dragTo([3, 5], [3, 4], 'design-box-2');
  // Who puts it aside first can go on with the lesson all the same.
  await dragTo([3, 4], [3, 5], 'design-box-2');
  await dragTo([3, 5], [3, 3], 'design-box-3');
  await dragTo([3, 3], [2, 4], 'design-box-4');
  const [webbed] = await placesOf('design-tool-1');
  await tapCell([2, 4]);
  await expect.poll(() => placesOf('design-tool-1'), PATIENCE).toHaveLength(2);
  await ready();
  const free = (await placesOf('design-tool-1')).find((place) => String(place) !== String(webbed))!;
  const [other] = await placesOf('design-tool-2');
  await dragTo(free, webbed!, 'design-tool-2');
  await dragTo(webbed!, other!, 'design-tool-3');

  const order = await placeOf('Canvas/layout/middle/leftBlock/ordersHand');
  await expect.poll(() => placeOf('Canvas/hand'), PATIENCE).toEqual(order);
  await tap(order!);
  await expect.poll(money, PATIENCE).toBe(12);
  await shoot('paid');

  // The next order wants more, and the hand shows where it comes from.
  await expect.poll(() => placeOf('Canvas/hand'), PATIENCE).toEqual(await cellAt([2, 4]));
  const countThings = async () => (await board()).flat().filter(Boolean).length;
  const before = await countThings();
  const takeMore = async () => {
    await tapCell([2, 4]);
    return countThings();
  };
  await expect.poll(takeMore, { ...PATIENCE, interval: 1500 }).toBeGreaterThan(before);

  await tapUntil('main', () => placeOf('Canvas/layout/topBlock/back'));
  await expect.poll(openTasks, { ...PATIENCE, interval: 1500 }).toBe('tasksList');
  await shoot('back');
  expect(open.errors).toEqual([]);
}, 400_000);

test('the story leads by the hand to the task, and the garage door is mended', async () => {
  open = await openPage('/?screen=room&room=officeFrontYard&step=-8');
  await expect.poll(scene, PATIENCE).toBe('main');
  const before = await money();
  const followHand = async () => {
    const targets = ['openTasks', 'start'].map((name) =>
      placeOf(`CinematicManager/tutorialFrontLayer/${name}`),
    );
    const shown = (await Promise.all(targets)).find(Boolean);
    const { width, height } = open.page.viewportSize()!;
    await tap(shown ?? { x: width / 2, y: height * 0.9 });
    return money();
  };
  await expect.poll(followHand, { ...PATIENCE, interval: 1500 }).toBe(before - 40);
  await shoot('door');
  expect(open.errors).toEqual([]);
}, 120_000);

test('a room can be entered at once, its story told and its tasks to do', async () => {
  open = await openPage('/?screen=room&room=officeStudio');
  await expect.poll(scene, PATIENCE).toBe('main');
  await expect.poll(openTasks, { ...PATIENCE, interval: 1500 }).toBe('tasksList');
  await shoot('studio');
  expect(open.errors).toEqual([]);
}, 120_000);

test('a room is done by touch, from its first cleaning to its last piece', async () => {
  const hand = await openHand('?screen=room&room=artistGirlroom&calm');
  const isDone = () =>
    hand.page.evaluate(() => {
      const { rooms } = JSON.parse(sessionStorage.getItem(location.search) ?? '{}');
      const tasks = Object.values<{ completed: boolean }>(rooms?.ready?.tasks ?? {});
      return tasks.length > 0 && tasks.every(({ completed }) => completed);
    });
  await walk(hand, isDone);
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/game-girlroom.png`);
  expect(hand.faults).toEqual([]);
  open = { page: hand.page, errors: hand.faults, close: () => hand.page.context().close() };
}, 300_000);

test('Doravi is led away from under the lamp, and only then the interface comes back', async () => {
  open = await openPage('/?screen=room&room=officeStudio&step=1');
  const finger = await open.page.context().newCDPSession(open.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  const doravi = () => placeOf('Canvas/room/room/furniture/items/Character_Doravi');
  const isTalking = async () => Boolean(await placeOf('CinematicManager/dialogManager'));
  const zone = () => placeOf('Canvas/room/room/furniture/items/dangerZone');
  await expect.poll(zone, PATIENCE).toBeTruthy();
  const listen = async () => {
    if (await isTalking()) await tap({ x: 300, y: 60 });
    return isTalking();
  };
  await expect.poll(listen, { ...PATIENCE, interval: 700 }).toBe(false);
  await shoot('lamp');
  const { height } = open.page.viewportSize()!;
  const hasInterface = async () =>
    ((await placeOf('Canvas/InterfaceComponent/openTasks'))?.y ?? height) < height;
  expect(await hasInterface()).toBe(false);
  const lead = async () => {
    const { x, y } = (await doravi())!;
    await touch('touchStart', { x, y: y - 40 });
    for (let way = 10; way <= 200; way += 10) await touch('touchMove', { x: x + way, y: y - 40 });
    await open.page.waitForTimeout(500);
    await touch('touchEnd');
    return isTalking();
  };
  await expect.poll(lead, { ...PATIENCE, interval: 3000 }).toBe(true);
  // The talk goes on, until it shows him the button with what is to be done.
  const isShown = async () => {
    await listen();
    return Boolean(await placeOf('CinematicManager/tutorialFrontLayer/openTasks'));
  };
  await expect.poll(isShown, { ...PATIENCE, interval: 700 }).toBe(true);
  await shoot('saved');
  expect(open.errors).toEqual([]);
}, 120_000);
