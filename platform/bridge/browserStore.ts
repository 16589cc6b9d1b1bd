import type { NativeBridge, StorePurchase } from '@quorvane/hostlink';
import { requester } from '#scripts/backend/requester';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { secretId } from '#scripts/legacy/components/services/ids';
import { format } from '#scripts/utils/helpers';
import { openCard } from './card';
import { recall, remember } from './memory';

interface Price {
  price: number;
  currency: string;
}

const PURCHASES = 'purchases';
/** Milliseconds after which prices are formatted even if the browser is busy. */
const IDLE_TIMEOUT = 2000;

const storedPurchases = (): StorePurchase[] => recall(PURCHASES, () => []);
const findPurchase = (id: string): StorePurchase | undefined =>
  storedPurchases().find(({ productId }) => productId === id);

let prices: Record<string, Price> = {};

/** Sells what the backend lists, and takes no money. What is bought stays until the game consumes it. */
export const browserStore: NativeBridge['InAppPurchase'] = {
  async init() {},

  async getProducts(ids) {
    prices = await loadPrices();
    await untilIdle();
    return ids.flatMap((productId) => {
      const product = prices[productId];
      if (!product) return [];
      const { currency: currencyCode, price } = product;
      const priceMicros = Math.round(price * 1_000_000);
      return [{ productId, currencyCode, price: priceText(product), priceMicros }];
    });
  },

  getPurchases: async () => storedPurchases(),

  async purchase(productId) {
    const product = prices[productId];
    if (!product) throw new Error(`Unknown product "${productId}"`);
    if (findPurchase(productId)) throw new Error(`"${productId}" is already bought`);
    const isBought = await openCard({
      title: format(languageHelper.get('browserPurchaseTitle'), priceText(product)),
      text: languageHelper.get('browserPurchaseText'),
      yes: languageHelper.get('buy'),
      no: languageHelper.get('notNow'),
    }).answer;
    if (!isBought) throw new Error('The purchase was cancelled');
    const purchase = { productId, transactionId: secretId(), purchaseTime: Date.now() };
    remember(PURCHASES, [...storedPurchases(), purchase]);
    return purchase;
  },

  async consume(productId) {
    const purchase = findPurchase(productId);
    if (!purchase) throw new Error(`"${productId}" is not bought`);
    remember(
      PURCHASES,
      storedPurchases().filter(({ transactionId }) => transactionId !== purchase.transactionId),
    );
    return purchase;
  },
};

function loadPrices(): Promise<Record<string, Price>> {
  return new Promise((resolve, reject) => {
    requester.get<Record<string, Price>>('/products?format=json&currency=USD', (list, failure) =>
      failure ? reject(failure) : resolve(list ?? {}),
    );
  });
}

/** Formatting the first price takes long, and nobody needs it while the game starts. */
function untilIdle(): Promise<unknown> {
  return new Promise((resolve) => {
    // Not every browser has this function.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve, { timeout: IDLE_TIMEOUT });
    else setTimeout(resolve);
  });
}

/** Keyed by currency. Making a format takes longer than writing a hundred prices with it. */
const formats = new Map<string, Intl.NumberFormat>();

function priceText({ price, currency }: Price): string {
  // "latn" stands for the digits 0 to 9: the game's font lacks those of other scripts.
  const format =
    formats.get(currency) ??
    new Intl.NumberFormat(undefined, { style: 'currency', currency, numberingSystem: 'latn' });
  formats.set(currency, format);
  return format.format(price);
}
