import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, tween } from '@quorvane/stage';

interface Options extends LayoutOptions {
  header?: LayoutOptions;
  content?: LayoutOptions;
}

/** A slide under a title of its own. */
@component('CollectionGameSlideshowSlideLayoutComponent')
export class CollectionGameSlideshowSlideLayoutComponent extends WindowLayoutComponent {
  _headerRoot: Node | null = null;
  _contentRoot: Node | null = null;

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { header, content } = this.getOptions() as Options;
    const { _headerRoot: headerRoot, _contentRoot: contentRoot } = this;
    if (headerRoot) {
      headerRoot.opacity = 0;
      this.window?.events.once(WindowComponent.EVENT_SHOWN, () => appear(headerRoot));
      if (header) this._instantiateLayout(headerRoot, header);
    }
    if (content && contentRoot) this._instantiateLayout(contentRoot, content);
  }
}

function appear(node: Node): void {
  node.scale = 0.6;
  tween(node)
    .parallel(
      tween(node).to(0.2, { opacity: 255 }, { easing: 'sineIn' }),
      tween(node)
        .to(0.1, { scale: 1.04 }, { easing: 'sineIn' })
        .to(0.234, { scale: 0.98 })
        .to(0.1, { scale: 1 }),
    )
    .start();
}
