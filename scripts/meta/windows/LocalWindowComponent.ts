import { WindowComponent, type WindowOptions } from '@quorvane/playrig';
import { type Button, component, type Node } from '@quorvane/stage';
import { WindowAnimationMixin } from '#scripts/window-manager/WindowAnimationMixin';

export interface LocalWindowOptions extends WindowOptions {
  /** A tap on `_closeByClick`, the window's background, closes the window. */
  closeOnClick?: boolean;
  /** Seconds before such a tap counts, so that one meant for the scene doesn't. 1 if left out or 0. */
  closeOnClickDelay?: number;
  /** Shows or hides the info button, if the window has one. */
  buttonInfo?: boolean;
}

/** The root of the game's windows. */
@component('LocalWindowComponent', { menu: 'Windows/Common/LocalWindowComponent' })
export class LocalWindowComponent extends WindowComponent {
  static readonly EVENT_INFO = 'EVENT_INFO';

  _hasButtonInfo = false;
  _buttonInfo: Node | null = null;
  /** Covers the background and calls `closeOnClick`. No prefab has it at present. */
  _closeByClick: Button | null = null;
  #closesOnClick = false;

  override initialize(key: string, options: LocalWindowOptions = {}): void {
    const { closeOnClick = false, closeOnClickDelay, buttonInfo } = options;
    this.#closesOnClick = closeOnClick;
    const background = this._closeByClick;
    if (background) {
      background.interactable = false;
      this.scheduleOnce(() => {
        background.interactable = closeOnClick;
      }, closeOnClickDelay || 1);
    }
    if (buttonInfo !== undefined) this.setButtonInfoActive(buttonInfo);
    super.initialize(key, options);
  }

  /** Sets whether a tap on the background or beside the window closes it. */
  setCloseOnClick(on: boolean): void {
    this.#closesOnClick = on;
    if (this._closeByClick) this._closeByClick.interactable = on;
    this.setOuterClose(on);
  }

  async closeOnClick(): Promise<void> {
    if (this.#closesOnClick) await this.emitEventClose();
  }

  async emitEventInfo(): Promise<void> {
    await this.events.emit(LocalWindowComponent.EVENT_INFO);
  }

  setButtonInfoActive(active: boolean): void {
    if (this._hasButtonInfo && this._buttonInfo) this._buttonInfo.active = active;
  }

  protected override _show(): Promise<void> {
    return WindowAnimationMixin._show(this);
  }

  protected override _hide(): Promise<void> {
    return WindowAnimationMixin._hide(this);
  }
}
