import { component, type Node } from '@quorvane/stage';
import { ShopButtonControlComponent } from './ShopButtonControlComponent';

/** Shows a lock until the button can be tapped for the first time. Not used yet. */
@component('LockShopButtonControlComponent', { menu: 'Windows/Shop/LockShopButtonControlComponent' })
export class LockShopButtonControlComponent extends ShopButtonControlComponent {
  _lock: Node | null = null;
  /** Pale while it is locked. */
  _buttonOpacity: Node | null = null;

  override setInteractable(on: boolean): void {
    super.setInteractable(on, !this._lock?.active);
    if (!on) return;
    if (this._lock) this._lock.active = false;
    if (this._buttonOpacity) this._buttonOpacity.opacity = 255;
  }
}
