import { component, view, Widget } from '@quorvane/stage';

/** Fills its parent, but leaves the notch free, also after the phone has been turned. */
@component('EdgeWidget')
export class EdgeWidget extends Widget {
  #stop: (() => void) | null = null;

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
    this.left = view.edge;
    this.right = view.edge;
  }
}
