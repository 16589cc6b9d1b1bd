import { Component, component, director, globalEvents, globals, make, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import type { RoomState, SavedData } from '../saved-data/SavedData';
import { taskMetaHelper } from '../services/taskMetaHelper';
import type { RoomKey } from './currentRoom';
import { done, openRoom, type TestRoom } from './room.fixture';
import { roomManagerMetaComponent } from './roomManagerMetaComponent';
import { roomTutorialMetaComponent } from './story/roomTutorialMetaComponent';

@component('tasksOpenInterfaceMetaComponent')
class TasksButton extends Component {}

@component('InterfaceTasksMetaComponent')
class TasksPanel extends Component {
  updateState({ onEnd }: { onEnd?: () => void } = {}): void {
    onEnd?.();
  }
}

@component('roomCharactersAnimationsMetaComponent')
class Characters extends Component {
  tryGreetings = vi.fn((done: () => void) => done());
}

const { experienceLevel } = resourcesEnum;

let game: TestRoom;
let manager: roomManagerMetaComponent;
/** Ids of the tasks whose rewards have flown, in order. `land` decides when a flight ends. */
let flights: number[];
let land: (callback: () => void) => void;

/** The items manager of a room without furniture. */
const itemsManager = { placedItems: {}, lastPlacedItem: false };
/** Tells that the furniture is in place, so that the checks may begin. */
const furnish = () => globalEvents.emit('itemsManager:itemsUpdated', itemsManager as never);

async function enter(key?: RoomKey, state?: Partial<RoomState>, player?: SavedData) {
  game = await openRoom(key, state, player);
  manager = game.add(roomManagerMetaComponent);
  game.listen(
    'tasksOpen:flyTaskRewards',
    ({ taskId }: { taskId: number }, _from: object, callback: () => void) => {
      flights.push(taskId);
      land(callback);
    },
  );
  await game.play();
}

beforeEach(() => {
  flights = [];
  land = (callback) => callback();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => game.close());

test('the checks wait for the furniture, and run one by one; only the terms window allows touches', async () => {
  await enter();
  const block = game.listen('blockUserInput', (isBlocked) =>
    game.log.push(isBlocked ? 'touches off' : 'touches on'),
  );
  globalEvents.emit('game:resource', {} as never);
  await game.play(0.5);
  expect(game.log).toEqual([]);
  furnish();
  await game.play();
  expect(game.log).toEqual([
    'touches off',
    'touches on',
    'checkNeedTermsWindowsOnLoadByPlatformAndUserCreationDate',
    'touches off',
    'trackSessionScenesOpened',
    'sign in',
    'tryShowWelcomeBackWindow',
    'story checkTutorial',
    'events',
    'task games',
    'purchases',
    'touches on',
  ]);
  expect(block).toHaveBeenLastCalledWith(false);
});

test('the interface is shown first, and then hidden for an item that is still on trial', async () => {
  game = await openRoom();
  const asked: string[] = [];
  game.listen('interface:show', ({ onEnd }: { onEnd: () => void }) => {
    asked.push('show');
    onEnd();
  });
  game.listen('interface:hide', () => asked.push('hide'));
  globals.controlPanelOpen = true;
  game.add(roomManagerMetaComponent);
  await game.play();
  expect(asked).toEqual(['show', 'hide']);
});

test('a check that leads the player to another room is the last one, unless he has to stay', async () => {
  await enter();
  const trip = vi.spyOn(OpenEventRoom, 'isUnderWay', 'get');
  onTestFinished(() => trip.mockRestore());
  trip.mockImplementation(() => game.log.includes('events'));
  furnish();
  await game.play();
  expect(game.log.at(-1)).toBe('events');
  trip.mockReturnValue(false);
  await game.play();
  expect(game.log).toContain('task games');
});

test.each([
  GameFlags.WINDOW_IS_OPEN,
  GameFlags.TASK_IN_EXECUTION,
  GameFlags.DIALOG_IS_ACTIVE,
  GameFlags.REWARDS_FLYING,
])('while "%s" is set no check runs, and afterwards one round makes up for it', async (flag) => {
  await enter();
  globals[flag] = true;
  furnish();
  for (let i = 0; i < 5; i++) globalEvents.emit('roomManager:updateState');
  await game.play(1);
  expect(game.log).toEqual([]);
  globals[flag] = false;
  await game.play(0.3);
  expect(game.log.filter((entry) => entry === 'events')).toHaveLength(1);
});

test('a failed check does not stop later ones, and an open window only delays them', async () => {
  await enter();
  game.actions['trackSessionScenesOpened'] = () => Promise.reject(new Error('no service'));
  furnish();
  await game.play();
  expect(console.error).toHaveBeenCalledTimes(1);
  expect(game.log.at(-1)).toBe('purchases');

  game.actions['tryShowWelcomeBackWindow'] = () => {
    globals[GameFlags.WINDOW_IS_OPEN] = true;
  };
  manager.updateState();
  await game.play();
  expect(game.log.at(-1)).toBe('tryShowWelcomeBackWindow');
  expect(globals[GameFlags.UPDATING_ROOM_STATE]).toBe(false);
  delete game.actions['tryShowWelcomeBackWindow'];
  globals[GameFlags.WINDOW_IS_OPEN] = false;
  await game.play(0.3);
  expect(game.log.at(-1)).toBe('purchases');
});

test('a greeting that never ends holds the game up once, and only for ten seconds', async () => {
  await enter();
  const characters = game.add(Characters);
  characters.tryGreetings.mockImplementation(() => {});
  furnish();
  await game.play(9.5);
  expect(game.log).toEqual([]);
  await game.play(1);
  expect(game.log.at(-1)).toBe('purchases');
  manager.updateState();
  await game.play();
  expect(characters.tryGreetings).toHaveBeenCalledTimes(1);
});

test('a room that is left during its checks leaves nothing locked and runs no further checks', async () => {
  // Half of the yard's tasks are done, so the checks begin to give the prize for that.
  await enter('officeFrontYard', { tasks: done(1, 2, 3) });
  const block = game.listen('blockUserInput');
  furnish();
  await game.play(0.5);
  expect(globals[GameFlags.AWAIT_RECEIVED_TASKS_AWARD]).toBe(true);
  director.scene!.destroy();
  expect(block).toHaveBeenLastCalledWith(false);
  const logAtExit = [...game.log];
  globalEvents.emit('roomManager:updateState');
  await game.play(3);
  expect(game.log).toEqual(logAtExit);
  expect(
    [GameFlags.UPDATING_ROOM_STATE, GameFlags.AWAIT_RECEIVED_TASKS_AWARD].map((flag) => globals[flag]),
  ).toEqual([false, false]);
});

test('what happens to timed events is passed on and reported, as long as the room is there', async () => {
  await enter();
  const { EventGameManager: events } = game.services as {
    EventGameManager: { emit(...args: unknown[]): unknown };
  };
  const started = game.listen('eventGameManager:startGameEvent');
  const xmas = { eventName: 'xmas', eventStartCount: 2, isActive: true };
  events.emit('onRunSaved', xmas);
  // Comes once the player has closed the event's own windows, and isn't reported again.
  events.emit('onStartGameEvent', xmas);
  events.emit('onPrestigeStartEvent', { ...xmas, eventPrestigeCounter: 1 });
  manager.node.destroy();
  events.emit('onStartGameEvent', xmas);
  expect(started.mock.calls).toEqual([[xmas]]);
  expect(game.reported.filter(([event]) => event === 'game:events').map(([, data]) => data)).toEqual([
    { type: 'start', name: 'xmas', startCount: 2 },
    { type: 'prestige', name: 'xmas', prestigeCounter: 1 },
  ]);
});

test('a restart of an event is reported even if the notice of its start never came', async () => {
  await enter();
  const { EventGameManager: events } = game.services as {
    EventGameManager: { emit(...args: unknown[]): unknown };
  };
  const xmas = { eventName: 'xmas', eventStartCount: 1, eventPrestigeCounter: 1, isActive: true };
  events.emit('onRunSaved', xmas);
  events.emit('onPrestigeStartEvent', xmas);
  expect(game.reported.map(([, data]) => data)).toEqual([
    { type: 'start', name: 'xmas', startCount: 1 },
    { type: 'prestige', name: 'xmas', prestigeCounter: 1 },
  ]);
});

/** Entries of tasks that are completed, but not paid yet. */
const finished = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { completed: true }]));

test('finished tasks are paid one after the other, each once, and then an ad may come', async () => {
  await enter('officeStudio', { tasks: finished(2, 1) });
  game.add(TasksButton);
  // Several things in the room answer where the rewards come from.
  for (const name of ['door', 'lamp'])
    game.listen('actionTasks:getItemByTaskId', (_id: number, callback: (from: object) => void) =>
      callback(node({ name })),
    );
  // The second call must not count.
  land = (callback) => {
    callback();
    callback();
  };
  furnish();
  await game.play(1);
  globalEvents.emit('game:resource', {} as never);
  await game.play(1);
  expect(flights).toEqual([1, 2]);
  expect(game.room.tasks[2]).toEqual({ completed: true, rewarded: true });
  expect(game.log).toContain('showInterstitialAd');
});

test('rewards wait for the tasks button; if their flight hangs they are not sent again, but still count', async () => {
  await enter('officeStudio', { tasks: finished(1) });
  furnish();
  await game.play(1);
  expect(flights).toEqual([]);
  game.add(TasksButton);
  let callback = (): void => {};
  land = (onLanded) => {
    callback = onLanded;
  };
  manager.updateState();
  // The checks wait 15 seconds for a flight.
  await game.play(16);
  expect(game.log.at(-1)).toBe('purchases');
  manager.updateState();
  await game.play(1);
  expect([flights, game.room.tasks[1].rewarded]).toEqual([[1], undefined]);
  callback();
  expect(game.room.tasks[1].rewarded).toBe(true);
});

interface RoomWindow {
  prizeNumber: number;
  onPaid(): void;
  cb(): void;
}

type LevelWindow = Omit<RoomWindow, 'prizeNumber'> & { rewardLevel: number };

/** Runs the checks and takes each prize at once. Returns them: 1 for half of the tasks, 2 for all. */
async function collectPrizes(seconds = 8): Promise<number[]> {
  const prizes: number[] = [];
  game.actions['showRoomProgressWindow'] = ({ prizeNumber, onPaid, cb }: RoomWindow) => {
    prizes.push(prizeNumber);
    onPaid();
    cb();
  };
  furnish();
  await game.play(seconds);
  manager.updateState();
  await game.play(seconds);
  return prizes;
}

// The yard has six tasks.
test.each<[was: string, tasks: RoomState['tasks'], prizes: number[], paid: number[]]>([
  ['less than half of the tasks', finished(1, 2), [], [1, 2]],
  ['half of the tasks', { ...done(1, 2), ...finished(3) }, [1], [3]],
  ['more than half of the tasks, two at once', { ...done(1, 2), ...finished(3, 4) }, [1], [3, 4]],
  ['more than half of the tasks, three at once', { ...done(1), ...finished(2, 3, 4) }, [1], [2, 3, 4]],
  ['all tasks', { ...done(1, 2, 3, 4, 5), ...finished(6) }, [2], [6]],
  ['all tasks, the last two at once', { ...done(1, 2, 3, 4), ...finished(5, 6) }, [2], [5, 6]],
])('every prize and every reward comes once after %s', async (was, tasks, prizes, paid) => {
  const areAllDone = was.startsWith('all');
  await enter('officeFrontYard', { tasks, tasksHalfAwardReceived: areAllDone });
  game.add(TasksButton);
  expect(await collectPrizes()).toEqual(prizes);
  expect(flights).toEqual(paid);
  expect(Boolean(game.room.tasksComplete)).toBe(areAllDone);
});

test.each([
  ['the next task', [4], [1]],
  ['all tasks', [4, 5, 6], [1, 2]],
])('a prize window that is refused leaves the prize for later, even after %s', async (_, tasks, prizes) => {
  await enter('officeFrontYard', { tasks: done(1, 2, 3) });
  furnish();
  // Nothing opens the window, as when the game is too busy for it.
  await game.play(2);
  expect(game.log).toContain('showRoomProgressWindow');
  expect(game.room.tasksHalfAwardReceived || globals[GameFlags.AWAIT_RECEIVED_TASKS_AWARD]).toBe(false);
  // Meanwhile the player goes on working.
  Object.assign(game.room.tasks, done(...tasks));
  // The task window does this each time it opens.
  taskMetaHelper.checkNeedForTasksReward(game.room);
  expect(await collectPrizes(2)).toEqual(prizes);
});

test('when the game closes before the thanks for a prize, they come at the next start, once', async () => {
  await enter('officeFrontYard', { tasks: done(1, 2, 3) });
  game.add(roomTutorialMetaComponent);
  // The dialog with the thanks begins, but never ends.
  const dialog = game.listen('executeDialog');
  expect(await collectPrizes()).toEqual([1]);
  expect(dialog).toHaveBeenCalledOnce();
  const saved = structuredClone(game.room);
  game.close();

  await enter('officeFrontYard', saved);
  game.add(roomTutorialMetaComponent);
  const thanks: string[] = [];
  game.listen('executeDialog', ({ dialogName, cb }: { dialogName: string; cb(): void }) => {
    thanks.push(dialogName);
    cb();
  });
  expect(await collectPrizes()).toEqual([]);
  expect(thanks).toEqual(['dialog_room0_first_tasks_reward']);
});

test('two new levels at once open two windows, the lower level first', async () => {
  await enter(
    'officeFrontYard',
    {},
    { resources: { [experienceLevel]: 3 }, params: { levelUpRewardReceived: { 1: true } } },
  );
  const levels: number[] = [];
  game.actions['showNewLevelWindow'] = ({ rewardLevel, onPaid, cb }: LevelWindow) => {
    levels.push(rewardLevel);
    onPaid();
    cb();
  };
  furnish();
  await game.play(4);
  manager.updateState();
  await game.play(2);
  expect(levels).toEqual([2, 3]);
});

test('a prize and a new level come once, even if their windows only say that they were taken', async () => {
  const player = { resources: { [experienceLevel]: 2 }, params: { levelUpRewardReceived: { 1: true } } };
  await enter('officeFrontYard', { tasks: done(1, 2, 3) }, player);
  for (const window of ['showNewLevelWindow', 'showRoomProgressWindow'])
    game.actions[window] = ({ cb }: RoomWindow) => cb();
  furnish();
  await game.play(4);
  manager.updateState();
  await game.play(4);
  expect(game.log.filter((entry) => /Level|Progress/.test(entry))).toEqual([
    'showNewLevelWindow',
    'showRoomProgressWindow',
  ]);
});

test('a new level is celebrated when all flying rewards have landed', async () => {
  await enter(
    'officeFrontYard',
    {},
    { resources: { [experienceLevel]: 2 }, params: { levelUpRewardReceived: { 1: true } } },
  );
  furnish();
  await game.play(0.5);
  globals[GameFlags.TASK_REWARDS_FLYING] = true;
  await game.play(2);
  expect(game.log).not.toContain('showNewLevelWindow');
  globals[GameFlags.TASK_REWARDS_FLYING] = false;
  await game.play(0.3);
  expect(game.log).toContain('showNewLevelWindow');
});

test.each([true, false])('flying rewards only delay the room before a dialog: %s', async (isStoryDue) => {
  await enter();
  Object.assign(game.services['tutorialMetaHelper'] as object, { isStoryDue });
  globals[GameFlags.TASK_REWARDS_FLYING] = true;
  furnish();
  await game.play(1);
  expect(globals[GameFlags.UPDATING_ROOM_STATE]).toBe(isStoryDue);
});

test('events and ads wait until the rewards have landed, and the player can go on before', async () => {
  await enter('officeStudio', { tasks: finished(1) });
  game.add(TasksButton);
  Object.assign(game.services['tutorialMetaHelper'] as object, { isStoryDue: false });
  land = (callback) => {
    callback();
    globals[GameFlags.TASK_REWARDS_FLYING] = true;
  };
  furnish();
  await game.play(1);
  expect(globals[GameFlags.UPDATING_ROOM_STATE]).toBe(false);
  const later = ['events', 'showInterstitialAd'];
  expect(game.log.filter((entry) => later.includes(entry))).toEqual([]);
  globals[GameFlags.TASK_REWARDS_FLYING] = false;
  await game.play(1);
  expect(game.log.filter((entry) => later.includes(entry))).toEqual(later);
});

test('the prize for half the tasks is not lost when the next task is done before it is shown', async () => {
  await enter('officeFrontYard', { tasks: { ...done(1, 2), ...finished(3) } });
  game.add(TasksButton);
  // The rewards fly, which ends the round before the prizes are checked.
  land = (callback) => {
    callback();
    globals[GameFlags.REWARDS_FLYING] = true;
  };
  furnish();
  await game.play(0.5);
  Object.assign(game.room.tasks, done(4));
  globals[GameFlags.REWARDS_FLYING] = false;
  expect(await collectPrizes()).toEqual([1]);
});

test('half of the tasks in the room of an event bring no prize, and the checks come to an end', async () => {
  await enter('makeoverRoom2', { tasks: done(1, 2, 3, 4) });
  expect(await collectPrizes()).toEqual([]);
  const { length } = game.log;
  await game.play(1);
  expect(game.log).toHaveLength(length);
});

test('the room of an event is complete with its last task, when the tasks before it are paid', async () => {
  // The event itself pays for the last task, which is the seventh.
  await enter('makeoverRoom2', { tasks: { ...done(1, 2, 3, 4, 5), ...finished(6, 7) } });
  // Rooms of events have this panel, and are only completed while it is shown.
  game.add(TasksPanel);
  const onPrize = game.listen('tasksList:rewardReceived');
  furnish();
  await game.play(0.5);
  expect([flights, game.room.tasksComplete, game.room.tasksAwardReceived]).toEqual([[6], true, true]);
  expect(onPrize).not.toHaveBeenCalled();
});

test('rooms that can be opened get their record, once', async () => {
  await enter('officeFrontYard', { tasksComplete: true });
  const savedRooms = () => Object.values(game.record.getRooms()).map(({ configId }) => configId);
  manager.checkOpenNewRooms();
  const opened = savedRooms();
  expect(opened).toContain(rooms.officeStudio);
  expect(opened).not.toContain(rooms.officeChillout);
  roomManagerMetaComponent.getInstance()?.checkOpenNewRooms({ onEnd: () => game.log.push('end') });
  expect([savedRooms(), game.log]).toEqual([opened, ['end']]);
});

test('a room manager outside the scene checks nothing, and `getInstance` finds the one in the scene', async () => {
  await enter();
  expect(make(roomManagerMetaComponent).canCheck()).toBe(false);
  expect(roomManagerMetaComponent.getInstance()).toBe(manager);
});
