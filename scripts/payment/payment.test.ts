import { EventEmitter, Inject } from '@quorvane/corebits';
import {
  MemoryPurchaseLedger,
  MockPaymentProvider,
  PaymentService,
  Product,
  Purchase,
  PurchaseHandler,
} from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import {
  Component,
  component,
  errorHook,
  globalEvents,
  globals,
  SystemEvent,
  storage,
  system,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { requester } from '#scripts/backend/requester';
import { GameEvents } from '#scripts/common/GameEvents';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { AppPaymentService } from './AppPaymentService';
import {
  AppPurchaseHandler,
  giveMovedPurchases,
  RecordPurchaseLedger,
  ServerAppPaymentVerifier,
} from './AppPurchaseHandler';
import { PaymentHelper } from './PaymentHelper';
import {
  ConnectedAccountPaymentProvider,
  InputBlockerScreenLocker,
  ScreenPaymentProvider,
} from './paymentProviders';

@component('shopManagerComponent')
class ShopManager extends Component {
  readonly credited: unknown[][] = [];
  applyPurchase(...purchase: unknown[]): boolean {
    if (purchase[0] === 'unknown') return false;
    this.credited.push(purchase);
    return true;
  }
  giveMovedTickets(): void {}
}

const { money } = resourcesEnum;
const gems = { id: 'gems', name: 'Gems', description: 'Few', price: 5, currency: 'USD', tag: 'new' };
const gold = { ...gems, id: 'gold' };
const payment = { paymentId: 'p1', amount: 5 };

/** A phone store with its own prices. It lists only the gems, but sells the gold, too. */
class Store extends MockPaymentProvider {
  override getType(): string {
    return 'google-play';
  }
  override async getProducts(): Promise<Product[]> {
    const price = { currency: 'EUR', prices: { EUR: '4,99 €' }, priceAmounts: { EUR: 4.99 } };
    return [new Product({ id: 'gems', ...price })];
  }
}

let stage: TestStage;
let shop: ShopManager;
let blocked: unknown[];
/** Lets everything run that doesn't wait for an answer or a window. */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const onBlock = (isBlocked: unknown) => void blocked.push(isBlocked);

beforeEach(() => {
  storage.clear();
  Inject.setRegistry({ getInject: () => userStorage });
  stage = createStage();
  shop = stage.canvas.addComponent(ShopManager);
  blocked = [];
  globalEvents.on('blockUserInput', onBlock);
  for (const level of ['log', 'error', 'debug'] as const) vi.spyOn(console, level).mockReturnValue();
  vi.spyOn(requester, 'get').mockImplementation((_path, done) => done({ gems, gold } as never, null));
});
afterEach(() => {
  globalEvents.off('blockUserInput', onBlock);
  globalEvents.off(GameEvents.START_GAME_EVENT, giveMovedPurchases);
  system.events.off(SystemEvent.ONLINE);
  system.events.off(SystemEvent.SHOW);
  stage.destroy();
  Inject.setRegistry(null);
  delete globals['_products'];
  vi.restoreAllMocks();
});

/** Starts a game with these purchases still held by the store. */
function start(...held: Purchase[]) {
  const shopWindow = new EventEmitter();
  const services: Record<string, unknown> = {
    WindowsHelper: { getCurrentWindowKey: () => null },
    ActionManager: {
      async run(_action: string, { callbacks }: { callbacks: { event: number; callback(): void }[] }) {
        for (const { event, callback } of callbacks) shopWindow.once(event, callback);
        await shopWindow.emit(WindowComponent.EVENT_SHOW);
      },
    },
  };
  const paymentHelper = new PaymentHelper({ di: { create: (key) => services[key] as never } });
  const store = new Store(held);
  const screenLocker = new InputBlockerScreenLocker();
  const provider = new ScreenPaymentProvider({ paymentProvider: store, screenLocker });
  const paymentVerifier = new ServerAppPaymentVerifier();
  const ledger = new MemoryPurchaseLedger();
  const handler = new AppPurchaseHandler({ paymentHelper, paymentVerifier, ledger });
  const service = new AppPaymentService(provider, handler, { ledger });
  services['PaymentService'] = service;
  return { paymentHelper, store, service, services, shopWindow };
}

const pending = (id: string) => new Purchase('google-play', id, { transactionId: id, token: 'abc' }, id);

test('the shop reads what the store sells, at its prices; the list is only requested once', async () => {
  const { service } = start();
  await service.init();
  await service.init();
  expect(requester.get).toHaveBeenCalledOnce();
  // Without a discount, the price before it is the same.
  const price = { price: 4.99, formatedPrice: '4,99 €', currency: 'EUR', preDiscountPrice: 4.99 };
  expect(globals['_products']).toEqual({ gems: { ...gems, ...price } });
});

test('without the backend the game starts with nothing to sell', async () => {
  vi.mocked(requester.get).mockImplementation((_path, done) => done(null, { status: 0 }));
  await start().service.init();
  expect(globals['_products']).toBeUndefined();
  const [text, error] = vi.mocked(console.error).mock.lastCall ?? [];
  expect([text, String(error)]).toEqual([
    'Error init payment service:',
    'Error: Can\'t get products, error: {"status":0} | null',
  ]);
});

test.each([
  ['the shop is opened', (helper: PaymentHelper) => helper.waitForStore()],
  ['the connection is back', async () => void system.events.emit(SystemEvent.ONLINE)],
  ['the player returns', async () => void system.events.emit(SystemEvent.SHOW)],
  ['the backend is back', () => vi.advanceTimersByTimeAsync(60_000)],
])('after an offline start, products and pending purchases arrive as soon as %s', async (_, go) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  const answer = vi.mocked(requester.get).getMockImplementation()!;
  vi.mocked(requester.get).mockImplementation((_path, done) => done(null, { status: 0 }));
  const { service, store, paymentHelper } = start(pending('gems'));
  await service.init();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  expect([globals['_products'], shop.credited]).toEqual([undefined, []]);
  vi.mocked(requester.get).mockImplementation(answer);
  await go(paymentHelper);
  await vi.advanceTimersByTimeAsync(1000);
  expect(await store.getPurchases()).toEqual([]);
  expect([Object.keys(globals['_products'] as object), shop.credited.length]).toEqual([['gems'], 1]);
  // Touches, which were blocked while the shop waited for the store, are possible again.
  expect(blocked.at(-1)).not.toBe(true);
});

test.each([
  ['the connection is back', () => void system.events.emit(SystemEvent.ONLINE)],
  ['the player returns', () => void system.events.emit(SystemEvent.SHOW)],
  ['the backend is back', () => vi.advanceTimersByTimeAsync(60_000)],
])('a purchase that could not be confirmed is handed over when %s', async (_, wait) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const post = vi
    .spyOn(requester, 'post')
    .mockImplementation((_path, _body, done) => done(null, { status: 0 }));
  const { service, store, paymentHelper } = start();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  // The player opens the shop, which already looks for purchases once.
  await paymentHelper.waitForStore();
  await expect(service.purchase(service.getProducts()[0]!)).rejects.toEqual({ status: 0 });
  post.mockImplementation((_path, _body, done) => done(null, null));
  await wait();
  await vi.advanceTimersByTimeAsync(1000);
  expect([await store.getPurchases(), shop.credited.length]).toEqual([[], 1]);
});

test('a purchase is handed over once, even if everything that looks for it happens at the same moment', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const post = vi.spyOn(requester, 'post');
  post.mockImplementation((_path, _body, done) => done(null, { status: 0 }));
  // Without a transaction id, nothing can be noted about it.
  const { service, store, paymentHelper } = start(new Purchase('google-play', 'gems'));
  paymentHelper.syncPurchasesOnce();
  await vi.advanceTimersByTimeAsync(59_000);
  expect(shop.credited).toEqual([]);
  post.mockImplementation((_path, _body, done) => void setTimeout(() => done(null, null), 3000));
  const purchase = service.purchase(service.getProducts().find(({ id }) => id === 'gold')!);
  for (const event of [SystemEvent.SHOW, SystemEvent.ONLINE, SystemEvent.SHOW]) system.events.emit(event);
  await paymentHelper.waitForStore();
  // The planned try is due while the others wait for the backend.
  await vi.advanceTimersByTimeAsync(10_000);
  await purchase;
  expect(shop.credited.map(([id]) => id).sort()).toEqual(['gems', 'gold']);
  expect([await store.getPurchases(), blocked.at(-1)]).toEqual([[], false]);
});

test('what was paid for outside the game is handed over when the player returns', async () => {
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  const { store, paymentHelper } = start();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  await store.purchase(new Product({ id: 'gems' }));
  system.events.emit(SystemEvent.SHOW);
  await vi.waitFor(() => expect(shop.credited).toHaveLength(1));
  // The next time, the store doesn't answer at once.
  await store.purchase(new Product({ id: 'gems' }));
  vi.spyOn(store, 'getPurchases').mockReturnValueOnce(new Promise(() => {}));
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  system.events.emit(SystemEvent.SHOW);
  await vi.advanceTimersByTimeAsync(130_000);
  expect(shop.credited).toHaveLength(2);
});

test.each([
  ['the login page of a network', undefined, null, 'anna', 0],
  ['a backend that doesn’t know the game yet', null, { status: 400 }, '', 0],
  // The player isn't told that this one is safe.
  ['a backend that refuses to confirm it', null, { status: 400 }, 'anna', 400],
])('the answer of %s leaves a purchase waiting', async (_, payment, failure, gameId, status) => {
  vi.spyOn(userStorage, 'getId').mockReturnValue(gameId);
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(payment as never, failure));
  const { service, store } = start();
  await service.init();
  await expect(service.purchase(service.getProducts()[0]!)).rejects.toMatchObject({ status });
  expect([shop.credited, (await store.getPurchases()).length]).toEqual([[], 1]);
});

test('a purchase that fails while an older one is being confirmed is handed over later, too', async () => {
  const post = vi.spyOn(requester, 'post').mockImplementation(() => {});
  const { service, store, paymentHelper, services } = start(pending('gems'));
  // Otherwise the older purchase waits for the shop window.
  services['WindowsHelper'] = { getCurrentWindowKey: () => WINDOWS.SHOP };
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(post).toHaveBeenCalledOnce());
  const [, , confirmOlder] = post.mock.lastCall!;
  post.mockImplementation((_path, _body, done) => done(null, { status: 0 }));
  const product = service.getProducts().find(({ id }) => id === 'gold')!;
  await expect(service.purchase(product)).rejects.toEqual({ status: 0 });
  post.mockImplementation((_path, _body, done) => done(null, null));
  confirmOlder(null, null);
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  system.events.emit(SystemEvent.ONLINE);
  await vi.waitFor(async () => expect(await store.getPurchases()).toEqual([]));
  expect(shop.credited).toHaveLength(2);
});

test('a purchase that could not be released is released when the connection is back', async () => {
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  const { service, store, paymentHelper } = start();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  const consume = vi.spyOn(store, 'consume').mockRejectedValueOnce(new Error('no network'));
  await service.purchase(service.getProducts()[0]!);
  await vi.waitFor(() => expect(consume).toHaveBeenCalledOnce());
  expect(await store.getPurchases()).toHaveLength(1);
  system.events.emit(SystemEvent.ONLINE);
  await vi.waitFor(async () => expect(await store.getPurchases()).toEqual([]));
  expect(shop.credited).toHaveLength(1);
});

test('purchases are handed over even when the list of products arrives late', async () => {
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  let answer = (): void => {};
  vi.mocked(requester.get).mockImplementation((_path, done) => {
    answer = () => done({ gems } as never, null);
  });
  const { store, services, paymentHelper } = start(pending('gems'));
  // As the shop is already open, the goods don't wait for it.
  services['WindowsHelper'] = { getCurrentWindowKey: () => WINDOWS.SHOP };
  paymentHelper.syncPurchasesOnce();
  await settle();
  answer();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  expect([shop.credited.length, await store.getPurchases()]).toEqual([1, []]);
});

test('the search for pending purchases ends even if the store never answers', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { store, paymentHelper } = start();
  vi.spyOn(store, 'getPurchases').mockReturnValue(new Promise(() => {}));
  paymentHelper.syncPurchasesOnce();
  await vi.advanceTimersByTimeAsync(30_000);
  expect(paymentHelper.purchasesSyncInProcess).toBe(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(paymentHelper.purchasesSyncInProcess).toBe(false);
});

test('pending purchases are confirmed and handed over in the shop; a refused one stays at the store', async () => {
  const post = vi.spyOn(requester, 'post').mockImplementation((_path, body, done) => {
    const isRefused = (body as { transactionId: string }).transactionId === 'gold';
    done(isRefused ? null : (payment as never), isRefused ? 'refunded' : null);
  });
  const { service, store, paymentHelper } = start(pending('gold'), pending('gems'));
  await service.init();
  // Does nothing, since no goods are waiting yet.
  await paymentHelper.consumeSyncedPurchases();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(2));
  await settle();
  expect([shop.credited, paymentHelper.purchasesSyncInProcess]).toEqual([[], true]);
  await paymentHelper.consumeSyncedPurchases();
  expect(shop.credited).toEqual([['gems', undefined, payment, 'google-play:gems:gems']]);
  expect((await store.getPurchases()).map(({ productId }) => productId)).toEqual(['gold']);
  expect(paymentHelper.purchasesSyncInProcess).toBe(false);
  const [path, body] = post.mock.lastCall!;
  expect(path).toBe('/payments/google-play/confirm');
  expect(body).toEqual({
    userId: null,
    productId: 'gems',
    amount: 4.99,
    currency: 'EUR',
    transactionId: 'gems',
    token: 'abc',
  });
});

test('the scene continues and the goods arrive even if the shop window fails to open', async () => {
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  const { service, services, paymentHelper } = start(pending('gems'));
  await service.init();
  services['ActionManager'] = { run: () => Promise.reject(new Error('blocked')) };
  const goodsAreWaiting = new Promise<void>((resolve) =>
    globalEvents.once('roomManager:updateState', () => resolve()),
  );
  paymentHelper.syncPurchasesOnce();
  await goodsAreWaiting;
  // Without a handler, the error that is reported here would fail the test.
  const unhook = errorHook.on(() => {});
  await paymentHelper.consumeSyncedPurchases();
  unhook();
  await vi.waitFor(() => expect(shop.credited).toHaveLength(1));
});

test('a player who closes the shop between two purchases plays on, and still gets the second one', async () => {
  const confirm: (() => void)[] = [];
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => {
    confirm.push(() => done(null, null));
  });
  const { service, paymentHelper, shopWindow } = start(pending('gems'), pending('gold'));
  await service.init();
  paymentHelper.syncPurchasesOnce();
  await vi.waitFor(() => expect(confirm).toHaveLength(1));
  confirm[0]!();
  await settle();
  const roomIsChecked = paymentHelper.consumeSyncedPurchases();
  await vi.waitFor(() => expect(confirm).toHaveLength(2));
  await shopWindow.emit(WindowComponent.EVENT_CLOSE);
  await roomIsChecked;
  expect([shop.credited.length, paymentHelper.purchasesSyncInProcess]).toEqual([1, true]);
  confirm[1]!();
  await vi.waitFor(() => expect(paymentHelper.purchasesSyncInProcess).toBe(false));
  expect(shop.credited.map(([id]) => id)).toEqual(['gems', 'gold']);
});

test('goods arrive even when the shop does not open, and it does not open for them later', async () => {
  vi.spyOn(requester, 'post').mockImplementation((_path, _body, done) => done(null, null));
  const { service, services, paymentHelper } = start(pending('gems'), pending('gold'));
  await service.init();
  vi.useFakeTimers();
  paymentHelper.syncPurchasesOnce();
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  expect([shop.credited.length, paymentHelper.purchasesSyncInProcess]).toEqual([2, false]);
  const run = vi.fn(async () => {});
  services['ActionManager'] = { run };
  void paymentHelper.consumeSyncedPurchases();
  await settle();
  expect(run).not.toHaveBeenCalled();
});

test('touches are blocked only during the payment, also when the player declines it', async () => {
  const { service, store, paymentHelper } = start();
  await service.init();
  const product = service.getProducts()[0]!;
  const duringPayment: unknown[] = [];
  vi.spyOn(store, 'purchase').mockImplementation(async () => {
    duringPayment.push(globals['isPaymentProcess'], [...blocked]);
    throw new Error('declined');
  });
  await expect(service.purchase(product)).rejects.toThrow('declined');
  expect(duringPayment).toEqual([true, [true]]);
  expect([blocked, globals['isPaymentProcess']]).toEqual([[true, false], false]);
  // A payment doesn't take the place of the search for earlier ones, which is still to come.
  expect(paymentHelper.purchasesSyncInProcess).toBe(true);
});

test('touches are released, once, even if the store does not say that its window was closed', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { service, store } = start();
  await service.init();
  let decline = (): void => {};
  vi.spyOn(store, 'purchase').mockImplementation(() => new Promise((_resolve, reject) => (decline = reject)));
  const purchase = service.purchase(service.getProducts()[0]!).catch(() => {});
  await vi.advanceTimersByTimeAsync(60_000);
  expect(blocked).toEqual([true, false]);
  decline();
  await purchase;
  expect(blocked).toHaveLength(2);
});

test('a player without the needed account is asked to link it, and pays nothing', async () => {
  userStorage.data.auth = [{ type: 'device', status: AuthConfig.BINDED_STATUS }];
  const store = new Store();
  const run = vi.fn(async () => {});
  const provider = new ConnectedAccountPaymentProvider({
    paymentProvider: store,
    actionManager: { run },
    connectAction: 'userConnectAccount',
    authTypesRequired: ['device', 'google', 'apple'],
    authTypesUsed: { google: 'oauth-google' },
  });
  await expect(provider.purchase(new Product({ id: 'gems' }))).rejects.toThrow('Purchase pipeline canceled');
  expect(run.mock.calls).toEqual([['userConnectAccount', { authType: 'oauth-google' }]]);
  expect(await store.getPurchases()).toEqual([]);
  delete userStorage.data.auth;
});

test('a platform’s own payment services give the goods once, even if its store still lists them later', async () => {
  await openRecord({ id: 'anna' });
  const paymentHelper = { waitShopWindow: async () => {}, notePending() {} };
  for (const _start of [1, 2]) {
    const service = new AppPaymentService(
      new Store([pending('gems')]),
      new AppPurchaseHandler({ paymentHelper }),
    );
    await service.init();
    await service.sync();
  }
  expect(shop.credited).toHaveLength(1);
});

test('what was paid for in a game that the player has given up comes once, without the store', async () => {
  // More than the list of those that were given can hold. Two games may have got the same one.
  const gemPacks = Array.from({ length: 50 }, (_, place) => `google-play:gems:${place}`);
  const given = 'google-play:gold:2:b';
  // A later version may sell it again.
  const unknown = 'google-play:unknown:1';
  const movedPurchases = [...gemPacks, given, unknown, gemPacks[0]];
  const { record } = await openRecord({
    id: 'anna',
    params: { movedPurchases, grantedPurchases: [given] },
  });
  for (const _start of [1, 2]) {
    const { paymentHelper, store } = start();
    vi.spyOn(store, 'getPurchases').mockRejectedValue(new Error('no network'));
    paymentHelper.syncPurchasesOnce();
    await settle();
  }
  expect(shop.credited).toEqual(gemPacks.map((key) => ['gems', 'movedPurchases', undefined, key]));
  expect(record.data.params).toMatchObject({ movedPurchases: [unknown], grantedPurchases: gemPacks });
});

test('what the store still holds from a game the player has given up comes once, not as a new payment', async () => {
  await openRecord({ id: 'anna', params: { movedPurchases: ['google-play:gems:gems'] } });
  const store = new Store([pending('gems')]);
  const paymentHelper = { waitShopWindow: async () => {}, notePending() {} };
  const service = new AppPaymentService(store, new AppPurchaseHandler({ paymentHelper }));
  await service.init();
  await service.sync();
  giveMovedPurchases();
  await vi.waitFor(async () => expect(await store.getPurchases()).toEqual([]));
  expect(shop.credited).toEqual([['gems', 'movedPurchases', undefined, 'google-play:gems:gems']]);
});

test('a purchase that comes from another game while the store brings it, too, is given once', async () => {
  await openRecord({ id: 'anna', params: { movedPurchases: ['google-play:gems:gems'] } });
  const paymentHelper = { waitShopWindow: async () => giveMovedPurchases(), notePending() {} };
  await new AppPurchaseHandler({ paymentHelper }).handle(pending('gems'), new Product({ id: 'gems' }));
  expect(shop.credited).toEqual([['gems', 'movedPurchases', undefined, 'google-play:gems:gems']]);
});

test('a purchase is only released when its goods are stored, and a second phone does not give them again', async () => {
  const { record, keeper, saved } = await openRecord({ id: 'anna', resources: { [money]: 0 } });
  const goods = new (class extends PurchaseHandler {
    override async handle(purchase: Purchase): Promise<void> {
      record.giveResource(money, 500);
      ledger.noteGranted(purchase);
    }
  })();
  const ledger = new RecordPurchaseLedger(record);
  const store = new Store();
  const service = new PaymentService([], store, goods, ledger);
  const product = new Product({ id: 'gems' });
  const write = keeper.save;
  keeper.save = () => Promise.reject(new Error('no room'));
  await expect(service.purchase(product)).rejects.toThrow('no room');
  expect(await store.getPurchases()).toHaveLength(1);
  keeper.save = write;
  record.save();
  await record.saved();

  const { record: elsewhere } = await openRecord(saved.at(-1)!);
  const otherLedger = new RecordPurchaseLedger(elsewhere);
  const [pending] = await store.getPurchases();
  expect([elsewhere.getResource(money), otherLedger.isGranted(pending!)]).toEqual([500, true]);
  // Makes the store release the first purchase, and then pays for a second one.
  await service.purchase(product);
  expect(record.getResource(money)).toBe(1000);
  expect(await store.getPurchases()).toEqual([]);
  // Some stores go on listing what they have released, also after a restart.
  await new PaymentService([product], new Store([pending!]), goods, ledger).sync();
  expect(record.getResource(money)).toBe(1000);
});
