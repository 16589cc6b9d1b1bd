import { globalEvents, globals, type Node, reportError } from '@quorvane/stage';
import { finished, report } from '#scripts/common/ask';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { taskMetaHelper } from '../../services/taskMetaHelper';
import { RoomEvents } from '../RoomEvents';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { sortByDepth } from './depthOrder';
import type { itemControlMetaComponent } from './itemControlMetaComponent';
import type { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import { configOf } from './PlacedItem';
import type { RemovalOptions, StorageOptions } from './PlacementOptions';
import type { RoomItemRecord } from './RoomItemRecord';
import { RoomSurfaces } from './RoomSurfaces';

type Item = baseItemMetaComponent;

/** What happens to items that are in the room: they are bought, put away, removed. */
export abstract class ItemsKeeping extends RoomSurfaces {
  itemsParent: Node | null = null;
  /** All items that stand in the room, by uid. */
  placedItems: Record<string, Item> = {};
  controlPanel: itemControlMetaComponent | null = null;

  getItemsInRoomByConfigId(itemId: number): Item[] {
    return Object.values(this.placedItems).filter(({ data }) => Number(data?.configId) === Number(itemId));
  }
  getItemInRoomByConfigId(itemId: number): Item | false {
    return this.getItemsInRoomByConfigId(itemId)[0] ?? false;
  }
  getItemsInRoomByGroup(group: number): Item[] {
    return Object.values(this.placedItems).filter((item) => item.config?.group === group);
  }

  /** Returns the items that an item of this kind replaces. */
  getConflictItemsInRoom(itemId: number): Item[] {
    const { features = [], group = -1 } = configOf(itemId) ?? {};
    const found = features.flatMap((feature) => {
      if (feature === itemFeatures.singleton) return this.getItemsInRoomByConfigId(itemId);
      return feature === itemFeatures.singletonInHisGroup ? this.getItemsInRoomByGroup(group) : [];
    });
    return [...new Set(found)].filter((item) => !item.data?.preInstalled && !item.isInStorage());
  }

  sortRoomItems(): void {
    sortByDepth(Object.values(this.placedItems));
    this.tell(RoomEvents.ITEMS_SORTED);
  }

  async removeItem(subject: string | Item | null | undefined, options: RemovalOptions = {}): Promise<void> {
    const { animate, sale, fitting, fullRemove, onEnd } = options;
    const item = typeof subject === 'string' ? this.placedItems[subject] : subject;
    if (item?.isValid) {
      const { node, data } = item;
      if (!fitting) globalEvents.emit(RoomEvents.FITTING_CANCEL, item);
      node.pauseInput(true);
      // The record is deleted before anything is awaited: what follows is only for show.
      if (fullRemove && data?.roomUid) userStorage.deleteRoomItem(data.roomUid, data.uid);
      await finished((done) => {
        // A variant may take the item's place at once, which would break off the animation without an end.
        node.whenDestroyed(() => this.isValid && done());
        item.onRemovedFromRoom({ animate, sale, onEnd: done });
      });
      if (this.placedItems[item.itemUid] === item) delete this.placedItems[item.itemUid];
      // The hand icon that hangs on the item is still needed.
      if (this.controlPanel?.moveIcon?.isChildOf(node)) this.controlPanel.setMoveIconToItem(false);
      node.destroy();
      if (!fitting) this.tell(RoomEvents.ITEMS_UPDATED);
    }
    onEnd?.();
  }

  async placeInStorage(
    record: RoomItemRecord | null | undefined,
    options: StorageOptions = {},
  ): Promise<void> {
    const { fullReset = true, animate, fitting, onEnd } = options;
    if (record) {
      Object.assign(record, { inStorage: true, fromStorage: false, applied: false });
      forget(record, ['index', 'rotationX', 'rotationY', 'scaleRatio', 'returnItems']);
      if (fullReset) forget(record, ['position', 'scaleX', 'scaleY']);
      userStorage.save();
      await this.removeItem(record.uid, { animate, fitting });
    }
    onEnd?.();
  }

  /** Lets the player unlock the item in a window, and resolves when that has been closed. */
  async unlockItem(item: Item | false | null, { onEnd }: { onEnd?: () => void } = {}): Promise<void> {
    if (item !== false && item?.isValid) {
      const windowManager = service('WindowManager');
      const actionManager = service('ActionManager');
      const closed = new Promise((resolve) => {
        windowManager.once('closeWindows', resolve);
      });
      try {
        await actionManager.run(ACTIONS.SHOW_UNLOCK_ROOM_ITEM_WINDOW, {
          roomItemConfig: item.config ?? undefined,
        });
        // The window may have been refused, or be closed again already.
        if (windowManager.getWindowCount() > 0) await closed;
      } catch (error) {
        reportError(error);
      }
    }
    onEnd?.();
  }

  /** Returns false when the item could not be paid for; then it stays on trial. */
  async applyItem(
    item: Item | false | null,
    { onEnd }: { onEnd?: (isApplied: boolean) => void } = {},
  ): Promise<boolean> {
    const isApplied = Boolean(item !== false && item?.isValid && this.buy(item));
    if (isApplied) await this.celebrate(item as Item);
    onEnd?.(isApplied);
    if (isApplied) {
      globalEvents.emit(RoomEvents.ITEM_APPLIED, item);
      this.tell(RoomEvents.ITEMS_UPDATED);
    }
    return isApplied;
  }

  /** Payment and goods change hands within one turn, so that they are saved together. */
  private buy(item: Item): boolean {
    const { data, config: definition } = item;
    if (!data) return false;
    if (data.applied) return true;
    if (!item.isFromStorage()) {
      if (!this.pay(item)) return false;
      if (item.isToy() && definition?.points)
        userStorage.giveResource(resourcesEnum.newYearPoint, definition.points);
    }
    Object.assign(data, { applied: true, fromStorage: false });
    forget(data, ['returnItems']);
    userStorage.save();
    return true;
  }

  private pay(item: Item): boolean {
    const price = this.priceOf(item);
    const resource = item.config?.resource ?? resourcesEnum.money;
    const { taskId, tasksGroupId } =
      (item.config && taskMetaHelper.getTaskConfigForItem({ config: item.config }, true)) || {};
    const source = { source: 'taskInRoom', taskId, tasksGroupId };
    if (price > 0 && !userStorage.takeResource(resource, price, source, false)) {
      void runAction(ACTIONS.SHOW_NO_RESOURCE_WINDOW, { resource, price, ...opensDuring.puttingBack });
      return false;
    }
    if (price > 0) {
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
      // Now, as the counters soon pause until the rewards have landed.
      globalEvents.emit(HudEvents.UPDATE_COUNTERS);
    }
    report('game:window', {
      type: 'action',
      action: 'buyItem',
      itemConfigId: item.itemConfigId,
      itemConfigName: config.meta.items[item.itemConfigId],
      windowType: 'itemsManager',
    });
    return true;
  }

  /** Except for toys, items have another price in a finished room, and when they only replace something. */
  priceOf(item: Item): number {
    const hasFreeModePrice = Boolean(globals.currentRoom?.tasksComplete) || item.hasReplaced();
    return hasFreeModePrice && !item.isToy() ? item.getFreeModeCost() : item.getCost();
  }

  private tell(event: typeof RoomEvents.ITEMS_UPDATED | typeof RoomEvents.ITEMS_SORTED): void {
    // `itemsManagerMetaComponent` is the only class that extends this one.
    globalEvents.emit(event, this as unknown as itemsManagerMetaComponent);
  }

  private async celebrate(item: Item): Promise<void> {
    globalEvents.emit(RoomEvents.ITEM_APPLY, item);
    await finished((done) => item.animateApply(done));
  }
}

function forget(record: RoomItemRecord, fields: readonly (keyof RoomItemRecord)[]): void {
  for (const field of fields) delete record[field];
}
