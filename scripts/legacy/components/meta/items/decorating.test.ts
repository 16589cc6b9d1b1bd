import {
  bundles,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  type Rect,
  Sheet,
  setSheetPreparer,
  type Vec2,
  view,
} from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { finished } from '#scripts/common/ask';
import { GameFlags } from '#scripts/common/GameFlags';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { RoomEvents } from '../RoomEvents';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { itemHideOnEventMetaComponent } from './itemHideOnEventMetaComponent';
import { miniShopItemCardMetaComponent } from './miniShopItemCardMetaComponent';
import { enterYard, MONEY, mailbox, otherMailbox, otherTree, START_MONEY, tree } from './testRoom';

/** The price of each of these items, and the lower one for replacing an item that the player has bought. */
const PRICE = 90;
const RESTYLE_PRICE = 50;

let yard: Awaited<ReturnType<typeof enterYard>>;

afterEach(() => {
  yard.stage.destroy();
  bundles.setSource(null);
  for (const key of Object.keys(globals)) delete globals[key];
});

const money = () => userStorage.getResource(MONEY);
const items = () => Object.values(yard.room?.items ?? {});
/** How many items the player sees. */
const standing = () => yard.manager.itemsParent?.children.filter(({ active }) => active).length;
const placed = () => Object.values(yard.manager.placedItems).map(({ itemConfigId }) => itemConfigId);
const trial = { fitting: true, findSuitablePlace: true, animate: true };
const isBusy = () => Boolean(globals[GameFlags.PLACING_ITEM]);

const saved = (uid: string, configId: number, more: object = {}) => ({
  uid,
  configId,
  roomUid: 'yard',
  roomConfigId: 0,
  applied: true,
  ...more,
});

test('a new tree can be tried out, is paid for once and is still there after a restart', async () => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  void manager.placeItem(tree, trial);
  expect(isBusy()).toBe(true);
  await stage.play(1);
  expect(isBusy()).toBe(false);
  expect(panel.state).toBe(true);
  expect(money()).toBe(START_MONEY);

  const heard: string[] = [];
  globalEvents.on('playSound', (name: string) => heard.push(name), heard);
  void panel.onApply();
  void panel.onApply();
  await stage.play(1);
  globalEvents.offOwner(heard);
  expect(heard).toEqual(['purchase', 'placeFurniture']);
  expect(money()).toBe(START_MONEY - PRICE);
  expect(items()).toMatchObject([{ configId: tree, applied: true, position: { x: -300, y: -200 } }]);
  expect(panel.state).toBe(false);

  const stored = structuredClone(items());
  stage.destroy();
  yard = await enterYard(stored);
  expect(placed()).toEqual([tree]);
  expect(standing()).toBe(1);
  expect(yard.panel.state).toBe(false);
});

test('one item after the other can be bought, even while the panel still opens', async () => {
  yard = await enterYard();
  for (const id of [tree, mailbox, otherTree]) {
    void yard.manager.placeItem(id, trial);
    await yard.stage.play(0.1);
    void yard.panel.onApply();
    // What else wants the panel closed doesn't undo the decision.
    yard.panel.show(false, false);
    await yard.stage.play(1);
  }
  expect([placed(), money()]).toEqual([[tree, mailbox, otherTree], START_MONEY - 3 * PRICE]);
});

test('cancelling a new item costs nothing and removes it completely', async () => {
  yard = await enterYard();
  void yard.manager.placeItem(tree, trial);
  await yard.stage.play(1);
  void yard.panel.onCancel();
  await yard.stage.play(1);
  expect([items(), placed(), money(), standing()]).toEqual([[], [], START_MONEY, 0]);
});

test('variants take each other’s place; a cancel brings back the one that was bought', async () => {
  yard = await enterYard([saved('old', mailbox)]);
  const { manager, panel, stage } = yard;
  panel.show(manager.placedItems['old'], true);
  await stage.play(0.5);
  const variant = (id: number) => ({ configId: id }) as never;
  panel.onSelectItem(variant(otherMailbox));
  // An impatient finger doesn't place it twice.
  panel.onSelectItem(variant(otherMailbox));
  await stage.play(0.5);
  expect(placed()).toEqual([otherMailbox]);
  expect(items()).toHaveLength(2);
  // The player's own one needs no decision.
  panel.onSelectItem(variant(mailbox));
  await stage.play(0.5);
  expect(items()).toMatchObject([{ uid: 'old', applied: true }]);
  panel.onSelectItem(variant(otherMailbox));
  await stage.play(0.5);

  // Closing the panel without a decision is a cancel.
  panel.show(false, false);
  await stage.play(1);
  expect(placed()).toEqual([mailbox]);
  expect(items()).toMatchObject([{ uid: 'old', applied: true, inStorage: false }]);
  expect(money()).toBe(START_MONEY);
});

test('a look at the variants leaves a tree as large as it was, and mirrored, even at the edge', async () => {
  // A tree of the usual size wouldn't touch the floor there.
  const place = { position: { x: 0, y: -660 }, scaleRatio: 2 };
  yard = await enterYard([saved('old', tree, { scaleX: -1.1, scaleY: 1.1, ...place })]);
  const { manager, panel, stage } = yard;
  const { scaleX, scaleY, scaleRatio } = items()[0]!;
  const shape = { scaleX, scaleY, scaleRatio };
  panel.show(manager.placedItems['old'], true, { panel: 'miniShop' });
  await stage.play(0.5);
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(0.5);
  expect(panel.selected?.data).toMatchObject({ configId: otherTree, ...shape });
  panel.show(false, false);
  await stage.play(1);
  expect(items()).toMatchObject([{ uid: 'old', applied: true, ...shape }]);
});

test.each([
  ['while the panel is leaving', 0.05, 0],
  ['before the panel leaves, and appears after that', 0, 1],
  ['before a cancel, and appears while the panel is leaving', 0, 0.1, true],
])('a variant that is chosen %s does not stay', async (_, before, loading, isCancelled = false) => {
  yard = await enterYard([saved('old', mailbox)]);
  const { manager, panel, stage } = yard;
  panel.show(manager.placedItems['old'], true);
  await stage.play(0.5);
  const { getItem } = metaHelper;
  const slowly = vi.spyOn(metaHelper, 'getItem').mockImplementation(async (...item) => {
    await finished((done) => panel.scheduleOnce(done, loading));
    return getItem.apply(metaHelper, item);
  });
  const choose = () => panel.onSelectItem({ configId: otherMailbox } as never);
  if (before === 0) choose();
  if (isCancelled) void panel.onCancel();
  else panel.show(false, false);
  await stage.play(before);
  if (before > 0) choose();
  await stage.play(2);
  slowly.mockRestore();
  expect([placed(), panel.state, panel.selected]).toEqual([[mailbox], false, null]);
  expect(items()).toMatchObject([{ uid: 'old', applied: true }]);
});

test.each([
  ['a tree fades out and in', itemGroups.gardenTree, 135],
  ['a floor stays opaque', itemGroups.floorCovering, 255],
])('on trial, %s', async (_, group, least) => {
  yard = await enterYard();
  void yard.manager.placeItem(tree, { ...trial, animate: false });
  await yard.stage.play(0.3);
  const item = yard.manager.getItemInRoomByConfigId(tree) as baseItemMetaComponent;
  item.config = { ...item.config!, group };
  // It was placed as a tree, and so it pulses already.
  item.node.opacity = 255;
  item.animateOpacity(true);
  const seen: number[] = [];
  for (let step = 0; step < 30; step++) {
    await yard.stage.play(0.05);
    seen.push(item.node.opacity);
  }
  expect(Math.abs(Math.min(...seen) - least)).toBeLessThan(15);
});

test('the stars for a new item shine where it is seen, even if its position is elsewhere', async () => {
  yard = await enterYard();
  void yard.manager.placeItem(tree, { ...trial, animate: false });
  await yard.stage.play(0.3);
  const item = yard.manager.getItemInRoomByConfigId(tree) as baseItemMetaComponent;
  const parts = item.viewComponent!;
  const places: Vec2[] = [];
  globalEvents.on(RoomEvents.PLAY_PARTICLE, ({ pos }) => places.push(pos!), places);
  item.animateApply();
  // The door of a van, which has the position of the van.
  parts.roomOutline = node({ x: 480, width: 60, height: 80 });
  item.animateApply();
  // A ceiling, whose position is the middle of the room.
  parts.roomOutline = null;
  parts.roomImageRect = node({ y: 480, width: 1800, height: 170 });
  item.config = { ...item.config!, group: itemGroups.ceilingCovering };
  item.animateApply();
  globalEvents.offOwner(places);
  const [plain, door, ceiling] = places;
  expect(door!.x - plain!.x).toBeGreaterThan(250);
  expect(ceiling!.y - plain!.y).toBeGreaterThan(250);
});

test('a new floor has faded in before the old one disappears, even if the panel opens meanwhile', async () => {
  yard = await enterYard();
  void yard.manager.placeItem(tree, { ...trial, animate: false });
  await yard.stage.play(0.3);
  const item = yard.manager.getItemInRoomByConfigId(tree) as baseItemMetaComponent;
  // Without features it can't be moved, and so it fades in instead of growing.
  item.config = { ...item.config!, group: itemGroups.floorCovering, features: [] };
  const rendererNode = node();
  const former = make(itemHideOnEventMetaComponent, { itemGroup: 'floorCovering', rendererNode });
  yard.stage.canvas.addChild(node({ components: [former], children: [rendererNode] }));
  item.node.active = false;
  item.onPlacedInRoom({ fitting: true, animate: true, skipParticle: true });
  globalEvents.emit(RoomEvents.FITTING_START, item);
  for (let step = 0; step < 15; step++) {
    await yard.stage.play(0.05);
    // The panel opens while the floor is still fading in.
    if (step === 3) item.animateOpacity(true);
    expect(Math.max(item.node.opacity, rendererNode.active ? rendererNode.opacity : 0)).toBeGreaterThan(230);
  }
});

test('the camera frames the whole item while it still grows, and again for each variant', async () => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  const looks: [Node, number][] = [];
  const lookAt = (thing: Node) => looks.push([thing, thing.worldBoundingBox().height]);
  panel.roomCamera = { lookAt, rest() {}, canShow: () => true } as never;
  const outline = () => (manager.lastPlacedItem as baseItemMetaComponent).viewComponent!.roomOutline!;
  void manager.placeItem(tree, trial);
  await stage.play(1);
  expect(looks).toEqual([[outline(), outline().worldBoundingBox().height]]);
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(1);
  expect(looks[1]).toEqual([outline(), outline().worldBoundingBox().height]);
});

test('the panel works again after a variant has taken the place of a piece that is just being taken back', async () => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  void manager.placeItem(tree, trial);
  await stage.play(1);
  const item = panel.selected!;
  const onEnd = vi.fn();
  void panel.cancel(item, { onEnd });
  await stage.play(0.1);
  await manager.removeItem(item);
  await stage.play(1);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('a piece on its way back to the storage stays there if a variant arrives late', async () => {
  yard = await enterYard([saved('old', tree, { applied: false, inStorage: true })]);
  const { manager, panel, stage } = yard;
  void manager.placeItem(items()[0], trial);
  await stage.play(1);
  let arrive = (): void => {};
  vi.spyOn(metaHelper, 'preloadItemView').mockReturnValueOnce(
    finished((done) => {
      arrive = done;
    }),
  );
  panel.show(false, false);
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(0.4);
  arrive();
  await stage.play(1);
  expect([items(), placed()]).toMatchObject([[{ configId: tree, inStorage: true }], []]);
});

test('a tap on a variant that slides away with the strip does not leave the room enlarged', async () => {
  yard = await enterYard([saved('old', tree)]);
  const { manager, panel, stage } = yard;
  const moves: string[] = [];
  const lookAt = () => moves.push('closer');
  const rest = () => moves.push('home');
  panel.roomCamera = { lookAt, rest, canShow: () => true } as never;
  panel.show(manager.placedItems['old'], true, { panel: 'miniShop' });
  await stage.play(1);
  panel.show(false, false);
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(1);
  expect([moves, placed()]).toEqual([['closer', 'home'], [tree]]);
});

test.each([
  ['on a fast phone', 1 / 60],
  ['on a slow phone', 1 / 15],
])('the strip of variants scrolls to the one on trial %s', async (_, frame) => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  const cards = Array.from({ length: 10 }, (_, index) => {
    const card = make(miniShopItemCardMetaComponent);
    card.config = { configId: index === 7 ? tree : index } as never;
    node({ width: 200, height: 200, components: [card] });
    return card;
  });
  vi.spyOn(panel.variants, 'getMiniShopItems').mockReturnValue(cards);
  void manager.placeItem(tree, trial);
  await stage.play(3, frame);
  const content = panel.miniShopItems!;
  // Seen from the middle of the strip, which shows four cards.
  expect(Math.abs(content.x + cards[7].node.x)).toBeLessThan(content.parent!.width / 2);
});

test.each([
  ['at the lower edge, where it belongs for this tree', () => true, -1],
  ['at the upper edge if it would cover the tree', (_: Node, { y, height }: Rect) => y + height < 400, 1],
  ['at its own edge if it covers a part of the tree in any case', () => false, -1],
] as const)('the mini shop opens %s', async (_, canShow, side) => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  panel.roomCamera = { lookAt() {}, rest() {}, canShow } as never;
  void manager.placeItem(tree, trial);
  await stage.play(1);
  expect(Math.sign(panel.panel!.y)).toBe(side);
});

test('at the upper edge the mini shop leaves the money in sight, even if it seemed to belong below', async () => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  const cards = Array.from({ length: 5 }, () => {
    const card = make(miniShopItemCardMetaComponent);
    node({ width: 300, height: 200, components: [card] });
    return card;
  });
  vi.spyOn(panel.variants, 'getMiniShopItems').mockReturnValue(cards);
  let looks = 0;
  const canShow = (_: Node, { y, height }: Rect) => ++looks === 1 || y + height < 400;
  panel.roomCamera = { lookAt() {}, rest() {}, canShow } as never;
  void manager.placeItem(tree, trial);
  await stage.play(1);
  const frame = panel.miniShopItems!.parent!.parent!;
  expect(panel.panel!.y).toBeGreaterThan(0);
  expect(frame.width * frame.scale).toBeLessThan(1000);
});

test('the camera stays a moment on a bought item, and leaves a cancelled one at once', async () => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  const stays: boolean[] = [];
  const rest = (seconds: number) => stays.push(seconds > 0);
  panel.roomCamera = { lookAt() {}, rest, canShow: () => true } as never;
  for (const decide of [panel.onCancel, panel.onApply]) {
    void manager.placeItem(tree, trial);
    await stage.play(1);
    void decide();
    await stage.play(1);
  }
  expect(stays).toEqual([false, true]);
});

test.each([
  ['that the game has placed', false],
  ['that the player has dragged', { x: 500, y: -500 }],
] as const)('a panel %s stays fully visible when the screen shrinks', async (_, dragged) => {
  yard = await enterYard();
  const { manager, panel, stage } = yard;
  view.setFrame(1024, 768);
  panel.place.userPanelPosition = dragged;
  void manager.placeItem(tree, trial);
  await stage.play(1);
  view.setFrame(844, 338);
  await stage.play(0.1);
  const isWhole = () => {
    const { y, height } = panel.miniShop!.worldBoundingBox();
    const screen = panel.getViewportRect();
    return y >= screen.y && y + height <= screen.y + screen.height;
  };
  await expect.poll(isWhole).toBe(true);
});

test('the old item stays until the new one on trial can be drawn', async () => {
  yard = await enterYard([saved('old', mailbox)]);
  const { manager, panel, stage } = yard;
  panel.show(manager.placedItems['old'], true);
  await stage.play(0.5);
  const sheet = new Sheet(64, 64, 'late.webp', 1, async () => new Blob());
  vi.spyOn(bundles.get('room-officeFrontYard')!, 'sheetsOf').mockResolvedValue([sheet]);
  let arrive = () => {};
  setSheetPreparer(() => new Promise((resolve) => (arrive = resolve)));
  try {
    panel.onSelectItem({ configId: otherMailbox } as never);
    await stage.play(1);
    expect([placed(), standing()]).toEqual([[mailbox], 1]);
    arrive();
    await stage.play(0.5);
    expect([placed(), standing()]).toEqual([[otherMailbox], 1]);
  } finally {
    setSheetPreparer(async () => {});
  }
});

test('if the game is killed during a trial, the bought item is there or returns with a cancel', async () => {
  yard = await enterYard([saved('old', mailbox)]);
  const { manager, panel, stage, record } = yard;
  const select = async (configId: number) => {
    panel.onSelectItem({ configId } as never);
    await stage.play(0.5);
  };
  panel.show(manager.placedItems['old'], true);
  await stage.play(0.5);
  await select(otherMailbox);
  await select(mailbox);
  await select(otherMailbox);
  void panel.onCancel();
  await stage.play(1);
  void manager.placeItem(otherMailbox, trial);
  await stage.play(1);
  panel.show(false, false);
  await stage.play(1);
  expect(placed()).toEqual([mailbox]);

  // Each save could have been the last one.
  const outcomes = record.saved.map(({ rooms }) => {
    const all = Object.values(rooms!['yard']!.items ?? {});
    const inRoom = all.filter(({ inStorage }) => !inStorage);
    const stands = inRoom.some(({ uid, applied }) => uid === 'old' && applied);
    return stands || inRoom.some(({ returnItems = {} }) => 'old' in returnItems) ? 'safe' : all;
  });
  expect(outcomes.length).toBeGreaterThan(5);
  expect(outcomes.filter((outcome) => outcome !== 'safe')).toEqual([]);
});

test('a restyle costs its own price, and the former item comes out of the storage for free', async () => {
  yard = await enterYard([saved('old', mailbox)]);
  const { manager, panel, stage } = yard;
  await Promise.all([
    manager.placeItem(otherMailbox, { ...trial, dontShowControlsPanel: true }),
    stage.play(0.5),
  ]);
  const next = manager.getItemInRoomByConfigId(otherMailbox);
  await Promise.all([manager.applyItem(next), stage.play(0.1)]);
  expect(money()).toBe(START_MONEY - RESTYLE_PRICE);
  expect(yard.room?.items?.['old']).toMatchObject({ inStorage: true, applied: false });

  await Promise.all([manager.placeItem(yard.room?.items?.['old'], trial), stage.play(0.5)]);
  void panel.onApply();
  await stage.play(1);
  expect(money()).toBe(START_MONEY - RESTYLE_PRICE);
  expect(placed()).toEqual([mailbox]);
  // The other mailbox, which the player has bought, is in the storage now.
  expect(items().map(({ uid, inStorage }) => uid === 'old' || inStorage)).toEqual([true, true]);
});

test('without the money nothing is bought, and the previous item returns', async () => {
  yard = await enterYard([saved('old', mailbox)], { resources: { [MONEY]: 10 } });
  const { manager, panel, stage, record } = yard;
  await Promise.all([manager.placeItem(otherMailbox, trial), stage.play(0.5)]);
  void panel.onApply();
  await stage.play(1);
  expect(record.actions.run).toHaveBeenCalledWith(
    'showNoResourceWindow',
    expect.objectContaining({
      resource: MONEY,
      price: RESTYLE_PRICE,
      // The room begins to check what is due in the next turn. The window opens all the same.
      ignoreBlockingGameFlags: expect.arrayContaining([GameFlags.UPDATING_ROOM_STATE]),
    }),
  );
  expect([placed(), money(), isBusy()]).toEqual([[mailbox], 10, false]);
});

test('an item that cannot be loaded replaces nothing and leaves nothing behind', async () => {
  yard = await enterYard([saved('old', mailbox)]);
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const done = vi.fn();
  // Another mailbox, of which this test's bundle has no view.
  await Promise.all([yard.manager.placeItem(10613, { ...trial, onEnd: done }), yard.stage.play(0.2)]);
  expect(done).toHaveBeenCalledExactlyOnceWith(undefined);
  expect([placed(), items().length, isBusy()]).toEqual([[mailbox], 1, false]);
  expect(fault).toHaveBeenCalled();
  fault.mockRestore();
});

test('an item that is bought as it is placed is paid for, or stays on trial without the money', async () => {
  yard = await enterYard([], { resources: { [MONEY]: 100 } });
  const { manager, stage } = yard;
  const buy = { applied: true, dontShowControlsPanel: true };
  const [first, second] = await Promise.all([
    manager.placeItem(tree, buy),
    manager.placeItem(otherTree, buy),
    stage.play(1),
  ]);
  expect([first?.isApplied(), second?.isApplied()].sort()).toEqual([false, true]);
  expect(money()).toBe(100 - PRICE);
});

test('an item in the storage stays there, and placing a saved item again does not duplicate it', async () => {
  yard = await enterYard([saved('a', tree), saved('b', otherTree, { inStorage: true, applied: false })]);
  expect(placed()).toEqual([tree]);
  await Promise.all([
    yard.manager.placeItem(yard.room?.items?.['a'], { dontShowControlsPanel: true }),
    yard.stage.play(0.5),
  ]);
  expect([placed(), standing()]).toEqual([[tree], 1]);
});

test('what was on trial when the game was closed is offered again', async () => {
  const updated = vi.fn();
  globalEvents.on(RoomEvents.ITEMS_UPDATED, updated);
  yard = await enterYard([
    saved('old', mailbox, { applied: false, inStorage: true }),
    saved('new', otherMailbox, { applied: false, returnItems: { old: saved('old', mailbox) } }),
    saved('tree', tree, { applied: false, returnItems: {} }),
  ]);
  globalEvents.off(RoomEvents.ITEMS_UPDATED, updated);
  // The room has loaded, although the player hasn't decided yet.
  expect(updated).toHaveBeenCalled();
  // The panel opens for one item only; the tree just stays on trial.
  expect(yard.panel.selected?.itemUid).toBe('new');
  void yard.panel.onCancel();
  await yard.stage.play(1);
  expect(placed().sort()).toEqual([tree, mailbox].sort());
});

test('what was on trial when the game was closed stands where it stood, and so do its variants', async () => {
  yard = await enterYard();
  const position = { x: 50, y: -250 };
  const place = { position, scale: { x: 1, y: 1 } };
  void yard.manager.placeItem(tree, { ...trial, animate: false, updatePosition: place });
  await yard.stage.play(0.5);
  const { rooms } = yard.record.saved.at(-1)!;
  yard.stage.destroy();
  yard = await enterYard([], { rooms });
  const { panel, stage } = yard;
  expect(panel.selected?.data).toMatchObject({ configId: tree, position });
  panel.onSelectItem({ configId: otherTree } as never);
  await stage.play(0.5);
  expect(panel.selected?.data).toMatchObject({ configId: otherTree, position });
});
