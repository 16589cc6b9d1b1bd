import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { CardContent } from './CollectionGameCardLayoutComponent';
import type { CollectionGameCardsWindowAnimationController } from './CollectionGameCardsWindowAnimationController';

interface Options extends LayoutOptions {
  card?: LayoutOptions;
}

/** One card, large. A tap anywhere puts it back. */
@component('CollectionGameCardInfoLayoutComponent')
export class CollectionGameCardInfoLayoutComponent extends WindowLayoutComponent {
  _cardRoot: Node | null = null;
  _animationController: CollectionGameCardsWindowAnimationController | null = null;

  override setContent(content: CardContent): void {
    const { card } = this.getOptions() as Options;
    if (card && this._cardRoot) this._instantiateLayout(this._cardRoot, card, content);
  }

  show(): void {
    if (this._cardRoot) this._animationController?.animateShow(this._cardRoot, 0.3, 0.25);
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    await this.window?.emitEventClose();
  }
}
