import type { NativeBridge, StorePurchase } from '@quorvane/hostlink';
import type { Backing } from '@quorvane/stage';
import { products } from '#platform/backend/Payments';
import type { StoredUserRecord } from '#scripts/user/UserRecord';

/** A `silent` backend never answers. An `unheard` one does what it is asked to, but its answers are lost. */
export const CONNECTION_STATES = ['fair', 'offline', 'silent', 'unheard'] as const;
export type ConnectionState = (typeof CONNECTION_STATES)[number];

/** All that is stored on the phone, at the backend and in the store at one moment. */
export interface WorldState {
  /** Texts on the phone. */
  phone: ReadonlyMap<string, string>;
  /** Players' records on the backend. */
  players: ReadonlyMap<string, StoredUserRecord>;
  /** What the store has sold and the game has not consumed. */
  unconsumed: readonly StorePurchase[];
  /** All that the player has paid for. */
  paid: readonly string[];
}

export const EMPTY: WorldState = { phone: new Map(), players: new Map(), unconsumed: [], paid: [] };

/** The backend's code for a save that isn't newer than its record. */
const CONFLICT = 2;

/** What outlives the game: the phone, the backend and the store. The game may be killed after each change. */
export class World {
  connection: ConnectionState = 'fair';
  /** All states since the list was last cleared, the oldest first. */
  moments: WorldState[] = [];

  constructor(public state: WorldState = EMPTY) {}

  readonly phone: Backing = (() => {
    const texts = () => this.state.phone;
    const change = (work: (phone: Map<string, string>) => void): void => {
      const phone = new Map(texts());
      work(phone);
      this.change({ phone });
    };
    return {
      get length() {
        return texts().size;
      },
      key: (index) => [...texts().keys()][index] ?? null,
      getItem: (key) => texts().get(key) ?? null,
      setItem: (key, text) => change((phone) => phone.set(key, text)),
      removeItem: (key) => change((phone) => phone.delete(key)),
      clear: () => change((phone) => phone.clear()),
    };
  })();

  readonly store: NativeBridge['InAppPurchase'] = {
    init: async () => {},
    getProducts: async (ids) => {
      const all = products();
      return ids.flatMap((productId) => {
        const product = all[productId];
        if (!product) return [];
        const { price, currency: currencyCode } = product;
        return [{ productId, currencyCode, price: String(price), priceMicros: price * 1_000_000 }];
      });
    },
    getPurchases: async () => [...this.state.unconsumed],
    purchase: async (productId) => {
      const { unconsumed, paid } = this.state;
      const purchase = { productId, transactionId: `payment${paid.length}`, purchaseTime: 0 };
      this.change({ unconsumed: [...unconsumed, purchase], paid: [...paid, productId] });
      return purchase;
    },
    consume: async (productId) => {
      const purchase = this.state.unconsumed.find((one) => one.productId === productId);
      if (!purchase) throw new Error(`"${productId}" is not bought`);
      this.change({ unconsumed: this.state.unconsumed.filter((one) => one !== purchase) });
      return purchase;
    },
  };

  /**
   * What the backend says to a request. Fails if the request or the answer gets lost. While the backend is
   * `silent`, `GameCode` doesn't call this.
   */
  answer(method: string, path: string, body: string): object {
    if (this.connection === 'offline') throw new TypeError('Failed to fetch');
    const answer = this.reply(method, path.split('?')[0]!, body);
    if (this.connection === 'unheard') throw new TypeError('The connection was lost');
    return answer;
  }

  private reply(method: string, path: string, body: string): object {
    const { players } = this.state;
    const [, id, operation] = /users\/(\w+)(?:\/(\w+))?$/.exec(path) ?? [];
    const known = players.get(id!);
    if (id === 'load') return yes([...players.values()]);
    if (id === 'create') return yes(this.create(JSON.parse(body).userData));
    if (path.endsWith('/time')) return yes({ serverTime: 0 });
    if (path.endsWith('/products')) return yes(products());
    if (path.endsWith('/confirm')) return yes({ paymentId: 'paid' });
    if (known && operation === 'save' && method === 'PUT') return this.save(known, JSON.parse(body));
    return yes(null);
  }

  private create(record: StoredUserRecord): StoredUserRecord {
    const { players } = this.state;
    // A game that missed the answer asks again. The creation time shows that it is the same record.
    const known = [...players.values()].find(({ createdAt }) => createdAt === record.createdAt);
    const stored = { ...known, ...record, _id: known?._id ?? `${players.size}`.padStart(24, '0') };
    this.change({ players: new Map(players).set(stored._id, stored) });
    return stored;
  }

  private save(known: StoredUserRecord, changes: StoredUserRecord): object {
    if ((changes._updateCount ?? 0) <= (known._updateCount ?? 0)) return { success: false, code: CONFLICT };
    this.change({ players: new Map(this.state.players).set(known._id!, { ...known, ...changes }) });
    return yes(null);
  }

  private change(change: Partial<WorldState>): void {
    this.state = { ...this.state, ...change };
    this.moments.push(this.state);
  }
}

const yes = (payload: unknown) => ({ success: true, payload });
