import { Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import type { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { isTaskDone } from '#scripts/legacy/components/room-scene/currentRoom';

/** Hides its node once the successor has been bought, even if that is put into storage later. */
@component('oldFurniture')
export class OldFurniture extends Component {
  /** The item group that replaces it. */
  successor = 0;
  /** The layer of the room's items in which it stands. Without one, it stays behind all of them. */
  layer = 0;
  /** How near it is to the viewer, measured like an item's `getSortPoint()`. */
  sortPoint = 0;
  /** Its `zIndex` while no new furniture is behind it. It is lower than that of the room's dirt. */
  private startZIndex = 0;
  /** The nearest new furniture behind it. */
  private neighbour: Node | undefined;

  override onLoad(): void {
    this.startZIndex = this.node.zIndex;
    globalEvents.on(RoomEvents.ITEM_APPLIED, this.hideIfReplaced, this);
    globalEvents.on(RoomEvents.ITEMS_SORTED, this.comeForward, this);
    const { tasks = {} } = config.meta.roomsConfig[globals.currentRoom?.configId ?? -1] ?? {};
    const isBought = Object.entries(tasks).some(
      ([id, { itemsGroups }]) =>
        itemsGroups.some((group) => group === this.successor) && isTaskDone(Number(id)),
    );
    if (isBought) this.node.active = false;
  }

  private hideIfReplaced(item: baseItemMetaComponent | false | null): void {
    if (item && item.config?.group === this.successor) this.node.active = false;
  }

  /** Puts it in front of new furniture that is further away, but behind everything that is nearer. */
  private comeForward({ placedItems }: itemsManagerMetaComponent): void {
    const { node } = this;
    if (!node.active) return;
    const [neighbour] = Object.values(placedItems)
      .filter(
        (item) =>
          item.layer === this.layer &&
          !item.data?.preInstalled &&
          !item.isInStorage() &&
          item.getSortPoint() > this.sortPoint,
      )
      .map((item) => item.node)
      .sort((a, b) => b.zIndex - a.zIndex);
    const zIndex = neighbour?.zIndex ?? this.startZIndex;
    if (neighbour === this.neighbour && zIndex === node.zIndex) return;
    this.neighbour = neighbour;
    // Even if it has this number already: of equals, the one that was added last is in front.
    node.parent?.addChild(node, zIndex);
  }
}
