import { afterEach, expect, test } from 'vitest';
import type { Point } from './boardHand';
import { gamePage } from './gamePage';
import { type OpenPage, openPage } from './page';

let open: OpenPage;
afterEach(() => open.close());

test('the story leads the player to the first task, the repair of the garage door', async () => {
  // At this step of the story, the player is led from the room to its tasks.
  open = await openPage('/?screen=room&room=officeFrontYard&step=-8');
  const { scene, placeOf, money, tap, shoot } = gamePage(open);
  await expect.poll(scene).toBe('main');
  const before = await money();
  const followHand = async () => {
    const targets = ['openTasks', 'start'].map((name) =>
      placeOf(`CinematicManager/tutorialFrontLayer/${name}`),
    );
    const shown = (await Promise.all(targets)).find(Boolean);
    const { width, height } = open.page.viewportSize()!;
    // Until the hand appears, people talk, and a tap leads on.
    await tap(shown ?? { x: width / 2, y: height * 0.9 });
    return money();
  };
  // What the repair costs.
  await expect.poll(followHand, { interval: 200 }).toBe(before - 40);
  await shoot('door');
  expect(open.errors).toEqual([]);
});

test('a room can be opened directly, at the end of its story but with all tasks still to do', async () => {
  open = await openPage('/?screen=room&room=officeStudio');
  const { scene, openTasks, shoot } = gamePage(open);
  await expect.poll(scene).toBe('main');
  await expect.poll(openTasks, { interval: 200 }).toBe('tasksList');
  await shoot('studio');
  expect(open.errors).toEqual([]);
});

test('Doravi is led away from under the lamp, and only then the interface comes back', async () => {
  // At this step of the story, the old lamp is about to fall.
  open = await openPage('/?screen=room&room=officeStudio&step=1');
  const { placeOf, tap, shoot } = gamePage(open);
  const finger = await open.page.context().newCDPSession(open.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  const doravi = () => placeOf('Canvas/room/room/furniture/items/Character_Doravi');
  const isTalking = async () => Boolean(await placeOf('CinematicManager/dialogManager'));
  const zone = () => placeOf('Canvas/room/room/furniture/items/dangerZone');
  await expect.poll(zone).toBeTruthy();
  /** Taps for the next words, and returns whether there are any. */
  const listen = async () => {
    if (await isTalking()) await tap({ x: 300, y: 60 });
    return isTalking();
  };
  await expect.poll(listen, { interval: 100 }).toBe(false);
  await shoot('lamp');
  const { height } = open.page.viewportSize()!;
  const hasInterface = async () =>
    ((await placeOf('Canvas/InterfaceComponent/openTasks'))?.y ?? height) < height;
  expect(await hasInterface()).toBe(false);
  /** Drags Doravi to the right, and returns whether the story has gone on. */
  const lead = async () => {
    // The place of a character is that of the feet.
    const { x, y } = (await doravi())!;
    await touch('touchStart', { x, y: y - 40 });
    for (let distance = 10; distance <= 200; distance += 10)
      await touch('touchMove', { x: x + distance, y: y - 40 });
    // Doravi follows the finger one step per frame.
    await open.page.waitForTimeout(500);
    await touch('touchEnd');
    return isTalking();
  };
  await expect.poll(lead, { interval: 400 }).toBe(true);
  // The dialog continues until it shows the player the button with the tasks.
  const isShown = async () => {
    await listen();
    return Boolean(await placeOf('CinematicManager/tutorialFrontLayer/openTasks'));
  };
  await expect.poll(isShown, { interval: 100 }).toBe(true);
  await shoot('saved');
  expect(open.errors).toEqual([]);
});
