import { type BlockInput, component, type Node, reportError, tween } from '@quorvane/stage';
import {
  type OffersContent,
  ShopOfferGroupLayoutComponent,
  type ShopOfferGroupLayoutOptions,
} from './ShopOfferGroupLayoutComponent';

interface Options extends ShopOfferGroupLayoutOptions {
  /** The offset of the card behind the first one. */
  cardsOffset?: readonly [x: number, y: number];
  /** Seconds that a card takes to move. */
  swipeSpeed?: number;
}

/** A stack of cards through which the player leafs. Not used yet. */
@component('StackShopOfferGroupLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroupLayouts/StackShopOfferGroupLayoutComponent',
})
export class StackShopOfferGroupLayoutComponent extends ShopOfferGroupLayoutComponent {
  /** Blocks touches on the first card while cards move. */
  _blockInputComponent: BlockInput | null = null;
  _swipeButtons: Node[] = [];
  #offset = { x: 40, y: -8 };
  #seconds = 0.3;
  #stack: Node[] = [];
  /** The index of the first card in `#stack`. It may be out of range: `#cardAt` wraps it around. */
  #pointer = 0;
  #isAnimating = false;

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { cardsOffset, swipeSpeed } = this.getOptions() as Options;
    if (cardsOffset) this.#offset = { x: cardsOffset[0], y: cardsOffset[1] };
    if (swipeSpeed !== undefined) this.#seconds = swipeSpeed;
  }

  override setContent(content: OffersContent): void {
    super.setContent(content);
    this.#pointer = 0;
    this.#restack(content);
    const [first] = this.#stack;
    if (this._offersRoot && first) this._offersRoot.width = first.width;
  }

  override start(): void {
    const [first] = this.#stack;
    const blocker = this._blockInputComponent?.node;
    if (!first || !blocker || this.#stack.length < 2) return;
    blocker.position = first.position;
    blocker.size = first.size;
  }

  /** If cards were added or removed, rebuilds the stack and lets its first card slide in. */
  override updateContent(content: OffersContent, force = false): void {
    super.updateContent(content, force);
    const { length } = this.getOfferIds();
    if (length === this.#stack.length && this.#stack.every((card) => card.isValid)) return;
    // One card back, because the swipe below moves on by one.
    this.#pointer -= 1;
    this.#restack(content);
    if (this.#stack.length > 1) this.handleSwipeLeft();
  }

  /** The buttons call this method and the next one by name. */
  handleSwipeLeft(): void {
    this.#swipe(async () => {
      // The third card comes into sight behind the next one.
      const [front, next, third] = [0, 1, 2].map((place) => this.#cardAt(place)) as [Node, Node, Node];
      for (const card of [front, next, third]) card.active = true;
      await Promise.all([this.#move(front, this.#beside, 0), this.#move(next, { x: 0, y: 0 }, 255)]);
      // Of two cards, the one that has left is also the next one.
      if (this.#stack.length === 2 && front.isValid) {
        front.position = this.#offset;
        front.zIndex = 0;
        await this.#fade(front, 255);
      }
      this.#pointer += 1;
    });
  }

  handleSwipeRight(): void {
    this.#swipe(async () => {
      const [front, last] = [this.#cardAt(0), this.#cardAt(-1)];
      for (const card of [front, last]) card.active = true;
      if (this.#stack.length === 2) await this.#fade(last, 0);
      if (!last.isValid) return;
      Object.assign(last, { opacity: 0, zIndex: this.#stack.length + 1, position: this.#beside });
      await Promise.all([this.#move(last, { x: 0, y: 0 }, 255), this.#move(front, this.#offset, 255)]);
      this.#pointer -= 1;
    });
  }

  /** Where the first card goes when it leaves, and from where it comes back. */
  get #beside() {
    return { x: -this.#offset.x, y: -this.#offset.y };
  }

  #swipe(animate: () => Promise<void>): void {
    if (this.#isAnimating || this.#stack.length < 2) return;
    this.#setAnimating(true);
    animate()
      .catch(reportError)
      .finally(() => {
        this.#setAnimating(false);
        if (this.isValid) this.#place();
      });
  }

  #setAnimating(on: boolean): void {
    this.#isAnimating = on;
    if (this._blockInputComponent?.isValid) this._blockInputComponent.enabled = on;
  }

  /** Puts the cards in the order of the offers. */
  #restack({ offers }: OffersContent): void {
    this.#stack = offers.flatMap(({ offerId }) => this.getOffer(offerId)?.node ?? []);
    for (const button of this._swipeButtons) button.active = this.#stack.length > 1;
    this.#place();
  }

  #cardAt(place: number): Node {
    const { length } = this.#stack;
    return this.#stack[(((this.#pointer + place) % length) + length) % length]!;
  }

  #place(): void {
    for (let place = this.#stack.length - 1; place >= 0; place--) {
      const card = this.#cardAt(place);
      if (!card.isValid) continue;
      card.zIndex = this.#stack.length - place;
      card.position = place === 0 ? { x: 0, y: 0 } : this.#offset;
      card.opacity = 255;
      card.active = place < 2;
    }
  }

  #move(card: Node, { x, y }: { x: number; y: number }, opacity: number): Promise<void> {
    return tween(card).to(this.#seconds, { x, y, opacity }).start().finished;
  }

  #fade(card: Node, opacity: number): Promise<void> {
    return tween(card)
      .to(this.#seconds / 2, { opacity })
      .start().finished;
  }
}
