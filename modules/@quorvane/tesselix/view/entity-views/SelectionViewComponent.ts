// Markers for the place of an entity: selected, or under the finger.

import {
  component,
  ease,
  elasticInOut,
  type Node,
  rectContains,
  scaleTo,
  type TouchEvent,
  tween,
  type Vec2,
} from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** Marks the selected cell. */
@component('SelectionViewComponent')
export class SelectionViewComponent extends ViewComponent {
  /** Seconds that the marker takes to grow, and again to shrink back. */
  _duration = 0.1;
  _minScale = 1;
  _maxScale = 1.1;
  /** The marker. */
  target!: Node;

  override onLoad(): void {
    this.hide();
  }

  /** Shows the marker at a point on the screen. Resolves when it has pulsed once. */
  async show(point: Vec2): Promise<void> {
    this.target.active = true;
    this.target.position = this.node.toLocal(point);
    const grow = ease(scaleTo(this._duration, this._maxScale), elasticInOut(2));
    const shrink = scaleTo(this._duration, this._minScale);
    // The board waits for the end. An action would pause while the marker is hidden, a tween doesn't.
    await tween(this.target).append(grow, shrink).start().finished;
  }

  async hide(): Promise<void> {
    this.target.active = false;
  }
}

/** A place that is active while the finger is over it. Pass the finger's moves to `updateState`. */
@component('SlotViewComponent', { menu: 'Tesselix/Slot/SlotViewComponent' })
export class SlotViewComponent extends ViewComponent {
  /** Emitted on the node, with the new and the old state. */
  static readonly EVENT_CHANGE_STATE = 'changeState';
  static readonly STATE_ACTIVE = Symbol('SlotViewComponent.STATE_ACTIVE');
  static readonly STATE_INACTIVE = Symbol('SlotViewComponent.STATE_INACTIVE');

  protected _state: symbol = SlotViewComponent.STATE_INACTIVE;

  getState(): symbol {
    return this._state;
  }

  setState(state: symbol): void {
    if (state !== this._state) this.node.emit(SlotViewComponent.EVENT_CHANGE_STATE, state, this._state);
    this._state = state;
  }

  updateState(touch: TouchEvent): void {
    const isActive = this.isHover(touch) && this._isValid();
    this.setState(isActive ? SlotViewComponent.STATE_ACTIVE : SlotViewComponent.STATE_INACTIVE);
  }

  isHover(touch: TouchEvent): boolean {
    const { parent } = this.node;
    return parent !== null && rectContains(this.node.boundingBox(), parent.toLocal(touch.location));
  }

  /** A further condition for being active. */
  protected _isValid(): boolean {
    return true;
  }
}
