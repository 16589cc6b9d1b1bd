import { globalEvents, Layout, make, node, Prefab, ScrollView, Sprite } from '@quorvane/stage';
import { EmitSystem, EntityPoolSystem, InventorySystem } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import type { SavedData, SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import type { MergeGridViewComponent } from '../grid/MergeGridViewComponent';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';
import { PanelEvents } from '../PanelEvents';
import { button, openPanels, type Panels } from '../panels.fixture';
import { InventoryItemViewComponent } from './InventoryItemViewComponent';
import { InventoryPopUpAnimationBuilder } from './InventoryPopUpAnimationBuilder';
import { InventoryPopUpComponent } from './InventoryPopUpComponent';
import { InventorySlotViewComponent } from './InventorySlotViewComponent';
import { QuickInventorySlotViewComponent } from './QuickInventorySlotViewComponent';

const BUY = 'buyInventorySlot';
const id = Number(config.merge.items['design-tool-1']);
const { inventory: place } = config.merge.places;

/** Opens the panels for a player with `filled` items in the inventory. */
async function openInventory(
  filled: number,
  availableInventorySlotsCount = 5,
  completedTutorials = ['inventory'],
) {
  const uids = Array.from({ length: filled }, (_, index) => `item-${index + 1}`);
  const main = {
    items: Object.fromEntries(uids.map((uid) => [uid, { uid, id, place } satisfies SavedMergeItem])),
    inventory: Object.fromEntries(uids.map((uid, index) => [index + 1, uid])),
    availableInventorySlotsCount,
    completedTutorials,
  };
  return openPanels({ mergeGames: { main } } as unknown as SavedData);
}

let panels: Panels;

function addSlot() {
  const [full, notFull, active, disabled] = ['full', 'notFull', 'active', 'disabled'].map((name) =>
    node({ name }),
  );
  full.active = false;
  const slot = make(InventorySlotViewComponent, {
    _nodeFullState: full,
    _nodeNotFullState: notFull,
    _nodeActiveState: active,
    _nodeDisableState: disabled,
    _button: button(),
  });
  panels.add(slot, full, notFull, active, disabled, slot._button!.node);
  return {
    slot,
    shown: () => [full, notFull, active, disabled].flatMap((part) => (part.active ? [part.name] : [])),
  };
}

test('the slot can be used once its tutorial has begun', async () => {
  panels = await openInventory(0, 5, []);
  const { slot, shown } = addSlot();
  expect([shown(), slot._button?.interactable]).toEqual([['notFull', 'disabled'], false]);
  panels.userStorage.setMergeTutorial({ key: 'inventory' }, false);
  await panels.stage.play(0.1);
  expect([shown(), slot._button?.interactable]).toEqual([['notFull', 'active'], true]);
});

test('a full slot pulses when there is room again', async () => {
  panels = await openInventory(5);
  const { slot, shown } = addSlot();
  expect(shown()).toEqual(['full', 'active']);
  await panels.stage.play(0.5);
  panels.userStorage.setAvailableInventorySlotsCount(6, false);
  globalEvents.emit(PanelEvents.SLOT_PURCHASED);
  expect(shown()).toEqual(['notFull', 'active']);
  await panels.stage.play(0.2);
  expect(slot.node.scale).toBeCloseTo(1.1);
  await panels.stage.play(0.3);
  expect(slot.node.scale).toBe(1);
});

/** Adds the offer of one more slot, in the lower left corner of the screen. */
function addOffer() {
  const bubble = node({ width: 400, height: 112, active: false });
  const price = label();
  const slot = { getInventoryPopUpPosition: () => ({ x: 5, y: 6 }) };
  const layout = { getInventorySlot: () => slot } as unknown as MergeGameSceneLayoutController;
  const offer = make(InventoryPopUpComponent, {
    _viewNode: bubble,
    _button: button(),
    _inventorySlotCostLabel: price,
    _sceneLayoutController: layout,
  });
  return { offer: panels.add(offer, bubble), bubble, price };
}

test('the next slot is offered for a few seconds, and can be bought after a short delay', async () => {
  panels = await openInventory(5);
  const { offer, bubble, price } = addOffer();
  const shown = offer.show();
  expect([bubble.active, price.text]).toEqual([true, '40']);
  await panels.stage.play(1.2);
  expect(offer._button?.interactable).toBe(false);
  await panels.stage.play(0.2);
  expect(offer._button?.interactable).toBe(true);
  await panels.stage.play(4.3);
  await shown;
  expect(bubble.active).toBe(false);

  const shownAgain = offer.show();
  offer.handleBuyButtonClick();
  await shownAgain;
  expect(bubble.active).toBe(false);
  expect(panels.actions).toHaveBeenCalledWith(BUY, undefined);
});

test('the offer ends when an order takes an item out of the full inventory', async () => {
  panels = await openInventory(5);
  const { offer, bubble } = addOffer();
  void offer.show();
  panels.userStorage.deleteMergeItemFromInventory('item-1', false);
  await panels.stage.play(0.1);
  expect(bubble.active).toBe(false);
});

test('nothing is offered to a player who has all slots', async () => {
  panels = await openInventory(40, 40);
  const { offer, bubble } = addOffer();
  await offer.show();
  expect(bubble.active).toBe(false);
});

test.each([
  ['offered after the inventory refused an item', 5, InventorySystem.STATE_NO_ADD_ITEM, 'cup .', true],
  ['offered after a new item on a full board', 5, EmitSystem.STATE_EMIT, 'cup cup', true],
  ['not offered after a new item on a board with room', 5, EmitSystem.STATE_EMIT, 'cup .', false],
  ['not offered after a new item on a full board', 4, EmitSystem.STATE_EMIT, 'cup cup', false],
])(
  'the next inventory slot is %s, with %i of 5 slots filled',
  async (_what, filled, state, text, isOffered) => {
    panels = await openInventory(filled);
    const { world } = boardFrom(text);
    const inventoryPopUp = { show: vi.fn() } as unknown as InventoryPopUpComponent;
    const gridCheckStates = [EmitSystem.STATE_EMIT, EntityPoolSystem.STATE_POP_ENTITY];
    world.setState(state as typeof EmitSystem.STATE_EMIT, []);
    new InventoryPopUpAnimationBuilder({ world, inventoryPopUp, gridCheckStates }).build();
    expect(inventoryPopUp.show).toHaveBeenCalledTimes(isOffered ? 1 : 0);
  },
);

/** A strip of previews above the board. */
function addStrip() {
  const preview = new Prefab(() => {
    const _sprite = new Sprite();
    return node({
      width: 80,
      height: 80,
      components: [_sprite, make(InventoryItemViewComponent, { _sprite })],
    });
  });
  const content = node({ width: 400, components: [make(Layout, { type: 'row' })] });
  const panel = make(ScrollView, { content, horizontal: true });
  const view = node({ width: 400, height: 100, components: [panel], children: [content] });
  const cell = { row: 0, col: 0 };
  const grid = { node: node({ y: -400 }), getCellByTouch: vi.fn<() => object | null>(() => cell) };
  const strip = make(QuickInventorySlotViewComponent, {
    _content: content,
    _quickPanel: panel,
    _itemPreviewPrefab: preview,
    _gridView: grid as unknown as MergeGridViewComponent,
  });
  panels.stage.canvas.addChild(grid.node);
  panels.add(strip, view);
  const taken: unknown[][] = [];
  const take = (item: SavedMergeItem, options?: object) =>
    taken.push(options ? [item.uid, options] : [item.uid]);
  globalEvents.on(GameEvents.GET_MERGE_ITEM_FROM_INVENTORY, take, strip);
  return { strip, content, grid, cell, taken };
}

test('the strip shows the stored items; a tap takes one out, and so does a drag to a cell', async () => {
  panels = await openInventory(3);
  const { content, grid, cell, taken } = addStrip();
  expect(content.children.map(({ active }) => active)).toEqual([true, true, true, false, false]);
  await panels.stage.play(0.4);
  const [first, second] = content.children;
  panels.stage.tap(first);
  const below = { x: 960, y: 200 };
  panels.stage.touch(second).move(below).release();
  expect(taken).toEqual([['item-1'], ['item-2', { targetCell: cell, slotIndex: 2 }]]);
  expect(second.isValid).toBe(false);

  grid.getCellByTouch.mockReturnValue(null);
  const [another] = content.children;
  panels.stage.touch(another).move(below).release();
  expect(taken).toHaveLength(2);
  // The item dropped beside the board is back in the strip. The others are still there, as no game runs that
  // takes them.
  expect(content.children.filter(({ active }) => active)).toHaveLength(3);
});
