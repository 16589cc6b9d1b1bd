import {
  component,
  globalEvents,
  globals,
  type Node,
  NodeEvent,
  type TouchEvent,
  type Vec2,
} from '@quorvane/stage';
import { finished } from '#scripts/common/ask';
import { metaHelper } from '../../services/metaHelper';
import { RoomEvents } from '../RoomEvents';
import { AnimatedItem } from './AnimatedItem';
import type { itemControlMetaComponent } from './itemControlMetaComponent';
import { itemViewMetaComponent } from './itemViewMetaComponent';
import { configOf } from './PlacedItem';
import type { RoomItemRecord } from './RoomItemRecord';

type Done = () => void;

export interface PlacedOptions {
  animate?: boolean;
  /** Whether the caller waits until the item has appeared. */
  awaitForAnimation?: boolean;
  skipParticle?: boolean;
  /** On trial: the item pulses, unless `applied` is set, too. */
  fitting?: boolean;
  applied?: boolean;
  onEnd?: Done;
}

export interface RemovedOptions {
  animate?: boolean;
  /** With `animate`, its money flies to the counter. */
  sale?: boolean;
  onEnd?: Done;
}

/** Units of the screen by which a finger may miss an item and still tap it. */
export const FINGER_ERROR = 45;

/** A piece of furniture or a character: joins its saved record, its configuration and its pictures. */
@component('baseItemMetaComponent', { menu: 'Ruzid/Main/Items/BaseItemComponent' })
export class baseItemMetaComponent extends AnimatedItem {
  /** Event on the item's node: its pictures are there. Carries the item. */
  static readonly VIEW_LOADED = 'onLoadView';

  hitboxNodes: Node[] = [];
  hitboxesSet = false;
  itemControl: itemControlMetaComponent | null = null;

  override onDestroy(): void {
    if (this.viewComponent) this.viewComponent.itemComponent = null;
    this.data = null;
    this.config = null;
  }

  /** Resolves to false when there is nothing to show: no pictures, or the item is gone by now. */
  setData(record: RoomItemRecord): Promise<boolean> {
    this.itemUid ||= record.uid;
    this.data = record;
    this.config = configOf(this.itemConfigId) ?? null;
    return this.bindView();
  }

  setItemControl(panel: itemControlMetaComponent | null): void {
    this.itemControl = panel;
  }

  setView(viewNode: Node | null | undefined): void {
    const view = viewNode?.getComponent(itemViewMetaComponent);
    if (!view) return;
    this.viewComponent = view;
    view.itemComponent = this;
    this.onLoadView();
  }

  async loadView(callback?: (failure?: unknown) => void): Promise<void> {
    try {
      const room = globals.currentRoom?.configId ?? 0;
      this.setView(await metaHelper.getItemView(room, this.itemConfigId));
    } catch (error) {
      console.error('View for item ', this.itemConfigId, 'not loaded.', error);
      callback?.(error);
      return;
    }
    callback?.();
  }

  /** Joins the view to the item's node. The view may call this again when it wakes. */
  onLoadView(): void {
    const roomView = this.viewComponent?.room;
    if (!this.isValid || !roomView?.isValid) return;
    const { node, data } = this;
    node.size = roomView.size;
    roomView.setParent(node);
    roomView.active = true;
    if (this.isPrepositioned() && data) {
      if (data.scaleX === undefined || data.scaleY === undefined) {
        data.scaleX = roomView.scaleX;
        data.scaleY = roomView.scaleY;
      }
      // Only the item's node is mirrored.
      roomView.setScale(Math.abs(roomView.scaleX), Math.abs(roomView.scaleY));
    }
    const light = this.backlightMetaComponent;
    if (light && this.viewComponent?.roomImage) light.target = this.viewComponent.roomImage;
    this.updateState();
    this.setHitboxes();
    node.emit(baseItemMetaComponent.VIEW_LOADED, this);
  }

  onPlacedInRoom(options: PlacedOptions = {}): void {
    const { animate, awaitForAnimation, skipParticle, fitting, applied, onEnd } = options;
    const finish = (): void => {
      if (fitting && !applied) for (const item of [this, ...this.placedChildren()]) item.animateOpacity(true);
      onEnd?.();
    };
    if (animate && awaitForAnimation) this.animateSpawn({ skipParticle, onEnd: finish });
    else {
      if (!animate) this.showWithView();
      // Before the animation: the caller sets the size to which the item then grows.
      finish();
      if (animate && this.isValid) this.animateSpawn({ skipParticle });
    }
  }

  onRemovedFromRoom({ animate, sale, onEnd }: RemovedOptions = {}): void {
    const close = (): void => onEnd?.();
    if (animate) this.animateRemove(sale ? () => void this.flyMoney(close) : close);
    else close();
    globalEvents.emit(RoomEvents.CHECK_COMPOSITE, { item: this, state: false });
  }

  /** Furniture in the room that pulses together with this item while the player decides about it. */
  placedChildren(): baseItemMetaComponent[] {
    const manager = this.itemControl?.itemsManager;
    return (this.config?.children ?? []).flatMap((id) => manager?.getItemInRoomByConfigId(id) || []);
  }

  onTouchStart(touch: TouchEvent): void {
    this.forwardToPanel(touch, (panel) => panel.onItemTouchStart(touch, this));
  }
  onTouchMove(touch: TouchEvent): void {
    this.forwardToPanel(touch, (panel) => panel.onItemMoved(touch, this));
  }
  onTouchEnd(touch: TouchEvent): void {
    this.forwardToPanel(touch, (panel) => panel.onItemTouchEnded(touch, this));
  }
  /** A finger that has slipped to another part of the item still taps it. */
  onTouchCancel(touch: TouchEvent): void {
    const isTap = touch.isLifted && this.distanceTo(touch.location) <= FINGER_ERROR;
    this.forwardToPanel(touch, (panel) => panel.onItemTouchEnded(touch, this, !isTap));
  }

  /** Returns how far a point is from the places where the item takes touches, both in the world. */
  distanceTo(point: Vec2): number {
    const distances = this.hitboxNodes.map((hitbox) => {
      const { x, y, width, height } = hitbox.worldBoundingBox();
      const across = Math.max(x - point.x, 0, point.x - x - width);
      const up = Math.max(y - point.y, 0, point.y - y - height);
      return Math.hypot(across, up);
    });
    return Math.min(...distances);
  }

  protected async bindView(): Promise<boolean> {
    if (this.viewComponent) this.setView(this.viewComponent.node);
    else await finished((done) => this.loadView(done));
    return this.isValid && this.viewComponent !== null;
  }

  private forwardToPanel(touch: TouchEvent, callPanel: (panel: itemControlMetaComponent) => void): void {
    if (!this.itemControl) return;
    touch.stopPropagation();
    callPanel(this.itemControl);
  }

  private setHitboxes(): void {
    const { room: roomView, hitboxes } = this.viewComponent ?? {};
    if (this.hitboxesSet || !roomView) return;
    this.hitboxesSet = true;
    if (roomView.width > 0 && roomView.height > 0) this.hitboxNodes.push(roomView);
    this.hitboxNodes.push(...(hitboxes?.children ?? []));
    for (const hitbox of this.hitboxNodes)
      for (const [event, handler] of this.touchListeners()) hitbox.on(event, handler, this);
  }

  private touchListeners(): [event: string, handler: (touch: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.onTouchStart],
      [NodeEvent.TOUCH_MOVE, this.onTouchMove],
      [NodeEvent.TOUCH_END, this.onTouchEnd],
      [NodeEvent.TOUCH_CANCEL, this.onTouchCancel],
    ];
  }
}
