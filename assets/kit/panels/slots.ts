import { Button, make, type Node, node, Prefab, type ScrollView, Sprite } from '@quorvane/stage';
import { InventoryItemViewComponent } from '#scripts/merge-game/panels/inventory/InventoryItemViewComponent';
import { InventorySlotViewComponent } from '#scripts/merge-game/panels/inventory/InventorySlotViewComponent';
import { StorageViewComponent } from '#scripts/merge-game/panels/storage/StorageViewComponent';
import { localText } from '../localText';
import { HOLD_TIME } from '../merge/boardView';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { HopsComponent } from './HopsComponent';
import { interfaceItem } from './interfaceItem';

const STORAGE = 130;

/** An item that flies into the bag or out of it. */
const preview = new Prefab(() => {
  const _sprite = make(Sprite);
  const components = [_sprite, make(InventoryItemViewComponent, { _sprite })];
  return node({ name: 'preview', width: 110, height: 110, components });
});

/**
 * The bag for items that are kept for later. When it is full, another slot is offered on the given side. There
 * must be room: a tap on something that the offer hides would buy the slot.
 */
export function inventorySlot(name: string, side: 'above' | 'left' = 'above'): Node {
  const offers = node({ name: 'offers', ...(side === 'above' ? { y: 112 } : { x: -190 }) });
  const lock = node({ name: 'lock', components: [picture('marks/lock')] });
  const full = node({ name: 'full', x: 60, y: 60, active: false, components: [picture('marks/alert')] });
  const bag = node({ name: 'bag', components: [picture('icons/bag')] });
  const button = make(Button, { transition: 'scale' });
  const view = make(InventorySlotViewComponent, {
    _nodeActiveState: bag,
    _nodeDisableState: lock,
    _nodeFullState: full,
    _button: button,
    _inventoryPopUpHolder: offers,
    _itemPreviewPrefab: preview,
  });
  return node({
    name,
    components: [picture('board/inventory-slot'), button, interfaceItem('inventoryButton'), view],
    children: [bag, lock, full, offers],
  });
}

/** A bag of things that wait for room on the board, with their number. */
export function storage(column: ScrollView): Node {
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 40, wrap: false } });
  const badge = node({
    name: 'badge',
    x: 60,
    y: 66,
    width: 68,
    height: 68,
    components: [sheet('badges/red')],
    children: [count.node],
  });
  const first = make(Sprite);
  const button = make(Button, { transition: 'scale' });
  const item = node({
    name: 'first',
    y: -22,
    width: 92,
    height: 92,
    components: [first, make(HopsComponent)],
  });
  const bag = node({
    name: 'bag',
    scale: 0.68,
    components: [picture('board/storage-bag'), button],
    children: [item, badge],
  });
  const view = make(StorageViewComponent, {
    _sprite: first,
    _counter: badge,
    _counterLabel: count.label,
    _storageButton: button,
    _scrollView: column,
    _holdTime: HOLD_TIME,
  });
  const root = node({
    name: 'storage',
    width: STORAGE,
    height: STORAGE,
    components: [interfaceItem('storageButton'), view],
    children: [bag],
  });
  view._storageButtonHolder = root;
  callOnTap(bag, view, 'onClick');
  return root;
}
