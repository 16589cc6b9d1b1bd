import { component, globalEvents, globals, type Node } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { RoomItemState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import type { itemsManagerMetaComponent } from '../items/itemsManagerMetaComponent';
import { configOf } from '../items/PlacedItem';
import { RoomEvents } from '../RoomEvents';
import { cleanerRoomMetaComponent } from './cleanerRoomMetaComponent';

/** Also removes the items that an event has left in the room, like old furniture. Not used yet. */
@component('cleanerTransferItemsMetaComponent', { menu: 'Ruzid/Main/Rooms/cleanerRoomMetaComponent' })
export class cleanerTransferItemsMetaComponent extends cleanerRoomMetaComponent {
  /** Number of the event. */
  event = 1;
  eventGame: EventGame | null = null;
  itemsManager: itemsManagerMetaComponent | null = null;

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(RoomEvents.ITEMS_UPDATED, this.addItemForCleaning, this);
    this.eventGame = eventById(this.event);
  }

  getTransferItems(): RoomItemState[] {
    const excludedGroups = this.eventGame?.config?.groupItemsDontCleaning ?? [];
    const items = Object.values(userStorage.getRoomItems(globals.currentRoom?.uid ?? '') || {});
    return items.filter(
      ({ inStorage, configId }) => !inStorage && !excludedGroups.includes(configOf(configId)?.group ?? -1),
    );
  }

  addItemForCleaning(itemsManager: itemsManagerMetaComponent): void {
    this.itemsManager ??= itemsManager;
    if (!this.room || this.room.oldFurnitureRemoved || this.room.tasksComplete) return;
    for (const [index, { uid }] of this.getTransferItems().entries()) {
      const node = this.itemsManager.placedItems[uid]?.node;
      if (!node || this.oldPieces.some((piece) => piece.node === node)) continue;
      node.active = !this.room.oldFurnitureItemsRemoved?.[index];
      this.addOldPiece(node, index);
    }
  }

  override async removeItem(node: Node, callback?: () => void): Promise<void> {
    const left = this.getTransferItems();
    const removal = super.removeItem(node);
    // All records are deleted at once: a player who leaves during the cleaning must not find half of them.
    for (const { roomUid = '', uid } of left) userStorage.deleteRoomItem(roomUid, uid);
    await removal;
    callback?.();
  }
}
