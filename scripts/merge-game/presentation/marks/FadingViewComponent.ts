import { Component, tween } from '@quorvane/stage';
import { SoloMotion } from '../toolkit/SoloMotion';

const OPAQUE = 255;

/** A mark that fades in and out, or comes and goes at once. */
export abstract class FadingViewComponent extends Component {
  /** Seconds that a fade takes. */
  _fadeDelay = 0.2;
  readonly #motion = new SoloMotion();

  get isFullyShown(): boolean {
    return this.node.active && this.node.opacity === OPAQUE;
  }

  /** Completes when the mark is shown, or when something else has interrupted it. */
  async show(fade = false): Promise<void> {
    this.#motion.stop();
    if (this.isFullyShown) return;
    this.node.active = true;
    if (fade) await this.#fadeTo(OPAQUE);
    else this.node.opacity = OPAQUE;
  }

  async hide(fade = false): Promise<void> {
    this.#motion.stop();
    if (!this.node.active && this.node.opacity === 0) return;
    if (fade && !(await this.#fadeTo(0))) return;
    if (!this.node.isValid) return;
    this.node.active = false;
    this.node.opacity = 0;
  }

  /** Fades in, and out again after `seconds`, unless `_cancelFadeOut` cancels that. */
  protected _showFor(seconds: number): void {
    const fading = this.isFullyShown ? 0 : this._fadeDelay;
    this.show(true);
    this.scheduleOnce(this.#fadeOut, fading + seconds);
  }

  protected _cancelFadeOut(): void {
    this.unschedule(this.#fadeOut);
  }

  readonly #fadeOut = (): void => void this.hide(true);

  #fadeTo(opacity: number): Promise<boolean> {
    return this.#motion.play(tween(this.node).to(this._fadeDelay, { opacity }));
  }
}
