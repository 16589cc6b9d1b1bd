import { createHash, randomUUID } from 'node:crypto';
import { config } from '#scripts/configs/config';
import type { Json } from './checks';
import { RecordFiles } from './RecordFiles';
import { Refusal } from './Refusal';

interface Payment {
  paymentId: string;
  userId: string;
  productId: string;
  amount: number;
  currency: string;
}

interface Product {
  id: string;
  name: string;
  description: string;
  price: number;
  currency: string;
}

/** What the shop sells for real money. */
export function products(): Record<string, Product> {
  const offers = Object.values(config.general.shop).flatMap((category) => Object.entries(category.offers));
  const sold = offers.flatMap(([offerId, { take, overrideProductId: id = offerId }]) => {
    const prices = [take].flat().filter((one) => 'price' in one);
    return prices.slice(0, 1).map((price) => [id, { id, name: id, description: '', ...price }] as const);
  });
  return Object.fromEntries(sold);
}

/** Purchases that were confirmed. There is no store to ask here, so every purchase of a known product is paid. */
export class Payments {
  private readonly files: RecordFiles<Payment>;

  constructor(folder: string) {
    this.files = new RecordFiles(folder);
  }

  /** One transaction is one payment, however often the game asks. */
  confirm(type: string, userId: string, { productId, transactionId }: Json): Payment {
    const product = Object.values(products()).find(({ id }) => id === productId);
    if (!product) throw new Refusal(0, 'There is no such product');
    const paymentId = transactionId ? digest(`${type}:${transactionId}`) : randomUUID();
    const known = this.files.get(paymentId);
    if (known && (known.userId !== userId || known.productId !== product.id)) {
      throw new Refusal(0, 'This transaction was another purchase');
    }
    const payment = known ?? {
      paymentId,
      userId,
      productId: product.id,
      amount: product.price,
      currency: product.currency,
    };
    if (!known) this.files.set(paymentId, payment);
    return payment;
  }
}

const digest = (text: string): string => createHash('sha256').update(text).digest('hex').slice(0, 32);
