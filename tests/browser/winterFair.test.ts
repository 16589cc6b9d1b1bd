import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { defaultMergeGame } from '#scripts/legacy/components/saved-data/mergeGameDefaults';
import { NewYearTutorialsConfig } from '#scripts/merge-game/configs/newYear/NewYearTutorialsConfig';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';
import { priceBelow, scrollShopTo } from './scrollShopTo';

let hand: Hand;
afterEach(() => hand.page.context().close());

const QUERY = '?screen=room&room=officeStudio';
const { crystal, eventEnergy, experienceLevel, snowflake } = resourcesEnum;
const NOW = '2025-12-27T12:00';
const EARLIER_TODAY = '2025-12-27T11:00:00.000Z';
const COUNTERS = 'Canvas/layout/topBlock/resources';
const CLOSE = 'Canvas/windows/window/close';

const { SHOW_EARN_RUBIES_WINDOW, SHOW_NEW_YEAR_INTRO_REWARD_WINDOW } = TaskIds;
/** What has been shown to the player, so that it doesn't open again. */
const seen = [
  SHOW_EARN_RUBIES_WINDOW,
  SHOW_NEW_YEAR_INTRO_REWARD_WINDOW,
  'showWinter2025CollectionGameStartWindow',
  'showWinter2025CollectionGameTutorial',
];

/** A player who has already been to the fair, and knows its lessons. */
function visitor() {
  const player = readyPlayer(rooms.officeStudio, { money: 0 });
  Object.assign(player.resources!, { [experienceLevel]: 6, [eventEnergy]: 200, [snowflake]: 25 });
  const levelUpRewardReceived = Object.fromEntries([1, 2, 3, 4, 5, 6].map((level) => [level, true]));
  Object.assign(player.params!, { levelUpRewardReceived });
  // The courtyard's story has been told.
  const yard = { uid: 'yard', configId: rooms.christmasCourtyard, opened: true, roomTutorialStep: 1_000_000 };
  const board = {
    ...defaultMergeGame,
    completedTutorials: ['start', ...Object.keys(NewYearTutorialsConfig)],
  };
  return {
    ...player,
    rooms: { ...player.rooms, yard },
    mergeGames: { ...player.mergeGames, newYear: board },
    events: {
      newYear: { active: true, startedAt: '2025-12-26T13:00:00.000Z' },
      // The first run of this game would begin at once, so the player has had it.
      preciseThrow: { ended: true, startedAt: EARLIER_TODAY, endedAt: EARLIER_TODAY },
      winter2025CollectionGame: {
        active: true,
        startedAt: EARLIER_TODAY,
        endDate: '2026-01-26T12:00:00.000Z',
      },
    },
    tasks: Object.fromEntries(seen.map((task) => [task, { executed: true }])),
  };
}

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
/** Returns how many items wait in the storage of the fair's board. */
const countInStorage = () =>
  hand.page.evaluate(() => {
    const items = Object.values(window.hand!.userStorage.getMergeGames()['newYear']?.items ?? {});
    // `config.merge.places` has this number for the storage.
    return items.filter(({ place }) => place === 3).length;
  });
const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/fair-${name}.png`);
};

async function closeOffers() {
  while (await hand.tapFirst(CLOSE)) await hand.run(3);
}

test('the winter fair has a board, a shop and energy of its own', async () => {
  // The page keeps its player in the tab's storage, under its own query.
  hand = await openHand(QUERY, { date: NOW, session: { [QUERY]: JSON.stringify(visitor()) } });
  await closeOffers();
  await hand.tap('eventIcons/newYearInfo');
  await hand.waitFor(`game.room() === ${rooms.christmasCourtyard}`);
  await hand.run(6);
  await closeOffers();
  await hand.tap('playMerge');
  await hand.waitFor('game.scene() === "merge"');
  await hand.run(6);
  // There is something in every cell.
  expect((await hand.board()).flat().filter(Boolean)).toHaveLength(54);
  expect(await hand.find('orders/order')).not.toBeNull();
  await shoot('board');

  await hand.waitFor('!hand.globals.updatingMergeState');
  await hand.tap(`${COUNTERS}/crystals`);
  await hand.waitFor('game.window() === "shopWindow"');
  await hand.run(3);
  await scrollShopTo(hand, 'Free');
  await hand.tap('Free');
  await hand.run(3);
  expect([await hand.find('Free'), await hand.find('Sold out')]).toEqual([null, expect.anything()]);
  // This button adds the other groups, such as the flash sale.
  await scrollShopTo(hand, 'More');
  await hand.tap('More');
  await hand.run(3);
  await scrollShopTo(hand, 'Flash Sale');
  const rubies = await amountOf(crystal);
  await hand.tap('header/refresh');
  await hand.run(2);
  expect(await amountOf(crystal)).toBe(rubies - 10);
  await hand.tap(await priceBelow(hand, 'Flash Sale'));
  await hand.run(3);
  await shoot('shop');
  expect([(await amountOf(crystal)) < rubies - 10, await countInStorage()]).toEqual([true, 1]);

  await hand.tap(CLOSE);
  await hand.run(3);
  await opens(hand, `${COUNTERS}/eventEnergy`, 'buyEnergyMetaWindow');
  const energy = await amountOf(eventEnergy);
  await opens(hand, '10', null);
  expect(await amountOf(eventEnergy)).toBe(energy + 100);
  expect(hand.faults).toEqual([]);
});
