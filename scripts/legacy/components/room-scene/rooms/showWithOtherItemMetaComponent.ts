import { Component, component, globalEvents } from '@quorvane/stage';
import { baseItemMetaComponent } from '../../meta/items/baseItemMetaComponent';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';

/** A decoration that is only shown while a certain item is in the room. Not used yet. */
@component('showWithOtherItemMetaComponent', { menu: 'Ruzid/Main/Rooms/showWithOtherItemMetaComponent' })
export class showWithOtherItemMetaComponent extends Component {
  /** Meta item id. */
  showIfItemIsInRoom = 1;

  override onLoad(): void {
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.updateState, this);
    globalEvents.on(RoomEvents.BEFORE_UPDATE_ITEMS, this.updateState, this);
  }

  updateState(itemsManager?: itemsManagerMetaComponent): void {
    if (!itemsManager) return;
    const isThere = Object.values(itemsManager.placedItems).some(
      ({ itemConfigId }) => itemConfigId === this.showIfItemIsInRoom,
    );
    // If it was being tried out with that item, it was pulsing. The next time it must be fully visible.
    if (!isThere) this.getComponent(baseItemMetaComponent)?.animateOpacity(false);
    this.node.active = isThere;
  }
}
