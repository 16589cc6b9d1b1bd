import {
  type Action,
  Component,
  call,
  globals,
  moveTo,
  type Node,
  run,
  scaleTo,
  sequence,
  stopAction,
  tiltBy,
} from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { collisionDetector, type RotatedBox } from '../../services/collisionDetector';
import type { Point } from '../roomGlobals';
import type { itemViewMetaComponent } from './itemViewMetaComponent';
import type { RoomItemConfig, RoomItemRecord } from './RoomItemRecord';

type Done = () => void;

export interface PositionOptions {
  /** Ends a move that is still running. */
  stopPositioning?: boolean;
  /** Only for display; the record keeps its own position. */
  position?: Point;
  animate?: boolean;
  /** Seconds. */
  duration?: number;
  onEnd?: Done;
}

/** Just long enough to end in the next frame. */
const NEXT_FRAME = 0.001;
const toys: readonly number[] = [
  itemGroups.christmasStar,
  itemGroups.christmasGarland,
  itemGroups.christmasDecoration,
];

/** What an item is, and where and how it stands, by its record and its configuration. */
export abstract class PlacedItem extends Component {
  /** Pre-installed items have one from the start. */
  itemUid = '';
  /** Part of the room's own prefab. */
  preInstalled = false;
  /** Meta item id. */
  itemConfig = 1;
  viewComponent: itemViewMetaComponent | null = null;

  /** The very record that is saved. */
  data: RoomItemRecord | null = null;
  config: RoomItemConfig | null = null;
  /** Its position in the design of the room. */
  startingPosition: Point | null = null;
  /** True while the control panel is open for the item. */
  editModeEnabled = false;
  /** True while the player drags the item. */
  moved = false;

  /** Another name for `itemConfig`, which is what prefabs call it. */
  get itemConfigId(): number {
    return this.itemConfig;
  }
  set itemConfigId(id: number) {
    this.itemConfig = id;
  }

  get cursorPointerComponent(): Component | null {
    return this.getComponent('cursorPointer');
  }
  get backlightMetaComponent(): (Component & { target: Node | null }) | null {
    return this.getComponent('backlightMetaComponent') as (Component & { target: Node | null }) | null;
  }

  isStationary(): boolean {
    return !this.hasFeatures([itemFeatures.movable]);
  }
  isInteractable(): boolean {
    return this.hasFeatures([itemFeatures.interactable]);
  }
  /** Whether the item's view marks the place where the item stands by design. */
  isPrepositioned(): boolean {
    return this.viewComponent?.roomPrePositioned === true;
  }
  isCharacter(): boolean {
    return this.config?.group === itemGroups.character;
  }
  isToy(): boolean {
    return toys.includes(this.config?.group ?? -1);
  }
  isApplied(): boolean {
    return Boolean(this.data?.applied);
  }
  isInStorage(): boolean {
    return Boolean(this.data?.inStorage);
  }
  isFromStorage(): boolean {
    return Boolean(this.data?.fromStorage);
  }
  /** Whether something comes back in its place if the player decides against it. */
  hasReplaced(): boolean {
    return Object.keys(this.data?.returnItems ?? {}).length > 0;
  }
  /** Whether the player still has to decide about it. */
  isOnTrial(): boolean {
    return !this.isApplied() || this.hasReplaced();
  }

  /** Whether the item has to be unlocked before it can be bought. */
  isLocked(): boolean {
    if (!this.config?.isLocked || this.isApplied() || this.isInStorage() || this.isFromStorage())
      return false;
    return !userStorage.getRoomUnlockedItem(globals.currentRoom?.uid ?? '', this.itemConfigId);
  }

  hasFeatures(ids: readonly number[]): boolean {
    return ids.every((id) => this.config?.features.includes(id) === true);
  }

  /** Returns 0 if the item's cost is only a threshold to reach. */
  getCost(): number {
    return this.config && !this.config.notSpending ? this.config.cost || 0 : 0;
  }
  /** Returns the price in a finished room, and for replacing what the player has chosen before. */
  getFreeModeCost(): number {
    return this.config?.freeModeCost || 0;
  }

  /** What stands lower is nearer. */
  getSortPoint(): number {
    const point = this.viewComponent?.roomSortPoint;
    return this.node.y + (point ? point.boundingBox().y * this.node.scaleY : 0);
  }

  /** Returns the item's area among its siblings. Use `ownBoundaries` instead of false for `absolute`. */
  getMovementBoundaries(absolute = true): RotatedBox {
    const { node } = this;
    const rect = this.viewComponent?.roomImageRect;
    if (!rect) return collisionDetector.getBoundingBoxEx(node);
    const box = collisionDetector.getBoundingBoxEx(rect);
    const width = box.width * Math.abs(node.scaleX);
    return {
      x: box.x * node.scaleX - (node.scaleX < 0 ? width : 0) + (absolute ? node.x : 0),
      y: box.y * node.scaleY + (absolute ? node.y : 0),
      width,
      height: box.height * node.scaleY,
      rotation: box.rotation - node.angle,
    };
  }

  /** The item's area relative to its own position, even if its view has no `roomImageRect`. */
  get ownBoundaries(): RotatedBox {
    const box = this.getMovementBoundaries();
    return { ...box, x: box.x - this.node.x, y: box.y - this.node.y };
  }

  updateState(animate = false): void {
    if (!this.config) return;
    this.editModeEnabled = false;
    const hasFeatures = this.config.features.length > 0;
    for (const part of [this.cursorPointerComponent, this.backlightMetaComponent])
      if (part) part.enabled = hasFeatures;
    this.updateScale(animate);
    this.updateZIndex();
    this.updatePosition();
    this.updateDistortions(animate);
    this.viewComponent?.taskAnimationComponent?.updateState();
  }

  /** The view's layer overrides that of the item's kind: in its room the item may lie, hang or stand. */
  get layer(): number {
    return this.viewComponent?.roomLayer ?? this.config?.layer ?? 0;
  }

  updateZIndex(): void {
    if (this.config) this.node.zIndex = 1000 * this.layer + (this.data?.index ?? 0);
  }

  updatePosition(options: PositionOptions = {}): void {
    const { node, data } = this;
    if (options.stopPositioning) stopAction(node, 'positioning');
    if (!data) {
      options.onEnd?.();
      return;
    }
    this.takeDesignedPosition(data);
    const target = options.position ?? data.position;
    if (!data.position || !target) options.onEnd?.();
    else if (options.animate) {
      const { duration = NEXT_FRAME } = options;
      this.perform(moveTo(duration, target), 'positioning', options.onEnd);
    } else {
      node.setPosition(target.x, target.y);
      options.onEnd?.();
    }
  }

  setPosition({ x, y }: Point): void {
    this.node.setPosition(x, y);
    if (this.data) this.data.position = { x, y };
  }

  /** The scale by the item's record, whatever size the node has just now. */
  get standingScale(): Point {
    const { scaleX, scaleY, scaleRatio } = this.data ?? {};
    const ratio = typeof scaleRatio === 'number' ? scaleRatio : 1;
    return { x: (scaleX || 1) * ratio, y: (scaleY || 1) * ratio };
  }

  updateScale(animate = false, callback?: Done): void {
    const { node } = this;
    const { x, y } = this.standingScale;
    if (animate && (node.scaleX !== x || node.scaleY !== y)) {
      this.perform(scaleTo(NEXT_FRAME, x, y), 'scaling', callback);
      return;
    }
    node.setScale(x, y);
    callback?.();
  }

  updateDistortions(animate = false, callback?: Done): void {
    const { node, data } = this;
    const x = typeof data?.rotationX === 'number' ? data.rotationX : 0;
    const y = typeof data?.rotationY === 'number' ? data.rotationY : 0;
    if (animate && (node.rotationX !== x || node.rotationY !== y)) {
      this.perform(tiltBy(NEXT_FRAME, x - node.rotationX, y - node.rotationY), undefined, callback);
      return;
    }
    node.rotationX = x;
    node.rotationY = y;
    callback?.();
  }

  /** An action pauses while its node is hidden, but callers that wait for its end must go on. */
  protected perform(action: Action, tag?: string, onEnd?: Done): void {
    if (this.node.isLive)
      void run(
        this.node,
        sequence(
          action,
          call(() => onEnd?.()),
        ),
        tag,
      );
    else {
      void run(this.node, action, tag);
      onEnd?.();
    }
  }

  /** The item takes over the view's designed position; from then on the view stands in its middle. */
  private takeDesignedPosition(data: RoomItemRecord): void {
    const roomView = this.viewComponent?.room;
    const designed = roomView?.position ?? { x: 0, y: 0 };
    if (this.isPrepositioned()) data.position ??= { ...(this.startingPosition ?? designed) };
    if (data.startingPosition) this.startingPosition = { ...data.startingPosition };
    else this.startingPosition ??= roomView ? designed : null;
    roomView?.setPosition(0, 0);
    const isFixed = this.isStationary() && this.isPrepositioned();
    if (isFixed || data.startingPosition) data.position = { ...(this.startingPosition ?? { x: 0, y: 0 }) };
  }
}

export const configOf = (itemId: number | string): RoomItemConfig | undefined =>
  config.meta.itemsConfig[Number(itemId)];
