import {
  type Action,
  bezierTo,
  cloneNode,
  ease,
  type Node,
  parallel,
  scaleBy,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { type Entity, TaskPartComponent } from '@quorvane/tesselix/engine';
import { AnimationData, ChainAnimation, FunctionAnimation } from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { InventoryItemViewComponent } from '../../panels/inventory/InventoryItemViewComponent';
import type { InventorySlotViewComponent } from '../../panels/inventory/InventorySlotViewComponent';
import type { TaskViewComponent } from '../../panels/orders/TaskViewComponent';
import { ActionUtils } from '../toolkit/ActionUtils';
import { itemNode, motionOf } from '../toolkit/itemViews';

const FLIGHT_SECONDS = 0.6;
/** The item's scale on arrival, as a share of its scale on the board. */
const SHRINKING = 0.6;

/** Returns the place of the first part of this type on the card, in the coordinates of `layer`. */
function placeOnCard(card: TaskViewComponent, itemType: string, layer: Node | null): Vec2 | null {
  const [part] = card.getTaskParts(itemType);
  return (part && layer?.toLocal(part.node.toWorld(vec2(0, 0)))) ?? null;
}

function arc(from: Vec2, to: Vec2): Action {
  const [start, middle, end] = ActionUtils.bezierArc(from, to, { side: -1 });
  return ease(bezierTo(FLIGHT_SECONDS, start, middle, end), 'sineIn');
}

/** Draws the node above the interface, too. */
const rise = (node: Node): void => {
  node.group = 'topCamera';
};

/** Makes an item fly from its cell to the card. The rules remove its view when it has arrived. */
export function flyItem(item: Entity, card: TaskViewComponent): AnimationData[] {
  const node = itemNode(item);
  const type = item.getComponent(TaskPartComponent.KEY)?.type ?? item.type;
  const to = node && placeOnCard(card, type, node.parent);
  if (!node || !to) return [];
  const chain = new ChainAnimation([
    new FunctionAnimation(() => rise(node)),
    motionOf(node, parallel(arc(node.position, to), scaleBy(FLIGHT_SECONDS, SHRINKING))),
  ]);
  return [new AnimationData(item, chain)];
}

/** Makes a copy of the item's preview in the inventory fly: a stored item has no view on the board. */
export function flyStoredItem(
  { id, uid }: SavedMergeItem,
  card: TaskViewComponent,
  slot: InventorySlotViewComponent,
  layer: Node,
): AnimationData[] {
  const to = placeOnCard(card, String(config.merge.items[id]), layer);
  if (!to) return [];
  const copy = cloneNode(slot.getPreviewNode(uid));
  const preview = copy.getComponent<InventoryItemViewComponent>('InventoryItemViewComponent');
  preview?.setSpriteFrame(service('metaHelper').getMergeItemView(id));
  copy.active = true;
  layer.addChild(copy);
  copy.position = slot.getPreviewPosition(copy, uid);
  const chain = new ChainAnimation([
    new FunctionAnimation(() => rise(copy)),
    motionOf(copy, arc(copy.position, to)),
    new FunctionAnimation(() => copy.destroy()),
  ]);
  return [new AnimationData(null, chain)];
}
