import { globalEvents, globals, type TouchEvent } from '@quorvane/stage';
import { finished } from '#scripts/common/ask';
import { GameFlags, TAP_BLOCKERS } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { Point } from '../roomGlobals';
import { type AllowedMove, findAllowedMove, plus, stepTowards, ZERO } from './allowedMove';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { interactableItemMetaComponent } from './interactableItemMetaComponent';
import type { itemControlMetaComponent } from './itemControlMetaComponent';
import type { PanelFace } from './PlacementOptions';
import { applyPerspective } from './perspective';

type Item = baseItemMetaComponent;

/** A finger that moves less than this, in units of the room, still taps. */
const TAP_SLOP = 4;
/** Seconds between two updates of the depth order. */
const SORT_PAUSE = 0.05;
/** Seconds before an item that was dropped in a wrong place moves back. */
const SETTLE_DELAY = 0.1;
/** Seconds in which it moves back. */
const RETURN_SECONDS = 0.3;

const busyFlags = [
  ...TAP_BLOCKERS,
  GameFlags.WINDOW_HAS_JUST_GONE,
  GameFlags.CHECKING_TUTORIAL,
  GameFlags.DIALOG_IS_ACTIVE,
];

/** Touches on the items of the room: a tap chooses one, a drag moves it where it may stand. */
export class ItemDragging {
  /** How far the finger has gone. */
  moveDelta: Point = ZERO;
  /** How much of `moveDelta` the item has followed. */
  movedDelta: Point = ZERO;
  /** From the start to the last place that was allowed. */
  availMovedDelta: Point = ZERO;
  /** How far the finger went before that counted as a drag. */
  beforeMoveDelta: Point = ZERO;
  moveStartPosition: Point | null = null;
  /** False once the finger has gone too far, even if the drag still has to wait for the panel or another item. */
  private isTap = true;
  /** Where the item goes back to if it is dropped in a wrong place. */
  lastAvailPosition: Point = ZERO;
  /** Whether the item may stand where it is now. */
  lastPositionAvail = false;
  /** Whether the control panel was open before the drag. */
  lastStateBeforeMove = false;
  /** The face that the panel showed for this item before the drag. False if it wasn't open for the item. */
  openedPanelBefore: PanelFace | false = false;
  /** The item that follows the finger. */
  private dragged: Item | null = null;
  /** True from the drop until the item is in its final place. */
  movingCanceling = false;
  private isSortDue = false;
  private isSortPausing = false;

  constructor(private readonly control: itemControlMetaComponent) {}

  get moving(): boolean {
    return this.dragged !== null;
  }

  canClick(): boolean {
    return !busyFlags.some((flag) => globals[flag]);
  }

  onItemTouchStart(_touch: TouchEvent, item: Item): void {
    this.resetDrag();
    // People whom the player has never moved have no position in the record.
    const { x, y } = item.data?.position ?? item.node.position;
    this.moveStartPosition = { x, y };
    this.lastAvailPosition = this.moveStartPosition;
    this.lastPositionAvail = false;
    this.openedPanelBefore = false;
  }

  onItemMoved(touch: TouchEvent, item: Item): void {
    if (!this.moveStartPosition || item.data?.lockedData?.isMovingLocked || item.isStationary()) return;
    const scale = globals.roomScale || 1;
    const delta = { x: touch.delta.x / scale, y: touch.delta.y / scale };
    this.moveDelta = plus(this.moveDelta, delta);
    const { x, y } = this.beforeMoveDelta;
    this.isTap = Math.max(x, y) <= TAP_SLOP;
    if (this.isTap) this.beforeMoveDelta = { x: x + Math.abs(delta.x), y: y + Math.abs(delta.y) };
    else if (!this.control.isMoving && !this.movingCanceling) {
      if (!item.moved) this.startDrag(item);
      this.moveItem(item);
    }
  }

  onItemTouchEnded(touch: TouchEvent, touched: Item, cancelled = false): void {
    // The item that was dropped is still moving to its place. Its panel comes back after that.
    if (this.movingCanceling) return;
    const parent = touched.config?.parent;
    const parentItem = !touched.moved && parent && this.control.itemsManager?.getItemInRoomByConfigId(parent);
    const item = parentItem || touched;
    if (item.moved) this.drop(item);
    else if (this.isTap) {
      this.control.place.userPanelPosition = false;
      if (item.isCharacter()) (item as Item & { onMirror(): void }).onMirror();
      else if (!cancelled) {
        const isAccidental = this.control.itemsManager?.isAccidental(touch);
        if (isAccidental || !this.canClick() || this.control.showing) return;
        globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'select');
        this.control.show(item, true, { panel: 'controls' });
      }
    }
    if (globals.movingItemRightNow) {
      item.animatePutDown();
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'drop');
      globalEvents.emit(RoomEvents.ITEM_MOVED, item);
    }
    this.interactable(touch, item);
    this.letGo();
    globalEvents.emit(RoomEvents.UPDATE_MARKERS);
    this.resetDrag();
    this.openedPanelBefore = false;
  }

  /** Plays the sound and the animation of an item that answers touches. */
  interactable(_touch: TouchEvent, item: Item): void {
    if (item.isInteractable()) item.getComponentInChildren(interactableItemMetaComponent)?.play();
  }

  /** Makes the item follow the finger from the next frame on. */
  moveItem(item: Item): void {
    if (item.moved) this.dragged = item;
  }

  /** Takes a step for each 60th of a second, so that items don't lag behind on phones with fewer frames. */
  update(dt: number): void {
    // If the trial of a variant ends in the player's hand, the variant is gone before its touch can end.
    if (this.dragged && !this.dragged.isValid) this.letGo();
    for (let steps = Math.max(1, Math.round(60 * dt)); steps > 0; steps--)
      if (this.dragged?.isValid && !this.movingCanceling) this.follow(this.dragged);
  }

  /** Returns the item's next step towards the finger, which is `pending` away. */
  getMoveDelta(pending: Point): Point {
    return stepTowards(pending);
  }

  /** Returns how much of the step the item may take from this position. */
  getAvailMovementBoundaries(item: Item, position: Point, step: Point): AllowedMove {
    const find = (box: Parameters<typeof findAllowedMove>[0]['box']) =>
      this.control.itemsManager?.findItemPlace(box) ?? false;
    const box = item.ownBoundaries;
    return findAllowedMove({ box, position, step, places: item.config?.places ?? [], find });
  }

  /** The depth order follows a drag, but not at every step. */
  sortAllItems(): void {
    this.isSortDue = true;
    if (this.isSortPausing) return;
    this.isSortDue = false;
    this.isSortPausing = true;
    globalEvents.emit(RoomEvents.SORT_ITEMS);
    this.control.scheduleOnce(this.endSortPause, SORT_PAUSE);
  }

  releaseMoveItemCallbacks(): void {
    const callbacks = globals.waitingForItemMoveCallbacks ?? [];
    globals.waitingForItemMoveCallbacks = [];
    for (const callback of callbacks) callback();
  }

  private readonly endSortPause = (): void => {
    this.isSortPausing = false;
    if (this.isSortDue) this.sortAllItems();
  };

  private resetDrag(): void {
    this.moveDelta = ZERO;
    this.movedDelta = ZERO;
    this.availMovedDelta = ZERO;
    this.beforeMoveDelta = ZERO;
    this.moveStartPosition = null;
    this.isTap = true;
  }

  private letGo(): void {
    globals.movingItemRightNow = false;
    this.dragged = null;
  }

  private startDrag(item: Item): void {
    item.moved = true;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'select');
    item.showShadow(false);
    if (!globals.movingItemRightNow) item.animateFloat();
    globals.movingItemRightNow = true;
    const isOwnPanel = this.control.state && this.control.selected?.itemUid === item.itemUid;
    this.openedPanelBefore = isOwnPanel && (this.control.miniShop?.active ? 'miniShop' : 'controls');
    this.lastStateBeforeMove = this.control.state;
    // A character has no panel that brings the interface back after the drag.
    const skipInterface = !item.isCharacter();
    this.control.show(skipInterface && item, false, { itemMoved: true, skipInterface, wasMoved: true });
    // Set here as well, because `show` does nothing if an item on trial keeps its panel open.
    this.control.wasMoved = true;
  }

  /**
   * Moves the item a step after the finger, even to where it may not stand. The place to which it would go
   * back then moves along the edge of the allowed area.
   */
  private follow(item: Item): void {
    const pending = plus(this.moveDelta, this.movedDelta, -1);
    if (!item.data || (pending.x === 0 && pending.y === 0)) return;
    const step = this.getMoveDelta(pending);
    const start = this.moveStartPosition ?? ZERO;
    const nominal = plus(start, this.movedDelta);
    const lastValid = plus(start, this.availMovedDelta);
    const fromNominal = this.getAvailMovementBoundaries(item, nominal, step);
    const fromLastValid = this.getAvailMovementBoundaries(item, lastValid, step);
    const next = plus(nominal, step);
    if (fromNominal.isAllowed) {
      // Takes the whole step even if only one of its directions is allowed. This can carry the item a little beyond
      // the edge, from where only steps back inside are allowed.
      item.setPosition(next);
      this.lastAvailPosition = next;
      this.availMovedDelta = this.movedDelta;
    } else {
      item.node.setPosition(next.x, next.y);
      if (fromLastValid.isAllowed) this.lastAvailPosition = plus(lastValid, fromLastValid.move);
    }
    this.lastPositionAvail = fromNominal.isAllowed;
    if (fromNominal.isAllowed && !item.hasFeatures([itemFeatures.notScalableOnMove])) {
      applyPerspective(
        item,
        this.control.itemsManager?.findItemPositionRatio(fromNominal.box, fromNominal.place) ?? false,
      );
      item.updateScale();
      item.updateDistortions();
    }
    this.movedDelta = plus(this.movedDelta, step);
    if (fromLastValid.isAllowed) this.availMovedDelta = plus(this.availMovedDelta, fromLastValid.move);
    item.showOutOfArea(!fromNominal.isAllowed);
    // The panel of an item on trial stays open, and moves along.
    if (item.isOnTrial()) this.control.updateControlPanelPosition();
    globalEvents.emit(RoomEvents.LOOK_TO_ITEM, true, item);
    this.sortAllItems();
  }

  /** Leaves the item where it may stand, or moves it back to the last such place. */
  private async drop(item: Item): Promise<void> {
    this.movingCanceling = true;
    const { lastAvailPosition, lastPositionAvail, lastStateBeforeMove } = this;
    const panel = this.openedPanelBefore || 'controls';
    if (!lastPositionAvail) {
      if (item.data) item.data.position = { ...lastAvailPosition };
      await this.pause(SETTLE_DELAY);
      if (item.isValid) item.updatePosition({ animate: true, duration: RETURN_SECONDS });
      // The movement itself may never end: it is stopped if the item is a character that is hidden meanwhile.
      await this.pause(RETURN_SECONDS);
      if (item.isValid) item.updatePosition({ stopPositioning: true });
      globalEvents.emit(RoomEvents.SORT_ITEMS);
    }
    if (lastStateBeforeMove && item.isValid) {
      const options = { panel, itemMoved: true, skipInterface: true, wasMoved: true };
      await finished((onEnd) => this.control.show(item, true, { ...options, onEnd }));
    }
    this.settle(item);
  }

  private pause(seconds: number): Promise<void> {
    return finished((done) => this.control.scheduleOnce(done, seconds));
  }

  private settle(item: Item): void {
    if (item.isValid) {
      item.showOutOfArea(false);
      item.showShadow(true);
      if (!item.hasFeatures([itemFeatures.notScalableOnMove])) {
        const box = item.getMovementBoundaries();
        const place = this.control.itemsManager?.findItemPlace(box);
        applyPerspective(item, this.control.itemsManager?.findItemPositionRatio(box, place) ?? false);
        item.updateScale();
        item.updateDistortions();
      }
      item.moved = false;
    }
    userStorage.save();
    this.releaseMoveItemCallbacks();
    this.movingCanceling = false;
  }
}
