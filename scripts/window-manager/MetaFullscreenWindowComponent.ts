import { FullscreenWindowComponent, type WindowOptions } from '@quorvane/playrig';
import { component, type Node, type Vec2 } from '@quorvane/stage';
import { WindowAnimationMixin } from './WindowAnimationMixin';

export interface MetaFullscreenWindowOptions extends WindowOptions {
  closeButtonPosition?: Vec2;
  /** Whether a tap beside the window's body closes it. */
  backdropButtonClose?: boolean;
}

/** The root of the game's full-screen windows. */
@component('MetaFullscreenWindowComponent', {
  menu: 'UI-Kit/WindowManager/MetaFullscreenWindowComponent',
})
export class MetaFullscreenWindowComponent extends FullscreenWindowComponent {
  _showNoAnimation = false;
  /** The shade between the window and the scene. "dusk" leaves the upper half of a room bright. */
  _shade: 'shade' | 'dusk' = 'shade';
  /** Covers the screen behind the body. */
  _backdropCloseButton: Node | null = null;

  override initialize(key: string, options: MetaFullscreenWindowOptions = {}): void {
    super.initialize(key, options);
    const { closeButtonPosition, backdropButtonClose } = options;
    if (this._buttonClose && closeButtonPosition) this._buttonClose.position = closeButtonPosition;
    if (this._backdropCloseButton) this._backdropCloseButton.active = backdropButtonClose === true;
  }

  protected override _show(): Promise<void> {
    return WindowAnimationMixin._show(this);
  }

  protected override _hide(): Promise<void> {
    return WindowAnimationMixin._hide(this);
  }
}
