import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { defaultMergeGame } from '#scripts/legacy/components/saved-data/mergeGameDefaults';
import type { Hand } from '#tools/play/Hand';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const QUERY = '?screen=room&room=officeStudio';
const { experienceLevel, snowflake } = resourcesEnum;
const NOON = '2025-12-27T12:00:00.000Z';
const FAIR = { active: true, startedAt: '2025-12-26T13:00:00.000Z' };
const OVER = { ended: true, startedAt: NOON, endedAt: NOON };

/** A player who has just been paid for the first order of the winter fair. */
function newcomer() {
  const player = readyPlayer(rooms.officeStudio, { money: 0, staysAtLevel: true });
  Object.assign(player.resources!, { [experienceLevel]: 6, [snowflake]: 41 });
  const levelUpRewardReceived = Object.fromEntries([1, 2, 3, 4, 5, 6].map((level) => [level, true]));
  Object.assign(player.params!, { levelUpRewardReceived });
  // The courtyard's story has been told.
  const yard = { uid: 'yard', configId: rooms.christmasCourtyard, opened: true, roomTutorialStep: 1_000_000 };
  const doneTasks = [TaskIds.SHOW_EARN_RUBIES_WINDOW, TaskIds.SHOW_NEW_YEAR_INTRO_REWARD_WINDOW];
  return {
    ...player,
    rooms: { ...player.rooms, yard },
    mergeGames: {
      ...player.mergeGames,
      newYear: { ...defaultMergeGame, completedTutorials: ['start', 'new-year-start'] },
    },
    // Other events of these days are over, so that they open no windows.
    events: { newYear: FAIR, preciseThrow: OVER, winter2025CollectionGame: OVER },
    tasks: Object.fromEntries(doneTasks.map((task) => [task, { executed: true }])),
  };
}

async function closeOffers() {
  await hand.run(3);
  while (await hand.tapFirst('Canvas/windows/window/close')) await hand.run(3);
}

test('on the board of the winter fair, the hand points to the button that leads to its room', async () => {
  const session = { [QUERY]: JSON.stringify(newcomer()) };
  hand = await openHand(QUERY, { date: '2025-12-27T13:00', session });
  await closeOffers();
  // Leads to the fair's courtyard, from where `playMerge` opens the fair's own board.
  await hand.tap('eventIcons/newYearInfo');
  await hand.run(6);
  await closeOffers();
  await hand.tap('playMerge');
  await hand.run(9);
  // A lesson begins only after something has happened on the board.
  await hand.tap([2, 4]);
  await hand.run(4);
  const button = (await hand.find('rooms/newYearTasksInfo'))!;
  expect(await hand.page.evaluate(() => window.game.placeOf('Canvas/hand'))).toMatchObject({
    x: expect.closeTo(button.x, 0),
    y: expect.closeTo(button.y, 0),
  });
  await hand.tap(button);
  await hand.run(9);
  expect(await hand.page.evaluate(() => window.game.room())).toBe(rooms.christmasCourtyard);
  expect(hand.faults).toEqual([]);
});
