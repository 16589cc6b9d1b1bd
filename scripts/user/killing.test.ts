import { PaymentProvider, PaymentService, Product, Purchase } from '@quorvane/hostlink';
import { type Backing, globals, MemoryBacking, make, node, storage } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { pay, payItem, type RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { AddRewardToStorageAction } from '#scripts/meta/actions/rewards/AddRewardToStorageAction';
import { AppPurchaseHandler, RecordPurchaseLedger } from '#scripts/payment/AppPurchaseHandler';
import { startGame } from './testGame';
import type { StoredUserRecord } from './UserRecord';

const { crystal, money: MONEY } = resourcesEnum;
const EARNED = 90;
const PRICE = 30;
/** Inventory slots that every player has. */
const SLOTS = 3;
const GEMS = 500;
const FURNITURE = ['chair', 'table'];
/** The pack is sold as this product of the store, which by itself brings only one crystal. */
const sale = new Product({ id: 'sale' });
const take = { type: resourcesEnum.realMoney, price: 5, currency: 'USD' } as const;
const offers = {
  pack: { take, give: [pay('crystal', GEMS), payItem('chest-1'), pay('inventorySlot', 2)] },
  sale: { take, give: pay('crystal', 1) },
};

/** The record of the current life, which is one run of the game. The shop imports it as `userStorage`. */
const life = vi.hoisted(() => ({ record: {} as UserStorage }));
vi.mock('#scripts/legacy/components/saved-data/userStorage', async (load) => {
  const get = (_: object, name: keyof UserStorage) => {
    const value = life.record[name];
    return typeof value === 'function' ? value.bind(life.record) : value;
  };
  return { ...(await load<object>()), userStorage: new Proxy({}, { get: get as never }) };
});

/** What outlives the runs of the game: the phone, the backend's records and the store. */
class World {
  phone: Backing = new MemoryBacking();
  readonly records = new Map<string, StoredUserRecord>();
  /** Purchases that the game has yet to consume at the store. */
  held: Purchase[] = [];
  /** Purchases that the player has paid for. */
  charged = 0;
  /** Whether the backend answers but refuses all saves. */
  isFull = false;

  post(route: string, text: string): BackendResponse<unknown> {
    const payload = (value: unknown): BackendResponse<unknown> => ({ success: true, payload: value });
    if (route === 'users/load') return payload([...this.records.values()]);
    if (route !== 'users/create') return payload(null);
    const { userData } = JSON.parse(text);
    const known = [...this.records.values()].find(({ createdAt }) => createdAt === userData.createdAt);
    const _id = known?._id ?? `player${this.records.size}`;
    this.records.set(_id, { ...known, ...userData, _id });
    return payload(this.records.get(_id));
  }

  put(route: string, text: string): BackendResponse<unknown> {
    if (this.isFull) return backendFailure(BackendErrorCodes.UNKNOWN_ERROR_CODE);
    const id = route.split('/')[1]!;
    const [stored, changes] = [this.records.get(id)!, JSON.parse(text)];
    if (changes._updateCount <= (stored._updateCount ?? 0))
      return backendFailure(BackendErrorCodes.UPDATE_COUNTER_CONFLICT_ERROR_CODE);
    this.records.set(id, { ...stored, ...changes });
    return { success: true, payload: null };
  }
}

/** What goes wrong at the `failingCall` of a life. After a refusal or a lost answer, the game goes on. */
const FAILURES = ['killed before', 'killed after', 'refused', 'answer lost'] as const;
type Failure = (typeof FAILURES)[number];

/** One life's connections to the phone, the backend and the store. */
class Connections {
  calls = 0;

  constructor(
    private readonly world: World,
    private readonly failingCall = Number.POSITIVE_INFINITY,
    private readonly failure: Failure = 'killed before',
  ) {}

  get hasFailed(): boolean {
    return this.calls >= this.failingCall;
  }
  get isAlive(): boolean {
    return !this.hasFailed || this.failure === 'refused' || this.failure === 'answer lost';
  }

  /** A game that was killed gets no answer. */
  private async ask<T>(effect: () => T): Promise<T> {
    const answer = this.perform(effect);
    if (!this.isAlive) return new Promise(() => {});
    if (this.calls === this.failingCall) throw new Error('The answer is lost');
    return answer as T;
  }

  /** Counts the call, and carries it out unless it is refused or the game was killed before it. */
  private perform<T>(effect: () => T): T | undefined {
    this.calls++;
    if (this.calls !== this.failingCall) return this.isAlive ? effect() : undefined;
    if (this.failure === 'refused') throw new Error('Not now');
    return this.failure === 'killed before' ? undefined : effect();
  }

  readonly backend = {
    post: <T>(route: string, text: string) => this.request<T>(() => this.world.post(route, text)),
    put: <T>(route: string, text: string) => this.request<T>(() => this.world.put(route, text)),
  };

  private request<T>(effect: () => BackendResponse<unknown>): Promise<BackendResponse<T>> {
    const noAnswer = backendFailure(BackendErrorCodes.NOT_RESPONSE_ERROR_CODE);
    return this.ask(effect).catch(() => noAnswer) as Promise<BackendResponse<T>>;
  }

  openPhone(): void {
    const { phone } = this.world;
    const backing: Backing = {
      get length() {
        return phone.length;
      },
      key: (index) => phone.key(index),
      getItem: (key) => phone.getItem(key),
      setItem: (key, text) => void this.perform(() => phone.setItem(key, text)),
      removeItem: (key) => void this.perform(() => phone.removeItem(key)),
      clear: () => void this.perform(() => phone.clear()),
    };
    storage.setBacking(backing);
  }

  /** Confirms a payment, as if the backend had asked the store. */
  confirm(): Promise<unknown> {
    return this.ask(() => ({ paymentId: 'one' }));
  }

  readonly store = new (class extends PaymentProvider {
    constructor(private readonly connections: Connections) {
      super();
    }
    override getPurchases(): Promise<Purchase[]> {
      return this.connections.ask(() => [...this.connections.world.held]);
    }
    override purchase({ id }: Product): Promise<Purchase> {
      return this.connections.ask(() => {
        const { world } = this.connections;
        const purchase = new Purchase('store', id, {}, `payment${++world.charged}`);
        world.held.push(purchase);
        return purchase;
      });
    }
    override consume({ transactionId }: Purchase): Promise<void> {
      return this.connections.ask(() => {
        const { world } = this.connections;
        world.held = world.held.filter((one) => one.transactionId !== transactionId);
      });
    }
  })(this);
}

let stage: TestStage;

async function live(connections: Connections) {
  connections.openPhone();
  const { record, userManager, services } = await startGame(connections.backend, [
    { type: 'device', userId: 'phone' },
  ]);
  life.record = record;
  const ledger = new RecordPurchaseLedger(record);
  const paymentHelper = { waitShopWindow: async () => {}, notePending() {}, async lookAgain() {} };
  const handler = new AppPurchaseHandler({
    ledger,
    paymentHelper,
    paymentVerifier: { verify: () => connections.confirm() },
  });
  const payments = new PaymentService([sale], connections.store, handler, ledger);
  Object.assign(services, {
    PaymentHelper: paymentHelper,
    PaymentService: payments,
    AdService: { hasAd: () => false, isAvailable: () => false },
    EventGameManager: {
      gameEvents: [],
      getEventByName: () => null,
      getActiveEvents: () => [],
      check: async () => {},
    },
    OffersGroupFactory: { create: () => null },
    WindowsHelper: { isWindowOpened: () => false },
    ActionFactory: {
      create: (_name: string, [reward]: [object]) =>
        new AddRewardToStorageAction({
          ...(reward as { reward: RewardRecord }),
          userStorage: record,
          mergeGameKeyResolver: { resolve: () => 'main' },
        }),
    },
  });
  for (const scene of [...stage.canvas.children]) scene.destroy();
  const shop = make(shopManagerComponent);
  stage.canvas.addChild(node({ components: [shop] }));
  stage.advance(0);
  return { record, shop, payments, userManager };
}

const ignore = (): void => {};
const letOthersRun = async (): Promise<void> => {
  for (let step = 0; step < 20; step++) await Promise.resolve();
};

/**
 * Earns a prize, buys furniture and a pack, and leaves. Calls `keep` with each parameter that must not get
 * lost from then on.
 */
async function play(connections: Connections, keep: (param: string) => void): Promise<void> {
  const { record, shop, payments, userManager } = await live(connections);
  await record.inOneSave(async () => {
    record.giveResource(MONEY, EARNED);
    await letOthersRun();
    record.setParam('prize', true);
  });
  await record.saved().then(() => keep('prize'), ignore);
  for (const name of FURNITURE) {
    await record.inOneSave(async () => {
      record.takeResource(MONEY, PRICE);
      await letOthersRun();
      record.setParam(name, true);
    });
    // The game saves this by itself.
    await new Promise((resolve) => setTimeout(resolve, 4000));
    keep(name);
  }
  const isOver = new Promise((resolve) => payments.events.once(PaymentService.EVENT_PAYMENT_END, resolve));
  shop.purchase({ offerId: 'pack', nativeOfferId: 'sale' });
  await isOver;
  record.setParam('goodbye', true);
  await record.saved().then(() => keep('goodbye'), ignore);
  await new Promise((resolve) => setTimeout(resolve, 10_000));
  // A conflict is a fault. No record has this parameter, so it will be reported as gone.
  if (userManager.saveConflict) keep('a game that is still the only one');
}

/** Returns how many coins the player has too many. */
function balanceOf(record: UserStorage): number {
  const spent = FURNITURE.filter((name) => record.hasParam(name)).length * PRICE;
  return record.getResource(MONEY) + spent - (record.hasParam('prize') ? EARNED : 0);
}

/** How many packs the player must have bought to have so many crystals, chests and inventory slots. */
const goodsIn = (record: UserStorage): number[] => [
  record.getResource(crystal) / GEMS,
  Object.values(record.getMergeGames()['main']?.items ?? {}).filter(Boolean).length,
  ((record.getAvailableInventorySlotsCount() || SLOTS) - SLOTS) / 2,
];

/** Returns what is wrong in the lives after one in which this call fails, or null if that has fewer calls. */
async function failAt(call: number, failure: Failure): Promise<string[] | null> {
  const world = new World();
  const connections = new Connections(world, call, failure);
  const kept: string[] = [];
  // What a killed game still reports doesn't count.
  void play(connections, (param) => void (connections.isAlive && kept.push(param)));
  await vi.advanceTimersByTimeAsync(60_000);
  if (!connections.hasFailed) return null;
  vi.clearAllTimers();

  const faults: string[] = [];
  const look = async (place: string): Promise<void> => {
    const next = live(new Connections(world));
    await vi.advanceTimersByTimeAsync(10_000);
    const { record, payments } = await next;
    await payments.sync();
    await vi.advanceTimersByTimeAsync(60_000);
    vi.clearAllTimers();
    const note = (fault: string): void => void faults.push(`${failure} at call ${call}, ${place}: ${fault}`);
    const balance = balanceOf(record);
    if (balance !== 0) note(`${balance} coins too many`);
    for (const name of kept) if (!record.hasParam(name)) note(`"${name}" is gone`);
    const goods = goodsIn(record);
    if (goods.some((count) => count !== world.charged))
      note(`paid ${world.charged} times, received ${goods.join(', ')}`);
    if (world.held.length > 0) note('a purchase is not consumed');
    const [stored, ...others] = world.records.values();
    if (others.length > 0) note('two records');
    if (stored?.resources?.[MONEY] !== record.getResource(MONEY)) note('the backend has other coins');
  };
  await look('the same phone');
  world.phone = new MemoryBacking();
  await look('another phone');
  return faults;
}

const { shop: table } = config.general;
const original = { ...table };

beforeEach(() => {
  stage = createStage();
  for (const name of Object.keys(table)) delete table[name];
  table['energyPacks'] = { offers };
  const product = { price: 5, formatedPrice: '$5', currency: 'USD' };
  globals['_products'] = { pack: product, sale: product };
  vi.useFakeTimers();
  for (const level of ['debug', 'log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  Object.assign(table, original);
  delete globals['_products'];
  stage.destroy();
});

test.each(FAILURES)(
  'nothing is lost or given twice if a write, request or payment fails: %s',
  async (failure) => {
    const faults: string[] = [];
    let call = 0;
    for (let found: string[] | null = []; found; found = await failAt(++call, failure)) faults.push(...found);
    expect(faults).toEqual([]);
    // With fewer calls, the game can't have reached the store.
    expect(call).toBeGreaterThan(20);
  },
);

test('goods come at once, and again when the phone is lost before the backend has heard of them', async () => {
  const world = new World();
  const crystalsOf = (record: UserStorage) => record.getResource(crystal);
  const begin = async () => {
    const game = live(new Connections(world));
    await vi.advanceTimersByTimeAsync(10_000);
    return game;
  };
  const { shop, payments, record } = await begin();
  world.isFull = true;
  const isOver = new Promise((resolve) => payments.events.once(PaymentService.EVENT_PAYMENT_END, resolve));
  shop.purchase({ offerId: 'sale' });
  await isOver;
  expect([crystalsOf(record), world.held.length]).toEqual([1, 1]);
  vi.clearAllTimers();

  const restarted = await begin();
  await restarted.payments.sync();
  expect([crystalsOf(restarted.record), world.held.length]).toEqual([1, 1]);
  vi.clearAllTimers();

  world.phone = new MemoryBacking();
  world.isFull = false;
  const elsewhere = await begin();
  expect(crystalsOf(elsewhere.record)).toBe(0);
  await elsewhere.payments.sync();
  await vi.advanceTimersByTimeAsync(10_000);
  expect([crystalsOf(elsewhere.record), world.held.length]).toEqual([1, 0]);
});
