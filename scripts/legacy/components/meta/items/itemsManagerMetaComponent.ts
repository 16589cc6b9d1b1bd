import {
  component,
  findNode,
  type GlobalListener,
  globalEvents,
  globals,
  input,
  NodeEvent,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { userStorage } from '../../saved-data/userStorage';
import { taskMetaHelper } from '../../services/taskMetaHelper';
import { RoomEvents } from '../RoomEvents';
import { story } from '../story';
import { baseItemMetaComponent, FINGER_ERROR } from './baseItemMetaComponent';
import { ItemPlacement } from './ItemPlacement';
import { ItemsKeeping } from './ItemsKeeping';
import { itemControlMetaComponent } from './itemControlMetaComponent';
import type { itemsSpawnManagerMetaComponent } from './itemsSpawnManagerMetaComponent';
import type { PlacementOptions } from './PlacementOptions';
import type { RoomItemRecord } from './RoomItemRecord';

type Item = baseItemMetaComponent;

/** Places the saved items when the room loads, and new ones during the game. */
@component('itemsManagerMetaComponent', { menu: 'Ruzid/Main/Items/ItemsManagerComponent' })
export class itemsManagerMetaComponent extends ItemsKeeping {
  spawnManager: itemsSpawnManagerMetaComponent | null = null;
  lastPlacedItem: Item | false = false;
  /** Resolves when the saved items are in place. */
  private ready: Promise<void> = Promise.resolve();

  override onLoad(): void {
    for (const [event, handler] of this.roomListeners()) globalEvents.on(event, handler, this);
    this.node.on(NodeEvent.TOUCH_END, this.onTouchBesideItems, this);
    this.node.on(NodeEvent.TOUCH_CANCEL, this.hideControlPanel, this);
    this.controlPanel = findNode('Canvas')?.getComponent(itemControlMetaComponent) ?? null;
    if (this.controlPanel) this.controlPanel.itemsManager = this;
    story()?.setItemsManager(this);
    this.prepareItemsPlaces();
    this.findPreInstalledRoomItems();
    this.ready = this.placeRoomItems();
    void this.ready.then(() => this.begin());
  }

  getContext(callback?: (manager: this) => void): void {
    callback?.(this);
  }

  hideControlPanel(): void {
    if (!this.controlPanel?.showing) this.controlPanel?.show(false, false);
  }

  /**
   * Places a saved item by its record, or a new one by its meta item id. Resolves to the item, or to
   * undefined when none was placed.
   */
  async placeItem(
    subject: RoomItemRecord | number | string | false | null | undefined,
    options: PlacementOptions = {},
  ): Promise<Item | undefined> {
    const { force, applied, onEnd } = options;
    const place = async (): Promise<Item | undefined> => {
      try {
        // The new item may replace a saved one, so those must be in the room first.
        if (!force) await this.ready;
        return await new ItemPlacement(this, options).place(subject);
      } catch (error) {
        console.error('The item could not be placed:', subject, error);
        return undefined;
      }
    };
    const item = await (force ? place() : this.lockWhile(place));
    onEnd?.(item);
    if (!force && applied) globalEvents.emit(RoomEvents.ITEMS_UPDATED, this);
    return item;
  }

  /** Registers the items that are part of the room's prefab. */
  findPreInstalledRoomItems(): void {
    const room = globals.currentRoom;
    for (const node of this.itemsParent?.children ?? []) {
      const item = node.getComponent(baseItemMetaComponent);
      if (!room || !item?.preInstalled) continue;
      const { itemUid: uid, itemConfigId } = item;
      const ids = { configId: Number(itemConfigId), roomUid: room.uid, roomConfigId: Number(room.configId) };
      const saved = userStorage.getRoomItem(room.uid, uid);
      const record = saved || userStorage.setRoomItem(room.uid, uid, { uid, preInstalled: true, ...ids });
      if (!record) continue;
      item.setItemControl(this.controlPanel);
      this.placedItems[uid] = item;
      void item.setData(record);
    }
  }

  async placeRoomItems(callback?: () => void): Promise<void> {
    const records: RoomItemRecord[] = Object.values(globals.currentRoom?.items ?? {});
    const standing = records.filter(({ preInstalled, inStorage }) => !preInstalled && !inStorage);
    const options = { force: true, animate: false, findSuitablePlace: false };
    await Promise.all(standing.map((record) => this.placeItem(record, options)));
    callback?.();
  }

  /**
   * Whether the tap would close the panel, but was probably meant for what lay over the room a moment before. Without a
   * panel, it counts: a player who closes a window by a tap on furniture beside it may want that next.
   */
  isAccidental(touch: TouchEvent): boolean {
    const { x, y } = touch.location;
    const isNear = (tap: Vec2): boolean => Math.hypot(tap.x - x, tap.y - y) <= FINGER_ERROR;
    touch.isAccidental = this.controlPanel?.isBusy() === true && input.isAccidental(this.node, isNear);
    return touch.isAccidental;
  }

  /** Opens what the finger has just missed, or else closes the panel. */
  private onTouchBesideItems(touch: TouchEvent): void {
    if (this.isAccidental(touch)) return;
    const missed = this.controlPanel?.isBusy() ? undefined : this.furnitureNear(touch);
    if (missed) missed.onTouchEnd(touch);
    else this.hideControlPanel();
  }

  private furnitureNear({ isSwipe, startLocation, location }: TouchEvent): Item | undefined {
    // A swipe beside a long fence, as if to move the room, isn't meant for the fence.
    if (isSwipe) return undefined;
    const [nearest] = Object.values(this.placedItems)
      .filter((item) => item.node.isLive && !item.isCharacter())
      .map((item) => ({
        item,
        distance: Math.max(item.distanceTo(startLocation), item.distanceTo(location)),
      }))
      .filter(({ distance }) => distance <= FINGER_ERROR)
      .sort((a, b) => a.distance - b.distance);
    return nearest?.item;
  }

  private begin(): void {
    if (!this.isValid) return;
    taskMetaHelper.init(this);
    this.sortRoomItems();
    // In the next frame, when all components of the room have started.
    this.scheduleOnce(() => globalEvents.emit(RoomEvents.ITEMS_UPDATED, this));
  }

  private async lockWhile<T>(place: () => Promise<T>): Promise<T> {
    blockInput(true);
    const result = await busy.during(GameFlags.PLACING_ITEM, place);
    if (this.isValid) this.sortRoomItems();
    // Another item may still be loading.
    if (!globals[GameFlags.PLACING_ITEM]) blockInput(false);
    return result;
  }

  private roomListeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [RoomEvents.ITEMS_CONTEXT, this.getContext],
      [RoomEvents.PLACE_ITEM, this.placeItem],
      [RoomEvents.REMOVE_ITEM, this.removeItem],
      [RoomEvents.SORT_ITEMS, this.sortRoomItems],
    ] satisfies GlobalListener[];
  }
}
