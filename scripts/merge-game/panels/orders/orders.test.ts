import { globalEvents, make, node, Prefab, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { Task } from '@quorvane/tesselix/engine';
import { beforeEach, expect, test } from 'vitest';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { label, type TestLabel } from '#scripts/meta/components/helpers/kit.fixture';
import { button, openPanels, type Panels } from '../panels.fixture';
import { EventInfo, KeyCharacterIcon, portraitSequence } from './portraits';
import { TaskCollectionViewComponent } from './TaskCollectionViewComponent';
import { TaskPartViewComponent } from './TaskPartViewComponent';
import { TaskResourceRewardViewComponent } from './TaskResourceRewardViewComponent';
import { TasksAvailabilityViewComponent } from './TasksAvailabilityViewComponent';
import { EventDecorations, KeyPrefab, TaskViewComponent } from './TaskViewComponent';

const LINES = 'showMergeItemLineWindow';
const { cashDashPoint, money } = resourcesEnum;
const itemId = (type: string) => Number(config.merge.items[type]);

let panels: Panels;
beforeEach(async () => {
  panels = await openPanels();
});

const part = new Prefab(() => {
  const [status, sale] = [node({ name: 'present' }), node({ name: 'sale', active: false })];
  const view = make(TaskPartViewComponent, { _nodeStatus: status, _sale: sale, _button: button() });
  return node({ components: [view], children: [status, sale] });
});

const payment = new Prefab(() => {
  const amount = label();
  const view = make(TaskResourceRewardViewComponent, { _resourceAmount: amount, _amountFormat: 'x{0}' });
  return node({ components: [view], children: [amount.node] });
});

/** A card that shows everything a test looks for. */
const cardPrefab = new Prefab(() => {
  const [parts, rewards, decoration, idle, ready, frame] = Array.from({ length: 6 }, () => node());
  decoration.active = false;
  const view = make(TaskViewComponent, {
    _partPrefab: part,
    _partHolder: parts,
    _rewardPrefabs: ['money', 'cashDashPoint'].map(
      (key) => new KeyPrefab({ key, prefab: payment, container: rewards }),
    ),
    _eventDecorations: [new EventDecorations({ event: 'halloween', eventNodes: [decoration] })],
    _button: button(),
    _characterSprite: new Sprite(),
    _taskNode: frame,
    _normalStatusNodes: [idle],
    _activeStatusNodes: [ready],
  });
  return node({
    name: 'card',
    width: 100,
    height: 100,
    components: [view],
    children: [frame, parts, rewards, decoration, idle, ready],
  });
});

const order = (type: string, parts: Record<string, number>, state = {}, events: string[] = []): Task => {
  const reward = [
    { type: 'resource', resource: money, amount: 325 },
    { type: 'resource', resource: cashDashPoint, amount: 325, event: 'cashDash' },
  ];
  const task = new Task({ type, parts, reward, payload: { events } });
  task.updateState(state);
  return task;
};

const frame = (name: string) => Object.assign(new SpriteFrame(new Texture(1, 1)), { name });

const portrait = (character: string, name: string, availableStartingFrom = 0) =>
  new KeyCharacterIcon({
    character,
    availableStartingFrom,
    spriteFrame: frame(name),
    happyFrame: frame(`${name}, happy`),
  });

function openList(activeEvents: string[] = []) {
  const [holder, noTasks] = [
    node(),
    node({ active: false, components: [make(TasksAvailabilityViewComponent)] }),
  ];
  const list = make(TaskCollectionViewComponent, {
    _taskPrefab: cardPrefab,
    _taskHolder: holder,
    noTasks,
    _characterIcons: [
      portrait('Tom', 'tom-1'),
      portrait('Tom', 'tom-2'),
      portrait('Eve', 'eve'),
      portrait('Joan', 'joan'),
    ],
    _eventIcons: [new EventInfo({ event: 'halloween', icons: ['ghost', 'witch'].map(frame) })],
  });
  panels.add(list, holder, noTasks);
  list.setActiveEvents(activeEvents);
  list.setTaskGroupInfoGetter(() => ({ groupIdx: 0, groupSize: 4 }));
  const cards = () => holder.children.map((child) => child.getComponent(TaskViewComponent)!);
  return {
    list,
    noTasks,
    cards,
    faces: () => cards().map((card) => card._characterSprite?.spriteFrame?.name),
  };
}

test('a card marks the parts that are there, explains a missing one, and can be tapped once all are there', async () => {
  const { list, cards } = openList();
  const wanted = order(
    'task-1',
    { 'design-tool-1': 2, 'design-food-1': 1 },
    { 'design-tool-1': 1, 'design-food-1': 3 },
  );
  await list.createTasks([wanted]);
  const [card] = cards();
  const present = () =>
    Object.keys(wanted.parts).map((type) => card.getTaskParts(type).map((view) => view._nodeStatus?.active));
  expect(present()).toEqual([[true, false], [true]]);
  expect([card._button?.interactable, card._hintIsRunning]).toEqual([false, false]);
  const [, missing] = card.getTaskParts('design-tool-1');
  missing.onClick();
  expect(panels.actions).toHaveBeenCalledWith(LINES, { itemId: itemId('design-tool-1') });

  wanted.updateState({ 'design-tool-1': 2, 'design-food-1': 1 });
  list.updateTasks([wanted]);
  expect(present()).toEqual([[true, true], [true]]);
  // The card of a complete order pulses. After 0.8 seconds it is largest.
  await panels.stage.play(0.8);
  expect([card._button?.interactable, card._taskNode?.scale]).toEqual([true, 1.03]);
  expect(list.getTopVisibleTaskView()).toBe(card);

  wanted.updateState({});
  list.updateTasks([wanted]);
  expect([card._button?.interactable, card._taskNode?.scale]).toEqual([false, 1]);
});

test('an event gives an order a guest, a decorated card, and points that the card doesn’t show', async () => {
  const { list, cards, faces } = openList(['halloween', 'cashDash']);
  const wanted = order('task-1', { 'design-tool-1': 1 }, {}, ['halloween']);
  await list.createTasks([wanted]);
  const [card] = cards();
  expect(['ghost', 'witch']).toContain(faces()[0]);
  expect(card._eventDecorations[0].eventNodes[0].active).toBe(true);
  const [coins, points] = wanted.reward.map((reward) => card.getRewardView(reward)!);
  expect([(coins._resourceAmount as TestLabel).text, coins.node.active, points.node.active]).toEqual([
    'x325',
    true,
    false,
  ]);

  // Without the event, the order doesn't pay the points.
  const quiet = openList();
  await quiet.list.createTasks([wanted]);
  expect(quiet.cards()[0].getRewardView(wanted.reward[1])).toBe(null);
});

test('ready orders come first, then the most complete ones, then those begun first', async () => {
  const { list, cards } = openList();
  const two = { 'design-tool-1': 1, 'design-food-1': 1 };
  const orders = [1, 2, 3, 4].map((number) => order(`task-${number}`, two));
  await list.createTasks(orders);
  const shown = () => cards().map(({ idx }) => idx);
  const bring = async (number: number, state: Record<string, number>) => {
    orders[number - 1].updateState(state);
    list.updateTasks(orders);
    await panels.stage.play(1);
  };
  expect(shown()).toEqual([1, 2, 3, 4]);
  await bring(4, { 'design-tool-1': 1 });
  await bring(3, { 'design-food-1': 1 });
  expect(shown()).toEqual([4, 3, 1, 2]);
  await bring(2, two);
  expect(shown()).toEqual([2, 4, 3, 1]);
  // An order that has lost all its parts goes to the end.
  await bring(4, {});
  expect(shown()).toEqual([2, 3, 1, 4]);
});

test('two orders of an event get different guests, and other orders their usual customers', async () => {
  const { list, faces } = openList(['halloween']);
  // Easter isn't active.
  const events = [['halloween'], [], ['halloween'], ['easter']];
  await list.createTasks(
    events.map((names, at) => order(`task-${at + 1}`, { 'design-tool-1': 1 }, {}, names)),
  );
  const [first, second, third, fourth] = faces();
  expect([first, third].sort()).toEqual(['ghost', 'witch']);
  expect([second, fourth]).toEqual(['eve', 'tom-2']);
});

test('only later orders grow into the list; a tap hands one in, and an empty list shows a text', async () => {
  const { list, cards, noTasks } = openList();
  const [first, second] = [order('task-1', { 'design-tool-1': 1 }), order('task-2', { 'design-tool-1': 1 })];
  await list.createTasks([first]);
  expect([cards()[0].node.scale, noTasks.active]).toEqual([1, false]);
  const grown = list.createTasks([second]);
  expect(cards()[1].node.scale).toBe(0);
  await panels.stage.play(0.1);
  expect(cards()[1].node.scale).toBeLessThan(1);
  await panels.stage.play(0.7);
  await grown;
  expect(cards()[1].node.scale).toBe(1);

  let handedIn: unknown;
  list.node.on('input', (task: Task) => {
    handedIn = task;
  });
  cards()[1].handleButtonClick();
  expect(handedIn).toBe(second);
  const left = [first, second].map((task) => list.completeTask(task));
  await panels.stage.play(0.5);
  await Promise.all(left);
  expect([cards(), noTasks.active]).toEqual([[], true]);
});

test('all cards can be removed while one of them is disappearing; then the text is shown', async () => {
  const { list, cards, noTasks } = openList();
  const first = order('task-1', { 'design-tool-1': 1 });
  await list.createTasks([first]);
  const leaving = list.completeTask(first);
  list.clean();
  await panels.stage.play(0.5);
  await leaving;
  expect([cards(), noTasks.active]).toEqual([[], true]);
});

test('customers take turns and come back with another look; the same group always has the same ones', async () => {
  const { list, cards, faces } = openList();
  await list.createTasks([1, 2, 3, 4, 9].map((number) => order(`task-${number}`, { 'design-tool-1': 1 })));
  // The group has only four customers, so order 9 gets the last of them.
  expect(faces()).toEqual(['tom-1', 'eve', 'joan', 'tom-2', 'tom-2']);
  // Tom is happy when his items arrive.
  const [tom] = cards();
  tom.cheerUp();
  expect(faces().slice(0, 2)).toEqual(['tom-1, happy', 'eve']);
  // Eve, with index 1, only comes from room 3 on.
  const portraits = [portrait('Tom', 'tom'), portrait('Eve', 'eve', 3), portrait('Joan', 'joan')];
  const group = { groupIdx: 7, groupSize: 5 };
  const early = portraitSequence(portraits, group, 1);
  expect(early).not.toContain(1);
  // A longer group begins with the same customers.
  expect(portraitSequence(portraits, { ...group, groupSize: 8 }, 1).slice(0, 5)).toEqual(early);
  expect(portraitSequence([portrait('Eve', 'eve', 3)], group, 2)).toEqual([]);
});

test('a part of an order is marked while the shop sells something that it is made of', async () => {
  const offer = {
    offerId: 'sale-1',
    outOfStock: false,
    layout: { items: [{ reward: { mergeItemId: itemId('design-tool-2') } }] },
  };
  const content = { header: { groupId: 'flashSale' }, layout: { offers: [offer] } };
  Object.assign(panels.services, {
    LegacyShopWindowContextBuilder: { build: () => ({}) },
    FlashSaleOfferGroupContentBuilder: { category: 'flashSale', build: () => content },
  });
  const { list, cards } = openList();
  list.setLegacyOfferGroupContentBuilder('FlashSaleOfferGroupContentBuilder');
  list.init();
  await list.createTasks([order('task-1', { 'design-tool-1': 1, 'design-tool-5': 1 })]);
  const marks = () =>
    ['design-tool-1', 'design-tool-5'].map((type) => cards()[0].getTaskParts(type)[0]._sale?.active);
  expect(marks()).toEqual([false, true]);
  offer.outOfStock = true;
  // The purchase of another offer is no reason to look again.
  globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, 'another');
  expect(marks()).toEqual([false, true]);
  globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, 'sale-1');
  expect(marks()).toEqual([false, false]);
  offer.outOfStock = false;
  // The shop has renewed several categories, and names only the last one.
  globalEvents.emit(ShopEvents.CATEGORY_UPDATE, 'boosters');
  expect(marks()).toEqual([false, true]);
});
