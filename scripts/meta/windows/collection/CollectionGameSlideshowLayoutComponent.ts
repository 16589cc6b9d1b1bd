import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, reportError, tween } from '@quorvane/stage';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';

/** Shows which slide is open, and asks for others. */
export interface Paginator {
  updateCount(count: number): void;
  updateSelection(index: number): void;
  attachCallback(next: () => void, prev: () => void): void;
}

interface Options extends LayoutOptions {
  /** The paginator's layout. */
  footer?: LayoutOptions;
  slides?: readonly LayoutOptions[];
}

/** Several slides in one place; after the last comes the first. */
@component('CollectionGameSlideshowLayoutComponent')
export class CollectionGameSlideshowLayoutComponent extends WindowLayoutComponent {
  _footerRoot: Node | null = null;
  _contentRoot: Node | null = null;
  _slides: WindowLayoutComponent[] = [];
  _currentSlide = 0;
  _paginator: Paginator | null = null;

  get slideCount(): number {
    return this._slides.length;
  }
  get currentSlideIndex(): number {
    return this._currentSlide;
  }

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { footer, slides = [] } = this.getOptions() as Options;
    const { _footerRoot: footerRoot, _contentRoot: contentRoot } = this;
    this.window?.events.once(WindowComponent.EVENT_SHOW, () => {
      // The window's own footer, not the paginator. It says "Tap to close".
      const hint = this.window?.getLayout('footer')?.node;
      if (hint) hint.opacity = 0;
    });
    this.window?.events.once(WindowComponent.EVENT_SHOWN, () => {
      this.#appear().catch(reportError);
    });
    if (footerRoot) {
      footerRoot.opacity = 0;
      // The paginator attaches itself, before there are any slides.
      if (footer) this._instantiateLayout(footerRoot, { ...footer, paginationController: this });
    }
    if (contentRoot) this._slides = slides.map((slide) => this._instantiateLayout(contentRoot, slide));
    this._paginator?.updateCount(this.slideCount);
    this.#show(0);
  }

  attachPaginator(paginator: Paginator): void {
    this._paginator = paginator;
    paginator.updateCount(this.slideCount);
    paginator.updateSelection(this._currentSlide);
    paginator.attachCallback(
      () => this.nextSlide(),
      () => this.prevSlide(),
    );
  }

  nextSlide(): void {
    this.#show((this._currentSlide + 1) % this.slideCount);
  }
  prevSlide(): void {
    this.#show((this._currentSlide - 1 + this.slideCount) % this.slideCount);
  }

  #show(index: number): void {
    this._currentSlide = index;
    for (const [i, { node }] of this._slides.entries()) node.active = i === index;
    this._paginator?.updateSelection(index);
  }

  /** Lets a tap beside the slides close them, but only after the player has had time to look. */
  async #appear(): Promise<void> {
    const { window, _footerRoot: paginator } = this;
    const hint = window?.getLayout('footer')?.node;
    if (paginator) {
      await tween(paginator)
        .delay(0.8)
        .parallel(
          tween(paginator).to(0.2, { opacity: 255 }, { easing: 'sineIn' }),
          tween(paginator).to(0.1, { scale: 1.04 }).to(0.234, { scale: 0.98 }).to(0.1, { scale: 1 }),
        )
        .start().finished;
    }
    if (hint?.isValid)
      await tween(hint).delay(0.3).to(0.3, { opacity: 255 }, { easing: 'sineIn' }).start().finished;
    if (window instanceof MetaFullscreenWindowComponent && window._backdropCloseButton?.isValid)
      window._backdropCloseButton.active = true;
  }
}
