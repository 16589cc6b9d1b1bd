import { Component, component, globalEvents } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';

/** For future markers on the furniture that the room's tasks ask for. So far, no code asks for this manager. */
@component('itemsMarkersManagerMetaComponent', { menu: 'Ruzid/Main/Items/ItemsMarkersManagerComponent' })
export class itemsMarkersManagerMetaComponent extends Component {
  itemsManager: itemsManagerMetaComponent | null = null;

  override onLoad(): void {
    const take = (manager: itemsManagerMetaComponent): void => {
      this.itemsManager = manager;
    };
    globalEvents.emit(RoomEvents.ITEMS_CONTEXT, take);
  }

  override start(): void {
    globalEvents.on(RoomSceneEvents.MARKERS_CONTEXT, this.getContext, this);
  }

  getContext(callback?: unknown): void {
    if (typeof callback === 'function') callback(this);
  }
}
