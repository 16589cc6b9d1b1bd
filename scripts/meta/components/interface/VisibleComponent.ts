import { Component, component, tween } from '@quorvane/stage';

/** Shows and hides its node, with or without a fade. */
@component('VisibleComponent', { menu: 'Ruzid/Interface/VisibleComponent' })
export class VisibleComponent extends Component {
  /** Whether it fades by default. */
  _animated = false;
  /** Seconds of the two fades. */
  _showDuration = 0.5;
  _hideDuration = 0.3;
  _hideOnLoad = true;
  _autoShow = false;

  override onLoad(): void {
    if (this._hideOnLoad) this.node.opacity = 0;
  }

  override start(): void {
    if (this._autoShow) void this.#fade(255);
  }

  get isVisible(): boolean {
    return this.node.active && this.node.opacity > 0;
  }

  async show(animated?: boolean): Promise<void> {
    if (this.isVisible) return;
    this.node.active = true;
    this.node.opacity = 0;
    // Lets the node finish loading first.
    await null;
    await this.#fade(255, animated);
  }

  async hide(animated?: boolean): Promise<void> {
    if (!this.isVisible) return;
    await this.#fade(0, animated);
    if (this.isValid) this.node.active = false;
  }

  async #fade(opacity: number, animated = this._animated): Promise<void> {
    if (!this.isValid) return;
    const seconds = opacity > 0 ? this._showDuration : this._hideDuration;
    if (animated) await tween(this.node).to(seconds, { opacity }).start().finished;
    else this.node.opacity = opacity;
  }
}
