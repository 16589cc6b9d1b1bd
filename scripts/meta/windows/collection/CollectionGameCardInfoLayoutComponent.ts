import type { LayoutOptions } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { InfoLayoutComponent } from '../events/InfoLayoutComponent';
import type { CardContent } from './CollectionGameCardLayoutComponent';
import type { CollectionGameCardsWindowAnimationController } from './CollectionGameCardsWindowAnimationController';

interface Options extends LayoutOptions {
  card?: LayoutOptions;
}

/** One card, large. */
@component('CollectionGameCardInfoLayoutComponent')
export class CollectionGameCardInfoLayoutComponent extends InfoLayoutComponent {
  _cardRoot: Node | null = null;
  _animationController: CollectionGameCardsWindowAnimationController | null = null;

  override setContent(content: CardContent): void {
    const { card } = this.getOptions() as Options;
    if (card && this._cardRoot) this._instantiateLayout(this._cardRoot, card, content);
  }

  show(): void {
    if (this._cardRoot) this._animationController?.animateShow(this._cardRoot, 0.3, 0.25);
  }
}
