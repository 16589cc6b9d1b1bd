import { afterEach, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const ROOM = '?screen=room&room=officeStudio';
const WINDOW = 'Canvas/windows/window';
const OKAY = `${WINDOW}/footer/footer/controls/button`;
/** This "free" is the part of the screen that is clear of the notch. */
const PASS = `${WINDOW}/free`;
/** The second "free" is the reward that every player gets, even without the paid pass. */
const FIRST_REWARD = `${PASS}/paper/rewardsContent/rewards/zoom/list/strip/levels/level/free/reward`;
// Resources, the last one for the level in this event, and items on the board.
const [MONEY, CRYSTAL, LEVEL] = [1, 2, 24];
const [ENERGY_BAR, CHEST_OF_MONEY] = [3801, 3006];

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
/** Waits for a window, and fails if another one takes its place. */
async function comes(key: string) {
  await hand.waitFor(`game.window() === '${key}'`);
  await hand.run(2);
  expect(await hand.page.evaluate(() => window.game.window())).toBe(key);
}

async function shoot(name: string) {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/dash-${name}.png`);
}

/** Counts items of this type on the board and in the storage beside it. */
async function countThings(type: number): Promise<number> {
  const { items } = (await hand.record()).mergeGames!['main']!;
  return Object.values(items).filter(({ id }) => id === type).length;
}
/** The names of what stands beside the board, from the top down. */
const column = () =>
  hand.page.evaluate(() => window.hand!.find('column/view/content')!.children.map(({ name }) => name));
/** What the event's rewards consist of: crystals, of which the player begins with 500, and energy bars. */
const prizes = async () => [await amountOf(CRYSTAL), await countThings(ENERGY_BAR)];

test('the cash dash can be played from its announcement on Sunday to the last reward on Wednesday', async () => {
  hand = await openHand(ROOM, { date: '2026-11-01T10:05' });
  // One of the cash dash's lessons is still to come, and money is on the board.
  await hand.change((record) => {
    record.resources![MONEY] = 0;
    const board = record.mergeGames!['main']!;
    board.completedTutorials = board.completedTutorials.filter((key) => key !== 'cashDashTutorialTicket');
    // Players get a cash dash only after a board game, which can't begin again until `endDate` has passed.
    const autumnBoardGame = { ended: true, endedAt: '2026-10-31T12:00:00Z', endDate: '2026-11-02T09:00:00Z' };
    record.events = { ...record.events, autumnBoardGame };
    for (const x of [0, 1, 2, 3]) {
      const state = { x, y: 3, components: {} };
      board.items[`chest-${x}`] = {
        uid: `chest-${x}`,
        id: CHEST_OF_MONEY,
        place: config.merge.places.field,
        state,
      };
    }
  });
  await opens(hand, 'eventIcons/cashDashInfo', 'eventTeaserWindow');
  await shoot('sunday');
  await opens(hand, 'window/close', null);

  await hand.travelTo('2026-11-02T10:05');
  await comes('cashDashStart');
  await shoot('monday');
  await opens(hand, OKAY, null);
  await hand.tap('Canvas/InterfaceComponent/playMerge');
  await hand.waitFor('game.scene() === "merge" && game.isBoardReady()');
  await hand.run(3);
  const usual = await column();

  // Collects money, which also counts as points, up to the first level.
  for (let col = 0; (await amountOf(LEVEL)) === 0; col++) {
    // The first tap only selects the item.
    for (let taps = 0; taps < 2; taps++) {
      await hand.tap([3, col]);
      await hand.run(2);
    }
  }
  const left = await countThings(CHEST_OF_MONEY);
  expect(left).toBeGreaterThan(0);
  // The event's task stands above the orders until the next touch, so that the player notices it.
  await hand.waitFor(`hand.find('column/view/content').children[2].name === 'cashDashEventTask'`);
  await hand.run(2);
  await shoot('board');
  await opens(hand, 'cashDashEventTask/cashDashEventTask', 'cashDashBattlePassMain');
  expect(await column()).toEqual(usual);
  await shoot('pass');
  // Other passes have safes, too, but their ticket has another name.
  await hand.waitFor(`hand.find('safe/card/cashDashSafeLocked')`);
  await hand.tap(FIRST_REWARD);
  await hand.run(5);
  expect(await prizes()).toEqual([500, 1]);
  await opens(hand, `${PASS}/close`, null);

  await hand.travelTo('2026-11-04T10:05');
  await comes('cashDashBattlePassEndRewards');
  await shoot('wednesday');
  await opens(hand, OKAY, null);
  // The end of the event leads the player back to the room.
  await hand.run(15);
  expect(await prizes()).toEqual([505, 1]);
  // What wasn't collected is still there.
  expect(await countThings(CHEST_OF_MONEY)).toBe(left);

  await hand.open(ROOM);
  await hand.run(10);
  expect([await hand.page.evaluate(() => window.game.window()), await prizes()]).toEqual([null, [505, 1]]);
  expect(hand.faults).toEqual([]);
});
