import { globals } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { ShopPrice } from './ShopState';

/** What the phone's store sells, as the payment service lists it. */
export interface StoreProduct {
  price: number;
  formatedPrice: string;
  currency: string;
  /** The price without the current discount, as a text such as "$5" or as a number. */
  preDiscountPrice?: string | number;
  [field: string]: unknown;
}

const products = (): Readonly<Record<string, StoreProduct | undefined>> =>
  (globals['_products'] as Record<string, StoreProduct> | undefined) ?? {};

/** False until the store's products have been loaded, which may fail when the game starts. */
export const isStoreThere = (): boolean => globals['_products'] !== undefined;

export const hasProducts = (): boolean => Object.keys(products()).length > 0;

/** True until prices and earlier purchases are known; before that, nothing can be offered. */
export const isStoreLoading = (): boolean =>
  !hasProducts() || service('PaymentHelper').purchasesSyncInProcess;

export const productOf = (id: string): StoreProduct | undefined =>
  Object.hasOwn(products(), id) ? products()[id] : undefined;

/** Returns the product that is sold for the offer; undefined while the store doesn't have it. */
export function productIdOf(offerId: string, overrideProductId?: string): string | undefined {
  return [overrideProductId, offerId].find((id) => id !== undefined && productOf(id));
}

/** Without a product the offer has no price, and nobody can buy it. */
export function storePrice(offerId: string, overrideProductId?: string): ShopPrice {
  const id = productIdOf(offerId, overrideProductId);
  const product = id === undefined ? undefined : productOf(id);
  if (!product) return {};
  return { amount: product.price, currency: product.currency, price: product.formatedPrice };
}
