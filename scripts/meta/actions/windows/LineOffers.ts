import { MergeGameKey } from '#scripts/common/MergeGameKey';
import type { LineOffer } from '../../windows/merge-item-line/MergeItemLineContent';

interface ShopContext {
  shopManager: { purchase(options: { offerId: string; source: string }): boolean } | null;
}

interface OfferGroupBuilder {
  readonly category: string;
  build(groupId: string, context: ShopContext): { layout: { offers: readonly LineOffer[] } } | null;
}

export interface LineOffersOptions {
  mergeGameManager: { getCurrentGameKey(): string };
  /** None while the shop sells nothing of the kind. */
  defaultLegacyOfferGroupContentBuilder?: OfferGroupBuilder | null;
  newYearLegacyOfferGroupContentBuilder?: OfferGroupBuilder | null;
  contextBuilder: { build(): ShopContext };
}

/** What the shop sells cheaply for the present board, as far as it stands in a line. */
export class LineOffers {
  private readonly builder: OfferGroupBuilder | null;
  private offers: readonly LineOffer[] = [];

  constructor(private readonly options: LineOffersOptions) {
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

  find(itemId: number): LineOffer | undefined {
    return this.offers.find(
      ({ outOfStock, layout }) => !outOfStock && layout.items[0]?.reward.mergeItemId === itemId,
    );
  }

  /** False when the shop refuses; it tells the player itself what he lacks. */
  purchase({ offerId }: LineOffer, source: string): boolean {
    return this.options.contextBuilder.build().shopManager?.purchase({ offerId, source }) ?? false;
  }
}
