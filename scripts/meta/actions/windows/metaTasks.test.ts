import { globalEvents, make } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HudEvents } from '#scripts/common/HudEvents';
import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { isActionTask, itemsOf, type TaskListEntry } from '../../modules/meta-tasks/TaskList';
import { MetaTaskComponent } from '../../windows/meta-tasks/MetaTaskComponent';
import { MetaTasksWindowLayoutComponent } from '../../windows/meta-tasks/MetaTasksWindowLayoutComponent';
import { metaTasksContent } from './metaTasksContent';
import {
  ShowMetaTasksWindowAction,
  type ShowMetaTasksWindowActionOptions,
} from './ShowMetaTasksWindowAction';
import { openWindows } from './windows.fixture';

type Tasks = ShowMetaTasksWindowActionOptions['metaTasksManager'];
const { CALLER_CHANGE_SCENE, CALLER_NO_RESOURCE } = ShowMetaTasksWindowAction;
const { EVENT_OPEN_NEW_ROOM } = MetaTasksWindowLayoutComponent;

/** Fakes the manager of a room with three tasks: one open, one just completed, one completed earlier. */
function roomWith(state: object = {}, nextRoomStatus: object = {}, roomConfig: object = {}) {
  const done: string[] = [];
  const task = (id: number, changes: object) =>
    ({
      id,
      taskConfig: { name: `task ${id}`, icon: 'decor_icon', amount: 1 },
      completedAmount: 0,
      active: true,
      isCompleted: false,
      animateComplete: false,
      needAppearAnim: false,
      needDisappearAnim: false,
      isAffordable: true,
      tutorialIds: [],
      taskPrice: null,
      ...changes,
    }) as unknown as TaskListEntry;
  const tasks = [
    task(1, { taskConfig: { name: 'chairs', icon: 'decor_icon', amount: 3 }, completedAmount: 1 }),
    task(2, { isCompleted: true, animateComplete: true }),
    task(3, { isCompleted: true }),
  ];
  const manager = {
    getNextRoomStatus: () => ({ hasRoomToOpen: false, nextRoomId: null, ...nextRoomStatus }),
    getCurrentRoomConfig: () => ({ ...roomConfig }),
    getCurrentRoomState: () => state,
    syncCurrentRoomTasks: () => ({
      tasks,
      checkRewardStatus: { percent: 0.5, percentInt: 50, prevPercentInt: 25 },
      completedCountChanged: true,
    }),
    canExecuteTask: ({ taskPrice }: TaskListEntry) => taskPrice === null,
    async executeTask({ id }: TaskListEntry) {
      done.push(`task ${id}`);
      return false;
    },
    async openNewRoom() {
      done.push('room');
      return true;
    },
  } as unknown as Tasks;
  return { manager, tasks, done };
}

test('a task is named by the text that its room has for it, or else by its own name', () => {
  vi.spyOn(languageHelper, 'get').mockImplementation((key) => (key === 'surferBedroom.8' ? 'A bed' : ''));
  const { manager, tasks } = roomWith({}, {}, { configId: rooms.surferBedroom });
  tasks[0]!.taskConfig.taskId = 8;
  expect(metaTasksContent(manager).tasks?.map(({ name }) => name)).toEqual([
    'surferBedroom.8',
    'task 2',
    'task 3',
  ]);
  vi.restoreAllMocks();
});

test('a task shows the first variant of its furniture; once it is done, the one in the room', () => {
  const { officeStudio } = rooms;
  const room = config.meta.roomsConfig[officeStudio]!;
  const purple = config.meta.items['House_Studio_Office_Curtains_3'];
  const items = { bought: { uid: 'bought', configId: purple, applied: true } };
  const { manager, tasks } = roomWith({ items }, {}, room);
  const furniture = Object.values(room.tasks).filter((task) => !isActionTask(task));
  const curtains = furniture.find((task) => itemsOf(room, task).some(({ configId }) => configId === purple));
  const look = (taskConfig: unknown, isCompleted: boolean) => {
    Object.assign(tasks[0]!, { taskConfig, isCompleted });
    const { thing } = metaTasksContent(manager).tasks![0]!;
    return thing && config.meta.items[thing.itemId];
  };
  expect([look(curtains, false), look(curtains, true)]).toEqual([
    'House_Studio_Office_Curtains_1',
    'House_Studio_Office_Curtains_3',
  ]);
  // Work brings no furniture.
  expect(look(Object.values(room.tasks).find(isActionTask), false)).toBeUndefined();
});

// Only rooms of the story have a `rank` and end with a closing task.
test.each([
  ['the tasks of a room', {}, {}, {}, ['tasks']],
  ['the closing task', { tasksAwardReceived: true }, { hasRoomToOpen: true }, { rank: 2 }, ['tasks']],
  ['the next room', { tasksAwardReceived: true }, { nextRoomId: 7 }, {}, ['room 7']],
  ['that more rooms will come', { tasksAwardReceived: true }, {}, { rank: 2 }, ['soon']],
  [
    'that the room of an event is finished',
    { tasksAwardReceived: true },
    {},
    { eventRoom: true },
    ['soon', 'event'],
  ],
])('the window shows %s', (_, state, status, room, shown) => {
  const content = metaTasksContent(roomWith(state, status, room).manager);
  const parts = [
    content.tasks && 'tasks',
    content.nextRoomId !== null && `room ${content.nextRoomId}`,
    content.showComingSoon && 'soon',
    content.isEventComingSoon && 'event',
  ];
  expect(parts.filter(Boolean)).toEqual(shown);
});

test('after the last room, the window leads to the trophy room if that is open but unfinished', () => {
  const { manager } = roomWith({ tasksAwardReceived: true }, {}, { rank: 2 });
  const leadsTo = (trophies: object | false): unknown => {
    vi.spyOn(userStorage, 'getRoomByConfigId').mockReturnValue(trophies as never);
    const { unfinishedRoomId, progress } = metaTasksContent(manager);
    return [unfinishedRoomId, progress?.startPercent];
  };
  const configId = rooms.officeTrophy;
  expect([leadsTo({ configId }), leadsTo({ configId, tasksComplete: true }), leadsTo(false)]).toEqual([
    [configId, 0],
    [undefined, undefined],
    [undefined, undefined],
  ]);
  vi.restoreAllMocks();
});

test('the list shows what has changed since it was last open', () => {
  const { progress, tasks = [], prizes } = metaTasksContent(roomWith().manager);
  // The bar starts a little below the former 25%.
  expect(progress).toEqual({ start: 0.19, startPercent: 25, end: 0.5, endPercent: 50 });
  expect(prizes).toEqual({ first: true, second: true });
  // Whether the row is shown, and how many things are left of a task for several.
  const rows = tasks.map(({ initialState, showInfo, leftComplete }) => [
    initialState.active,
    showInfo && leftComplete,
  ]);
  expect(rows).toEqual([
    [true, 2],
    [true, false],
    [false, false],
  ]);
});

let screen: ReturnType<typeof openWindows>;
beforeEach(() => {
  const metaHelper = { getMetaTaskIconView: () => null };
  screen = openWindows({
    layouts: { content: () => make(MetaTasksWindowLayoutComponent) },
    services: { metaHelper, userStorage },
  });
});
afterEach(() => screen.close());

async function open(metaTasksManager: Tasks) {
  const caller = screen.callerOf([CALLER_CHANGE_SCENE, 'scene'], [CALLER_NO_RESOURCE, 'shop']);
  const { options } = screen;
  const running = new ShowMetaTasksWindowAction({ ...options, metaTasksManager, caller }).run();
  await screen.stage.play(1);
  await running;
  return screen.window;
}

test('a task is started once, however fast the player taps', async () => {
  const { manager, tasks, done } = roomWith();
  const window = await open(manager);
  for (const task of [tasks[0], tasks[0], tasks[1]])
    void window.events.emit(MetaTaskComponent.EVENT_CLICK, { task });
  void window.emitEventClose();
  await screen.stage.play(1);
  expect([done, screen.ran, window.isValid]).toEqual([['task 1'], [], false]);
  // The interface stays hidden for the task.
  expect(screen.windowsHelper.isInterfaceShowingLocked()).toBe(true);
});

test('a task that the player can’t pay for leads to the shop and leaves the list open', async () => {
  const { manager, done } = roomWith();
  const window = await open(manager);
  const task = { taskPrice: { type: 1, amount: 90 } };
  await window.events.emit(MetaTaskComponent.EVENT_CLICK, { task });
  expect([done, screen.ran, window.isValid]).toEqual([[], ['shop'], true]);
  expect(screen.optionsOf['shop']).toEqual({ resource: 1, price: 90 });
});

test.each([
  ['deducts the price of work at once', { isActionTask: true }, [[1, 90]]],
  ['doesn’t change for furniture, which is chosen first', { isActionTask: false }, []],
  ['ignores a price that is only a threshold', { isActionTask: true, taskConfig: { notSpending: true } }, []],
])('when a task starts, the counter %s', async (_, kind, spent) => {
  const { manager, tasks, done } = roomWith();
  const window = await open({ ...manager, canExecuteTask: () => true });
  const spend = vi.fn();
  globalEvents.on(HudEvents.SPENDING, spend);
  const task = { ...tasks[0], taskPrice: { type: 1, amount: 90 }, ...kind };
  void window.events.emit(MetaTaskComponent.EVENT_CLICK, { task });
  expect([spend.mock.calls, done]).toEqual([spent, []]);
  await screen.stage.play(1);
  expect(done).toEqual(['task 1']);
  globalEvents.off(HudEvents.SPENDING, spend);
});

test('the next room is opened after the window has closed', async () => {
  const { manager, done } = roomWith({ tasksAwardReceived: true });
  const window = await open(manager);
  void window.events.emit(EVENT_OPEN_NEW_ROOM);
  await screen.stage.play(1);
  expect([done, screen.ran, window.isValid]).toEqual([['room'], ['scene'], false]);
});
