import {
  Button,
  bundles,
  globalEvents,
  globals,
  make,
  node,
  stopAllActions,
  type Vec2,
  Widget,
} from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { refreshInterface } from '#scripts/common/refreshInterface';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import type { ShowRequest } from '../../interface/HudRequest';
import { interfaceComponent } from '../../interface/interfaceComponent';
import { interfaceItemComponent } from '../../interface/items/interfaceItemComponent';
import { userStorage } from '../../saved-data/userStorage';
import { RoomCamera } from '../rooms/RoomCamera';
import { enterYard, mailbox, otherTree, tree } from './testRoom';

let yard: Awaited<ReturnType<typeof enterYard>>;

afterEach(() => {
  yard.stage.destroy();
  bundles.setSource(null);
  for (const key of Object.keys(globals)) delete globals[key];
});

const owned = (configId: number, more: object = {}) => ({
  uid: 'it',
  configId,
  roomUid: 'yard',
  roomConfigId: 0,
  applied: true,
  ...more,
});

const item = () => yard.manager.placedItems['it'];
const place = () => {
  const { x, y } = item().data?.position ?? { x: Number.NaN, y: Number.NaN };
  return { x: Math.round(x), y: Math.round(y) };
};
/** Touches the item. The first move after that only tells a drag from a tap. */
const grab = () => yard.stage.touch(item().node.toWorld({ x: 0, y: 0 }));
const inRoom = (x: number, y: number) => {
  const middle = yard.manager.node.toWorld({ x: 0, y: 0 });
  return { x: middle.x + x, y: middle.y + y };
};

test('a dragged item follows the finger, looks larger in front, and its place is saved', async () => {
  yard = await enterYard([owned(tree)]);
  const { x, y } = place();
  expect({ x, y }).toEqual({ x: -300, y: -200 });
  const small = item().node.scaleY;
  const finger = grab()
    .move(inRoom(x + 10, y))
    .move(inRoom(x + 300, y - 150));
  await yard.stage.play(2);
  finger.release();
  await yard.stage.play(0.5);
  expect(place()).toEqual({ x: 0, y: -350 });
  expect(item().node.scaleY).toBeGreaterThan(small);
  expect(userStorage.getRoomItem('yard', 'it')).toMatchObject({ position: item().data?.position });
  expect([item().moved, globals.movingItemRightNow, item().node.opacity]).toEqual([false, false, 255]);
});

test('a dragged item doesn’t lag behind when there are few frames', async () => {
  yard = await enterYard([owned(tree)]);
  grab().move(inRoom(-290, -200)).move(inRoom(0, -200));
  await yard.stage.play(0.2, 1 / 15);
  expect(place().x).toBeGreaterThan(-100);
});

test('what has no position in the record yet is dragged from where it stands', async () => {
  yard = await enterYard([owned(tree)]);
  delete item().data?.position;
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-200, -250));
  await yard.stage.play(2);
  finger.release();
  await yard.stage.play(0.5);
  expect(place()).toEqual({ x: -200, y: -250 });
});

test('furniture makes a sound when it is selected, picked up and put down', async () => {
  yard = await enterYard([owned(tree)]);
  const heard: string[] = [];
  globalEvents.on('playSound', (name: string) => heard.push(name), heard);
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  expect(heard.splice(0)).toEqual(['select']);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-200, -200));
  await yard.stage.play(1);
  expect(heard.splice(0)).toEqual(['select']);
  finger.release();
  await yard.stage.play(1);
  globalEvents.offOwner(heard);
  expect(heard).toEqual(['drop']);
});

test('an item that is dropped beside the floor returns to its last possible place', async () => {
  yard = await enterYard([owned(tree)]);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-300, 300));
  await yard.stage.play(2);
  expect(item().node.opacity).toBeLessThan(255);
  finger.release();
  await yard.stage.play(1);
  // The floor ends at 0. Half of the item, which is 100 high, may be beyond that.
  expect(place().y).toBeLessThan(60);
  expect({ x: Math.round(item().node.x), y: Math.round(item().node.y) }).toEqual(place());
  expect(item().node.opacity).toBe(255);
});

test('an item that is stopped on its way back from a wrong place still arrives, and can be dragged again', async () => {
  yard = await enterYard([owned(tree)]);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-300, 300));
  await yard.stage.play(2);
  finger.release();
  await yard.stage.play(0.2);
  // Characters stop like this when they are hidden or shown.
  stopAllActions(item().node);
  await yard.stage.play(1);
  expect({ x: Math.round(item().node.x), y: Math.round(item().node.y) }).toEqual(place());
  const next = grab().move(inRoom(-290, 0)).move(inRoom(-300, -200));
  await yard.stage.play(2);
  next.release();
  await yard.stage.play(1);
  expect(place().y).toBeLessThan(-150);
});

test('built-in furniture cannot be dragged, and taps open and close its panel', async () => {
  yard = await enterYard([owned(mailbox)]);
  const before = place();
  const finger = grab().move(inRoom(240, -100)).move(inRoom(400, -300));
  await yard.stage.play(0.5);
  finger.release(item().node);
  await yard.stage.play(0.5);
  expect(place()).toEqual(before);
  // The attempt to drag it counts as a tap.
  expect(yard.panel.state).toBe(true);
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  expect(yard.panel.state).toBe(false);
});

test.each([
  ['that slips from the mailbox’s flag to its box', true, 275, 240, -100],
  ['that slips off the mailbox', true, 275, 320, -100],
  ['that just misses the mailbox', true, 200, 200, -20],
  ['that just misses the mailbox and slips along it', true, 175, 225, -20],
  ['far beside the mailbox', false, 200, 200, 20],
  ['that comes from elsewhere and ends beside the mailbox', false, -300, 200, -20],
  ['that sweeps over the ground beside the mailbox', false, 165, 235, -20],
])('a tap %s opens its panel: %j', async (_tap, isOpen, startX, endX, y) => {
  yard = await enterYard([owned(mailbox)]);
  yard.stage.touch(inRoom(startX, y)).release(inRoom(endX, y));
  await yard.stage.play(0.5);
  expect(yard.panel.state).toBe(isOpen);
});

test('a tap that just misses an item closes its panel if that is open', async () => {
  yard = await enterYard([owned(mailbox)]);
  for (const isOpen of [true, false]) {
    yard.stage.tap(inRoom(200, -20));
    await yard.stage.play(0.5);
    expect(yard.panel.state).toBe(isOpen);
  }
});

test('the first tap on an item shows its controls, without an invisible mini shop over them', async () => {
  yard = await enterYard([owned(tree)]);
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  const { controls, miniShop } = yard.panel;
  expect([controls?.active, controls?.opacity, miniShop?.active]).toEqual([true, 255, false]);
});

test('a late tap that was meant for a window opens no furniture', async () => {
  yard = await enterYard([owned(mailbox)]);
  globals[GameFlags.WINDOW_HAS_JUST_GONE] = true;
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  expect(yard.panel.state).toBe(false);
});

/** Taps a button over the room, which goes. */
function tapButton(place: Vec2): void {
  const { stage } = yard;
  const button = node({ width: 100, height: 100, components: [make(Button)] });
  stage.canvas.addChild(button);
  button.position = stage.canvas.toLocal(place);
  stage.tap(button);
  button.destroy();
}

test('a player who closes a window by a tap on furniture beside it can choose that at once', async () => {
  yard = await enterYard([owned(tree)]);
  tapButton(item().node.toWorld({ x: 0, y: 0 }));
  await yard.stage.play(0.4);
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  expect(yard.panel.state).toBe(true);
});

test.each([
  ['on its item', () => item().node.toWorld({ x: 0, y: 0 })],
  ['beside it', () => inRoom(500, -400)],
])('a panel opened by a button stays open if a second tap for the button lands %s', async (_, place) => {
  yard = await enterYard([owned(tree)]);
  const { panel, stage } = yard;
  tapButton(place());
  panel.show(item(), true, { panel: 'miniShop' });
  await stage.play(0.5);
  stage.tap(place());
  await stage.play(0.5);
  expect(panel.state).toBe(true);
  stage.tap(place());
  await stage.play(0.5);
  expect(panel.state).toBe(false);
});

test('a player who leaves the room while the panel opens finds the buttons of the next scene', async () => {
  yard = await enterYard([owned(tree)]);
  yard.stage.tap(item().node);
  await yard.stage.play(0.1);
  yard.stage.canvas.destroy();
  await yard.stage.play(1);
  expect(globals.controlPanelOpen).toBe(false);
});

test.each([
  ['the cart while the buttons appear', 'onOpenItemsShop', 'controls', true, 0.06],
  ['the cart while the buttons disappear', 'onOpenItemsShop', 'controls', false, 0.03],
  ['the lock while the mini shop appears', 'onUnlock', 'miniShop', true, 0.1],
  ['a way back while the mini shop disappears', 'onBackToControls', 'miniShop', false, 0.1],
] as const)('a tap on %s does not lock up the panel', async (_, handler, face, state, seconds) => {
  yard = await enterYard([owned(tree)]);
  const { manager, panel, stage } = yard;
  // In the game, this also ends at once if the window for unlocking is refused.
  manager.unlockItem = async () => {};
  if (!state) {
    panel.show(item(), true, { panel: face });
    await stage.play(0.5);
  }
  panel.show(item(), state, { panel: face });
  await stage.play(seconds);
  void panel[handler]();
  await stage.play(1);
  expect([panel.state, panel.showing, panel.showingPanel]).toEqual([state, false, false]);
  panel.show(item(), !state, { panel: face });
  await stage.play(1);
  expect([panel.state, panel[face]?.isLive]).toEqual([!state, !state]);
});

test('a way back from the variants of built-in furniture closes the panel, even while they appear', async () => {
  yard = await enterYard([owned(mailbox)]);
  const { panel, stage } = yard;
  panel.show(item(), true);
  await stage.play(0.1);
  expect(panel.isMoving).toBe(true);
  void panel.onBackToControls();
  await stage.play(1);
  expect(panel.state).toBe(false);
});

test('the panel that was open comes back after the drag', async () => {
  yard = await enterYard([owned(tree)]);
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  expect(yard.panel.state).toBe(true);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-200, -200));
  await yard.stage.play(1);
  expect(yard.panel.state).toBe(false);
  finger.release();
  await yard.stage.play(1);
  expect([yard.panel.state, place().x]).toEqual([true, -200]);
});

test.each([
  ['the selected piece', 'it', 'controls', 1],
  ['another piece, while the variants slide away', 'other', 'miniShop', 0.1],
] as const)(
  'a button that is added to the room during a drag of %s waits until the panel has closed',
  async (_, uid, face, seconds) => {
    yard = await enterYard([owned(tree), owned(tree, { uid: 'other', position: { x: 300, y: -200 } })]);
    const { manager, panel, record, stage } = yard;
    record.services['WindowsHelper'] = { getCurrentWindowKey: () => null };
    const place = { top: true, topShowPosition: 20, topHidePosition: -200, percentage: false };
    const button = node({ components: [make(Widget), make(interfaceItemComponent, place)] });
    const hud = make(interfaceComponent, { items: [button] });
    stage.canvas.addChild(node({ components: [hud], children: [button] }));
    refreshInterface();
    panel.show(item(), true, { panel: face });
    await stage.play(0.5);
    const { node: dragged } = manager.placedItems[uid];
    const finger = stage.touch(dragged.toWorld({ x: 0, y: 0 }));
    finger.move(inRoom(dragged.x + 10, -200)).move(inRoom(dragged.x + 50, -200));
    await stage.play(seconds);
    refreshInterface();
    finger.release();
    await stage.play(1);
    expect([panel.state, button.opacity]).toEqual([true, 0]);
    manager.hideControlPanel();
    await stage.play(1);
    expect([panel.state, button.opacity]).toEqual([false, 255]);
  },
);

test.each([
  ['a tap beside it', () => yard.manager.hideControlPanel()],
  ['the close button', () => void yard.panel.onCancel()],
])('%s also ends a trial while the panel makes way for a drag', async (_, end) => {
  yard = await enterYard([owned(tree, { applied: false })]);
  const { panel, stage } = yard;
  const cameraRests = vi.fn();
  panel.roomCamera = { lookAt() {}, rest: cameraRests, canShow: () => true } as never;
  await stage.play(0.5);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-200, -200));
  await stage.play(0.1);
  finger.release();
  end();
  await stage.play(2);
  expect([panel.item, yard.room?.items, cameraRests.mock.calls.length]).toEqual([false, {}, 1]);
});

test("a variant whose trial ends in the player's hand is no longer dragged", async () => {
  yard = await enterYard([owned(tree)]);
  const { manager, panel, stage } = yard;
  panel.show(item(), true, { panel: 'miniShop' });
  await stage.play(0.5);
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(1);
  const finger = stage.touch(panel.selected!.node.toWorld({ x: 0, y: 0 }));
  finger.move(inRoom(-290, -200)).move(inRoom(-200, -200));
  await stage.play(1);
  expect(globals.movingItemRightNow).toBe(true);
  manager.hideControlPanel();
  await stage.play(1);
  finger.release();
  expect([item().itemConfigId, globals.movingItemRightNow]).toEqual([tree, false]);
});

test('the room leaves a player alone who drags a variant: he still has to decide', async () => {
  yard = await enterYard([owned(tree, { applied: false })]);
  const { stage } = yard;
  await stage.play(0.5);
  const finger = grab().move(inRoom(-290, -200)).move(inRoom(-200, -200));
  await stage.play(1);
  expect(globals[GameFlags.MINI_SHOP_SHOWING]).toBe(true);
  finger.release();
  await stage.play(1);
  yard.manager.hideControlPanel();
  await stage.play(1);
  expect(globals[GameFlags.MINI_SHOP_SHOWING]).toBe(false);
});

test.each([
  ['pays for it', false, () => void yard.panel.onApply()],
  ['taps beside it', true, () => yard.manager.hideControlPanel()],
])('the panel stays closed if the player flicks the item and then %s', async (_, applied, end) => {
  yard = await enterYard([owned(tree, { applied })]);
  const { panel, stage } = yard;
  if (applied) panel.show(item(), true, { panel: 'controls' });
  await stage.play(0.5);
  grab().move(inRoom(-290, -200)).move(inRoom(-200, -200)).release();
  await stage.play(0.1);
  end();
  await stage.play(2);
  expect([panel.state, item().isApplied()]).toEqual([false, true]);
});

test.each([
  ['its item', 'it', 0.3],
  ['another item', 'other', 0.05],
])(
  'a tap just after a drag of %s closes the panel and brings back the interface',
  async (_, uid, seconds) => {
    yard = await enterYard([owned(tree), owned(tree, { uid: 'other', position: { x: 300, y: -200 } })]);
    const { manager, panel, stage } = yard;
    stage.tap(item().node);
    await stage.play(0.5);
    const showInterface = vi.fn(({ onEnd }: ShowRequest = {}) => onEnd?.());
    globalEvents.on('interface:show', showInterface);
    const { node } = manager.placedItems[uid];
    const finger = stage.touch(node.toWorld({ x: 0, y: 0 }));
    finger.move(inRoom(node.x + 10, -200)).move(inRoom(node.x, 300));
    await stage.play(seconds);
    finger.release();
    manager.hideControlPanel();
    await stage.play(2);
    globalEvents.off('interface:show', showInterface);
    expect([panel.state, panel.item, showInterface.mock.calls.length]).toEqual([false, false, 1]);
  },
);

test.each([
  ['the item itself', 'it'],
  ['another item', 'other'],
])(
  'while a dropped item returns from a wrong place, a tap on %s does not take its panel away',
  async (_, uid) => {
    const other = owned(tree, { uid: 'other', position: { x: 300, y: -200 } });
    yard = await enterYard([owned(tree), other]);
    yard.stage.tap(item().node);
    await yard.stage.play(0.5);
    const finger = grab().move(inRoom(-290, -200)).move(inRoom(-300, 300));
    await yard.stage.play(2);
    finger.release();
    await yard.stage.play(0.2);
    yard.stage.tap(yard.manager.placedItems[uid].node);
    await yard.stage.play(2);
    expect([yard.panel.state, yard.panel.selected?.itemUid, item().moved]).toEqual([true, 'it', false]);
  },
);

test.each([
  ['is no tap that ends the trial', false, -100],
  ['moves the item if the finger goes on', true, 0],
])('a second drag that begins before the panel is back %s', async (_, goesOn, x) => {
  yard = await enterYard([owned(tree, { applied: false })]);
  const { panel, stage } = yard;
  await stage.play(0.5);
  const first = grab().move(inRoom(-290, -200)).move(inRoom(-100, -200));
  await stage.play(2);
  first.release();
  const second = grab().move(inRoom(-90, -200)).move(inRoom(-10, -200));
  await stage.play(0.5);
  if (goesOn) second.move(inRoom(0, -200));
  await stage.play(2);
  second.release(item().node);
  await stage.play(1);
  expect([panel.state, place().x]).toEqual([true, x]);
});

test('a panel that was dragged beyond the edge comes back, even if the player touches furniture meanwhile', async () => {
  yard = await enterYard([owned(tree)]);
  const { panel, stage } = yard;
  panel.dummyPanel = node({});
  stage.canvas.addChild(panel.dummyPanel);
  panel.show(item(), true, { panel: 'miniShop' });
  await stage.play(1);
  panel.moveControlPanel({ x: 0, y: 5000 });
  panel.onMiniShopEndMove();
  grab();
  await stage.play(1);
  expect(panel.panel?.y).toBeLessThan(540);
});

test('the panel keeps the interface away as soon as it opens, but not while it closes', async () => {
  yard = await enterYard([owned(tree)]);
  const { panel, stage } = yard;
  panel.show(item(), true, { panel: 'miniShop' });
  await stage.play(0.1);
  expect([panel.isMoving, globals.controlPanelOpen]).toEqual([true, true]);
  await stage.play(1);
  panel.show(false, false);
  await stage.play(0.1);
  expect([panel.isMoving, globals.controlPanelOpen]).toEqual([true, false]);
});

test('a second tap on the cart does not close the mini shop that the first one opens', async () => {
  yard = await enterYard([owned(tree)]);
  const { manager, panel, stage } = yard;
  stage.tap(item().node);
  await stage.play(0.5);
  panel.onOpenItemsShop();
  await stage.play(0.1);
  // The cart has gone, so the finger meets what stands behind it: furniture or the empty room.
  stage.tap(item().node);
  manager.hideControlPanel();
  await stage.play(1);
  expect([panel.state, panel.miniShop?.active]).toEqual([true, true]);
  manager.hideControlPanel();
  await stage.play(1);
  expect(panel.state).toBe(false);
});

test('the buttons stand beside an item even if the camera is still close to a bought one', async () => {
  yard = await enterYard([owned(tree)]);
  const { manager, panel, stage } = yard;
  const camera = make(RoomCamera);
  manager.node.parent?.parent?.attach(camera);
  panel.roomCamera = camera;
  // The panel of most furniture stands at an edge of the screen instead.
  item().config = { ...item().config!, features: [itemFeatures.movable] };
  const open = async () => {
    panel.show(item(), true, { panel: 'controls' });
    await stage.play(1);
    const { x, y } = panel.panel!;
    panel.show(false, false);
    await stage.play(1);
    return { x, y };
  };
  const usual = await open();
  camera.lookAt(item().node, { x: 0, y: 0, width: 400, height: 400 });
  await stage.play(1);
  camera.rest(1);
  expect(await open()).toEqual(usual);
});

test('the interface comes back when a character is dragged while the panel of furniture is open', async () => {
  yard = await enterYard([owned(tree), owned(tree, { uid: 'person', position: { x: 100, y: -200 } })]);
  const person = yard.manager.placedItems['person'];
  // Characters can be dragged, but have no panel.
  Object.assign(person, { isCharacter: () => true, isStationary: () => false, hasFeatures: () => false });
  yard.stage.tap(item().node);
  await yard.stage.play(0.5);
  let isInterfaceShown = false;
  const show = ({ onEnd }: ShowRequest = {}): void => {
    isInterfaceShown = true;
    onEnd?.();
  };
  globalEvents.on('interface:show', show);
  const finger = yard.stage.touch(person.node.toWorld({ x: 0, y: 0 }));
  finger.move(inRoom(110, -200)).move(inRoom(200, -200));
  await yard.stage.play(1);
  finger.release();
  await yard.stage.play(1);
  globalEvents.off('interface:show', show);
  expect([yard.panel.state, isInterfaceShown]).toEqual([false, true]);
});

test('scaling keeps an item mirrored, mirroring keeps its size, and the size has limits', async () => {
  yard = await enterYard([owned(tree)]);
  yard.panel.show(item(), true, { panel: 'controls' });
  await yard.stage.play(0.5);
  yard.panel.onMirror();
  for (let i = 0; i < 9; i++) yard.panel.onScale(null, 'plus');
  expect(item().data).toMatchObject({ scaleX: -1.15, scaleY: 1.15 });
  for (let i = 0; i < 20; i++) yard.panel.onScale(null, 'minus');
  yard.panel.onMirror();
  expect(item().data).toMatchObject({ scaleX: 0.85, scaleY: 0.85 });
});
