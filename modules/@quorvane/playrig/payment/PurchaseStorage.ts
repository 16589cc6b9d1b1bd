import type { DataStorage } from '../data-storage';

/** A purchase that the player has paid for but not received yet. */
export interface PendingPurchase {
  productId: string;
  /** Unique in the list. */
  transactionId: string;
  currency: string;
  /** The price paid. */
  amount: number;
  payload: unknown;
  [extra: string]: unknown;
}

const FIELDS = ['productId', 'transactionId', 'currency', 'amount', 'payload'] as const;

/** The last write to each storage. Every change waits for it, even one by another `PurchaseStorage`. */
const lastWrites = new WeakMap<DataStorage, Promise<void>>();

/**
 * Keeps pending purchases until each is delivered. They are paid for, so no write may lose one silently. Not
 * used yet: today's stores keep such purchases themselves.
 */
export class PurchaseStorage {
  private readonly storage: DataStorage;
  private readonly key: string;

  constructor({ storage, key = 'purchases' }: { storage: DataStorage; key?: string }) {
    this.storage = storage;
    this.key = key;
  }

  /** Never fails: what can't be read counts as no purchases for now. */
  async getPurchases(): Promise<PendingPurchase[]> {
    try {
      return await this.read();
    } catch {
      return [];
    }
  }

  /** A transaction that is already there stays as it is. */
  addPurchase(purchase: PendingPurchase): Promise<void> {
    return this.change((purchases) => {
      const missing = FIELDS.filter((field) => !(field in purchase));
      if (missing.length) throw new Error(`Purchase without ${missing.join(', ')} can't be stored`);
      if (purchases.some((known) => known.transactionId === purchase.transactionId)) return null;
      return [...purchases, undefinedToNull(purchase)];
    });
  }

  removePurchase(transactionId: string): Promise<void> {
    return this.change((purchases) => purchases.filter((known) => known.transactionId !== transactionId));
  }

  /** Makes changes one after another. Writes nothing after a failed read, or the list would be lost. */
  private change(edit: (purchases: PendingPurchase[]) => PendingPurchase[] | null): Promise<void> {
    const before = lastWrites.get(this.storage) ?? Promise.resolve();
    const change = before.then(async () => {
      const purchases = edit(await this.read());
      if (purchases) await this.storage.setItem(this.key, purchases);
    });
    lastWrites.set(
      this.storage,
      change.catch(() => {}),
    );
    return change;
  }

  private async read(): Promise<PendingPurchase[]> {
    const stored = await this.storage.getItem(this.key);
    return Array.isArray(stored) ? stored.filter(isPurchase) : [];
  }
}

function isPurchase(entry: unknown): entry is PendingPurchase {
  return typeof entry === 'object' && entry !== null && FIELDS.every((field) => field in entry);
}

/** JSON omits undefined fields, and the entry would then not count as a purchase when it is read again. */
function undefinedToNull(purchase: PendingPurchase): PendingPurchase {
  const whole = { ...purchase };
  for (const field of FIELDS) if (whole[field] === undefined) Object.assign(whole, { [field]: null });
  return whole;
}
