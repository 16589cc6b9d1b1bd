import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { opens } from './opens';
import { type OpenPage, openHand, openPage, tapWhenStill } from './page';

let open: OpenPage;
afterEach(() => open.close());

const PAGE = '/tests/browser/pages/diceBoard.html';

const isReady = () => open.page.waitForFunction(() => window.diceBoard?.isAtRest());
const state = () =>
  open.page.evaluate(() => {
    const { dice, items, saved } = window.diceBoard;
    return {
      dice: dice(),
      items: items(),
      place: saved('player')?.vertexLink.vertexId,
      farm: saved('building-farm')?.entityLevel?.level ?? 0,
    };
  });
const windowKey = () => open.page.evaluate(() => window.diceBoard.window());

/** Taps something, unless it isn't there. */
async function tap(name: string) {
  await tapWhenStill(open.page, () => open.page.evaluate((key) => window.diceBoard.find(key), name));
}

test('a throw leads to a building, whose reward is paid once, even if the game is closed first', async () => {
  // The player has nine throws left, stands at place 7 and throws a 1.
  open = await openPage(`${PAGE}?place=7&shows=1`);
  await isReady();
  await tap('dices');
  await expect.poll(windowKey).toBe('boardGameTaskReward');
  expect(await state()).toEqual({ dice: 8, items: 0, place: '8', farm: 0 });
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/dice-building.png` });

  // `again` makes the page continue from what the phone has stored.
  await open.page.goto(`${open.page.url()}&again`);
  await open.page.waitForFunction(() => window.diceBoard);
  await expect.poll(windowKey).toBe('boardGameTaskReward');
  await expect
    .poll(async () => {
      await tap('controls');
      return (await state()).farm;
    })
    .toBe(1);
  await isReady();
  const paid = await state();
  expect(paid).toMatchObject({ dice: 8, place: '8' });
  expect(paid.items).toBeGreaterThan(0);
  // The rewards lie on the merge board, so they fly to the button that leads there.
  expect(await open.page.evaluate(() => window.diceBoard.find('playMerge'))).not.toBeNull();

  await open.page.reload();
  await open.page.waitForFunction(() => window.diceBoard);
  await isReady();
  expect([await state(), await windowKey()]).toEqual([paid, null]);
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/dice-board.png` });
  expect(open.errors).toEqual([]);
});

test('a tap on the words about the price of the pass ends them, and opens no offer', async () => {
  const QUERY = '?screen=room';
  const running = { active: true, startedAt: '2026-01-08T12:00:00Z', endDate: '2026-01-11T12:00:00Z' };
  const player = {
    ...readyPlayer(rooms.officeStudio, { money: 0, staysAtLevel: true }),
    events: { winterBoardGame: running, winterBoardGameBattlePass: running },
  };
  player.params!['winterBoardGameCompletedTutorials'] = ['start'];
  player.resources![resourcesEnum.winterBoardGameDiceRoll] = 1;
  const session = { [QUERY]: JSON.stringify(player) };
  const hand = await openHand(QUERY, { date: '2026-01-09T12:00', session });
  open = { page: hand.page, errors: hand.faults, close: () => hand.page.context().close() };
  await hand.tap('eventIcons/winterBoardGameInfo');
  await hand.run(4);
  await opens(hand, 'battlePassIcon', 'winterBoardGameBattlePassMain');
  await hand.tap('take');
  await hand.run(3);
  // The words cover this locked reward. One tap ends them, and the second one comes too soon for the reward.
  await hand.tap('extra/reward');
  await hand.run(0.4);
  await opens(hand, 'extra/reward', 'winterBoardGameBattlePassMain');
  await opens(hand, 'extra/reward', 'winterBoardGameBattlePassOffer');
  expect(open.errors).toEqual([]);
});
