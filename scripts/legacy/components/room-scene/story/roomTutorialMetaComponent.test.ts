import { director, globalEvents, globals } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { config } from '#scripts/configs/config';
import type { RoomKey } from '../currentRoom';
import { openRoom, type TestRoom } from '../room.fixture';
import { roomTutorialMetaComponent } from './roomTutorialMetaComponent';
import { scenesByAction, storyScenes } from './storyScenes';

let game: TestRoom;

async function enter(key?: RoomKey): Promise<void> {
  game = await openRoom(key);
  game.add(roomTutorialMetaComponent);
  await game.play();
}

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => game.close());

/** Task actions without a scene: furniture and the room itself play them. */
const withoutScene = [
  'checkTaskCompletion',
  'checkCompositeItemsByTask',
  'firstRoomCleaning',
  'furnitureRoomCleaning',
  'activateFountain',
  'lightFireplace',
  'openNewRoom',
];

test('every story task of every room has its scene', async () => {
  await enter();
  const tasks = Object.values(config.meta.roomsConfig).flatMap(({ tasks }) => Object.values(tasks));
  const missing = tasks.filter(({ actionId, actionName }) =>
    actionId
      ? !withoutScene.includes(actionId) && !(actionId in scenesByAction)
      : actionName && !(actionName in storyScenes),
  );
  expect(missing).toEqual([]);
});

test('every scene ends its task once, even when no character answers', async () => {
  await enter();
  for (const action of Object.keys(scenesByAction)) {
    const onEnd = vi.fn();
    globalEvents.emit(`actionTasks:${action}`, { taskId: 5, onEnd });
    await game.play(4);
    expect([action, onEnd.mock.calls.length]).toEqual([action, 1]);
  }
});

test('a scene begins when the first piece of scenery has changed, and only once', async () => {
  await enter('captainJetty');
  const scenery: (() => void)[] = [];
  for (let i = 0; i < 3; i++)
    game.listen('actionTasks:itemNeutralUpdateState', ({ onEnd }: { onEnd(): void }) => scenery.push(onEnd));
  const onEnd = vi.fn();
  globalEvents.emit('actionTasks:captainDrainWater', { taskId: 6, onEnd });
  await game.play();
  expect(game.log).toEqual(['story showInterface false']);
  for (const change of scenery) change();
  await game.play();
  expect(game.log).toEqual(['story showInterface false', 'story launchDrainWaterTask']);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('fixed parts of the room that never answer hold a task up for ten seconds only', async () => {
  await enter('artistGarret');
  game.listen('actionTasks:checkTaskCompletion');
  const onEnd = vi.fn();
  globalEvents.emit('actionTasks:firstClean', { taskId: 1, onEnd });
  await game.play(5);
  expect(onEnd).not.toHaveBeenCalled();
  await game.play(6);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each([
  ['a scene that also has an action id', 'startRunBathDialog', 'story launchRunBathDialog'],
  ['a name with a Cyrillic letter', 'petСamelMetaTask', 'story launchPetСamelMetaTask'],
  ['an unknown name', 'petCamelMetaTask', undefined],
  ['a name that every object has', 'constructor', undefined],
])('a task that is started by name ends once: %s', async (_what, name, played) => {
  await enter();
  const onEnd = vi.fn();
  globalEvents.emit('actionTasks:run', { name, taskId: 12, onEnd });
  await game.play();
  expect([game.log.at(-1), onEnd.mock.calls.length]).toEqual([played, 1]);
  if (!played) expect(console.error).toHaveBeenCalledWith(`Action meta task "${name}" not found`);
});

test('a scene that fails unblocks touches and ends its task', async () => {
  await enter();
  const block = game.listen('blockUserInput');
  Object.assign(game.services['tutorialMetaHelper'], {
    launchCallSurferMetaTaskDialog: () => {
      throw new Error('no dialog');
    },
  });
  const onEnd = vi.fn();
  globalEvents.emit('actionTasks:run', { name: 'callSurferMetaTask', onEnd });
  await game.play();
  expect([block.mock.lastCall, onEnd.mock.calls.length]).toEqual([[false], 1]);
});

interface Dialog {
  dialogName: string;
  cb(): void;
}

// `shows`: how often `roomCharacters:show` is emitted. In rooms where the characters gather for the thanks,
// twice: for all of them, and then for Doravi and Robin on their own spots. On the island, once, and only for
// the second reward. In other rooms, never.
test.each<[room: RoomKey, kind: string, shows: number]>([
  ['officeFrontYard', 'first', 2],
  ['officeStudio', 'first', 0],
  ['surferIsland', 'first', 0],
  ['surferIsland', 'second', 1],
  ['farmCompetition', 'second', 0],
  ['officeTrophy', 'second', 2],
])('%s, %s reward: the characters thank the player, and the game goes on', async (room, kind, shows) => {
  await enter(room);
  const characters = game.listen('roomCharacters:show');
  const showInterface = game.listen('interface:show');
  let dialog: Dialog | undefined;
  game.listen('executeDialog', (asked: Dialog) => {
    dialog = asked;
  });
  globalEvents.emit('tasksList:rewardReceived', kind as 'first');
  await game.play();
  expect(dialog?.dialogName).toBe(`dialog_room${globals.currentRoom?.configId}_${kind}_tasks_reward`);
  expect(globals[GameFlags.AWAIT_RECEIVED_ROOM_REWARD]).toBe(true);
  dialog?.cb();
  await game.play();
  expect(characters).toHaveBeenCalledTimes(shows);
  expect(showInterface).toHaveBeenCalledOnce();
  expect(game.log.slice(0, 3)).toEqual([
    'story checkerEnabled false',
    'story checkerEnabled true',
    'story checkTutorial',
  ]);
  expect(game.log.includes('setNeedShowRoomPackWindow')).toBe(kind === 'first');
  // The saved percentage is 50 even after the second reward.
  expect([globals[GameFlags.AWAIT_RECEIVED_ROOM_REWARD], game.room['lastSeenPercentDialog']]).toEqual([
    false,
    50,
  ]);
});

test('the closing prize window does not bring back the interface during the thanks', async () => {
  await enter();
  const lockInterfaceShowing = vi.fn();
  Object.assign(game.services, { WindowsHelper: { lockInterfaceShowing } });
  game.listen('executeDialog');
  await busy.during(GameFlags.WINDOW_IS_OPEN, async () => {
    globalEvents.emit('tasksList:rewardReceived', 'first');
    await game.play();
  });
  expect(lockInterfaceShowing).toHaveBeenCalledTimes(1);
});

test('a room that is left during the thanks lets the story go on', async () => {
  await enter();
  game.listen('executeDialog');
  globalEvents.emit('tasksList:rewardReceived', 'first');
  await game.play();
  director.scene!.destroy();
  await game.play();
  expect(game.log.at(-1)).toBe('story checkerEnabled true');
  expect(globals[GameFlags.AWAIT_RECEIVED_ROOM_REWARD]).toBe(false);
});
