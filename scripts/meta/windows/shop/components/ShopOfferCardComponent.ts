import { Inject } from '@quorvane/corebits';
import {
  type ControlComponent,
  type ControlOptions,
  type LayoutOptions,
  WindowLayoutComponent,
} from '@quorvane/playrig';
import { color, component, type Node, reportError } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LabelText, LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { RewardMergeGameKeyResolver } from '#scripts/common/rewards/rewardTargets';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { CountdownTimerComponent } from '../../../components/CountdownTimerComponent';
import type { HoldersMapComponent } from '../../../components/HoldersMapComponent';
import { NodeAnalyticsComponent } from '../../../components/NodeAnalyticsComponent';
import type { TargetComponent } from '../../../components/TargetComponent';
import type { ShopOfferCardContent } from '../content/ShopWindowContent';
import { fade, PurchaseFlight } from './PurchaseFlight';
import { ShopButtonControlComponent } from './ShopButtonControlComponent';
import type {
  ShopCardItems,
  ShopOfferCardLayoutComponent,
  ShopOfferCardLayoutOptions,
} from './ShopOfferCardLayoutComponent';
import { showBuyButton } from './showBuyButton';

export interface ShopOfferCardOptions extends LayoutOptions {
  /** Decorations, keyed by their place in `_staticItemHolders`. A text is the address of a prefab. */
  staticItems?: Readonly<Record<string, string | LayoutOptions>>;
  buyButton?: ControlOptions;
  /** A fixed text for the button. */
  buyButtonLabel?: LabelText;
  /** Maps the styles of `ShopBuyButtonContent` to those of the button's prefab. */
  buyButtonStyles?: Readonly<Record<string, string>>;
  /** A text with a placeholder for the price. */
  buyButtonPriceLabel?: TextKey;
  /** Shows `price` instead of the label in the content. */
  buyButtonLabelAsPrice?: boolean;
  infoButton?: ControlOptions;
  /** Shows what the last reward can contain. */
  dropsButton?: LayoutOptions;
  /** "#rrggbb" */
  titleColor?: string;
  hideTitle?: boolean;
  layout?: ShopOfferCardLayoutOptions;
  /** Draws the rewards that fly away after a purchase. Without it, those in `layout` fly. */
  animatedLayout?: ShopOfferCardLayoutOptions;
}

const SOLD_OUT_OPACITY = 130;
/** Seconds for which a new price can't be paid: the finger may be on its way to the one before. */
const NEW_PRICE_REST = 1;

/** One offer: what is in it, what it costs, and the button that buys it. */
@component('ShopOfferCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/ShopOfferCardComponent',
})
export class ShopOfferCardComponent extends WindowLayoutComponent {
  static readonly EVENT_BUY_BUTTON_CLICK = Symbol('ShopOfferCardComponent.EVENT_BUY_BUTTON_CLICK');
  /** The button has counted down to the time when the offer comes back. */
  static readonly EVENT_BUY_BUTTON_TIMES_UP = Symbol('ShopOfferCardComponent.EVENT_BUY_BUTTON_TIMES_UP');
  static readonly EVENT_INFO_BUTTON_CLICK = Symbol('ShopOfferCardComponent.EVENT_INFO_BUTTON_CLICK');

  _staticItemHolders: HoldersMapComponent | null = null;
  _priceLabels: LocalisedLabel[] = [];
  _titleLabel: LocalisedLabel | null = null;
  _layoutRoot: Node | null = null;
  _animatedLayoutRoot: Node | null = null;
  _leftAmountLabel: LocalisedLabel | null = null;
  _outOfStockIcon: Node | null = null;
  _infoButtonRoot: Node | null = null;
  _dropsButtonRoot: Node | null = null;
  _buyButtonRoot: Node | null = null;
  _targetComponent: TargetComponent | null = null;
  _discountLabel: LocalisedLabel | null = null;
  @Inject('MergeGameKeyResolver') private readonly _mergeGameKeyResolver!: RewardMergeGameKeyResolver;
  @Inject('MergeGameManager') private readonly _mergeGameManager!: MergeGameManager;
  #buyButton: ShopButtonControlComponent | null = null;
  #infoButton: ControlComponent | null = null;
  #items: ShopOfferCardLayoutComponent | null = null;
  #flight: PurchaseFlight | null = null;
  /** The rewards have flown away after a purchase, so the next update has to draw them again. */
  #isEmptied = false;
  #content: ShopOfferCardContent | null = null;
  #isResting = false;

  override start(): void {
    this.#buyButton?.updateLayout();
  }

  override initialize(options: ShopOfferCardOptions = {}): void {
    super.initialize(options);
    const { staticItems, buyButton, buyButtonLabel, infoButton, hideTitle, titleColor } = this._cardOptions;
    const { EVENT_BUY_BUTTON_CLICK, EVENT_BUY_BUTTON_TIMES_UP, EVENT_INFO_BUTTON_CLICK } =
      ShopOfferCardComponent;
    if (staticItems) this._staticItemHolders?.instantiateItems(staticItems, this.window);
    if (this._buyButtonRoot && buyButton) {
      const button = this._instantiateControl(this._buyButtonRoot, buyButton) as ShopButtonControlComponent;
      if (buyButtonLabel) button.setLabel(buyButtonLabel);
      button.events.on(ShopButtonControlComponent.EVENT_CLICK, () => this.#tell(EVENT_BUY_BUTTON_CLICK));
      const timer = button.getTimer();
      timer?.events.on(CountdownTimerComponent.EVENT_TIMES_UP, () => this.#tell(EVENT_BUY_BUTTON_TIMES_UP));
      this.#buyButton = button;
    }
    if (this._infoButtonRoot && infoButton) {
      this.#infoButton = this._instantiateControl(this._infoButtonRoot, infoButton);
      this.#infoButton.events.on('click', () => this.#tell(EVENT_INFO_BUTTON_CLICK));
    }
    const title = this._titleLabel?.node;
    if (!title) return;
    title.active = !hideTitle;
    if (titleColor) title.color = color(titleColor);
  }

  override setContent(content: ShopOfferCardContent): void {
    const button = this.#buyButton;
    if (button) {
      this._targetComponent?.addHolder(`shopCard.${content.offerId}.buyButton`, button.node);
      button.getComponent(NodeAnalyticsComponent)?.setInfo(content.offerId);
    }
    this.updateContent(content, true);
  }

  /** `force` also draws the goods again. */
  updateContent(content: ShopOfferCardContent, force = false): void {
    if (force || this.#isEmptied) this.#drawItems(content);
    const { title, leftAmount, outOfStock, price, discount } = content;
    if (this.#content && this.#content.deal !== content.deal) this.#rest();
    this.#showButton(content);
    if (title !== undefined) this._titleLabel?.setStringFromConfig(title);
    if (leftAmount !== undefined && this._leftAmountLabel) {
      this._leftAmountLabel.node.active = Boolean(leftAmount);
      if (leftAmount) this._leftAmountLabel.setStringFromConfig(leftAmount);
    }
    if (outOfStock !== undefined) this.#showStock(!outOfStock);
    if (price !== undefined) for (const label of this._priceLabels) label.setFormatData([price]);
    if (discount !== undefined) this._discountLabel?.setFormatData([discount]);
    this.#content = content;
  }

  getLayoutRoot(): Node | null {
    return this._layoutRoot;
  }

  /** Returns the content itself, not a copy: `DefaultShopOfferBuyButtonHandler` sets its `buying`. */
  getContent(): ShopOfferCardContent | null {
    return this.#content;
  }

  getBuyButton(): ShopButtonControlComponent | null {
    return this.#buyButton;
  }

  /** Takes the rewards out of the card, so that they outlive it. */
  prepareRewardNodes(rewards?: ShopReward | readonly ShopReward[] | null): void {
    if (!this.isValid) return;
    const [layout, options] = this.#chooseFlying(rewards);
    if (!layout) return;
    const board = this._mergeGameManager.getCurrentGameKey();
    this.#flight = new PurchaseFlight({
      rewards: layout.getAnimatedRewards(),
      fading: layout.getNonAnimatedRewards(),
      options,
      isForOtherBoard: (reward) => this._mergeGameKeyResolver.resolve(reward) !== board,
    });
  }

  /** Completes when all rewards have arrived. `shownItems` are the counters that are visible anyway. */
  async animatePurchase(
    shownItems: readonly string[] = [],
    isClosing = false,
    target?: Node | null,
  ): Promise<void> {
    const flight = this.#flight;
    this.#flight = null;
    if (!flight) return;
    if (!isClosing) fade(this._dropsButtonRoot).catch(reportError);
    await flight.run(shownItems, isClosing, target);
    this.#isEmptied = true;
  }

  protected get _cardOptions(): ShopOfferCardOptions {
    return this.getOptions() as ShopOfferCardOptions;
  }

  #tell(event: symbol): Promise<void> {
    return this.emitWindowEvent(this, event);
  }

  #drawItems({ layout: items, dropsButton: drops, infoButton }: ShopOfferCardContent): void {
    this.#isEmptied = false;
    const { layout, dropsButton } = this._cardOptions;
    if (items && this._layoutRoot && layout && !layout.hidden) {
      this._clearRoot(this._layoutRoot);
      this.#items = this._instantiateLayout(this._layoutRoot, layout, items);
    }
    if (drops && this._dropsButtonRoot && dropsButton) {
      this._clearRoot(this._dropsButtonRoot);
      this._dropsButtonRoot.opacity = 255;
      this._instantiateLayout(this._dropsButtonRoot, dropsButton, drops);
    }
    if (infoButton !== undefined) this.#infoButton?.setActive(infoButton);
  }

  #showButton(content: ShopOfferCardContent): void {
    const [{ buyButton }, button] = [content, this.#buyButton];
    if (!buyButton || !button) return;
    showBuyButton(button, { ...content, buyButton }, this._cardOptions, this.#content);
    if (this.#isResting) button.setInteractable(false);
  }

  #rest(): void {
    this.#isResting = true;
    this.unschedule(this.#endRest);
    this.scheduleOnce(this.#endRest, NEW_PRICE_REST);
  }

  readonly #endRest = (): void => {
    this.#isResting = false;
    if (this.#content) this.#showButton(this.#content);
  };

  #showStock(isThere: boolean): void {
    if (this._buyButtonRoot) this._buyButtonRoot.active = isThere;
    if (this._outOfStockIcon) this._outOfStockIcon.active = !isThere;
    if (this._layoutRoot) this._layoutRoot.opacity = isThere ? 255 : SOLD_OUT_OPACITY;
  }

  /**
   * Returns the layout whose rewards fly, with its options. `rewards` are what was bought. They are
   * ignored if the icons that the card shows fly.
   */
  #chooseFlying(
    rewards?: ShopReward | readonly ShopReward[] | null,
  ): [ShopOfferCardLayoutComponent | null, ShopOfferCardLayoutOptions] {
    const { layout: shown } = this.#content ?? {};
    const ownItems = rewards && {
      items: [rewards].flat().map((reward) => ({ reward: reward as ShopReward })),
    };
    const items: ShopCardItems | undefined = shown && (ownItems || shown);
    const { animatedLayout, layout = {} } = this._cardOptions;
    if (this._animatedLayoutRoot && animatedLayout && items) {
      return [this._instantiateLayout(this._animatedLayoutRoot, animatedLayout, items), animatedLayout];
    }
    if (this.#items?.isValid) return [this.#items, layout];
    if (!this._layoutRoot || !layout.prefab || !items) return [null, layout];
    return [this._instantiateLayout(this._layoutRoot, layout, items), layout];
  }
}
