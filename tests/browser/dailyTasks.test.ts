import type { Sprite } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { crystals } from '#scripts/configs/event-games/recipes/record';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { settle } from '#tools/play/walk';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/dailyTasks-${name}.png`);
};

const query = '?screen=room&room=officeStudio';

/** New tasks come at ten, so a test that began shortly before that would see two days. */
const NOON = '2026-10-30T12:00';
const NEXT_NOON = '2026-10-31T12:00';

/** Opens the room for a player who has done all tasks of the day, but hasn't collected their rewards. */
async function finishDay(): Promise<void> {
  const player = readyPlayer(rooms.officeStudio, { money: 0, done: 5, staysAtLevel: true });
  // The first level with daily tasks.
  player.resources![resourcesEnum.experienceLevel] = 4;
  hand = await openHand(query, { date: NOON, session: { [query]: JSON.stringify(player) } });
  while (!(await hand.find('eventIcons/dailyTasks'))) await settle(hand);
  await hand.change(({ events }) => {
    const { tasks } = events!['dailyTasks']!['params'] as { tasks: object[] };
    for (const task of tasks) Object.assign(task, { isComplete: true, reward: crystals(3) });
  });
  await settle(hand);
}

test('the daily tasks pay their rewards, and the gift for all of them is given only once', async () => {
  await finishDay();
  await opens(hand, 'eventIcons/dailyTasks', 'dailyTasksMain');
  await hand.tap('Collect');
  // While the rubies fly, nothing covers the close button.
  await hand.run(1);
  await opens(hand, 'window/close', null);
  await opens(hand, 'eventIcons/dailyTasks', 'dailyTasksMain');
  while (await hand.tapFirst('Collect')) await hand.run(10);
  await shoot('gift');
  // The button has taken its place.
  expect(await hand.find('side/hint')).toBeNull();
  const things = async () => {
    const { resources, mergeGames } = await hand.record();
    return JSON.stringify([resources, Object.keys(mergeGames!['main']!.items).length]);
  };
  const before = await things();
  await hand.tap('Take It');
  await expect.poll(things).not.toBe(before);
  const after = await things();
  await hand.open(query);
  await settle(hand);
  expect([await things(), await hand.find('eventIcons/dailyTasks')]).toEqual([after, null]);

  // New tasks also come if the game stays open until the next day.
  await hand.travelTo(NEXT_NOON);
  await hand.waitFor('game.placeOfWords("0/3")');
  expect(hand.faults).toEqual([]);
});

test('the next day begins with yesterday’s uncollected rewards and new tasks, and no button is missing', async () => {
  await finishDay();
  const rubies = () => hand.page.evaluate((id) => window.game.amountOf(id), resourcesEnum.crystal);
  const before = await rubies();
  await hand.travelTo(NEXT_NOON);
  await hand.open(query);
  await hand.waitFor('game.placeOfWords("0/3")');
  await settle(hand);
  expect(await rubies()).toBeGreaterThan(before);
  for (const button of ['playMerge', 'counters/crystals', 'counters/energy'])
    expect(await hand.find(`InterfaceComponent/${button}`)).not.toBeNull();
  expect(hand.faults).toEqual([]);
});

test('a choice box gives the item that the player has chosen', async () => {
  const query = '?screen=merge';
  // Ready players share their items, and one of these is changed below.
  const player = structuredClone(readyPlayer(rooms.officeFrontYard, { money: 0 }));
  const { items } = player.mergeGames!['main']!;
  const box = Object.values(items).find(({ id }) => id === mergeItemsEnum['design-food-1'])!;
  box.id = mergeItemsEnum['choice-item-box-1'];
  hand = await openHand(query, { session: { [query]: JSON.stringify(player) } });
  /** The cell of the box. */
  const place = [1, 1] as const;
  // The first tap only selects the box.
  await hand.tap(place);
  await hand.run(1);
  await opens(hand, place, 'selectItem');
  await shoot('choice');
  // A sprite frame has the name of its item.
  const offers = await hand.page.evaluate(() =>
    window
      .hand!.find('content/cards')!
      .getComponentsInChildren<Sprite>('Sprite')
      .filter(({ node }) => node.name === 'picture')
      .map(({ spriteFrame }) => spriteFrame!.name),
  );
  expect(offers).toHaveLength(3);
  // The first card is selected already. The third one is 280 pixels to its right.
  const first = (await hand.find('cards/card'))!;
  await hand.tap({ x: first.x + 280, y: first.y });
  await hand.tap('Take It');
  await hand.run(5);
  expect((await hand.board())[1]![1]).toBe(offers[2]);
  expect(hand.faults).toEqual([]);
});
