import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const QUERY = '?screen=room&room=officeStudio';
const { experienceLevel, gardenPartyLevel, gardenPartyPoint } = resourcesEnum;
const WIDGET = 'row/content/gardenPartyInfo';
/** Whether a bubble says why a tap did nothing. */
const HAS_BUBBLE = 'Boolean(game.placeOf("refusal"))';
/** An event that has just ended, so that it opens no windows. */
const OVER = { ended: true, startedAt: '2027-07-05T10:00:00.000Z', endedAt: '2027-07-06T10:00:00.000Z' };
const GO = 'window/footer/footer/controls/button';

/** A player who has just reached the second level of the party, on the merge board. */
function guest() {
  const player = readyPlayer(rooms.officeStudio, { money: 0, staysAtLevel: true });
  Object.assign(player.resources!, { [experienceLevel]: 7, [gardenPartyLevel]: 2, [gardenPartyPoint]: 60 });
  const levelUpRewardReceived = Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((level) => [level, true]));
  Object.assign(player.params!, { levelUpRewardReceived });
  const { main } = player.mergeGames!;
  main!.completedTutorials = main!.completedTutorials.filter((lesson) => lesson !== 'gardenPartyLevelUp');
  return {
    ...player,
    events: { gardenParty: { active: true, startedAt: '2027-07-04T11:00:00.000Z' }, preciseThrow: OVER },
    tasks: { [TaskIds.SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW]: { executed: true } },
  };
}

test('a player who has earned an item for the garden is led there from the board', async () => {
  const session = { [QUERY]: JSON.stringify(guest()) };
  hand = await openHand(QUERY, { date: '2027-07-06T12:00', session });
  await settle(hand);
  await hand.tap('playMerge');
  await hand.waitFor('game.scene() === "merge" && game.placeOf("Canvas/hand")');
  await opens(hand, WIDGET, 'gardenPartyLevel');
  await opens(hand, 'window/close', null);

  // The first tap only selects an item, and a bubble asks for a second tap. A window removes the bubble.
  await hand.tap([0, 0]);
  await hand.waitFor(HAS_BUBBLE);
  await hand.tap(WIDGET);
  await hand.waitFor('game.window()');
  expect(await hand.run(0, HAS_BUBBLE)).toBe(false);
  await hand.waitFor('game.isWindowShown()');
  await hand.tap(GO);
  await hand.waitFor(`game.scene() === 'main' && game.room() === ${rooms.gardenParty}`);
});
