import { component, view, Widget } from '@quorvane/stage';

/** Keeps clear of the notch in addition to its margins, even after the phone has been turned. */
@component('EdgeWidget')
export class EdgeWidget extends Widget {
  #stop: (() => void) | null = null;
  /** What the notch has added to the margins. */
  #notch = 0;

  override onEnable(): void {
    super.onEnable();
    this.#stop = view.onResize(() => this.#keepOff());
    this.#keepOff();
  }

  override onDisable(): void {
    super.onDisable();
    this.#stop?.();
  }

  #keepOff(): void {
    const more = view.edge - this.#notch;
    this.#notch = view.edge;
    if (this.left !== null) this.left += more;
    if (this.right !== null) this.right += more;
  }
}
