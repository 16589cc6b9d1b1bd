import {
  bundles,
  definePrefab,
  globalEvents,
  globals,
  Layout,
  loadAsset,
  make,
  memorySource,
  type Node,
  NodeEvent,
  node,
  type Scene,
  Sprite,
} from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import { userStorage } from '../../saved-data/userStorage';
import { openRoom, type TestRoom } from '../room.fixture';
import { resourceMetaComponent } from './resourceMetaComponent';
import { RoomNodesDecorations, roomDecorationsSwitcherComponent } from './roomDecorationsSwitcherComponent';
import { tutorialTargetMetaComponent } from './tutorialTargetMetaComponent';
import { typingTextLabel } from './typingTextLabel';
import { versionComponent } from './versionComponent';

let game: TestRoom;
afterEach(() => {
  vi.useRealTimers();
  game.close();
});

async function pointAt(fields: Partial<tutorialTargetMetaComponent>) {
  game = await openRoom();
  const layer = node({ name: 'tutorialFrontLayer', scale: 2 });
  (game.stage.scene as Scene).addChild(node({ name: 'CinematicManager', children: [layer] }));
  const target = make(tutorialTargetMetaComponent, { ids: [7], ...fields });
  const button = node({ x: 10, scale: 2, width: 20, height: 20, components: [target] });
  const row = node({ x: 100, children: [node(), button, node()], components: [make(Layout)] });
  game.stage.canvas.addChild(row);
  const place = (it: Node) => [it.parent, it.siblingIndex, it.x, it.scale];
  return { target, button, row, layer, place, home: place(button) };
}

test('the story moves a button to the front until a tap on it continues the dialog', async () => {
  const { button, layer, place, home } = await pointAt({ roomScaleOnTutorialLayer: true });
  globals.roomScale = 0.5;
  const clicks = game.listen('dialogManager: click');
  const pointer = game.listen('showDialogPointer');
  // The number of another button.
  globalEvents.emit('tutorial:highlightNode', { id: 8 });
  expect(place(button)).toEqual(home);
  const at = button.toWorld({ x: 0, y: 0 });
  // The second time, the button is at the front already and stays there.
  for (let i = 0; i < 2; i++) globalEvents.emit('tutorial:highlightNode', { id: 7 });
  await game.play(1.1);
  expect([button.parent, button.scale, button.toWorld({ x: 0, y: 0 })]).toEqual([layer, 1, at]);
  expect(pointer).toHaveBeenCalled();
  // Without a dialog, a tap does nothing.
  button.emit(NodeEvent.TOUCH_END);
  expect([button.parent, clicks.mock.calls.length]).toEqual([layer, 0]);
  globals[GameFlags.DIALOG_IS_ACTIVE] = true;
  button.emit(NodeEvent.TOUCH_END);
  expect([place(button), clicks.mock.calls.length]).toEqual([home, 1]);
});

test.each([
  ['a button', true],
  ['a button that is still appearing', false],
])('a dialog that points at %s takes taps anywhere when it disappears', async (_, targetIsReady) => {
  const { button } = await pointAt({ targetIsReady });
  const enabled = game.listen('dialogManager: enableClicks');
  globalEvents.emit('tutorial:highlightNode', { id: 7 });
  await game.play(1.1);
  expect(enabled).not.toHaveBeenCalled();
  button.active = false;
  expect(enabled).toHaveBeenCalledOnce();
});

test('a tap beside a highlighted button shakes it, unless the tap continues the dialog', async () => {
  const { button, layer } = await pointAt({});
  const words = node({ name: 'DialogBlock' });
  const talk = node({ name: 'dialogManager', children: [words] });
  layer.parent!.addChild(talk);
  const bubble = definePrefab(() => node({ name: 'refusal' }));
  bundles.setSource(memorySource({ resources: { 'prefabs/interface/refusal': bubble } }));
  await loadAsset('resources/prefabs/interface/refusal');
  const isAnswered = () => game.stage.canvas.child('refusal') !== null;
  globalEvents.emit('tutorial:highlightNode', { id: 7 });
  await game.play(1.1);
  const home = button.x;
  const isShaken = async () => {
    talk.emit(NodeEvent.TOUCH_END);
    await game.play(0.02);
    const hasMoved = button.x !== home;
    await game.play(0.5);
    return hasMoved;
  };
  expect([await isShaken(), isAnswered()]).toEqual([true, false]);
  expect(button.x).toBeCloseTo(home);
  // A bubble says what to do if no character does.
  words.opacity = 0;
  expect([await isShaken(), isAnswered()]).toEqual([true, true]);
  globals[GameFlags.DIALOG_TAKES_TAPS] = true;
  expect(await isShaken()).toBe(false);
  globals[GameFlags.DIALOG_TAKES_TAPS] = false;
  globalEvents.emit('tutorial:hideNodes');
  const place = button.x;
  talk.emit(NodeEvent.TOUCH_END);
  await game.play(0.02);
  expect(button.x).toBe(place);
});

test('a button that is not ready yet moves to the front as soon as it is', async () => {
  const { target, button, layer, place, home } = await pointAt({ targetIsReady: false });
  globalEvents.emit('tutorial:highlightNode', { id: 7, noPointer: true });
  expect(place(button)).toEqual(home);
  target.whenTargetIsReady();
  expect(button.parent).toBe(layer);
  globalEvents.emit('tutorial:hideNodes');
  expect(place(button)).toEqual(home);
});

test('a button that becomes ready only after the dialog about it has ended stays in its place', async () => {
  const { target, button, place, home } = await pointAt({ targetIsReady: false });
  globalEvents.emit('tutorial:highlightNode', { id: 7 });
  globalEvents.emit('tutorial:hideNodes');
  target.whenTargetIsReady();
  expect(place(button)).toEqual(home);
});

test('a button to which the story points stays in reach when its own place leaves the screen', async () => {
  const { button, row, layer } = await pointAt({});
  globalEvents.emit('tutorial:highlightNode', { id: 7 });
  const at = () => button.toWorld({ x: 0, y: 0 }).x;
  row.x += 50;
  await game.play(0.1);
  // When the phone is turned, the layer at the front may move later than the row.
  layer.x += 30;
  await game.play(0.1);
  expect(at()).toBe(row.toWorld({ x: 10, y: 0 }).x);
  row.x = -5000;
  await game.play(0.1);
  expect(at()).toBeGreaterThan(0);
});

test('an icon pays the resource or the slots that it shows, and always a single merge item', async () => {
  game = await openRoom();
  const pay = (resourceId: number, reward: object): void => {
    const icon = game.add(resourceMetaComponent, { resourceId });
    icon.setRewardConfig({ type: resourceId, amount: 1, ...reward } as never);
    icon.giveReward();
  };
  const arrivals = game.listen('shop:resourceAnimation:end');
  pay(resourcesEnum.money, { amount: 40 });
  pay(resourcesEnum.mergeItem, { mergeItemId: 3801, amount: 2 });
  pay(resourcesEnum.inventorySlot, { amount: 2 });
  const items = Object.values(userStorage.getMergeItems());
  // Place 3 is the storage.
  expect([userStorage.getResource(resourcesEnum.money), items.map(({ id, place }) => [id, place])]).toEqual([
    40,
    [[3801, 3]],
  ]);
  // The board had no stored number of slots yet: the 2 are lost, and it gets the 3 with which it begins.
  expect([userStorage.getAvailableInventorySlotsCount(), arrivals.mock.calls]).toEqual([3, [[3801]]]);
  pay(resourcesEnum.inventorySlot, { amount: 2 });
  expect(userStorage.getAvailableInventorySlotsCount()).toBe(5);
});

test('an icon covers the given size, and only a number of merge items gets an "x"', async () => {
  game = await openRoom();
  const icon = game.add(resourceMetaComponent);
  const picture = node({ name: 'icon', components: [make(Sprite)] });
  icon.node.addChild(picture);
  picture.setSize(100, 50);
  icon.adjustIcon({ width: 70, height: 70 });
  expect(picture.scale).toBeCloseTo(1.4);
  const amountLabel = label();
  icon.amountLabel = amountLabel;
  icon.setAmount(5);
  icon.mergeItemId = 9;
  const money = amountLabel.text;
  icon.setAmount(5);
  expect([money, amountLabel.text]).toEqual(['5', 'x5']);
});

test('decorations of the current room replace the default ones', async () => {
  game = await openRoom('officeStudio');
  const [usual, own, foreign] = [node(), node({ active: false }), node({ active: false })];
  const entry = (room: number, decoration: Node) =>
    new RoomNodesDecorations({ room, roomNodes: [decoration] });
  const _roomDecorations = [entry(rooms.officeStudio, own), entry(rooms.richladyGarden, foreign)];
  game.add(roomDecorationsSwitcherComponent, { _roomDecorations, _defaultNodes: [usual] });
  expect([usual, own, foreign].map(({ active }) => active)).toEqual([false, true, false]);
});

test('ten quick taps on the version open the console of the page, once', async () => {
  game = await openRoom();
  const version = make(versionComponent);
  const shown = label();
  shown.node.attach(version);
  game.stage.canvas.addChild(shown.node);
  expect(shown.text).toMatch(/^ID: anna \(\d+\.\d+\.\d+\)$/);
  const start = vi.fn();
  vi.stubGlobal('debugConsole', { start });
  vi.useFakeTimers();
  const tap = (times: number): void => {
    for (let i = 0; i < times; i++) shown.node.emit(NodeEvent.TOUCH_END);
  };
  tap(9);
  vi.advanceTimersByTime(201);
  tap(1);
  expect(start).not.toHaveBeenCalled();
  tap(20);
  expect(start).toHaveBeenCalledTimes(1);
  vi.unstubAllGlobals();
});

test('a text is typed two letters at a time, unless a new one comes or all of it must be shown', async () => {
  game = await openRoom();
  vi.useFakeTimers();
  const shown = { string: 'before' };
  const text = { getLabel: () => shown, updateRichText: vi.fn() };
  const typing = game.add(typingTextLabel, { text: text as never, lettersPerSecond: 100 });
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  // An empty text leaves the label as it is.
  typing.typeText('', first);
  expect([shown.string, first.mock.calls.length]).toEqual(['before', 1]);
  typing.typeText('abcde', second);
  const seen = [shown.string];
  for (let i = 0; i < 2; i++) {
    vi.advanceTimersByTime(10);
    seen.push(shown.string);
  }
  expect([seen, second.mock.calls.length]).toEqual([['ab', 'abcd', 'abcde'], 1]);
  typing.typeText('a long text', second);
  // Spaces are typed, too.
  typing.typeText('  ', third);
  vi.runAllTimers();
  expect([shown.string, second.mock.calls.length, third.mock.calls.length]).toEqual(['  ', 1, 1]);
  typing.typeText('a long text');
  typing.forceShowAllText();
  vi.advanceTimersByTime(10);
  expect([shown.string, typing.printingInProgress()]).toEqual(['a long text', false]);
});
