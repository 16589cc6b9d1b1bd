import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

interface Options extends LayoutOptions {
  bubble?: LayoutOptions;
}

interface Bubble extends WindowLayoutComponent {
  show(): unknown;
}

/** A button that shows what is in an item. */
@component('DropsButtonLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/DropsButtonLayoutComponent',
})
export class DropsButtonLayoutComponent extends WindowLayoutComponent {
  #bubble: Bubble | null = null;

  override setContent(content: unknown): void {
    const { bubble } = this.getOptions() as Options;
    const root = this.window?.node;
    if (root && bubble) this.#bubble = this._instantiateLayout<Bubble>(root, bubble, content);
  }

  /** The button calls it by name. */
  onClick(): void {
    const bubble = this.#bubble;
    const root = this.window?.node;
    if (!bubble?.isValid || !root) return;
    bubble.show();
    bubble.node.position = root.toLocal(this.node.toWorld({ x: 0, y: 0 }));
  }

  override onDestroy(): void {
    if (this.#bubble?.isValid) this.#bubble.node.destroy();
  }
}
