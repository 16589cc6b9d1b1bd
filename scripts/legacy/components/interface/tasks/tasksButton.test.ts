import { director, globalEvents, globals, make, node, ProgressBar, Sprite } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import { done } from '../../room-scene/room.fixture';
import { userStorage } from '../../saved-data/userStorage';
import { TasksOpenInterfaceStyle } from './TasksOpenInterfaceStyle';
import { openTasksRoom } from './tasks.fixture';
import { tasksOpenInterfaceMetaComponent } from './tasksOpenInterfaceMetaComponent';

const { money, crystal, experiencePoint } = resourcesEnum;

let room: Awaited<ReturnType<typeof openTasksRoom>>;
afterEach(() => room.close());

async function open(...args: Parameters<typeof openTasksRoom>) {
  room = await openTasksRoom(...args);
  const countLabel = label('count');
  const icon = node({ name: 'icon' });
  const progressBar = make(ProgressBar, { bar: make(Sprite), totalLength: 100 });
  const characterIcon = make(Sprite);
  const character = node({ name: 'character', active: false, components: [characterIcon] });
  const style = (name: string, roomId: number = rooms.officeFrontYard) =>
    new TasksOpenInterfaceStyle({ room: roomId, mainIcon: node({ name, active: false }) });
  const [defaultStyle, special] = [style('usual'), style('special', rooms.officeStudio)];
  const button = make(tasksOpenInterfaceMetaComponent, {
    countLabel,
    icon,
    progressBar,
    characterIcon,
    defaultIcon: icon,
    defaultStyle,
    roomStyles: [special],
  });
  const children = [countLabel.node, node({ components: [progressBar] }), character];
  children.push(node({ children: [icon, defaultStyle.mainIcon!, special.mainIcon!] }));
  room.stage.canvas.addChild(node({ name: 'openTasks', components: [button], children }));
  room.stage.advance(0);
  const shown = () => [countLabel.text, Math.round(100 * progressBar.progress)];
  return { button, shown, icon, character, defaultStyle, special };
}

/** The furniture stands, so the button can show the room's progress. */
const ready = () => globalEvents.emit('itemsManager:itemsUpdated', {} as never);
const oneOfThree = { ...done(1), 2: {}, 3: {} };

test('the tasks button shows the progress of the room, and its icon swells when that changes', async () => {
  const { shown, icon, defaultStyle, special } = await open('officeFrontYard', { tasks: oneOfThree });
  // The special look is that of another room.
  expect([defaultStyle.mainIcon!.active, special.mainIcon!.active]).toEqual([true, false]);
  globalEvents.emit('roomManager:updateState');
  await room.play(0.6);
  expect(shown()).toEqual(['', 0]);
  ready();
  expect(shown()).toEqual(['33%', 33]);
  Object.assign(room.room.tasks, done(2));
  globalEvents.emit('tasksList:update');
  await room.play(0.6);
  expect(shown()[0]).toBe('33%');
  await room.play(0.2);
  expect([...shown(), icon.parent!.scale > 1]).toEqual(['67%', 67, true]);
  room.room.tasks = { 1: {} };
  ready();
  await room.play(1.5);
  expect([...shown(), icon.parent!.scale]).toEqual(['0%', 0, 1]);
});

test('the characters hide for the task list, and return when it fails to open', async () => {
  const { button } = await open();
  const characters = room.listen('roomCharacters:hide');
  await button.onClick();
  expect([room.log, characters.mock.calls]).toEqual([[ACTIONS.SHOW_META_TASKS_WINDOW], [[true], [false]]]);
  room.actions[ACTIONS.SHOW_META_TASKS_WINDOW] = () => room.windows.chain.push(WINDOWS.META_TASKS);
  await button.onClick();
  // While the list is open, and while the game is busy, taps do nothing.
  await button.onClick();
  room.windows.chain = [];
  for (const flag of ['updatingRoomState', 'taskInExecution', 'miniShopShowing']) {
    globals[flag] = true;
    await button.onClick();
    delete globals[flag];
  }
  expect([room.log.length, characters.mock.calls.length]).toEqual([2, 3]);
});

test('the player gets rewards at once, but the counter waits until they have landed', async () => {
  await open();
  const paid = vi.fn(() => expect(userStorage.getResource(money)).toBe(30));
  // Only the money has a counter to fly to, yet the others must not get lost.
  const rewards = [
    { type: money, amount: 30 },
    { type: experiencePoint, amount: 2 },
    { type: crystal, amount: 1 },
  ];
  room.flyRewards(rewards, { startNode: node(), isBottomLayerItem: true }, paid);
  await room.play(0.5);
  expect([paid.mock.calls.length, userStorage.getResource(crystal), room.flying()]).toEqual([1, 1, 1]);
  const { counter } = room;
  expect([counter.currentAmount, counter.node.group]).toEqual([0, 'topCamera']);
  // Windows and dialogs wait for this.
  expect(globals[GameFlags.TASK_REWARDS_FLYING]).toBe(true);
  await room.play(4);
  expect([counter.currentAmount, counter.node.group, room.flying()]).toEqual([30, 'default', 0]);
  expect(globals[GameFlags.TASK_REWARDS_FLYING]).toBe(false);
});

test('an opening window covers rewards that are still flying', async () => {
  await open();
  room.flyRewards([{ type: money, amount: 30 }], {}, vi.fn());
  await room.play(0.5);
  const icon = room.stage.canvas.child('reward')!;
  expect(icon.groupInHierarchy).toBe('topCamera');
  globalEvents.emit(InterfaceEvents.HIGHLIGHT, false, [], { evenLocked: true });
  expect(icon.groupInHierarchy).toBe('default');
});

test('a tap speeds up flying rewards that the room waits for, until they have landed', async () => {
  const { button } = await open();
  for (const isDestroyed of [false, true]) {
    room.flyRewards([{ type: money, amount: 30 }], {}, vi.fn());
    await room.play(0.5);
    globals[GameFlags.UPDATING_ROOM_STATE] = false;
    room.stage.tap(room.stage.canvas);
    expect(director.speed).toBe(1);
    globals[GameFlags.UPDATING_ROOM_STATE] = true;
    room.stage.tap(room.stage.canvas);
    expect(director.speed).toBeGreaterThan(1);
    if (isDestroyed) button.node.destroy();
    else await room.play(4);
    expect(director.speed).toBe(1);
  }
});

test('rewards are paid even when the scene is destroyed before they fly', async () => {
  const { button } = await open();
  const paid = vi.fn();
  room.flyRewards([{ type: money, amount: 30 }], {}, paid);
  // A task without rewards is paid at once.
  room.flyRewards([], {}, paid);
  expect(paid).toHaveBeenCalledTimes(1);
  button.node.destroy();
  await room.play(1);
  expect([paid.mock.calls.length, userStorage.getResource(money)]).toEqual([2, 30]);
});

test('new tasks are announced once', async () => {
  await open('officeFrontYard', { lastShowedTasksGroupId: 1 });
  const answers: boolean[] = [];
  const askForNews = () =>
    globalEvents.emit('tasksOpen:checkNewTasks', { cb: (hasNew: boolean) => answers.push(hasNew) });
  askForNews();
  room.room.tasks = done(1, 2, 3, 4);
  askForNews();
  askForNews();
  expect(answers).toEqual([false, true, false]);
});

test('a flying star blocks touches until it has arrived or the scene is destroyed', async () => {
  const { button } = await open();
  const blocked = room.listen('blockUserInput');
  const arrived = vi.fn();
  globalEvents.emit('tasksOpen:flyStar', button.node, arrived);
  expect([globals['starsFlyingToTasksButton'], blocked.mock.calls]).toEqual([true, [[true]]]);
  await room.play(1);
  expect([globals['starsFlyingToTasksButton'], arrived.mock.calls.length]).toEqual([false, 1]);
  // With a listener that never answers, the star doesn't arrive.
  room.listen('playParticle');
  globalEvents.emit('tasksOpen:flyStar', button.node, arrived);
  await room.play(1);
  director.scene!.destroy();
  expect([globals['starsFlyingToTasksButton'], blocked.mock.calls.at(-1)]).toEqual([false, [false]]);
});

test('the tasks button shows a character if the next room can be opened, which some events prevent', async () => {
  const { button, character, icon } = await open();
  button.setOpenNewRoomTaskIcon();
  expect([character.active, icon.active]).toEqual([true, false]);
  button.setOpenNewRoomTaskIcon(false);
  expect([character.active, icon.active]).toEqual([false, true]);
  (room.services['EventGameManager'] as { isBlockingEventActive(): boolean }).isBlockingEventActive = () =>
    true;
  button.setOpenNewRoomTaskIcon();
  expect(character.active).toBe(false);
});
