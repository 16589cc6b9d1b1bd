import { Random } from '@quorvane/corebits';
import { Product, Purchase, StoreAwayError } from '@quorvane/hostlink';
import { globalEvents, globals } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { ShopCategoryConfig, ShopOfferConfig } from '#scripts/configs/general/ShopCategoryConfig';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameStorageAdapter } from '#scripts/meta/modules/events/EventState';
import { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { BoardEventGame, PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { AppPurchaseHandler, giveMovedPurchases } from '#scripts/payment/AppPurchaseHandler';
import { MockShopAdapter } from '#scripts/shop/MockShopAdapter';
import { Offer } from '#scripts/shop/Offer';
import { OffersGroupCreator, OffersGroupFactory } from '#scripts/shop/OffersGroup';
import { userStorage } from '../saved-data/userStorage';
import { dealOf, type ShopReward } from './ShopState';
import { AD, COIN, CRYSTAL, ENERGY, ITEM, MONEY, openShop, product } from './shop.fixture';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const crystals = (amount: number) => ({ type: CRYSTAL, amount }) as const;
const energy = (amount: number) => ({ type: ENERGY, amount }) as const;
const dollars = { type: MONEY, price: 5, currency: 'USD' } as const;
const table = { ...config.general.shop };
/** From this room on, merge items are sold. */
const studio = { uid: 'studio', configId: rooms.officeStudio, lockRemoved: true };
const selling = (offer: Partial<ShopOfferConfig>, more: Partial<ShopCategoryConfig> = {}) => ({
  energyPacks: { offers: { pack: { take: crystals(10), give: energy(50), ...offer } }, ...more },
});

let game: Awaited<ReturnType<typeof openShop>>;
const heard: string[] = [];
const hear = (name: string) =>
  globalEvents.on(name, (...args) => void heard.push([name, ...args.slice(0, 1)].join(' ')), heard);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 12), toFake: ['Date'] });
  heard.length = 0;
  for (const name of ['shop:offerPurchased', 'shop:offerPurchaseCancel', 'shopManager:updateAll']) hear(name);
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => {
  globalEvents.offOwner(heard);
  globalEvents.off(GameEvents.START_GAME_EVENT, giveMovedPurchases);
  game.close();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const priceOf = (id: string) => {
  game.shop.getShopState();
  const state = game.shop.getOfferStateById(id);
  return state ? state.offer.take : undefined;
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe('a purchase', () => {
  it('takes the price and brings the goods in one save', async () => {
    game = await openShop(selling({ give: [energy(50), { type: ITEM, amount: 2, mergeItemId: 200 }] }));
    await settle();
    game.saved.length = 0;
    expect(game.shop.purchase({ offerId: 'pack', source: 'shopWindow' })).toBe(true);
    expect(game.items).toEqual([{ type: ITEM, amount: 2, mergeItemId: 200 }]);
    await settle();
    expect(game.saved[0]?.resources).toMatchObject({ [CRYSTAL]: 90, [ENERGY]: 60 });
    expect(heard).toEqual(['shop:offerPurchased pack']);
  });

  it('that is too dear takes nothing and says what is missing', async () => {
    game = await openShop(selling({ take: crystals(101) }));
    expect(game.shop.purchase({ offerId: 'pack' })).toBe(false);
    expect([game.has(CRYSTAL), game.has(ENERGY)]).toEqual([100, 10]);
    expect(game.ran).toEqual([['showNoResourceWindow', { resource: CRYSTAL, price: 101 }]]);
  });

  it('is only made at the price that the player was shown', async () => {
    game = await openShop(selling({ increasingTakeAmount: [10, 20] }));
    const state = game.shop.getOfferStateById('pack');
    const deal = state && dealOf(state.offer);
    expect(game.shop.purchase({ offerId: 'pack', deal: deal || '' })).toBe(true);
    expect(game.shop.purchase({ offerId: 'pack', deal: deal || '' })).toBe(false);
    expect([game.has(CRYSTAL), heard.at(-1)]).toEqual([90, 'shopManager:updateAll']);
  });

  it('of slots comes on top of those that every player has', async () => {
    game = await openShop(selling({ give: { type: resourcesEnum.inventorySlot, amount: 2 } }));
    game.shop.purchase({ offerId: 'pack' });
    // Every board begins with three.
    expect(game.record.getAvailableInventorySlotsCount()).toBe(5);
  });
});

it('the welcome-back gift is in the shop, though no window sells it', async () => {
  game = await openShop(table);
  expect(game.shop.applyPurchase('welcomebackoffer1')).toBe(true);
  expect([game.has(CRYSTAL), game.has(ENERGY), game.items.length]).toEqual([130, 110, 1]);
});

it.each([
  ['main', 'dailyoffer1'],
  ['newYear', 'newyeardailyoffer1'],
])('no free offer in the shop of the board "%s" can be taken without limit', async (board, gift) => {
  // Free packs of an event are part of a chain, and the gift for a returning player is in no window.
  const { welcomeBack: _, eventPacks: __, ...shelves } = table;
  game = await openShop(shelves);
  game.board.key = board;
  const offers = Object.values(shelves).flatMap((shelf) => Object.keys(shelf.offers));
  const gifts = offers.filter((offerId) => priceOf(offerId)?.free);
  expect(gifts).toContain(gift);
  const isEndless = (offerId: string): boolean =>
    Array.from({ length: 20 }, () => priceOf(offerId)?.free && game.shop.purchase({ offerId })).every(
      Boolean,
    );
  expect(gifts.filter(isEndless)).toEqual([]);
});

it('slots that are paid for late come to the main board, wherever the player is by then', async () => {
  const give = { type: resourcesEnum.inventorySlot, amount: 2 };
  game = await openShop(selling({ take: dollars, give }));
  game.record.checkInventoryMergeItems();
  game.board.key = 'newYear';
  game.shop.applyPurchase('pack');
  expect(['main', 'newYear'].map((key) => game.record.getAvailableInventorySlotsCount(key))).toEqual([5, 3]);
});

describe('ads', () => {
  it('pay once, however often the button is tapped', async () => {
    game = await openShop(selling({ take: { type: AD, amount: 1 } }));
    expect([1, 2].map(() => game.shop.purchase({ offerId: 'pack' }))).toEqual([true, false]);
    await settle();
    expect(game.has(ENERGY)).toBe(60);
  });

  it('bring what the player was shown, even if the offers of the next day are due before the end', async () => {
    // The first day's thing is energy, the next one's crystals.
    const draw = vi.spyOn(Random.prototype, 'getInteger').mockReturnValue(0);
    const pack = {
      take: [{ free: true }, { type: AD, amount: 1 }],
      give: [energy(50), crystals(7)],
      maxPurchaseCount: 2,
    };
    game = await openShop({ dailyDeals: { refreshOnEndOfDay: true, offers: { pack } } } as never);
    game.shop.purchase({ offerId: 'pack' });
    game.shop.purchase({ offerId: 'pack' });
    vi.setSystemTime(Date.now() + DAY);
    draw.mockReturnValue(1);
    game.shop.getShopState();
    await settle();
    expect([game.has(ENERGY), game.has(CRYSTAL)]).toEqual([110, 100]);
    // The free gift of the new day is still there.
    expect(priceOf('pack')).toEqual({ free: true });
  });

  it('are counted until there are enough, and one that was not watched does not count', async () => {
    game = await openShop(selling({ take: { type: AD, amount: 2 } }));
    for (const isWatched of [true, false, true]) {
      game.world.isAdWatched = isWatched;
      game.shop.purchase({ offerId: 'pack' });
      await settle();
    }
    // The first one is cancelled, too: that frees the button for the next ad.
    expect([game.has(ENERGY), heard]).toEqual([
      60,
      ['shop:offerPurchaseCancel pack', 'shop:offerPurchaseCancel pack', 'shop:offerPurchased pack'],
    ]);
    expect(game.shop.getOfferStateById('pack')).toMatchObject({ data: { adsWatchCount: 0 } });
  });

  it('are reported as the price, not what the offer costs until the next one has loaded', async () => {
    const take = { type: AD, amount: 1 } as const;
    game = await openShop(selling({ take, takeNoAds: { type: CRYSTAL, amount: 1 } }));
    game.shop.purchase({ offerId: 'pack' });
    game.world.hasAd = false;
    game.shop.getShopState();
    await settle();
    expect(game.reported.findLast(([name]) => name === 'game:payment')?.[1]).toMatchObject({ offer: take });
  });
});

describe('a purchase for real money', () => {
  const paid = { take: dollars, maxPurchaseCount: 1 };

  it('has the price of the store, also after that has changed in the middle of a period', async () => {
    game = await openShop(selling(paid, { refreshTime: DAY }));
    // Until the store has told its prices, the offer has none and can't be bought.
    expect([priceOf('pack'), game.shop.purchase({ offerId: 'pack' })]).toEqual([{ type: MONEY }, false]);
    for (const price of [4, 6]) {
      globals['_products'] = { pack: product(price) };
      expect(priceOf('pack')).toEqual({ type: MONEY, amount: price, currency: 'USD', price: `$${price}` });
    }
  });

  it('brings the right goods after a change of scene, though the product has another id than the offer', async () => {
    game = await openShop(selling({ ...paid, overrideProductId: 'sale' }));
    globals['_products'] = { pack: product(5), sale: product(3) };
    expect(game.shop.purchase({ offerId: 'pack', nativeOfferId: 'sale' })).toBe(true);
    await settle();
    expect(game.payments.purchase).toHaveBeenCalledWith({ id: 'sale' });
    game.shop.node.destroy();
    const next = game.enter();
    expect(next.applyPurchase('sale', undefined, { paymentId: 'p1' })).toBe(true);
    expect([game.has(ENERGY), next.isOfferBought('pack')]).toEqual([60, true]);
    const [, report] = game.reported.findLast(([name]) => name === 'game:payment')!;
    expect(report).toMatchObject({ type: 'real', offerId: 'pack', isFirstPaid: true, offer: { price: 3 } });
  });

  it('still comes for a pack that has been taken off sale', async () => {
    game = await openShop(selling({ ...paid, showIfPurchased: ['pack'] }));
    globals['_products'] = { pack: product(5) };
    game.shop.getShopState();
    expect(game.shop.purchase({ offerId: 'pack' })).toBe(false);
    expect([game.shop.applyPurchase('pack'), game.has(ENERGY)]).toEqual([true, 60]);
  });

  it('leaves no button and no window behind when its pack is taken off sale', async () => {
    const pack: ShopOfferConfig = { ...paid };
    const energyPack: ShopOfferConfig = { ...paid };
    const packs = { limitedTime: { offers: { pack } }, specialEnergyPacks: { offers: { energyPack } } };
    game = await openShop(packs, { rooms: { studio } });
    globals['_products'] = { pack: product(5), energyPack: product(5) };
    const areSold = () => [
      game.shop.isCategorySaleAllowed('limitedTime'),
      game.shop.isSpecialEnergySaleAllowed(),
    ];
    expect(areSold()).toEqual([true, true]);
    pack.showIfPurchased = ['pack'];
    energyPack.showIfPurchased = ['energyPack'];
    expect(areSold()).toEqual([false, false]);
  });

  it('brings what an event has added, even if that ends before the payment is confirmed', async () => {
    const offer = { take: dollars, give_default: energy(10), give_xmas: energy(12) };
    game = await openShop(selling(offer, { extraOffers: { xmas: 20 } }));
    globals['_products'] = { pack: product(5) };
    const event = { eventName: 'xmas', isActive: true } as EventGame;
    game.events.push(event);
    for (const amount of [22, 32]) {
      game.shop.getShopState();
      game.shop.purchase({ offerId: 'pack' });
      await settle();
      event.isActive = false;
      game.shop.getShopState();
      game.shop.applyPurchase('pack');
      expect(game.has(ENERGY)).toBe(amount);
    }
  });

  it('brings the most that was promised since the last one, as an earlier payment may have waited', async () => {
    const offer = { take: dollars, give_default: energy(10), give_easter: energy(15), give_xmas: energy(12) };
    const table = selling(offer, { extraOffers: { easter: 50, xmas: 20 } });
    game = await openShop(table);
    globals['_products'] = { pack: product(5) };
    const pay = async (eventName = 'none') => {
      game.events.splice(0, 1, { eventName, isActive: true } as EventGame);
      game.shop.getShopState();
      game.shop.purchase({ offerId: 'pack' });
      await settle();
    };
    const receive = () => {
      game.shop.applyPurchase('pack');
      return game.has(ENERGY);
    };
    for (const sale of ['easter', 'xmas', undefined]) await pay(sale);
    expect([receive(), receive()]).toEqual([25, 35]);
    // New versions of the game have something else in the pack, or more of the same.
    for (const give of [[energy(10), crystals(7)], energy(20)]) {
      await pay('xmas');
      table.energyPacks.offers.pack.give_default = give;
      await pay();
      receive();
    }
    expect([game.has(ENERGY), game.has(CRYSTAL)]).toEqual([65, 107]);
  });

  it('of a pass that is over when it is confirmed brings the rewards that its buyer missed, once', async () => {
    game = await openShop(selling(paid));
    const rewards = [1, 2].map((level) => ({ level, extra: [crystals(7 * level)] }));
    const pass = new BattlePassEventGame({
      eventName: 'pass',
      storageAdapter: new EventGameStorageAdapter({ userStorage }),
      config: { offerId: 'pack', rewards },
      levelProvider: { getLevel: () => 1 },
      hasBattlePassCondition: { check: () => false },
    } as unknown as ConstructorParameters<typeof BattlePassEventGame>[0]);
    game.events.push(pass);
    game.shop.applyPurchase('pack');
    expect([game.has(ENERGY), game.has(CRYSTAL)]).toEqual([60, 107]);
    // The event pays what is left when it is cleared away.
    expect(pass.getPossibleRewards({ onlyPaid: true })).toEqual([]);
  });

  it('that comes from a game the player has given up is not reported as a second payment', async () => {
    game = await openShop(selling(paid), { params: { movedPurchases: ['google-play:pack:1'] } });
    giveMovedPurchases();
    expect([game.has(ENERGY), userStorage.getParam('isPaidUser')]).toEqual([60, true]);
    expect(game.reported.filter(([name]) => name === 'game:payment')).toEqual([]);
  });

  it('of a pass in a game the player has given up brings its goods at once, its ticket in the next run', async () => {
    const eventName = EventNames.BOARD_GAME_BATTLE_PASS;
    const { boardGamePremiumPlayer: piece } = resourcesEnum;
    const give = [energy(50), { type: piece, amount: 1 }];
    game = await openShop(selling({ ...paid, event: eventName, give }), {
      params: { movedPurchases: ['google-play:pack:1'] },
    });
    const pass = new BattlePassEventGame({
      eventName,
      storageAdapter: new EventGameStorageAdapter({ userStorage }),
      config: { offerId: 'pack', rewards: [{ level: 1, extra: [crystals(7)] }] },
      levelProvider: { getLevel: () => 1 },
      hasBattlePassCondition: { check: () => game.shop.isOfferBought('pack') },
    } as unknown as ConstructorParameters<typeof BattlePassEventGame>[0]);
    game.events.push(pass);
    pass.init();
    const startRun = (days: number) => {
      pass.resetParams();
      // As the pass's dice board does.
      userStorage.setResource(piece, 0);
      Object.assign(pass, { isActive: true, endDate: new Date(Date.now() + days * DAY) });
      globalEvents.emit(GameEvents.START_GAME_EVENT, pass);
    };
    service('PaymentHelper').syncPurchasesOnce();
    await settle();
    // What the last run would have paid stays there, as the ticket is for the next one.
    expect([game.has(ENERGY), game.has(CRYSTAL), pass.hasBattlePass()]).toEqual([60, 100, false]);
    const ticketAndPiece = [0, 1, 1].map((days) => {
      startRun(days);
      return [pass.hasBattlePass(), game.has(piece)];
    });
    expect(ticketAndPiece).toEqual([
      [false, 0],
      [true, 1],
      [false, 0],
    ]);
    expect(game.has(ENERGY)).toBe(60);
    // The player has bought one here, and then a parent approves the other.
    const paymentHelper = { waitShopWindow: async () => {}, notePending() {} };
    for (const ticket of ['own', 'approved']) {
      const purchase = new Purchase('google-play', 'pack', {}, ticket);
      await new AppPurchaseHandler({ paymentHelper }).handle(purchase, new Product({ id: 'pack' }));
    }
    // A newer game that takes it over must know it, as the store may still list it there.
    expect(userStorage.getParam('movedTickets')).toEqual({ 'google-play:pack:approved': 'pack' });
    startRun(1);
    expect([pass.hasBattlePass(), game.has(piece), game.has(ENERGY)]).toEqual([true, 1, 160]);
  });

  it.each([
    ['throws', BoardEventGame, 'moves'],
    ['darts', PreciseThrowEventGame, 'throw'],
  ] as const)('of %s counts for the next run if the game is over by then', async (_, Game, name) => {
    const { boardGameDiceRoll: moves } = resourcesEnum;
    game = await openShop(selling({ ...paid, give: { type: moves, amount: 110 } }));
    const board = new Game({
      eventName: 'boardGame',
      storageAdapter: new EventGameStorageAdapter({ userStorage }),
      actionManager: { run: async () => {} },
      userStorage,
      config: { [`${name}Resource`]: moves, [`${name}ResourceOnStart`]: 2 } as never,
    });
    game.events.push(board);
    game.shop.getShopState();
    for (const [isActive, endDate, next] of [
      [false, 0, 112],
      [true, 0, 112],
      [true, Date.now() + 60_000, 2],
    ] as const) {
      Object.assign(board, { isActive, endDate: new Date(endDate) });
      game.shop.applyPurchase('pack');
      board.resetParams();
      expect(game.has(moves)).toBe(next);
    }
  });

  it.each([
    ['tells the player that it waits when the backend does not answer', { status: 0 }, ['paymentWaitsText']],
    ['tells the same when a bot protection has answered instead', { status: 202 }, ['paymentWaitsText']],
    ['tells the player when the store still holds the last one', new StoreAwayError(), ['storeAwayText']],
    ['shows no window to a player who has cancelled it', new Error('cancelled'), []],
    ['shows no window when the backend refuses to confirm it', { status: 400 }, []],
  ])('%s, and can be tried again', async (_, failure, texts) => {
    game = await openShop(selling(paid));
    globals['_products'] = { pack: product(5) };
    game.payments.purchase.mockRejectedValue(failure);
    game.shop.purchase({ offerId: 'pack' });
    await settle();
    expect(game.ran).toMatchObject(
      texts.map((text) => [
        'showConnectionErrorWindow',
        { window: { options: { layouts: { content: { text } } } } },
      ]),
    );
    expect(game.shop.purchase({ offerId: 'pack' })).toBe(true);
  });

  it('is looked up when the shop opens next, if the answer of the store was lost', async () => {
    game = await openShop(selling(paid));
    globals['_products'] = { pack: product(5) };
    const helper = service('PaymentHelper');
    helper.syncPurchasesOnce();
    await settle();
    await helper.catchUp();
    expect(game.payments.sync).toHaveBeenCalledOnce();
    game.payments.purchase.mockRejectedValue(new Error('Timed out'));
    game.shop.purchase({ offerId: 'pack' });
    await settle();
    await helper.catchUp();
    expect(game.payments.sync).toHaveBeenCalledTimes(2);
  });

  it('is refused for a second pass while the first one is being confirmed, and afterwards', async () => {
    const offers = { ticket: paid, ticketAndMore: { ...paid, hideIfAnyOfferBought: ['ticket'] } };
    game = await openShop({ energyPacks: { offers: offers as Record<string, ShopOfferConfig> } });
    globals['_products'] = { ticket: product(5), ticketAndMore: product(9) };
    game.shop.getShopState();
    let confirm = (): void => {};
    game.payments.purchase.mockReturnValueOnce(
      new Promise((resolve) => {
        confirm = resolve;
      }),
    );
    const buyMore = () => game.shop.purchase({ offerId: 'ticketAndMore' });
    expect([game.shop.purchase({ offerId: 'ticket' }), buyMore()]).toEqual([true, false]);
    game.shop.node.destroy();
    game.shop = game.enter();
    expect(buyMore()).toBe(false);
    game.shop.applyPurchase('ticket');
    confirm();
    await settle();
    expect([buyMore(), game.payments.purchase.mock.calls.length]).toEqual([false, 1]);
  });

  it('can be tried again after a while if the store never answers', async () => {
    game = await openShop(selling(paid));
    globals['_products'] = { pack: product(5) };
    game.payments.purchase.mockReturnValue(new Promise(() => {}));
    vi.useFakeTimers({ now: Date.now() });
    const lookAgain = vi.spyOn(service('PaymentHelper'), 'lookAgain');
    const buy = () => game.shop.purchase({ offerId: 'pack' });
    expect([buy(), buy()]).toEqual([true, false]);
    await vi.advanceTimersByTimeAsync(60_000);
    // He may have paid, or a parent may do so later.
    expect(lookAgain).toHaveBeenCalledTimes(2);
    expect(buy()).toBe(true);
  });

  it('keeps its offer locked even if an earlier payment, which the player gave up, fails meanwhile', async () => {
    game = await openShop(selling(paid));
    globals['_products'] = { pack: product(5) };
    let failFirst = (_error: Error): void => {};
    game.payments.purchase.mockReturnValueOnce(
      new Promise((_, reject) => {
        failFirst = reject;
      }),
    );
    game.payments.purchase.mockReturnValue(new Promise(() => {}));
    const buy = () => game.shop.purchase({ offerId: 'pack' });
    buy();
    vi.advanceTimersByTime(30_000);
    expect(buy()).toBe(true);
    failFirst(new Error('Closed'));
    await vi.advanceTimersByTimeAsync(1000);
    expect(buy()).toBe(false);
  });

  it('is not settled for an offer that the shop does not know', async () => {
    game = await openShop(selling(paid));
    expect(game.shop.applyPurchase('gone')).toBe(false);
  });
});

describe('limits', () => {
  const daily = selling({ maxPurchaseCount: 1 }, { refreshOnEndOfDay: true });
  const buyAt = (time: Date) => {
    vi.setSystemTime(time);
    game.shop.getShopState();
    return game.shop.purchase({ offerId: 'pack' });
  };

  it('hold until ten in the morning, whatever the clock is turned back to', async () => {
    game = await openShop(daily);
    const tries = [
      new Date(2026, 5, 1, 12),
      new Date(2026, 5, 2, 9, 59),
      new Date(2026, 5, 1, 8),
      new Date(2026, 5, 2, 10),
      new Date(2030, 5, 2, 12),
      new Date(2026, 5, 2, 12),
      new Date(2026, 5, 3, 10),
    ];
    expect(tries.map(buyAt)).toEqual([true, false, false, true, true, false, true]);
  });

  it('hold when another offer is added to the shop in between', async () => {
    game = await openShop(daily);
    game.shop.purchase({ offerId: 'pack' });
    config.general.shop['energyPacks']!.offers['more'] = { take: crystals(1), give: energy(1) };
    game.shop.getShopState();
    expect(game.shop.purchase({ offerId: 'pack' })).toBe(false);
    expect(game.shop.purchase({ offerId: 'more' })).toBe(true);
  });

  it('hold when a new version changes a pack, whose goods come as soon as their price', async () => {
    game = await openShop(selling({ maxPurchaseCount: 2 }, { refreshOnEndOfDay: true }));
    game.shop.purchase({ offerId: 'pack' });
    const { pack } = config.general.shop['energyPacks']!.offers;
    Object.assign(pack!, { take: crystals(20), give: energy(80) });
    game.shop.getShopState();
    expect([1, 2].map(() => game.shop.purchase({ offerId: 'pack' }))).toEqual([true, false]);
    expect([game.has(CRYSTAL), game.has(ENERGY)]).toEqual([70, 140]);
  });

  it('outlast a pause, after which the offers come back', async () => {
    game = await openShop(selling({ maxPurchaseCount: 1 }, { refreshTime: HOUR, downTime: DAY }));
    const pausedAt = (hours: number) => {
      vi.setSystemTime(new Date(2026, 5, 1, 12 + hours));
      return game.shop.getShopState()['energyPacks']!.isNotAvailable ?? false;
    };
    game.shop.purchase({ offerId: 'pack' });
    expect([0, 1, 24, 25].map(pausedAt)).toEqual([false, true, true, false]);
    expect(game.shop.isOfferBought('pack')).toBe(true);
  });

  it('come with a pause, so that no countdown ends in the same sale', async () => {
    game = await openShop({ limitedTime: config.general.shop['limitedTime']! }, { rooms: { studio } });
    const isSoldAfter = (days: number) => {
      vi.setSystemTime(new Date(2026, 5, 1 + days, 12));
      game.shop.getShopState();
      return game.shop.isCategorySaleAllowed('limitedTime');
    };
    expect([0, 2, 3, 6, 7].map(isSoldAfter)).toEqual([true, true, false, false, true]);
  });
});

describe('offers', () => {
  it.each<[string, Partial<ShopOfferConfig>, unknown[]]>([
    ['by a list of amounts', { increasingTakeAmount: [10, 20, 40] }, [10, 20, 40, 40]],
    ['by a formula', { increasingTakeAmount: ['powProgression', 2, 5] }, [5, 10, 20, 40]],
    ['by a list of prices', { take: [crystals(1), crystals(3)] }, [1, 3, 3, 3]],
  ])('can become dearer %s', async (_, rules, expected) => {
    game = await openShop(selling(rules));
    const prices = expected.map(() => {
      const price = priceOf('pack');
      game.shop.purchase({ offerId: 'pack' });
      return price?.amount;
    });
    expect(prices).toEqual(expected);
  });

  it('can give less with every purchase, and the full amount again some time after the second', async () => {
    const give = [30, 20, 10].map((amount) => ({ type: COIN, amount }) as const);
    game = await openShop(selling({ give, diminishingReturns: { startCount: 2, duration: HOUR } }));
    const buy = () => {
      game.shop.getShopState();
      const before = game.has(COIN);
      game.shop.purchase({ offerId: 'pack' });
      return game.has(COIN) - before;
    };
    expect([buy(), buy(), buy()]).toEqual([30, 20, 10]);
    vi.advanceTimersByTime(HOUR);
    expect(buy()).toBe(30);
  });

  it('give more while an event with a bonus is active', async () => {
    const offer = { give: energy(1), give_default: energy(10), give_xmas: energy(12) };
    game = await openShop(selling(offer, { extraOffers: { easter: 50, xmas: 20 } }));
    const event = { eventName: 'xmas', isActive: true } as EventGame;
    game.events.push({ eventName: 'easter', isActive: false } as EventGame, event);
    const given = () => game.shop.getShopState()['energyPacks']!.offers!['pack']!.offer.give;
    expect(given()).toEqual(energy(12));
    game.events.pop();
    expect(given()).toEqual(energy(10));
  });
});

describe('offers that are put together in the game', () => {
  const goods = () => game.shop.getShopState()['flashSale']!.offers!;

  it('stay as they are until they are due or paid for, even when one could not be made', async () => {
    game = await openShop({ flashSale: { ...table['flashSale']!, offers: {} } });
    delete goods()['flashoffer2'];
    const before = JSON.stringify(goods());
    game.shop.applyPurchase('flashoffer1');
    expect(Object.keys(goods())).not.toContain('flashoffer2');
    expect(JSON.parse(before).flashoffer1.offer).toEqual(goods()['flashoffer1']!.offer);
    expect(goods()['flashoffer1']!.data.purchasedCount).toBe(1);
    const prices = [1, 2, 3, 4].map(() => {
      const had = game.has(CRYSTAL);
      return [game.shop.refreshCategory('flashSale'), had - game.has(CRYSTAL)];
    });
    // The player begins with 100 crystals, so the fourth time is too dear.
    expect(prices).toEqual([
      [true, 10],
      [true, 20],
      [true, 40],
      [false, 0],
    ]);
    expect(goods()['flashoffer1']!.data.purchasedCount).toBe(0);
  });

  it('follow the same rules as all others', async () => {
    game = await openShop({});
    const creator = { create: () => new Offer({ take: crystals(1), give: energy(1) }) };
    const diminishingReturns = { startCount: 1, duration: 1 };
    const groups = {
      party: new OffersGroupCreator([
        { id: 'first', creator, slot: { maxPurchaseCount: 1 } },
        { id: 'second', creator, slot: { requiredOffers: ['first'], diminishingReturns } },
      ]),
    };
    const shopAdapter = new MockShopAdapter();
    game.services['OffersGroupFactory'] = new OffersGroupFactory({ shopAdapter, groups });
    config.general.shop['party'] = { offers: {}, useFactory: true };
    const shop = game.enter();
    const isLocked = () => shop.isOfferLockedByOtherOffers('second');
    expect([isLocked(), shop.purchase({ offerId: 'first' }), isLocked()]).toEqual([true, true, false]);
    shop.purchase({ offerId: 'second' });
    expect(userStorage.getResource(ENERGY)).toBe(12);
  });
});

it('extra time for a party can be bought again when it has run out', async () => {
  game = await openShop(table, { resources: { [CRYSTAL]: 300 } });
  const params: Record<string, unknown> = {};
  const party = {
    eventName: 'gardenParty',
    isActive: true,
    isAwaitingExtension: true,
    config: { durationAfterStarted: 7 * DAY },
    startedAt: new Date(2026, 4, 1),
    // As it is read from a record that has none.
    extensionCurrentCount: Number.NaN,
    getParam: (name: string) => params[name],
    setParam: (name: string, value: unknown) => Object.assign(params, { [name]: value }),
  };
  game.events.push(party as unknown as EventGame);
  // Costs 100 crystals, and gives two days.
  const buy = () => game.shop.purchase({ offerId: 'gardenpartyextension2' });
  expect([buy(), buy(), party.extensionCurrentCount, game.has(CRYSTAL)]).toEqual([true, true, 2, 100]);
  // For this party, time has run out before each purchase, so both give two days from now.
  expect(party.startedAt).toEqual(new Date(Date.now() - 5 * DAY));
  expect(game.shop.isEventExtensionPackSaleAllowed('gardenParty')).toBe(true);
  // A party that is still running keeps the time that is left.
  Object.assign(party, { isAwaitingExtension: false, timeLeftForEnd: 2 * DAY });
  buy();
  expect(party.startedAt).toEqual(new Date(Date.now() - 3 * DAY));
});

it('everything in the catalogue can be paid for, and brings what it says', async () => {
  game = await openShop(table);
  globals['_products'] = Object.fromEntries(
    Object.values(config.general.shop).flatMap(({ offers }) =>
      Object.keys(offers).map((id) => [id, product(1)]),
    ),
  );
  const countOf = ({ type, mergeItemId }: ShopReward): number => {
    if (type === ITEM)
      return game.items.filter((item) => (item as ShopReward).mergeItemId === mergeItemId).length;
    // Before the first purchase the board has no stored number, and begins with three.
    if (type === resourcesEnum.inventorySlot) return game.record.getAvailableInventorySlotsCount('main') || 3;
    return game.has(type);
  };
  const isCounted = ({ type }: ShopReward) => type !== resourcesEnum.eventTimeDay;
  const failed: string[] = [];
  for (const board of ['main', 'newYear']) {
    game.board.key = board;
    for (const state of Object.values(game.shop.getShopState())) {
      for (const [id, { offer }] of Object.entries(state.offers ?? {})) {
        const isPriced = Boolean(offer.take?.free || offer.take?.amount);
        const goods = structuredClone([offer.give ?? []].flat()).filter(isCounted);
        const had = goods.map(countOf);
        game.shop.applyPurchase(id);
        const isGiven = goods.every((reward, index) => countOf(reward) - had[index]! === reward.amount);
        if (!isPriced || !offer.give || !isGiven) failed.push(id);
      }
    }
  }
  expect(failed).toEqual([]);
});
