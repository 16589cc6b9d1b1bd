import { MergeGameKey } from '#scripts/common/MergeGameKey';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { LegacyOfferGroupContentBuilder } from '../../windows/shop/content/LegacyOfferGroupContentBuilder';
import type { LegacyShopWindowContextBuilder } from '../../windows/shop/content/ShopContext';
import type { ShopOfferCardContent } from '../../windows/shop/content/ShopWindowContent';

export interface FlashSaleOffersOptions {
  mergeGameManager: Pick<MergeGameManager, 'getCurrentGameKey'>;
  /** The main board and the New Year board each have a flash sale. The game sets both builders. */
  defaultLegacyOfferGroupContentBuilder?: LegacyOfferGroupContentBuilder | null;
  newYearLegacyOfferGroupContentBuilder?: LegacyOfferGroupContentBuilder | null;
  contextBuilder: LegacyShopWindowContextBuilder;
}

/** Knows what the flash sale of the current board offers, and sells it. */
export class FlashSaleOffers {
  private readonly builder: LegacyOfferGroupContentBuilder | null;
  private offers: readonly ShopOfferCardContent[] = [];

  constructor(private readonly options: FlashSaleOffersOptions) {
    const isNewYear = options.mergeGameManager.getCurrentGameKey() === MergeGameKey.NewYear;
    const { defaultLegacyOfferGroupContentBuilder, newYearLegacyOfferGroupContentBuilder } = options;
    this.builder =
      (isNewYear ? newYearLegacyOfferGroupContentBuilder : defaultLegacyOfferGroupContentBuilder) ?? null;
  }

  refresh(): void {
    const { builder, options } = this;
    const group = builder?.build(builder.category, options.contextBuilder.build());
    this.offers = group?.layout.offers ?? [];
  }

  has(offerId: string): boolean {
    return this.offers.some((offer) => offer.offerId === offerId);
  }

  find(itemId: number): ShopOfferCardContent | undefined {
    return this.offers.find(
      ({ outOfStock, layout }) => !outOfStock && layout?.items[0]?.reward.mergeItemId === itemId,
    );
  }

  /** False when the shop refuses; it tells the player itself what he lacks. */
  purchase({ offerId }: ShopOfferCardContent, source: string): boolean {
    return this.options.contextBuilder.build().shopManager.purchase({ offerId, source });
  }
}
