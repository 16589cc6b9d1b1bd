import { Component, component, type Node, type Tween, tween } from '@quorvane/stage';

/** Passes taps on while the scene waits for one, and shows the hint to tap. */
@component('GameBirthdayControlComponent', { menu: 'Windows/GameBirthday/GameBirthdayControlComponent' })
export class GameBirthdayControlComponent extends Component {
  static readonly EVENT_CLICK = 'GameBirthdayControlComponent.EVENT_CLICK';

  _hintNode: Node | null = null;
  private _isInteractive = false;
  #hint: Tween<Node> | null = null;

  override onEnable(): void {
    this._toggleHintAnimation();
  }

  setInteractive(isInteractive: boolean): void {
    this._isInteractive = isInteractive;
    this._toggleHintAnimation();
  }

  /** Called by the prefab's button, by name. */
  doClick(): void {
    if (this._isInteractive) this.node.emit(GameBirthdayControlComponent.EVENT_CLICK);
  }

  protected _toggleHintAnimation(): void {
    const hint = this._hintNode;
    if (!hint) return;
    const wasShown = this.#hint !== null;
    this.#hint?.stop();
    this.#hint = null;
    if (this._isInteractive) {
      hint.opacity = 0;
      const glow = tween(hint)
        .to(1.2, { opacity: 200 }, { easing: 'easeInExpo' })
        .to(1.2, { opacity: 100 }, { easing: 'easeOutExpo' })
        .forever();
      this.#hint = tween(hint).to(0.6, { opacity: 255 }, { easing: 'easeOutExpo' }).append(glow).start();
    } else if (wasShown) tween(hint).to(0.25, { opacity: 0 }, { easing: 'easeOutExpo' }).start();
    else hint.opacity = 0;
  }
}
