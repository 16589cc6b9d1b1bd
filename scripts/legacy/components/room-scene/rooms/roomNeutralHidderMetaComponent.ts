import { Component, component, globalEvents } from '@quorvane/stage';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';

/** Scenery that is replaced by furniture of some groups. Not used yet. */
@component('roomNeutralHidderMetaComponent', { menu: 'Ruzid/Main/Rooms/roomNeutralHidderComponent' })
export class roomNeutralHidderMetaComponent extends Component {
  /** Item groups. */
  hideIfHasNextGroups: number[] = [];
  /** The scenery appears with that furniture instead of disappearing. */
  reversed = false;

  override onLoad(): void {
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.updateState, this);
    globalEvents.on(RoomEvents.BEFORE_UPDATE_ITEMS, this.updateState, this);
  }

  updateState(itemsManager?: itemsManagerMetaComponent): void {
    if (!itemsManager) return;
    const isOccupied = Object.values(itemsManager.placedItems).some(
      ({ data, config }) => !data?.inStorage && this.hideIfHasNextGroups.includes(config?.group ?? -1),
    );
    this.node.active = isOccupied === this.reversed;
  }
}
