import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const query = '?screen=room&room=officeStudio';

test('the player sees his pass before all offers, and in the trophy room his place in the championship', async () => {
  const player = readyPlayer(rooms.officeStudio, { money: 0, done: 5, staysAtLevel: true });
  // The championship begins when the player has finished the trophy room.
  const { ready } = readyPlayer(rooms.officeTrophy, { money: 0, done: 14 }).rooms!;
  player.rooms!['trophies'] = { ...ready!, uid: 'trophies', tasksAwardReceived: true, tasksComplete: true };
  player.resources![resourcesEnum.experienceLevel] = 5;
  player.events = { championship: { active: true, params: { startWindowsShowed: true } } };
  hand = await openHand(query, {
    date: '2026-11-10T12:00',
    session: { [query]: JSON.stringify(player) },
  });
  await settle(hand);
  await hand.waitFor('game.placeOf("offers/view/icons/autumnBattlePass")');
  // There may be more offers than fit at the side of the screen.
  const column = await hand.page.evaluate(() =>
    window.hand!.find('offers/view/icons')!.children.map(({ name }) => name),
  );
  const passes = column.filter((name) => name.endsWith('BattlePass'));
  expect(passes).toContain('autumnBattlePass');
  expect(column.slice(0, passes.length)).toEqual(passes);
  await hand.tap('eventIcons/championship');
  await hand.waitFor('game.placeOf("championshipBadge")');
  await settle(hand);
  await opens(hand, 'championshipBadge', 'championshipLeaderboard');
  // Two quick taps open the rules once.
  const info = (await hand.find('content/info'))!;
  await hand.tap(info);
  await opens(hand, info, 'championshipInfo');
  await opens(hand, 'window/close', 'championshipLeaderboard');
  expect(hand.faults).toEqual([]);
});
