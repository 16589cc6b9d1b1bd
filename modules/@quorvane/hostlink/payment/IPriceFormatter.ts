export const PriceType = { Current: 'current', PreDiscount: 'preDiscount' } as const;
export type PriceType = (typeof PriceType)[keyof typeof PriceType];

export interface IPriceFormatter {
  /** Null leaves the text to the product. */
  getPrice(price: { priceType: PriceType; currency: string; amount: number }): string | null;
}
