import { Inject } from '@quorvane/corebits';
import { errorHook, globalEvents, type Node, node, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  EntityPoolSystem,
  InventorySystem,
  Task,
  TaskPartComponent,
  TaskSystem,
} from '@quorvane/tesselix/engine';
import { EntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { CellTaskComponent } from '../../orders/CellTaskComponent';
import { TasksSystem } from '../../orders/TasksSystem';
import type { InventorySlotViewComponent } from '../../panels/inventory/InventorySlotViewComponent';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import type { TaskViewComponent } from '../../panels/orders/TaskViewComponent';
import type { AnimationContext } from '../../scene/pipeline/AnimationContext';
import { createInputStages } from '../../scene/pipeline/inputStages';
import { carry, showBoard } from '../board.fixture';
import { HMTaskCompleteMergeHelpAnimationBuilder } from './HMTaskCompleteMergeHelpAnimationBuilder';

/** Fails every action: a failed ad must not keep players from their reward. */
const run = (): never => {
  throw new Error('No such action');
};

let stage: TestStage;
let faults: unknown[];
let unhook: () => void;
const event = vi.fn();
const resourceNode = vi.fn<() => Node | false>(() => false);
beforeEach(() => {
  stage = createStage();
  faults = [];
  unhook = errorHook.on((error) => faults.push(error));
  const services: Record<string, unknown> = {
    sdks: { analytics: { event } },
    ActionManager: { run },
    metaHelper: { getResourceInterfaceItemNode: resourceNode, getInterfaceItemName: () => 'money' },
  };
  Inject.setRegistry({ getInject: (key: string) => services[key] });
});
afterEach(() => {
  unhook();
  stage.destroy();
  vi.clearAllMocks();
});

const cushion = () => node({ active: false });

const openBoard = (
  text: string,
  list: Partial<TaskCollectionViewComponent> = {},
  activeEvents: string[] = [],
) => {
  const updateTasks = vi.fn();
  const taskCollectionView = {
    updateTasks,
    completeTask: vi.fn(),
    ...list,
  } as unknown as TaskCollectionViewComponent;
  const effectsLayer = node({ name: 'effects' });
  stage.canvas.addChild(effectsLayer);
  const inventorySlotView = {
    getPreviewNode: () => node({ name: 'preview' }),
    getPreviewPosition: () => vec2(0, 0),
    updateItemPreviews: vi.fn(),
  } as unknown as InventorySlotViewComponent;
  const shown = showBoard(stage, text, {
    items: { cup: { taskPart: {}, cellTask: {}, drag: {}, moveOnDrop: {} } },
    components: { cellTask: CellTaskComponent },
    cellMarks: { cellTask: cushion },
    pipeline: ({ world }) => {
      const views = { orderList: taskCollectionView, inventorySlot: inventorySlotView, effectsLayer };
      return createInputStages({ world, views, activeEvents, tutorial: {} } as unknown as AnimationContext);
    },
  });
  const { board } = shown;
  /** Tells the board that orders ask for its items, or no longer do. */
  const want = (isActive = true) => {
    const entities = board.grid.filterEntities((item) => item.hasEnabledComponent(TaskPartComponent.KEY));
    for (const item of entities) item.getComponent(TaskPartComponent.KEY)!.updateState(isActive);
    board.world.setState(TaskSystem.STATE_UPDATE_TASKS, { tasks: [], entities });
  };
  const marked = () =>
    board.grid.cells
      .flat()
      .map((cell) => {
        const view = viewNodeOf(cell)!.getComponent(EntityViewComponent)!;
        return view.getDecorator('cellTask')!.active ? 'x' : '.';
      })
      .join('');
  return { ...shown, want, marked, effectsLayer, taskCollectionView };
};

test('wanted items lie on a cushion unless dragged; the first cushions appear without a sound', async () => {
  const { board, want, marked, heard } = openBoard('cup . cup');
  want();
  board.run();
  await stage.play(0.05);
  expect([marked(), heard(), faults]).toEqual(['x.x', [], []]);
  const cup = board.at(0, 0);
  const data = { grid: board.grid, startCell: board.cell(0, 0), cell: board.cell(0, 0), entity: cup };
  board.input({ type: 'dragstart', data }, true);
  await stage.play(0.05);
  expect([marked(), cup.getComponent(CellTaskComponent.KEY)!.enable]).toEqual(['..x', false]);
  board.input({ type: 'drop', data: { ...data, cell: board.cell(0, 1) } }, true);
  await stage.play(0.15);
  expect([marked(), cup.getComponent(CellTaskComponent.KEY)!.enable]).toEqual(['.xx', true]);
  want();
  board.run();
  await stage.play(0.05);
  expect(heard().at(-1)).toBe('showGreenMark');
});

test('the cushion of an item dropped on the inventory stays only if the item is refused', async () => {
  const shown = openBoard('cup');
  const { board, want, marked } = shown;
  const [cell, entity] = [board.cell(0, 0), board.at(0, 0)];
  const settle = async () => {
    board.run();
    await stage.play(0.5);
    return marked();
  };
  want();
  for (const refusal of [InventorySystem.STATE_NO_ADD_ITEM, InventorySystem.STATE_INVALID_ITEM]) {
    carry(shown, cell);
    expect(await settle()).toBe('.');
    board.world.setState(refusal, { grid: board.grid, cell, entity });
    expect(await settle()).toBe('x');
  }
  carry(shown, cell);
  // The orders are counted anew while the item is in the player's hand.
  want();
  expect(await settle()).toBe('x');
  cell.setEntity(null);
  board.world.setState(InventorySystem.STATE_ADD_ITEM, { grid: board.grid, cell, entity });
  expect(await settle()).toBe('.');
});

test('the cushion of a flying item appears on the cell to which the player has moved the item', async () => {
  const { board, want, marked, isOpen } = openBoard('. . cup');
  board.world.setState(EntityPoolSystem.STATE_POP_ENTITY, { cell: board.cell(0, 2), entity: board.at(0, 2) });
  want();
  board.run();
  await stage.play(0.15);
  // The cushion waits until the item has landed, but the board doesn't.
  expect([marked(), isOpen()]).toEqual(['...', true]);
  const data = {
    grid: board.grid,
    startCell: board.cell(0, 2),
    cell: board.cell(0, 0),
    entity: board.at(0, 2),
  };
  board.input({ type: 'drop', data }, true);
  await stage.play(1);
  expect([board.text, marked()]).toEqual(['cup . .', 'x..']);
});

const task = new Task({
  type: 'tea',
  group: 2,
  parts: { cup: 1 },
  reward: [{ type: 'resource', resource: 1, amount: 5 }],
  payload: { events: ['halloween'] },
});

const cardWith = (reward: object | null): TaskViewComponent => {
  const part = node({ x: -300 });
  stage.canvas.addChild(part);
  return {
    stopHintAction: vi.fn(),
    cheerUp: vi.fn(),
    getTaskParts: (type: string) => (type === 'cup' ? [{ node: part }] : []),
    getRewardView: () => reward,
  } as unknown as TaskViewComponent;
};

/** Returns a list that gets true when the counters are paused, and false when they are released. */
const listenToCounters = () => {
  const pauses: boolean[] = [];
  globalEvents.on('interface:resources:pauseUpdate', (isPaused: boolean) => pauses.push(isPaused));
  return pauses;
};

const complete = ({ board }: ReturnType<typeof openBoard>, col = 0) => {
  const item = board.at(0, col);
  board.cell(0, col).setEntity(null);
  board.world.setState(TasksSystem.STATE_COMPLETE_TASK, { task, entities: [item], inventoryItems: [] });
  board.run();
  return viewNodeOf(item)!;
};

test.each([
  [['halloween'], 'halloweenCompleteTask'],
  [[], 'completeTask'],
])('an order’s parts fly to its card while play goes on (events %j, %s)', async (events, sound) => {
  const pauses = listenToCounters();
  const card = cardWith(null);
  const shown = openBoard('cup', { getTaskView: () => card }, events);
  const item = complete(shown);
  await stage.play(0.05);
  expect(card.cheerUp).toHaveBeenCalled();
  expect([shown.isOpen(), item.group, shown.heard(), pauses]).toEqual([
    true,
    'topCamera',
    [sound],
    [true, false],
  ]);
  await stage.play(0.6);
  // The scale of items on the board is 0.5. On the way, they shrink to 0.6 of that.
  expect([item.parent!.toWorld(item.position).x, item.scale]).toEqual([
    expect.closeTo(card.getTaskParts('cup')[0].node.toWorld(vec2(0, 0)).x),
    expect.closeTo(0.3),
  ]);
  expect(shown.taskCollectionView.completeTask).toHaveBeenCalledWith(task);
  expect(event).toHaveBeenCalledWith('game:merge:tasks', { type: 'complete', taskId: 'tea', taskGroup: 2 });
});

/** Adds a counter to which rewards fly. */
const addCounter = () => {
  const money = node({ x: 500 });
  stage.canvas.addChild(money);
  resourceNode.mockReturnValue(money);
};
const view = { disableLayout() {}, hideLabel() {}, hideBackground() {} };

test('the counters stay paused until the rewards of all orders have landed', async () => {
  const pauses = listenToCounters();
  addCounter();
  const getTaskView = () => {
    const icon = node({});
    stage.canvas.addChild(icon);
    return cardWith({ ...view, getIcon: () => icon });
  };
  const shown = openBoard('cup cup', { getTaskView });
  complete(shown);
  await stage.play(0.5);
  complete(shown, 1);
  await stage.play(0.5);
  expect(pauses).not.toContain(false);
  await stage.play(0.5);
  expect(pauses.at(-1)).toBe(false);
});

test('the counters are released when the last reward has landed, or when its flight fails', async () => {
  const pauses = listenToCounters();
  addCounter();
  const icon = node({});
  stage.canvas.addChild(icon);
  const shown = openBoard('cup', { getTaskView: () => cardWith({ ...view, getIcon: () => icon }) });
  complete(shown);
  await stage.play(0.5);
  expect([icon.parent, pauses]).toEqual([shown.effectsLayer, [true]]);
  await stage.play(0.5);
  expect(pauses).toEqual([true, false]);

  pauses.length = 0;
  const broken = () => {
    throw new Error('The card is gone');
  };
  const second = openBoard('cup', { getTaskView: () => cardWith({ ...view, getIcon: broken }) });
  complete(second);
  await stage.play(0.1);
  expect(pauses).toEqual([true, false]);
  expect(faults.at(-1)).toEqual(new Error('The card is gone'));
});

test('a reward does not leave with its card while the storage button comes into view', async () => {
  addCounter();
  const appearance = vi.spyOn(StorageViewAnimation.prototype, 'run').mockReturnValue(new Promise(() => {}));
  const icon = node({});
  const card = node({ children: [icon] });
  stage.canvas.addChild(card);
  const shown = openBoard('cup', { getTaskView: () => cardWith({ ...view, getIcon: () => icon }) });
  complete(shown);
  await stage.play(0.05);
  card.destroy();
  expect([icon.isValid, icon.parent]).toEqual([true, shown.effectsLayer]);
  appearance.mockRestore();
});

test('an order without a card does not hold up the counters', () => {
  const pauses = listenToCounters();
  complete(openBoard('cup', { getTaskView: () => null }));
  expect(pauses.at(-1)).toBe(false);
});

test('if there is a hint about a ready order, a hand points at it for a moment, unless it is out of sight', async () => {
  const produced: unknown[] = [];
  const cursorProducer = {
    produce(step: object) {
      produced.push({ ...step });
      return { run: async () => {} };
    },
  };
  const getTopVisibleTaskView = vi.fn<() => TaskViewComponent | null>(() => null);
  const builder = new HMTaskCompleteMergeHelpAnimationBuilder({
    taskCollectionView: { getTopVisibleTaskView },
    cursorProducer,
    timeoutNode: stage.scene,
  });
  const help = (data: object) => builder.build({ type: 'help', data } as never);
  expect(help({ key: 'order' })).toEqual([]);
  help({ key: 'order', help: {} })[0][0].animation.run();
  await stage.play(1.8);
  expect(produced).toEqual([]);
  getTopVisibleTaskView.mockReturnValue(cardWith(null));
  help({ key: 'order', help: {} })[0][0].animation.run();
  await stage.play(1.6);
  expect(produced).toMatchObject([{ cursor: 'tasks-cursor', state: 'tap' }]);
  await stage.play(0.2);
  expect(produced[1]).toMatchObject({ cursor: 'tasks-cursor', action: 'hide' });

  const other = new HMTaskCompleteMergeHelpAnimationBuilder({ cursorProducer, timeoutNode: stage.scene });
  other.build({ type: 'help', data: { help: {} } } as never)[0][0].animation.run();
  await stage.play(0.1);
  expect(produced).toHaveLength(3);
});
