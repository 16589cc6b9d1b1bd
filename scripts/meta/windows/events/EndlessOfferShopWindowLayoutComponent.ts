import { Inject } from '@quorvane/corebits';
import { component, type Node, reportError, type Skeleton } from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { DelayAnimation } from '#scripts/animations/sequences';
import { FadeInAnimation } from '#scripts/animations/simpleMotions';
import { Animations } from '#scripts/configs/constants/Animations';
import { ShopWindowLayoutComponent } from '../shop/components/ShopWindowLayoutComponent';
import type { ShopOfferGroupContent } from '../shop/content/ShopWindowContent';
import { EndlessOfferShopCardComponent } from './EndlessOfferShopCardComponent';
import { showAndPlay } from './showAndPlay';

/** Only the cards that are in view when the window opens come in with an animation. */
const ENTERING_CARDS = 4;
/** Seconds from the header to the message, and from one card to the next. */
const MESSAGE_DELAY = 0.1;
const CARD_DELAY = 0.033;
/** Seconds before the arrows come back after a purchase, and again as many in which they fade in. */
const ARROWS_TIME = 0.43;

/** Offers in a chain, of which only the first can be bought. */
@component('EndlessOfferShopWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/EndlessOfferShopWindowLayoutComponent',
})
export class EndlessOfferShopWindowLayoutComponent extends ShopWindowLayoutComponent {
  _mainHeader: Node | null = null;
  _messageNode: Node | null = null;
  /** A background that moves all the time. */
  _skeleton: Skeleton | null = null;
  _confettiSpines: Skeleton[] = [];
  @Inject('AnimationManager') private readonly _animationManager!: AnimationManager;

  override onLoad(): void {
    for (const node of [this._mainHeader, this._messageNode]) if (node) node.opacity = 0;
    // The first card can be bought at once.
    const lock = this.#cards[0]?._lockSpine;
    if (lock) lock.node.active = false;
  }

  override start(): void {
    this._skeleton?.setAnimation(0, 'animation', true);
    for (const confetti of this._confettiSpines) confetti.node.active = false;
    this.#enter().catch(reportError);
  }

  /** Moves the next card to the front before the update, while the cards still have their old positions. */
  override updateGroup(groupId: string, content?: ShopOfferGroupContent | null, force = false): void {
    if (content && !content.skipAnimation) {
      const at = (index: number) => this.#valid.find((card) => card.getContent()?.positionIndex === index);
      const [current, next] = [at(0), at(1)];
      if (current && next) current.playNextCardAnimation(next).catch(reportError);
    }
    super.updateGroup(groupId, content, force);
  }

  /** Starts all confetti effects that aren't playing already. */
  showConfetti(): void {
    for (const confetti of this._confettiSpines) {
      if (confetti.node.active) continue;
      showAndPlay(confetti, 'animation', () => {
        confetti.node.active = false;
      });
    }
  }

  hideArrows(): void {
    for (const { _arrow: targetNode } of this.#valid) {
      if (targetNode?.isValid) this.#animate(Animations.EndlessOfferCardDisappearFade, targetNode);
    }
  }

  async showArrows(): Promise<void> {
    await new DelayAnimation({ targetNode: this.node, duration: ARROWS_TIME }).run();
    const shown = this.#valid.filter((card) => card.node.active && card.hasArrow);
    await Promise.all(
      shown.map(({ _arrow: targetNode }) => new FadeInAnimation({ targetNode, duration: ARROWS_TIME }).run()),
    );
  }

  get #valid(): EndlessOfferShopCardComponent[] {
    return this.getOffers().filter(
      (card): card is EndlessOfferShopCardComponent =>
        card instanceof EndlessOfferShopCardComponent && card.isValid,
    );
  }

  /** Returns what is left of the chain, in its order. */
  get #cards(): EndlessOfferShopCardComponent[] {
    const placeOf = (card: EndlessOfferShopCardComponent): number =>
      card.getContent()?.positionIndex ?? Number.MAX_SAFE_INTEGER;
    return this.#valid.filter((card) => placeOf(card) >= 0).sort((a, b) => placeOf(a) - placeOf(b));
  }

  async #enter(): Promise<void> {
    const heads = [this._mainHeader, this._messageNode].map(async (targetNode, index) => {
      if (!targetNode?.isValid) return;
      Object.assign(targetNode, { opacity: 0, scale: 1 });
      if (index > 0) await new DelayAnimation({ targetNode, duration: MESSAGE_DELAY }).run();
      await this._animationManager.run(Animations.EndlessOfferHeaderEntrance, { targetNode });
    });
    await Promise.all(heads);
    const cards = this.#cards.slice(0, ENTERING_CARDS).map(async (card, index) => {
      await new DelayAnimation({ targetNode: card.node, duration: CARD_DELAY * index }).run();
      await card.playCardAnimation(card.getContent()?.positionIndex === 0);
    });
    await Promise.all(cards);
  }

  #animate(key: (typeof Animations)[keyof typeof Animations], targetNode: Node): void {
    this._animationManager.run(key, { targetNode }).catch(reportError);
  }
}
