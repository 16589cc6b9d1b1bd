import { createHash } from 'node:crypto';
import { config } from '#scripts/configs/config';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import type { Database } from './Database';
import { Refusal } from './Refusal';

interface Payment {
  paymentId: string;
  userId: string;
  productId: string;
  amount: number;
  currency: string;
}

export interface Purchase {
  userId: string;
  productId: string;
  transactionId: string;
}

interface Product {
  id: string;
  name: string;
  description: string;
  price: number;
  currency: string;
}

/** Stores that sell the game. If any name were accepted, a used transaction would pay again under another. */
const STORES: readonly string[] = [APP_DISTRIBUTION_PLATFORM.GooglePlay];

/** What the shop sells for real money. */
export function products(): Record<string, Product> {
  const offers = Object.values(config.general.shop).flatMap((category) => Object.entries(category.offers));
  const sold = offers.flatMap(([offerId, { take, overrideProductId: id = offerId }]) => {
    const price = [take].flat().find((one) => 'price' in one);
    return price ? [[id, { id, name: id, description: '', ...price }] as const] : [];
  });
  return Object.fromEntries(sold);
}

/**
 * Confirms purchases. No store is asked, so every purchase of a known product counts as paid. To ask one, do so first
 * in `confirm`, and compare its answer with the product and the player: a stranger may send the transaction. Throw a
 * `Refusal` only if it wasn't paid. After any other error the player hears that his purchase is safe.
 */
export class Payments {
  constructor(private readonly database: Database) {}

  /** One transaction is one payment, however often the game asks. */
  async confirm(type: string, { userId, productId, transactionId }: Purchase): Promise<Payment> {
    if (!STORES.includes(type)) throw new Refusal(0, 'Unknown store');
    const product = Object.values(products()).find(({ id }) => id === productId);
    if (!product) throw new Refusal(0, 'Unknown product');
    const transaction = digest(`${type}:${transactionId}`);
    await this.database.query(
      `INSERT INTO payments (transaction, player, product, amount, currency) VALUES ($1, $2, $3, $4, $5)
       -- The player may have deleted the game that paid. The store sells the product again only once this arrives.
       ON CONFLICT (transaction) DO UPDATE SET player = excluded.player
         WHERE NOT EXISTS (SELECT FROM players WHERE id = payments.player)`,
      [transaction, userId, productId, product.price, product.currency],
    );
    // Nothing here changes `state`. Any other value, set by hand, stops the purchase from being handed over.
    const [payment] = await this.database.query<Payment>(
      `SELECT transaction AS "paymentId", $2 AS "userId", product AS "productId", amount, currency
       FROM payments WHERE transaction = $1 AND product = $3 AND state = 'paid'
         -- Another device may have merged the record into this one while the purchase was confirmed.
         AND (player = $2 OR player IN (SELECT id FROM players WHERE merged_into = $2))`,
      [transaction, userId, productId],
    );
    if (!payment)
      throw new Refusal(0, 'This transaction belongs to another purchase, or was stopped by hand');
    return payment;
  }
}

const digest = (text: string): string => createHash('sha256').update(text).digest('hex').slice(0, 32);
