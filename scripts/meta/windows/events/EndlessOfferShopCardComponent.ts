import { Inject } from '@quorvane/corebits';
import {
  Button,
  color,
  component,
  globalEvents,
  type Label,
  LabelOutline,
  type Node,
  NodeEvent,
  reportError,
  type Skeleton,
  type Sprite,
  stopAllActions,
} from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { DelayAnimation } from '#scripts/animations/sequences';
import { FadeToAnimation, RelativeMoveAnimation } from '#scripts/animations/simpleMotions';
import { Animations } from '#scripts/configs/constants/Animations';
import type { languageTranslator } from '#scripts/legacy/components/language/languageTranslator';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { GrayscaleButtonComponent } from '../../components/GrayscaleButtonComponent';
import { setShown } from '../../components/helpers/setShown';
import { ShopOfferCardComponent } from '../shop/components/ShopOfferCardComponent';
import type { ShopOfferCardContent } from '../shop/content/ShopWindowContent';
import type { EndlessOfferShopWindowLayoutComponent } from './EndlessOfferShopWindowLayoutComponent';
import { showAndPlay } from './showAndPlay';

/** Colours of the letters on the button that can be pressed, and on all others. */
const BUTTON_TEXT_COLORS = {
  first: { fill: color('#ffffff'), edge: color('#007000') },
  other: { fill: color('#4d463f'), edge: color('#b7a898') },
};
const AMOUNT_TEXT_COLORS = { first: color('#7f4232'), other: color('#9e4aab') };
/** Font size of the amounts. The card scales its rewards, letters included, depending on their number. */
const amountSize = (count: number): number => (count <= 2 ? 33.6 : ({ 3: 42, 4: 36 }[count] ?? 42.35));

/** Seconds in which the cards move up. */
const SLIDE = 0.43;
/** Seconds from the purchase until the first reward flies, and from one reward to the next. */
const REWARDS_DELAY = 0.113;
const REWARD_DELAY = 0.033;

/** One offer of a chain. Once bought, it goes and makes room for the next. */
@component('EndlessOfferShopCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/EndlessOfferShopCardComponent',
})
export class EndlessOfferShopCardComponent extends ShopOfferCardComponent {
  /** The background while this is the first card. */
  _cardSpine: Skeleton | null = null;
  /** The background while it isn't. */
  _cardSprite: Sprite | null = null;
  _particlesButton: Skeleton | null = null;
  _lockSpine: Skeleton | null = null;
  _lockClickNode: Node | null = null;
  _arrow: Node | null = null;
  _greenCheckmark: Skeleton | null = null;
  _receivedLabel: Label | null = null;
  /** Whether the latest content has an arrow, even if the card hasn't moved yet to show it. */
  hasArrow = false;
  @Inject('AnimationManager') private readonly _animationManager!: AnimationManager;
  private _isFirstCard = false;

  override onLoad(): void {
    // The card is invisible until the window lets it come in.
    this.node.opacity = 0;
    setShown(false, this._receivedLabel?.node);
    this._lockClickNode?.on(NodeEvent.TOUCH_END, this.#refuse, this);
  }

  override setContent(content: ShopOfferCardContent): void {
    super.setContent(content);
    this.#update(content, true).catch(reportError);
  }

  override updateContent(content: ShopOfferCardContent, force = false): void {
    // Contents after the first wait until the cards have moved. If no card moves, only the label changes.
    if (!this.getContent()) super.updateContent(content, force);
    else if (!content.skipAnimation) this.#update(content, false).catch(reportError);
    const { label } = content.buyButton ?? {};
    if (label !== undefined) this.getBuyButton()?.setLabel(label);
  }

  /** Lets the card come in when the window opens. */
  async playCardAnimation(isFirst: boolean): Promise<void> {
    if (!this.isValid) return;
    this.#setLook(isFirst);
    Object.assign(this.node, { opacity: 0, scale: 0.98 });
    if (isFirst) this.#startBackground(this);
    await this.#animate(Animations.EndlessOfferCardEntrance, this.node);
  }

  /** Turns the next card into the first one and moves it up, as this card has been bought. */
  async playNextCardAnimation(next: EndlessOfferShopCardComponent | null): Promise<void> {
    if (!next?.isValid) return;
    const moves = [
      this.#animate(Animations.EndlessOfferNextCardMove, next.node),
      this.#animate(Animations.EndlessOfferNextCardScale, next.node),
    ];
    next.#setLook(true);
    this.#startBackground(next);
    next.scheduleOnce(() => showAndPlay(next._particlesButton, 'glow'), 0.333);
    next.scheduleOnce(
      () => showAndPlay(next._lockSpine, 'lockOpen', () => setShown(false, next._lockSpine?.node)),
      0.43,
    );
    await Promise.all(moves);
  }

  /** Does nothing: the rewards fly away upwards, and don't have to be taken out of the card. */
  override prepareRewardNodes(): void {}

  override async animatePurchase(): Promise<void> {
    const button = this.getBuyButton();
    // Today's buttons schedule nothing, but those of other prefabs may.
    button?.unscheduleAll();
    const rewards = this.#wait(REWARDS_DELAY).then(() => this.#flyRewards());
    // So far, only the first card can be bought.
    if (!this._isFirstCard) showAndPlay(this._lockSpine, 'lockClose');
    showAndPlay(this._particlesButton, 'button');
    if (button) await this.#animate(Animations.EndlessOfferPurchaseButton, button.node);
    this.#showReceived(button?.node).catch(reportError);
    await rewards;
    globalEvents.emit(ShopEvents.ANIMATION_END);
    showAndPlay(this._greenCheckmark, 'animation');
    await this.#wait(SLIDE);
    await this.#disappear();
    if (!this.isValid) return;
    this.node.active = false;
    this.#chain?.showArrows().catch(reportError);
  }

  get #chain(): EndlessOfferShopWindowLayoutComponent | null {
    for (let node = this.node.parent; node; node = node.parent) {
      const layout = node.getComponent<EndlessOfferShopWindowLayoutComponent>(
        'EndlessOfferShopWindowLayoutComponent',
      );
      if (layout) return layout;
    }
    return null;
  }

  /** The reward nodes in their order, without those that the offer doesn't need. */
  get #rewardNodes(): Node[] {
    const layout = this.getLayoutRoot()?.child('layout');
    const nodes: Node[] = [];
    for (let item = layout?.child('item-1'); item; item = layout?.child(`item-${nodes.length + 1}`))
      nodes.push(item);
    return nodes.filter(({ active }) => active);
  }

  #animate(
    key: (typeof Animations)[keyof typeof Animations],
    targetNode: Node,
    options = {},
  ): Promise<unknown> {
    return this._animationManager.run(key, { targetNode, ...options });
  }

  #wait(duration: number): Promise<void> {
    return new DelayAnimation({ targetNode: this.node, duration }).run();
  }

  #startBackground(card: EndlessOfferShopCardComponent): void {
    const spine = card._cardSpine;
    if (spine?.node.active) showAndPlay(spine, 'cardStart', () => spine.setAnimation(0, 'cardIdle', true));
  }

  async #update(content: ShopOfferCardContent, immediate: boolean): Promise<void> {
    const { positionIndex = 0, showCard, highlightCard, resetContent } = content;
    const duration = immediate ? 0 : SLIDE;
    this.hasArrow = content.showArrow === true;
    if (immediate && this._arrow) this._arrow.opacity = this.hasArrow ? 255 : 0;
    // In an endless chain, an offer that was bought comes back as the last one.
    if (resetContent) this.#restore();
    this.#setLook(positionIndex === 0);
    const slide = async (): Promise<void> => {
      const { node: targetNode } = this;
      if (!immediate) await new RelativeMoveAnimation({ targetNode, duration, x: -targetNode.width }).run();
      if (!this.isValid) return;
      targetNode.x = targetNode.width * (positionIndex - ((content.cardsOnScreen ?? 4) - 1) / 2);
      // The colours of the letters only go with the default button.
      const buyButton = content.buyButton && { ...content.buyButton, style: 'default' as const };
      super.updateContent({ ...content, buyButton }, resetContent);
      this.#colourLetters(positionIndex === 0);
    };
    const fade = async (): Promise<void> => {
      const opacity = showCard ? 255 : 0;
      if (immediate) this.node.opacity = opacity;
      else await new FadeToAnimation({ targetNode: this.node, duration, fadeTo: opacity }).run();
      if (this.isValid) this.#enableButton(highlightCard === true);
    };
    await Promise.all([slide(), fade()]);
  }

  #restore(): void {
    this.node.active = true;
    for (const back of [this._cardSpine?.node, this._cardSprite?.node]) {
      if (!back) continue;
      // The node may still be fading out.
      stopAllActions(back);
      Object.assign(back, { scale: 1, opacity: 255 });
    }
    const button = this.getBuyButton()?.node;
    if (button) Object.assign(button, { scale: 1, active: true });
    setShown(false, this._receivedLabel?.node, this._greenCheckmark?.node);
    this._lockSpine?.clearTracks();
    this._lockSpine?.setToSetupPose();
    setShown(true, this._lockSpine?.node);
  }

  #enableButton(isOn: boolean): void {
    const button = this.getBuyButton();
    const engineButton = button?.getComponent(Button);
    if (engineButton) engineButton.enabled = isOn;
    const gray = button?.getComponent(GrayscaleButtonComponent);
    if (gray) gray.grayscale = !isOn;
    // A prefab may have this node, to fill the space in a button that can't be pressed.
    setShown(!isOn, button?.node.find('content/empty-space'));
  }

  /** Gives the card the look of the first card, or that of all others. */
  #setLook(isFirst: boolean): void {
    this._isFirstCard = isFirst;
    const [spine, sprite] = [this._cardSpine?.node, this._cardSprite?.node];
    if (spine && sprite) this.#changeBackground(spine, sprite, isFirst);
    setShown(!isFirst, this._lockClickNode);
    this.#colourLetters(isFirst);
  }

  #changeBackground(spine: Node, sprite: Node, isFirst: boolean): void {
    if (!isFirst) {
      setShown(false, spine);
      setShown(true, sprite);
      return;
    }
    if (spine.active) return;
    const hide = (): void => {
      if (sprite.isValid) Object.assign(sprite, { active: false, opacity: 255 });
    };
    if (sprite.active && sprite.opacity > 0) {
      new FadeToAnimation({ targetNode: sprite, duration: 0.1, fadeTo: 0 }).run().then(hide, reportError);
    } else hide();
    Object.assign(spine, { active: true, opacity: 0 });
    new FadeToAnimation({ targetNode: spine, duration: 0.1, fadeTo: 255 }).run().catch(reportError);
  }

  #colourLetters(isFirst: boolean): void {
    const look = isFirst ? 'first' : 'other';
    const label = this.getBuyButton()?._label;
    if (label) {
      label.node.color = BUTTON_TEXT_COLORS[look].fill;
      const outline = label.getComponent(LabelOutline);
      if (outline) Object.assign(outline, { color: BUTTON_TEXT_COLORS[look].edge, width: 3 });
    }
    const rewards = this.#rewardNodes;
    for (const reward of rewards) {
      const amount = reward
        .find('default/amount-label')
        ?.getComponent<languageTranslator>('languageTranslator');
      if (!amount) continue;
      amount.node.color = AMOUNT_TEXT_COLORS[look];
      // Whenever it is shown again, its letters get their default size.
      amount.defaultFontSize = amountSize(rewards.length);
      amount.setFontSize(amount.defaultFontSize);
    }
  }

  /** Shakes the padlock. */
  #refuse(): void {
    if (!this._isFirstCard) showAndPlay(this._lockSpine, 'lockClose');
  }

  async #showReceived(button?: Node): Promise<void> {
    const label = this._receivedLabel?.node;
    setShown(false, button);
    if (!label) return;
    label.active = true;
    await this.#animate(Animations.EndlessOfferReceivedLabel, label);
  }

  async #flyRewards(): Promise<void> {
    const flights = this.#rewardNodes.map(async (reward, index) => {
      const wait = (duration: number) => new DelayAnimation({ targetNode: reward, duration }).run();
      await wait(REWARD_DELAY * index);
      this.#chain?.showConfetti();
      await this.#animate(Animations.EndlessOfferRewardScale, reward);
      await wait(0.2);
      await this.#animate(Animations.EndlessOfferRewardMovement, reward);
    });
    await Promise.all(flights);
  }

  async #disappear(): Promise<void> {
    const target = (this._isFirstCard && this._cardSpine?.node) || this._cardSprite?.node;
    if (!target?.isValid) return;
    const initialScale = target.scale;
    this.#animate(Animations.EndlessOfferCardDisappearScale, target, { initialScale }).catch(reportError);
    this.#animate(Animations.EndlessOfferCardDisappearFade, target).catch(reportError);
    this.#chain?.hideArrows();
    await this.#wait(0.23);
  }
}
