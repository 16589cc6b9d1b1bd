import type { ShopSales } from '#scripts/legacy/components/shop/ShopSales';
import { type DateTimerResolver, DefaultDateTimerResolver, refreshDateOf } from './dateTimers';
import { LegacyShopOfferAvailabilityCondition } from './LegacyShopOfferAvailabilityCondition';
import type { OffersOrderResolver } from './offersOrder';
import type { ShopContext } from './ShopContext';
import type {
  ShopOfferCardContent,
  ShopOfferGroupContent,
  ShopOfferGroupHeaderContent,
} from './ShopWindowContent';

export interface OfferCardBuilder {
  build(offerId: string, category: string, context: ShopContext): ShopOfferCardContent;
}

/** The names of the shop's methods that tell whether something may be sold now. */
type SaleTest = {
  [Name in keyof ShopSales]: ShopSales[Name] extends (event?: string) => boolean ? Name : never;
}[keyof ShopSales];

export interface OfferGroupOptions {
  /** The category in the shop's table. */
  category: string;
  offerCardBuilder: OfferCardBuilder;
  offerAvailabilityCondition?: Pick<LegacyShopOfferAvailabilityCondition, 'isAvailable'>;
  dateTimerResolver?: DateTimerResolver;
  /** By offer: while it holds, the offer is hidden. */
  hiddenConditions?: Readonly<Record<string, { check(): boolean }>>;
  offersOrderResolver?: OffersOrderResolver;
  /** The shop's own test of whether the category may be sold now. */
  shopManagerAvailabilityMethod?: SaleTest;
  /** The group is drawn once and not updated. */
  containsLegacyCards?: boolean;
  /** The event during which the offers are sold. */
  event?: string;
  /** By offer. */
  offerCardBuilderOverrides?: Readonly<Record<string, OfferCardBuilder>>;
  /** Cards besides the offers: "append" puts one after them, anything else before them. */
  extraCards?: readonly { offerId: string; builder: OfferCardBuilder; position?: string }[];
}

/** Shows the offers of a category that are for sale now. */
export class LegacyOfferGroupContentBuilder<Options extends OfferGroupOptions = OfferGroupOptions> {
  protected readonly _options: Options;

  constructor(options: Options) {
    this._options = options;
  }

  static getRefreshDate(category: string, context: ShopContext): Date | null {
    return refreshDateOf(category, context);
  }

  get category(): string {
    return this._options.category;
  }

  build(groupId: string, context: ShopContext): ShopOfferGroupContent | null {
    if (!this._categoryIsAvailable(context)) return null;
    const { category, extraCards = [], containsLegacyCards = false } = this._options;
    const order = this._getOffersOrder(groupId, context);
    const offers = order
      .filter((id) => this._offerIsAvailable(id, context))
      .map((id) => this._getOfferCardBuilder(id).build(id, category, context));
    for (const { offerId, builder, position } of extraCards) {
      const card = builder.build(offerId, category, context);
      if (position === 'append') offers.push(card);
      else offers.unshift(card);
    }
    if (offers.length === 0) return null;
    const { realMoney, advertising } = context.config.general.resources;
    const isPaidWith = (resource: number): boolean =>
      order.some((id) => context.shopState[category]?.offers?.[id]?.offer.take?.type === resource);
    return {
      header: this._getHeaderContent(groupId, context),
      layout: { offers },
      isInAppGroup: isPaidWith(realMoney),
      isAdvertisingGroup: isPaidWith(advertising),
      containsLegacyCards,
    };
  }

  protected _getOffersOrder(groupId: string, context: ShopContext): readonly string[] {
    const { category, offersOrderResolver } = this._options;
    return (
      offersOrderResolver?.resolve(groupId, context) ??
      Object.keys(context.shopConfig[category]?.offers ?? {})
    );
  }

  protected _categoryIsAvailable({ shopState, shopConfig, shopManager, userStorage }: ShopContext): boolean {
    const { category, shopManagerAvailabilityMethod: test, event } = this._options;
    if (Object.keys(shopState[category]?.offers ?? {}).length === 0) return false;
    const board = userStorage.getCurrentMergeGameKey();
    const boards = shopConfig[category]?.mergeGames;
    if (boards && !boards.some((key) => key === board)) return false;
    return !test || shopManager[test](event);
  }

  protected _getOfferCardBuilder(offerId: string): OfferCardBuilder {
    return this._options.offerCardBuilderOverrides?.[offerId] ?? this._options.offerCardBuilder;
  }

  protected _offerIsAvailable(offerId: string, context: ShopContext): boolean {
    const { offerAvailabilityCondition = new LegacyShopOfferAvailabilityCondition(), hiddenConditions } =
      this._options;
    return offerAvailabilityCondition.isAvailable(offerId, context) && !hiddenConditions?.[offerId]?.check();
  }

  protected _getHeaderContent(groupId: string, context: ShopContext): ShopOfferGroupHeaderContent {
    const { category, dateTimerResolver = new DefaultDateTimerResolver() } = this._options;
    const { shopManager, shopConfig } = context;
    return {
      groupId,
      timerDate: dateTimerResolver.resolve(groupId, context),
      offersAvailableCount: shopManager.getAvailableCategoryOffersCount(category),
      offersMaxCount: shopManager.getCategoryOffers(category).length,
      ...(shopConfig[category]?.refreshPrice && {
        refreshPrice: shopManager.getCategoryRefreshPrice(category),
      }),
    };
  }
}

declare module '#scripts/common/services' {
  interface Services {
    /** The sale of merge items for the main board, and the one for the New Year board. */
    FlashSaleOfferGroupContentBuilder: LegacyOfferGroupContentBuilder | null;
    NewYearFlashSaleOfferGroupContentBuilder: LegacyOfferGroupContentBuilder | null;
  }
}
