import { director, globalEvents, globals } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { leaveBoard } from '#scripts/configs/event-games/hooks/hookKit';
import { metaItemsEnum } from '#scripts/configs/meta/metaItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { openRoom, type TestRoom } from '#scripts/legacy/components/room-scene/room.fixture';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { fakeEvent, recordEvents, watchActions } from '../actions.fixture';
import { BackToLastRoom, type BackToLastRoomOptions } from './BackToLastRoom';
import { CharacterShowMetaAction } from './CharacterShowMetaAction';
import { CopyingItemsIntoRoom } from './CopyingItemsIntoRoom';
import { OpenEventRoom, type OpenEventRoomOptions } from './OpenEventRoom';
import { ToggleRoomCharactersAction } from './ToggleRoomCharactersAction';

const { officeStudio: studio, castleHall: party, artistGirlroom: next } = rooms;

let game: TestRoom;
let actions: ReturnType<typeof watchActions>;
/**
 * The rooms of the story, as `getActualRoomsInfo` returns them: the current one, the newest that is open, one
 * that is blocked now, and one that can be unlocked.
 */
let story: object[];

beforeEach(async () => {
  game = await openRoom('officeStudio');
  actions = watchActions();
  userStorage.setParam('lastRoomConfigId', studio);
  story = [
    { roomId: studio, roomInStorage: game.room, isAvailable: true },
    { roomId: 3, roomInStorage: { opened: true }, isAvailable: true },
    { roomId: 5, roomInStorage: { opened: true }, isAvailable: false },
    { roomId: next, roomInStorage: false, isAvailable: true, isReadyToOpen: true },
  ];
  Object.assign(game.services, { metaHelper: { getActualRoomsInfo: () => story } });
});
afterEach(() => game.close());

const where = () => [userStorage.getParam('currentRoomConfigId'), userStorage.getParam('lastRoomConfigId')];

describe('going to a room', () => {
  const related = fakeEvent();
  const eventGameManager = { getEventsRelatedToRoom: (id: number) => (id === party ? [related.event] : []) };
  const open = (eventRoomId: number, options: Partial<OpenEventRoomOptions> = {}) => {
    const caller = actions.callerOf([OpenEventRoom.CALLER_LOAD_SCENE, 'load']);
    return new OpenEventRoom({ userStorage, eventGameManager, eventRoomId, caller, ...options }).run();
  };

  test('saves the previous room, and marks the new one as opened in its events', async () => {
    userStorage.setParam('lastRoomConfigId', 0);
    related.saves.length = 0;
    await open(party);
    expect([where(), actions.optionsOf['load']]).toEqual([[party, studio], { sceneName: 'main' }]);
    expect([related.event.isRelatedRoomOpened, related.saves]).toEqual([true, ['record']]);
  });

  test('keeps in mind which room is still loaded', async () => {
    // The board of an event makes the event's room the current one before the player has been there.
    userStorage.setParam('currentRoomConfigId', party);
    director.scene!.name = 'merge';
    await open(party);
    expect(where()).toEqual([party, studio]);
  });

  test('does nothing when the player is there already, unless another scene is open', async () => {
    director.scene!.name = 'main';
    await open(studio);
    expect(actions.ran).toEqual([]);
    director.scene!.name = 'merge';
    // The board that the player leaves asks twice, but the room is loaded once.
    await Promise.all([open(studio, { awaitCaller: false }), open(studio, { awaitCaller: false })]);
    // Once it is loaded, a new request counts again.
    await open(studio);
    expect(actions.ran).toEqual(['load', 'load']);
  });

  test('an event that ends on the board left for a room starts no second journey', async () => {
    director.scene!.name = 'merge';
    const run = vi.fn();
    const trip = open(party);
    expect(await leaveBoard({ run }, 'preventEventEnd')).toMatchObject({ preventEventEnd: true });
    expect(run).not.toHaveBeenCalled();
    await trip;
    await leaveBoard({ run }, 'preventEventEnd');
    expect(run).toHaveBeenCalledOnce();
  });

  test('the way to a room ends when the room is there, even if its curtain is still closed', async () => {
    const sceneManager = { hasNext: true };
    Object.assign(game.services, { SceneManager: sceneManager });
    const trip = open(party);
    // The player was on his way to a room already, which loads first.
    globalEvents.emit('roomManager:loaded', null);
    expect(OpenEventRoom.isUnderWay).toBe(true);
    sceneManager.hasNext = false;
    globalEvents.emit('roomManager:loaded', null);
    expect(OpenEventRoom.isUnderWay).toBe(false);
    await trip;
  });

  test('unlocks a new room of the story, and reports it only once', async () => {
    await open(next, { writeToStorage: true });
    expect(userStorage.getRoomByConfigId(next)).toMatchObject({ opened: true, lockRemoved: true });
    story[3] = { roomId: next, roomInStorage: userStorage.getRoomByConfigId(next), isReadyToOpen: false };
    await open(next, { writeToStorage: true });
    expect(game.reported.filter(([event]) => event === 'game:room')).toEqual([
      ['game:room', { type: 'openNew', roomId: next }],
    ]);
    // A room that the game doesn't have changes nothing.
    await expect(open(999, { writeToStorage: true })).rejects.toThrow('999');
    expect(where()[0]).toBe(next);
  });
});

describe('going back to the rooms', () => {
  const log: string[] = [];
  /** A board on which somebody still talks, so that it accepts only a forced exit. */
  const board = {
    exitGame: (force = false) => force && log.push('exit'),
    completeTutorial: () => log.push('taught'),
  };
  const leave = (scene: string, boardKey = 'main', options: Partial<BackToLastRoomOptions> = {}) => {
    director.scene!.name = scene;
    log.length = 0;
    const mergeGameManager = { getCurrentGame: () => board as never, getCurrentGameKey: () => boardKey };
    const caller = actions.callerOf([BackToLastRoom.CALLER_LOAD_SCENE, 'load']);
    return new BackToLastRoom({ userStorage, mergeGameManager, caller, ...options }).run();
  };

  test('leads from the main board to the newest open room', async () => {
    await leave('merge');
    expect([log, actions.ran, where()[0]]).toEqual([['exit', 'taught'], ['load'], 3]);
  });

  test('leads from the board of an event back to the current room', async () => {
    await leave('merge', 'newYear');
    expect([actions.ran, where()[0]]).toEqual([['load'], studio]);
  });

  test('leaves a given room only if the player was last in it', async () => {
    await leave('main', 'main', { eventRoomId: party });
    expect([log, actions.ran]).toEqual([[], []]);
    // In a room, it makes no difference that its board is an event's.
    await leave('main', 'newYear', { eventRoomId: studio });
    expect(actions.ran).toEqual(['load']);
  });

  test('loads nothing when the newest open room is already on the screen', async () => {
    story = [{ roomId: studio, roomInStorage: game.room, isAvailable: true }];
    await leave('main');
    expect(actions.ran).toEqual([]);
    await leave('art-gallery');
    expect(actions.ran).toEqual(['load']);
  });

  test('works for a player who came straight to the board', async () => {
    delete globals.currentRoom;
    await leave('merge');
    expect(actions.ran).toEqual(['load']);
    story = [];
    await expect(leave('merge')).rejects.toThrow('no room to go back to');
  });
});

test('furniture is copied, but not characters, stored items and ignored groups', async () => {
  const byGroup = (group: number) =>
    Number(Object.values(metaItemsEnum).find((id) => config.meta.itemsConfig[id]?.group === group));
  const { character, sofa, carpet } = config.meta.itemGroups as unknown as Record<string, number>;
  const to = userStorage.addRoom(party);
  for (const group of [character!, sofa!, carpet!]) {
    userStorage.addRoomItem(game.room.uid, byGroup(group), { applied: true, place: { x: 1 } });
  }
  userStorage.addRoomItem(game.room.uid, byGroup(sofa!), { inStorage: true });
  // An item that the table doesn't have belongs to no group.
  userStorage.addRoomItem(game.room.uid, 987654);
  const copy = (toRoomId: number) =>
    new CopyingItemsIntoRoom({ userStorage, fromRoomId: studio, toRoomId, ignoreGroup: ['carpet'] }).run();
  await copy(party);
  // The player has no such room yet, so nothing happens.
  await copy(rooms.catCafe);
  const copies = Object.values(userStorage.getRoomItems(to.uid) || {});
  expect(copies.map(({ configId }) => configId)).toEqual([byGroup(sofa!), 987654]);
  const [original] = Object.values(game.room.items!).filter(({ configId }) => configId === byGroup(sofa!));
  expect(copies[0]).toMatchObject({ applied: true, roomUid: to.uid, roomConfigId: party });
  expect(copies[0]!.uid === original!.uid || copies[0]!['place'] === original!['place']).toBe(false);
});

test('characters can be shown and hidden; in a scene without any the actions end at once', async () => {
  await new ToggleRoomCharactersAction({ show: true }).run();
  await new CharacterShowMetaAction({ characterId: 5, state: true }).run();
  const { heard, stop } = recordEvents('roomCharacters:hide', 'roomCharacters:show');
  await new ToggleRoomCharactersAction({ show: false }).run();
  await new ToggleRoomCharactersAction({ show: true, await: false }).run();
  await new CharacterShowMetaAction({ characterId: 5 }).run();
  stop();
  expect(heard).toEqual([
    'roomCharacters:hide true',
    'roomCharacters:hide false',
    'roomCharacters:show false',
  ]);
});
