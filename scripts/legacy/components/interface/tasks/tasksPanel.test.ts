import { Button, definePrefab, globalEvents, globals, make, node } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import type { TaskActionRequest } from '#scripts/meta/modules/meta-tasks/startTask';
import { done } from '../../room-scene/room.fixture';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { baseInterfaceTaskItemMetaComponent, type RowTask } from './baseInterfaceTaskItemMetaComponent';
import { InterfaceTasksMetaComponent } from './InterfaceTasksMetaComponent';
import { interfaceTaskItemMetaComponent } from './interfaceTaskItemMetaComponent';
import { flyRewards } from './rewardFlight';
import { openTasksRoom } from './tasks.fixture';

const { money, experiencePoint, gardenPartyLevel, snowflake } = resourcesEnum;
const HEIGHT = 160;
const entry = () => ({ completed: false, rewarded: false });

let room: Awaited<ReturnType<typeof openTasksRoom>>;
afterEach(() => room.close());

const taskItemPrefab = definePrefab(() => {
  const [free, cost, blocked, price, attentionIcon] = ['free', 'cost', 'blocked', 'price', 'attention'].map(
    (name) => node({ name, active: false }),
  );
  const button = make(Button);
  const fields = {
    button,
    buttonFreeNode: free,
    buttonCostNode: cost,
    buttonBlockedNode: blocked,
    buttonCostResource: price,
    attentionIcon,
    buttonCostLabel: label('amount'),
  };
  const row = make(interfaceTaskItemMetaComponent, fields);
  return node({
    name: 'row',
    components: [button, row],
    children: [free, cost, blocked, price, attentionIcon],
  });
});

async function open(...args: Parameters<typeof openTasksRoom>) {
  room = await openTasksRoom(...args);
  const tasksContent = node({ name: 'content', width: 500, height: HEIGHT });
  const panel = make(InterfaceTasksMetaComponent, { tasksContent, taskItemPrefab });
  room.stage.canvas.addChild(node({ components: [panel], children: [tasksContent] }));
  await room.play(0.5);
  return {
    panel,
    row: () => tasksContent.child('row')!.getComponent(interfaceTaskItemMetaComponent)!,
    isIn: () => tasksContent.y === 0 && tasksContent.children.length > 0,
    faces: () =>
      ['free', 'cost', 'blocked'].filter((name) => tasksContent.find(`row/${name}`)!.active).join(),
  };
}

/** Story tasks of the front yard: the first costs 40. */
const yard = (coins: number) =>
  ['officeFrontYard', { tasks: { 1: entry(), 2: entry() } }, { resources: { [money]: coins } }] as const;

test('a story task is paid for once, at the end of its scene', async () => {
  const { row, isIn, faces } = await open(...yard(50));
  expect([isIn(), faces(), row().taskCost]).toEqual([true, 'cost', 40]);
  const scenes: TaskActionRequest[] = [];
  room.listen('actionTasks:checkTaskCompletion', (request: TaskActionRequest) => scenes.push(request));
  const checks = room.listen('roomManager:updateState');
  row().onExecute();
  row().onExecute();
  await room.play(0.3);
  expect([scenes.length, isIn(), userStorage.getResource(money)]).toEqual([1, false, 50]);
  scenes[0].onEnd?.();
  scenes[0].onEnd?.();
  expect([room.room.tasks[1].completed, userStorage.getResource(money)]).toEqual([true, 10]);
  expect(checks).toHaveBeenCalledTimes(1);
});

test('a row of a new kind is redrawn, and starts its task', async () => {
  class PlainRow extends baseInterfaceTaskItemMetaComponent {
    taskConfig: RowTask | null = null;
    taskCost = 40;
    taskCostResource = money;
    override setData(_: object, task: RowTask): void {
      this.taskConfig = task;
    }
  }
  const { panel } = await open(...yard(50));
  const row = make(PlainRow);
  panel.taskItemPrefab = definePrefab(() => node({ components: [row] }));
  Object.assign(room.room.tasks, done(1));
  panel.updateState();
  await room.play(0.5);
  const redraw = vi.spyOn(row, 'updateState');
  panel.updateState();
  expect(redraw).toHaveBeenCalledTimes(1);
  const cleaning = room.listen('actionTasks:firstRoomCleaning');
  row.node.emit('execute', row);
  await room.play(0.3);
  expect(cleaning).toHaveBeenCalledTimes(1);
});

test('the room waits with its checks from the tap on a task to the end of its scene, and then checks at once', async () => {
  const { row } = await open(...yard(50));
  const isPlaying = () => globals[GameFlags.TASK_IN_EXECUTION];
  const scene = room.listen('actionTasks:checkTaskCompletion');
  const check = room.listen('roomManager:updateState', vi.fn(isPlaying));
  row().onExecute();
  expect(isPlaying()).toBe(true);
  await room.play(0.3);
  expect(isPlaying()).toBe(true);
  const [{ onEnd }] = scene.mock.calls[0] as unknown as [TaskActionRequest];
  onEnd?.();
  await room.play(0.1);
  expect(check).toHaveLastReturnedWith(false);
});

test('a task stays open when the money is missing before or after its scene', async () => {
  const { row, isIn } = await open(...yard(30));
  const options: unknown[] = [];
  room.actions[ACTIONS.SHOW_NO_RESOURCE_WINDOW] = (given) => options.push(given);
  row().onExecute();
  await room.play(0.3);
  expect([options, isIn()]).toEqual([[{ resource: money, price: 40 }], true]);
  userStorage.setResource(money, 45);
  room.listen('actionTasks:checkTaskCompletion', ({ onEnd }: TaskActionRequest) => {
    userStorage.takeResource(money, 20);
    onEnd?.();
  });
  row().onExecute();
  await room.play(0.6);
  expect([room.room.tasks[1].completed, userStorage.getResource(money), isIn()]).toEqual([false, 25, true]);
});

test('the level of the garden party unlocks a task, and the task places furniture', async () => {
  const { row, faces, panel } = await open(
    'gardenParty',
    { tasks: { 1: entry() } },
    // More than the level that the task asks for, but money doesn't help.
    { resources: { [money]: 5 } },
  );
  expect([faces(), row().button!.interactable]).toEqual(['blocked', false]);
  userStorage.setResource(gardenPartyLevel, 2);
  panel.updateState();
  expect([faces(), row().button!.interactable]).toEqual(['free', true]);
  const placed = room.listen('itemsManager:placeItem');
  row().onExecute();
  await room.play(0.3);
  const [configId, options] = placed.mock.calls[0] as unknown as [number, object];
  expect([typeof configId, options]).toMatchObject(['number', { fitting: true, taskConfig: { taskId: 1 } }]);
});

test('a completed task does not start again while its reward is still to come', async () => {
  const { row, isIn } = await open(
    'gardenParty',
    { tasks: { 1: { completed: true, rewarded: false } } },
    { resources: { [gardenPartyLevel]: 2 } },
  );
  const placed = room.listen('itemsManager:placeItem');
  row().onExecute();
  await room.play(0.3);
  expect([placed.mock.calls, isIn()]).toEqual([[], true]);
});

test('a task in the Christmas courtyard is paid for with snowflakes', async () => {
  const { row } = await open('christmasCourtyard', { tasks: { 2: entry() } });
  expect([row().taskCostResource, row().taskCost]).toEqual([snowflake, 245]);
});

test.each([
  ['the cheapest piece', {}, { amount: 70, isTaken: true }],
  ['a piece whose price is only a threshold', { notSpending: true }, { amount: 70, isTaken: false }],
  ['the task itself', { price: 90 }, { amount: 90, isTaken: true }],
] as const)('the price is set by %s', async (_, change, { amount, isTaken }) => {
  const { price, ...piece } = { price: undefined, ...change };
  const { row } = await open('christmasCourtyard', { tasks: { 2: entry() } });
  const { taskConfig, taskData } = row();
  const group = taskConfig!.itemsGroups[0]!;
  const { itemsConfig } = config.meta.roomsConfig[room.room.configId];
  const originals = { ...itemsConfig };
  const [first, last] = Object.values(itemsConfig!).filter((item) => item.group === group);
  itemsConfig![first!.configId] = { ...first!, cost: 80 };
  itemsConfig![last!.configId] = { ...last!, cost: 70, ...piece };
  row().setData(taskData!, { ...taskConfig!, price });
  Object.assign(itemsConfig!, originals);
  expect([row().taskCost, row().taskSpends]).toEqual([amount, isTaken]);
});

test('when a task is paid and the room is no longer busy, the next one appears, if there is one', async () => {
  const { panel, row, isIn } = await open(...yard(50));
  const before = row();
  globals['updatingRoomState'] = true;
  room.room.tasks[1] = done(1)[1];
  const onEnd = vi.fn();
  panel.updateState({ onEnd });
  await room.play(0.5);
  expect([onEnd.mock.calls.length, isIn(), row() !== before]).toEqual([1, false, true]);
  globals['updatingRoomState'] = false;
  globalEvents.emit('interfaceTasks:updateState');
  await room.play(0.5);
  expect([isIn(), row().taskConfig?.taskId]).toEqual([true, 2]);
  Object.assign(room.room, { tasksComplete: true });
  panel.updateState();
  await room.play(0.5);
  expect(isIn()).toBe(false);
});

test('the callback of a slide runs even if another slide replaces it', async () => {
  const { panel } = await open(...yard(50));
  const onEnd = vi.fn();
  panel.show({ state: false, onEnd });
  panel.show({ state: true, onEnd });
  await room.play(0.5);
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a price has one icon, however often the panel is updated', async () => {
  const { panel, row } = await open(...yard(50));
  for (let i = 0; i < 5; i++) panel.updateState();
  await room.play(0.3);
  panel.updateState();
  await room.play(0.3);
  expect(row().buttonCostResource!.children).toHaveLength(1);
});

test('a reward icon waits for its copies to go ahead, and one without copies leaves at once', async () => {
  await open(...yard(0));
  vi.spyOn(metaHelper, 'getResourceEndPoint').mockImplementation((_resource, _icon, tell) =>
    tell({ x: 500, y: 0 }),
  );
  const plan = {
    from: { x: 0, y: 0 },
    entrance: 'grow',
    flightSeconds: [1, 1],
    jumpSeconds: 0,
    trail: null,
  } as const;
  // Only the icon for experience points has copies.
  const icons = [money, experiencePoint].map((resource) => {
    const icon = { resource, node: node() };
    room.stage.canvas.addChild(icon.node);
    const start = icon.node.parent!.toLocal(plan.from).x;
    void flyRewards([icon], plan);
    return () => icon.node.x > start;
  });
  await room.play(0.4);
  expect(icons.map((hasLeft) => hasLeft())).toEqual([true, false]);
  await room.play(0.3);
  expect(icons.map((hasLeft) => hasLeft())).toEqual([true, true]);
});

test('the panel adds a reward when it has landed, and marks it as paid at the same moment', async () => {
  await open(...yard(0));
  const paid = vi.fn(() => expect(userStorage.getResource(money)).toBe(30));
  room.flyRewards([{ type: money, amount: 30 }], {}, paid);
  await room.play(0.6);
  expect([room.flying(), paid.mock.calls.length, userStorage.getResource(money)]).toEqual([1, 0, 0]);
  await room.play(3);
  expect([room.flying(), paid.mock.calls.length]).toEqual([0, 1]);
});
