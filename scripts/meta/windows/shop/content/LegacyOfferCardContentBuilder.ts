import type { LabelText } from '#scripts/common/LocalisedLabel';
import { textKeys } from '#scripts/configs/textKeys';
import { mergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { productOf } from '#scripts/legacy/components/shop/products';
import { dealOf, type ShopOfferState, type ShopReward } from '#scripts/legacy/components/shop/ShopState';
import type { EventGame } from '../../../modules/events/EventGame';
import { buyButtonOf, priceTextOf } from './buyButtonOf';
import { ItemDropsContentBuilder } from './ItemDropsContentBuilder';
import type { ShopContext } from './ShopContext';
import type {
  ItemDropsContent,
  ShopBuyButtonContent,
  ShopCardItem,
  ShopOfferCardContent,
} from './ShopWindowContent';

export interface OfferCardOptions {
  /** Adds a button that shows what is in the last reward. */
  dropsButton?: boolean;
  /** By offer, the positions of the rewards that get such a button. */
  itemsDropsButton?: Readonly<Record<string, readonly number[]>>;
}

/** Describes one offer as a card shows it. */
export class LegacyOfferCardContentBuilder {
  protected readonly _options: OfferCardOptions;
  protected readonly _drops = new ItemDropsContentBuilder(mergeHelper);

  constructor(options: OfferCardOptions = {}) {
    this._options = options;
  }

  build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent {
    const state = context.shopState[category]?.offers?.[offerId] ?? { offer: {}, data: {} };
    const { eventGameManager } = context.shopManager;
    const event = (state.data.event && eventGameManager.getEventByName(state.data.event)) || null;
    return {
      offerId,
      title: this._resolveTitle(offerId, state, context),
      // Only the title may say how many are left.
      leftAmount: null,
      outOfStock: this._resolveOutOfStock(state, context),
      layout: this._resolveLayout(offerId, state, context, event),
      infoButton: this._resolveInfoButton(state, context),
      dropsButton: this._resolveDropsButton(state, context, event),
      buyButton: this._resolveBuyButton(offerId, category, state, context),
      price: this._resolvePrice(state, context),
      preDiscountPrice: this._resolvePreDiscountPrice(state, context, offerId),
      discount: this._resolveDiscount(state),
      deal: dealOf(state.offer),
    };
  }

  protected _resolveLayout(
    offerId: string,
    { offer }: ShopOfferState,
    context: ShopContext,
    event: EventGame | null,
  ): { items: ShopCardItem[] } {
    const withDrops = this._options.itemsDropsButton?.[offerId] ?? [];
    const items = [offer.give ?? []].flat().map((reward, index) => ({
      reward,
      ...(withDrops.includes(index) && { drops: this._drops.build(reward, event, context) }),
    }));
    return { items };
  }

  protected _resolveTitle(offerId: string, state: ShopOfferState, context: ShopContext): LabelText {
    const { offer, data } = state;
    const { give, title } = offer;
    if (Array.isArray(give)) return title || textKeys.offer(offerId);
    if (this._resolveOutOfStock(state, context)) return 'outOfStock';
    if (!isMergeItem(give, context)) return ['raw', give?.amount ?? ''];
    // Without a limit, it says that one is left.
    return ['left', data.maxPurchaseCount ? data.maxPurchaseCount - (data.purchasedCount ?? 0) : 1];
  }

  protected _resolveInfoButton({ offer }: ShopOfferState, context: ShopContext): boolean {
    return isMergeItem(offer.give, context);
  }

  protected _resolvePrice(state: ShopOfferState, context: ShopContext): string {
    return isRealMoneyOffer(state, context) ? priceTextOf(state.offer.take) : '';
  }

  protected _resolvePreDiscountPrice(state: ShopOfferState, context: ShopContext, offerId: string): string {
    return isRealMoneyOffer(state, context)
      ? String(this._getSerializedProduct(offerId)?.preDiscountPrice ?? '').trim()
      : '';
  }

  protected _resolveDiscount({ offer }: ShopOfferState): string | number | undefined {
    return offer.discount;
  }

  protected _resolveBuyButton(
    offerId: string,
    category: string,
    state: ShopOfferState,
    context: ShopContext,
  ): ShopBuyButtonContent {
    return buyButtonOf(offerId, category, state, context);
  }

  /** Returns what a generator makes, but not the cards in a pack. */
  protected _getItemDropsContent({ mergeItemId }: ShopReward): ItemDropsContent | undefined {
    return mergeItemId === undefined ? undefined : this._drops.getGenerated(mergeItemId);
  }

  protected _resolveDropsButton(
    { offer }: ShopOfferState,
    context: ShopContext,
    event: EventGame | null,
  ): ItemDropsContent | undefined {
    if (!this._options.dropsButton) return undefined;
    return this._drops.build([offer.give ?? []].flat().at(-1), event, context);
  }

  protected _getSerializedProduct(offerId: string) {
    return productOf(offerId);
  }

  /**
   * Whether the card says "Sold out". Resources paid for with ads count down to their return instead, and packs
   * disappear.
   */
  protected _resolveOutOfStock({ offer, data }: ShopOfferState, context: ShopContext): boolean {
    const { give, take } = offer;
    const { maxPurchaseCount, purchasedCount = 0 } = data;
    if (!maxPurchaseCount || purchasedCount < maxPurchaseCount || !give || Array.isArray(give)) return false;
    return isMergeItem(give, context) || take?.type !== context.config.general.resources.advertising;
  }
}

function isMergeItem(give: ShopOfferState['offer']['give'], { config }: ShopContext): boolean {
  return give !== undefined && !Array.isArray(give) && give.type === config.general.resources.mergeItem;
}

const isRealMoneyOffer = ({ offer }: ShopOfferState, { config }: ShopContext): boolean =>
  offer.take?.type === config.general.resources.realMoney;
