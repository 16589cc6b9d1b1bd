import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { Hand } from '#tools/play/Hand';
import { SOCIAL_PAGE } from '#tools/play/playedPage';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const { crystal, energy } = resourcesEnum;
/** With `calm`, no event interrupts. */
const ROOM = `/${SOCIAL_PAGE}?screen=room&room=officeStudio&done=5&calm`;
const HUD = 'Canvas/InterfaceComponent';

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/friends-${name}.png`);
};

/** Returns how many texts with these words there are, including those scrolled out of view. */
const count = (words: string) =>
  hand.page.evaluate((words) => window.game.texts().filter((text) => text === words).length, words);

test('energy from a friend comes once, even if the game is killed, and can be sent and requested', async () => {
  hand = await openHand(ROOM);
  const before = await amountOf(energy);
  // The window with the player's mail has opened by itself.
  const gifts = await count('sent you some energy');
  expect(gifts).toBeGreaterThan(1);
  await shoot('mail');
  await hand.tap('Take');
  await expect.poll(() => amountOf(energy)).toBe(before + 10);
  // The backend doesn't know yet that it was taken.
  await hand.open(ROOM);
  while (await hand.tapFirst('Take')) await hand.run(8);
  expect(await amountOf(energy)).toBe(before + 10 * gifts);

  // Friends who need energy have written, too.
  const beggars = await count('could use some energy');
  await hand.tap('Give');
  await hand.run(8);
  expect(await count('could use some energy')).toBe(beggars - 1);

  // The closed tab is drawn below the page, so it comes first in the tree.
  await hand.tap('strip/tab');
  await hand.run(1);
  await shoot('chart');
  // The first button that isn't marked as off.
  const ready = /\] (\d+),(\d+) Ask$/m.exec(await hand.look())!;
  await hand.tap({ x: Number(ready[1]), y: Number(ready[2]) });
  await hand.run(8);
  await hand.open(ROOM);
  // The friend who was asked has sent some.
  expect(await count('sent you some energy')).toBe(1);
  expect(hand.faults).toEqual([]);
});

test('a photo of the room earns rubies once, and only if the player shares it', async () => {
  hand = await openHand(ROOM);
  await settle(hand);
  const before = await amountOf(crystal);
  const takePhoto = async (answer: string) => {
    await opens(hand, `${HUD}/photo/photo`, 'photoCapture');
    await hand.tap('controls/release');
    await hand.waitFor('game.window() === "photoShare" && game.placeOf("content/share")');
    await hand.run(1);
    await shoot('photo');
    await hand.tap('content/share');
    await hand.answer(answer);
  };
  await takePhoto('Not now');
  await hand.run(3);
  expect(await amountOf(crystal)).toBe(before);
  await takePhoto('Share');
  await expect.poll(() => amountOf(crystal)).toBe(before + 10);
  await hand.open(ROOM);
  await settle(hand);
  await takePhoto('Share');
  await hand.run(3);
  expect(await amountOf(crystal)).toBe(before + 10);
  expect(hand.faults).toEqual([]);
});
