import { globalEvents, globals } from '@quorvane/stage';
import { finished } from '#scripts/common/ask';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { RoomEvents } from '../RoomEvents';
import { story } from '../story';
import { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import type { PlacementOptions } from './PlacementOptions';
import { applyPerspective } from './perspective';
import type { RoomItemRecord } from './RoomItemRecord';

/** `inStorage` is set if a trial was cancelled while its next variant was still loading. */
const isOwned = ({ applied, fromStorage, inStorage }: RoomItemRecord): boolean =>
  Boolean(applied || fromStorage || inStorage);

/** The step at which the story waits for the player's first piece of furniture. */
const STORY_WAITS_FOR_ITEM = 34;

/** Brings one item into the room. */
export class ItemPlacement {
  /** What stood in its way, by uid; a cancel brings it back. */
  private displaced: NonNullable<RoomItemRecord['returnItems']> = {};
  /** The replaced item's record as it was. */
  private readonly former: RoomItemRecord | null;
  /** Whether the item is still to be paid for here, which may fail. */
  private isToBePaid = false;

  constructor(
    private readonly manager: itemsManagerMetaComponent,
    private readonly options: PlacementOptions,
  ) {
    const { placeItemInStorage } = options;
    this.former = placeItemInStorage ? { ...placeItemInStorage } : null;
  }

  /** Places a saved item, or a new one of that kind. Returns undefined when nothing was placed. */
  async place(subject: RoomItemRecord | number | string | false | null | undefined) {
    const room = globals.currentRoom;
    if (!subject || !room) return undefined;
    const itemId = Number(typeof subject === 'object' ? subject.configId : subject);
    const { force, fitting } = this.options;
    // Loaded before anything gives way: an item that can't be seen yet, or never, must not push out what
    // stands there. With `force` the room is still behind the curtain.
    const [node] = await Promise.all([
      metaHelper.getItem(room.configId, itemId),
      force
        ? metaHelper.loadItemView(room.configId, itemId)
        : metaHelper.preloadItemView(room.configId, itemId),
    ]);
    const item = node.getComponent(baseItemMetaComponent);
    if (!item) return undefined;
    if (!force && !fitting && this.findReplaced(itemId, subject).length > 0) await this.hidePanel();
    if (!this.manager.isValid) return undefined;
    // Looked up again, as closing the panel takes back what was on trial.
    const leaving = force ? [] : this.findReplaced(itemId, subject);

    // In one turn, and so in one save: what was bought either stands in the room or is noted in this record.
    const record =
      typeof subject === 'object' ? subject : userStorage.addRoomItem(room.uid, itemId, {}, false);
    if (!record) return undefined;
    this.displaced = record.returnItems ?? {};
    for (const old of leaving) this.noteReturn(old, record);
    const areGone = Promise.all(leaving.map((old) => this.putAway(old)));
    this.updateRecord(record);
    await areGone;

    await this.bind(item, record);
    this.findPosition(item, record);
    await this.show(item);
    if (this.isToBePaid && !(await this.manager.applyItem(item))) {
      // Without the money, the item stays on trial.
      record.returnItems = this.displaced;
      userStorage.save();
    }
    await this.openPanel(item);
    return item;
  }

  private findReplaced(itemId: number, subject: RoomItemRecord | number | string): RoomItemRecord[] {
    const replaced = this.options.placeItemInStorage;
    const conflicts = this.manager.getConflictItemsInRoom(itemId).flatMap(({ data }) => data ?? []);
    const ownUid = typeof subject === 'object' ? subject.uid : null;
    return (replaced ? [replaced] : conflicts).filter(({ uid }) => uid !== ownUid);
  }

  /** Notes what the new item displaces: a player who was only trying it out gets that back. */
  private noteReturn(old: RoomItemRecord, record: RoomItemRecord): void {
    // What the mini shop replaces may itself have been on trial, even if it came from the storage.
    if (isOwned(old) && (old.applied || !this.options.placeItemInStorage)) {
      const { returnItems: _, ...copy } = old;
      this.displaced[old.uid] = copy;
      return;
    }
    for (const [uid, item] of Object.entries(old.returnItems ?? {})) {
      // The player has gone back to the item that stood here before the trial.
      if (uid === record.uid) record.applied = true;
      else this.displaced[uid] = item;
    }
  }

  /** An item that was never bought must not go into the storage, from where it would be free. */
  private putAway(old: RoomItemRecord): Promise<void> {
    const fitting = this.options.fitting === true;
    if (isOwned(old)) return this.manager.placeInStorage(old, { animate: false, fitting });
    return this.manager.removeItem(old.uid, { animate: false, fitting, fullRemove: true });
  }

  private hidePanel(): Promise<void> {
    const { taskConfig } = this.options;
    const { controlPanel } = this.manager;
    if (!controlPanel) return Promise.resolve();
    return finished((onEnd) => controlPanel.show(false, false, { skipInterface: true, taskConfig, onEnd }));
  }

  private updateRecord(record: RoomItemRecord): void {
    const { force, fitting, applied } = this.options;
    this.isToBePaid = Boolean(applied && !force && !fitting && !record.applied);
    if (record.inStorage) {
      record.inStorage = false;
      record.fromStorage = true;
    }
    if (applied && !this.isToBePaid) record.applied = true;
    if (record.applied) record.fromStorage = false;
    else if (!this.isToBePaid) record.returnItems = this.displaced;
    userStorage.setRoomItem(record.roomUid ?? '', record.uid, record, !force);
  }

  private async bind(item: baseItemMetaComponent, record: RoomItemRecord): Promise<void> {
    const { manager } = this;
    const placedItem = manager.placedItems[record.uid];
    if (placedItem) await manager.removeItem(placedItem, { fitting: true });
    item.node.active = false;
    manager.itemsParent?.addChild(item.node);
    manager.placedItems[record.uid] = item;
    manager.lastPlacedItem = item;
    item.setItemControl(manager.controlPanel);
    if (await item.setData(record)) return;
    await manager.removeItem(item, { fitting: true, fullRemove: !this.options.force && !isOwned(record) });
    throw new Error(`Item ${record.configId} has nothing to show`);
  }

  private findPosition(item: baseItemMetaComponent, record: RoomItemRecord): void {
    const { manager, former } = this;
    const { taskConfig, setStartingPosition, updatePosition } = this.options;
    if (item.isStationary() && setStartingPosition) record.startingPosition = { ...setStartingPosition };
    const spawnPoint = manager.spawnManager?.getSpawnPoint(taskConfig?.spawnPoint ?? '');
    const hasHistory = Boolean(record.applied || this.isToBePaid || item.hasReplaced());
    // A variant stands where the replaced item stood. Only if nothing was there before the trial, and the
    // player has moved nothing, does it get the place that the task or the room's design has for it.
    if (former && (hasHistory || manager.controlPanel?.wasMoved)) this.takeFormerPosition(item, record);
    else if (spawnPoint) {
      record.position = spawnPoint.node.position;
      if (item.isStationary()) record.startingPosition = spawnPoint.node.position;
    } else if (!this.options.force) {
      // As the room loads, a saved item stays where it was, which may be a task's spawn point.
      if (!item.isPrepositioned()) this.takeFreePlace(item, record);
      else if (!hasHistory) record.position = { ...(item.startingPosition ?? item.node.position) };
    }
    if (updatePosition) {
      const { x: scaleX, y: scaleY, scaleRatio } = updatePosition.scale;
      Object.assign(record, { position: { ...updatePosition.position }, scaleX, scaleY, scaleRatio });
    }
    record.position ??= item.node.position;
    if (!item.isStationary()) {
      item.updatePosition();
      const box = item.getMovementBoundaries();
      applyPerspective(item, manager.findItemPositionRatio(box, manager.findItemPlace(box)));
    }
    // The item was saved before its place was known.
    if (!this.options.force) userStorage.save();
  }

  private takeFormerPosition(item: baseItemMetaComponent, record: RoomItemRecord): void {
    const { position, scaleX, scaleY, scaleRatio } = this.former ?? {};
    if (item.isStationary()) return;
    // At the edge of the floor, the room may not know how large things look there, so the size comes along.
    if (position) Object.assign(record, { position: { ...position }, scaleRatio });
    // The player may have mirrored or resized what stood here.
    if (scaleX && scaleY) Object.assign(record, { scaleX, scaleY });
  }

  private takeFreePlace(item: baseItemMetaComponent, record: RoomItemRecord): void {
    const { fitting, findSuitablePlace } = this.options;
    const looksForPlace = findSuitablePlace || (!fitting && !record.applied);
    if (!looksForPlace) {
      this.takeFormerPosition(item, record);
      return;
    }
    const point = this.manager.findItemPlacePoint(item);
    if (point) record.position = point;
  }

  private async show(item: baseItemMetaComponent): Promise<void> {
    const { manager, options } = this;
    if (!options.force) manager.sortRoomItems();
    globalEvents.emit(RoomEvents.BEFORE_UPDATE_ITEMS, manager);
    const placed = finished((done) =>
      item.onPlacedInRoom({
        ...options,
        skipParticle: true,
        awaitForAnimation: false,
        // Must run within this call, as the item grows to the size that it has then.
        onEnd() {
          item.updatePosition();
          item.updateScale();
          item.updateDistortions();
          done();
        },
      }),
    );
    globalEvents.emit(RoomEvents.FITTING_START, item);
    await placed;
  }

  private async openPanel(item: baseItemMetaComponent): Promise<void> {
    const { force, dontShowControlsPanel, panel, taskConfig } = this.options;
    const { controlPanel } = this.manager;
    if (!controlPanel) return;
    const face = item.isApplied() || panel === 'controls' ? 'controls' : 'miniShop';
    if (force) {
      // Shows the panel for an item left on trial. The room doesn't wait, and only one item can have it.
      // Its variants stand where it does, as with an item that the player has moved.
      if (item.isOnTrial() && !controlPanel.isBusy())
        controlPanel.show(item, true, { taskConfig, panel: face, wasMoved: true });
      return;
    }
    if (dontShowControlsPanel) return;
    await finished((onEnd) => controlPanel.show(item, true, { taskConfig, panel: face, onEnd }));
    if (userStorage.getTutorial() === STORY_WAITS_FOR_ITEM) story()?.checkTutorial();
  }
}
