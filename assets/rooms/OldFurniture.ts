import { Component, component, globalEvents, globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { isTaskDone } from '#scripts/legacy/components/room-scene/currentRoom';

/** Hides its node once the successor has been bought, even if that is put into storage later. */
@component('oldFurniture')
export class OldFurniture extends Component {
  /** The item group that replaces it. */
  successor = 0;

  override onLoad(): void {
    globalEvents.on(RoomEvents.ITEM_APPLIED, this.hideIfReplaced, this);
    const { tasks = {} } = config.meta.roomsConfig[globals.currentRoom?.configId ?? -1] ?? {};
    const isBought = Object.entries(tasks).some(
      ([id, { itemsGroups }]) =>
        itemsGroups.some((group) => group === this.successor) && isTaskDone(Number(id)),
    );
    if (isBought) this.node.active = false;
  }

  override onDestroy(): void {
    globalEvents.off(RoomEvents.ITEM_APPLIED, this.hideIfReplaced, this);
  }

  private hideIfReplaced(item: baseItemMetaComponent | false | null): void {
    if (item && item.config?.group === this.successor) this.node.active = false;
  }
}
