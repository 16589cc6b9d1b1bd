import { component, rectContains, type TouchEvent } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** Comes alive while the finger is over it. */
@component('SlotViewComponent', { menu: 'Tesselix/Slot/SlotViewComponent' })
export class SlotViewComponent extends ViewComponent {
  /** On the node, with the new and the old state. */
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
