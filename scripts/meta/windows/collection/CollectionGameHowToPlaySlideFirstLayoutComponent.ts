import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type Skeleton, tween } from '@quorvane/stage';

/** Seconds until each text comes. */
const DELAYS = [0.1, 0.4, 0.5];

/** How cards are won and what they bring, told in three steps. */
@component('CollectionGameHowToPlaySlideFirstLayoutComponent')
export class CollectionGameHowToPlaySlideFirstLayoutComponent extends WindowLayoutComponent {
  _spineView: Skeleton | null = null;
  _textBlock1: Node | null = null;
  _textBlock2: Node | null = null;
  _textBlock3: Node | null = null;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    for (const node of [this._spineView?.node, ...this.#texts]) if (node) node.opacity = 0;
    this.window?.events.once(WindowComponent.EVENT_SHOWN, () => this.#play());
  }

  get #texts(): (Node | null)[] {
    return [this._textBlock1, this._textBlock2, this._textBlock3];
  }

  #play(): void {
    const view = this._spineView;
    if (view) {
      view.onComplete = () => {
        view.onComplete = null;
        view.setAnimation(0, 'idle', true);
      };
      view.setAnimation(0, 'start');
      view.node.opacity = 255;
    }
    for (const [index, text] of this.#texts.entries()) {
      if (!text) continue;
      text.scale = 0.7;
      tween(text)
        .delay(DELAYS[index]!)
        .parallel(
          tween(text).to(0.3, { opacity: 255 }, { easing: 'sineOut' }),
          tween(text)
            .to(0.1, { scale: 1.04 }, { easing: 'sineIn' })
            .to(0.1, { scale: 0.98 })
            .to(0.234, { scale: 1 }),
        )
        .start();
    }
  }
}
