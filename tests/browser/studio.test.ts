import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const { crystal, money } = resourcesEnum;
const QUERY = '?screen=room&room=officeStudio';
const HUD = 'Canvas/InterfaceComponent';
const PANEL = 'Canvas/panel/miniShop/frame';
/** One of the studio's sixteen tasks. It costs 220 coins. */
const ARMCHAIR = 11;

/** A player in the studio, the second room, where only the armchair is missing. */
const decorator = (coins: number): SavedData =>
  readyPlayer(rooms.officeStudio, { money: coins, done: 16, left: ARMCHAIR, staysAtLevel: true });

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/studio-${name}.png`);
};

test('the studio gets a name and its last armchair, and the journal leads into the third room', async () => {
  // The page keeps its player in the tab's storage, under its own query.
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(decorator(10)) } });
  await settle(hand);
  await opens(hand, `${HUD}/settings`, 'settings');
  await opens(hand, 'My Design Studio', 'playerNameMetaWindow');
  await hand.tap('My Design Studio');
  await hand.page.keyboard.press('Control+A');
  await hand.page.keyboard.type('Rosy Rooms');
  await hand.tap('OK');
  await settle(hand);
  await opens(hand, `${HUD}/settings`, 'settings');
  expect(await hand.find('Rosy Rooms')).toBeTruthy();
  await settle(hand);

  await opens(hand, `${HUD}/openTasks`, 'tasksList');
  await opens(hand, '220', 'noMoney');
  await shoot('noMoney');

  // As if a few orders had been paid meanwhile.
  await hand.change(({ resources }) => {
    resources![money] = 500;
  });
  await settle(hand);
  await opens(hand, `${HUD}/openTasks`, 'tasksList');
  await opens(hand, '220', null);
  // The last of the three chairs has to be unlocked with rubies.
  const frame = (await hand.find(PANEL))!;
  await hand.tap({ x: frame.x + 137, y: frame.y });
  await hand.run(1);
  await opens(hand, `${PANEL}/onUnlock`, 'unlockRoomItemWindow');
  await shoot('unlock');
  await opens(hand, '5', null);
  // The player began with 500 rubies.
  expect(await amountOf(crystal)).toBe(495);
  // The chair is still moving when the tick appears again.
  for (let taps = 0; taps < 5 && (await amountOf(money)) === 500; taps++) {
    await hand.tapFirst(`${PANEL}/onApply`);
    await hand.run(2);
  }
  expect(await amountOf(money)).toBe(280);

  // The player is praised and paid.
  await settle(hand);
  await opens(hand, `${HUD}/openTasks`, 'tasksList');
  // First the last task is ticked off. Then only the closing task is left, which adds the next room.
  await hand.run(3);
  await opens(hand, 'rows/task/start', null);
  await settle(hand);
  await opens(hand, `${HUD}/journal/button`, 'journal');
  await shoot('journal');
  await hand.tap('Open it!');
  await hand.run(10);
  expect(await hand.page.evaluate(() => window.game.room())).toBe(rooms.richladyGarden);
  expect(hand.faults).toEqual([]);
});

test('a tap on furniture opens its controls, even if the finger slides a little', async () => {
  hand = await openHand('?screen=room&room=officeStudio&done=5');
  const sofa = { x: 235, y: 205 };
  await hand.drag(sofa, { ...sofa, x: sofa.x + 6 });
  await hand.waitFor('game.placeOf("panel/controls/onOpenItemsShop")', 5);
});

test.each([
  [844, 390],
  [1024, 768],
])('one tap too many in a talk leads nowhere at %i × %i', async (width, height) => {
  hand = await openHand('?screen=room&room=officeStudio&done=1&step=12&calm', { width, height });
  await hand.waitFor('game.isTalking()');
  const next = (await hand.find('textField/paper/next'))!;
  // The buttons of the room come back when the talk is over.
  while (!(await hand.find(`${HUD}/shop`))) {
    await hand.tap(next);
    await hand.run(0.6);
  }
  await opens(hand, next, null);
  expect(await hand.page.evaluate(() => window.game.scene())).toBe('main');
});

test('a player who taps "Play" before it works, and goes on tapping, gets to the board', async () => {
  hand = await openHand('?screen=room&room=officeStudio&done=5');
  const play = (await hand.find(`${HUD}/playMerge`))!;
  const floor = { x: 500, y: 300 };
  await hand.tap(floor);
  await hand.waitFor(`game.placeOf("${PANEL}")`, 5);
  await hand.run(1);
  // Closes the panel, and the buttons of the room come back.
  await hand.tap(floor);
  for (let taps = 0; taps < 6; taps++) {
    await hand.run(0.2);
    await hand.tap(play);
  }
  await hand.waitFor('game.scene() === "merge"', 5);
});
