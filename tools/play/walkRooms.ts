// Plays rooms to the end in the built game, and reports those in which a player would get stuck.

import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import type { EventRecords } from '#scripts/configs/event-games/recipes/record';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { eventRooms } from '#scripts/configs/meta/eventRooms';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { Hand } from './Hand';
import { launchBrowser } from './launchBrowser';
import { prepareGame } from './startSession';
import { settle, walk } from './walk';

/** Rooms played at the same time. */
const CONCURRENCY = 4;
/** Enough for all furniture of any room. */
const COINS = 100_000;
/** What rooms are paid with. */
const CURRENCIES = [resourcesEnum.money, resourcesEnum.snowflake];
/** Rank of the rooms outside the story, which have none of their own. */
const AFTER_STORY = 1000;
/** More than any event has. */
const MAX_LEVEL = 40;
/** Seconds that it may take to start an event or to get to another room. */
const TIMEOUT = 30;
/** Seconds until the curtain has opened. */
const CURTAIN_TIME = 3;
/** Steps at which stories are entered, if not at 0. The first ones of the studio need a guided drag. */
const beginnings: Readonly<Record<string, number>> = { officeStudio: 20 };

const idOf = (room: string): number => Number(config.meta.rooms[room as keyof typeof config.meta.rooms]);
const recordOf = (room: string): RoomRecord => config.meta.roomsConfig[idOf(room)]!;

/** Returns whether the room of a later event looks the same. The event of this one no longer starts. */
const isReplaced = (room: string): boolean =>
  Object.values(eventRooms).some(({ looksLike }) => looksLike === room);

/** The rooms of the story in its order, then those of events. */
const allRooms = Object.values(config.meta.roomsConfig)
  .filter(({ available, configId }) => available && !isReplaced(String(config.meta.rooms[configId])))
  .sort((a, b) => (a.rank ?? AFTER_STORY) - (b.rank ?? AFTER_STORY))
  .map(({ configId }) => String(config.meta.rooms[configId]));
const requestedRooms = process.argv.slice(2);
const rooms = requestedRooms.length > 0 ? requestedRooms : allRooms;

/** Starts the room's event, if it has one, and reaches all its levels. */
async function startEventOf(hand: Hand, roomId: number): Promise<void> {
  const event = Object.entries(EventConfig as EventRecords).find(
    ([, { relatedRoomConfigId, levelResourceType }]) => relatedRoomConfigId === roomId && levelResourceType,
  );
  if (!event) return;
  const [name, { levelResourceType }] = event;
  await hand.page.evaluate((name) => window.hand!.startEvent(name), name);
  await hand.run(TIMEOUT, `hand.service('EventGameManager').getEventByName('${name}')?.isActive`);
  await settle(hand);
  await hand.page.evaluate(([level, top]) => window.hand!.userStorage.giveResource(level, top), [
    levelResourceType!,
    MAX_LEVEL,
  ] as const);
}

/** Opens the game in this room. `calm` keeps the player's level, so that no other event interrupts. */
async function enter(hand: Hand, room: string): Promise<void> {
  if (recordOf(room).rank) {
    await hand.open(`?screen=room&room=${room}&step=${beginnings[room] ?? 0}&calm`);
    return;
  }
  const roomId = idOf(room);
  // The player has done all six tasks of the first room.
  await hand.open('?screen=room&done=6&calm');
  await settle(hand);
  await startEventOf(hand, roomId);
  await hand.page.evaluate(([action, id]) => void window.hand!.runAction(action, { eventRoomId: id }), [
    ACTIONS.OPEN_ROOM,
    roomId,
  ] as const);
  const isThere = `game.scene() === 'main' && game.room() === ${roomId} && !hand.globals._loadingScene`;
  await hand.run(TIMEOUT, isThere);
  await hand.run(CURTAIN_TIME);
}

async function play(hand: Hand, room: string): Promise<void> {
  await enter(hand, room);
  await hand.page.evaluate(
    ([purse, amount]) => {
      for (const id of purse) window.hand!.userStorage.giveResource(id, amount);
    },
    [CURRENCIES, COINS] as const,
  );
  await walk(hand, () =>
    hand.page.evaluate((id) => {
      const { tasks } = window.hand!.userStorage.getRoomByConfigId(id) || {};
      const all = Object.values(tasks ?? {});
      return all.length > 0 && all.every(({ completed }) => completed);
    }, idOf(room)),
  );
}

const { backend, builtPage } = await prepareGame('.cache/walk');

async function playRooms(): Promise<void> {
  const browser = await launchBrowser();
  for (let room = rooms.shift(); room; room = rooms.shift()) {
    const context = await browser.newContext({ viewport: { width: 844, height: 390 }, hasTouch: true });
    const hand = await Hand.at(builtPage, context);
    const end = await play(hand, room).then(
      () => 'done',
      (error: unknown) => {
        process.exitCode = 1;
        return String(error);
      },
    );
    console.log([`${room}: ${end}`, ...hand.faults].join('\n  '));
    await context.close();
  }
  await browser.close();
}

await Promise.all(Array.from({ length: CONCURRENCY }, playRooms));
await backend.close();
