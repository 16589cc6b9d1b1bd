import { globals } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { ShopCategoryConfig, ShopOfferConfig } from '#scripts/configs/general/ShopCategoryConfig';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  AD,
  CRYSTAL,
  ENERGY,
  ITEM,
  MONEY,
  openShop,
  product,
} from '#scripts/legacy/components/shop/shop.fixture';
import type { EventGame } from '../../../modules/events/EventGame';
import { RoomOffersModule } from '../../../modules/room-offers/RoomOffersModule';
import { DefaultShopOfferBuyButtonHandler } from './buyButtonHandlers';
import { LegacyEndlessOfferCardContentBuilder } from './chainCards';
import { LegacyEventsOfferGroupContentBuilder } from './eventGroups';
import { LegacyOfferCardContentBuilder } from './LegacyOfferCardContentBuilder';
import { LegacyOfferGroupContentBuilder, type OfferGroupOptions } from './LegacyOfferGroupContentBuilder';
import { LegacyShopOfferAvailabilityCondition } from './LegacyShopOfferAvailabilityCondition';
import { ByNeededAmountResourceOffersOrderResolver } from './offersOrder';
import { LegacyShopWindowContextBuilder } from './ShopContext';
import { ShopWindowContentProvider } from './ShopWindowContentProvider';

const category = 'energyPacks';
const crystals = (amount: number) => ({ type: CRYSTAL, amount }) as const;
const energy = (amount: number) => ({ type: ENERGY, amount }) as const;
const pot = { type: ITEM, amount: 1, mergeItemId: 200 } as const;
const dollars = { type: MONEY, price: 5, currency: 'USD' } as const;
const ad = (amount = 1) => ({ type: AD, amount }) as const;

let game: Awaited<ReturnType<typeof openShop>>;
const ads = { hasAd: () => game.world.hasAd, isAvailable: () => true };
const helper = { purchasesSyncInProcess: false };

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 12), toFake: ['Date'] });
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
  helper.purchasesSyncInProcess = false;
});
afterEach(() => {
  game.close();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function sell(offers: Record<string, ShopOfferConfig>, more: Partial<ShopCategoryConfig> = {}) {
  game = await openShop({ [category]: { offers, ...more } });
}
const contexts = () =>
  new LegacyShopWindowContextBuilder(
    config,
    userStorage,
    { getActiveEvents: () => game.events.filter(({ isActive }) => isActive) },
    {},
    helper,
    ads,
  );
const card = (offerId = 'offer') =>
  new LegacyOfferCardContentBuilder().build(offerId, category, contexts().build());
const group = (options: Partial<OfferGroupOptions> = {}) =>
  new LegacyOfferGroupContentBuilder({
    category,
    offerCardBuilder: new LegacyOfferCardContentBuilder(),
    ...options,
  }).build(category, contexts().build());
const idsOf = (content: ReturnType<typeof group>) => content?.layout.offers.map(({ offerId }) => offerId);

describe('a card says', () => {
  it.each<[string, ShopOfferConfig, object]>([
    [
      'a price in crystals',
      { take: crystals(7), give: energy(50) },
      {
        title: ['raw', 50],
        buyButton: { style: 'default', label: ['raw', 7], icon: { resource: CRYSTAL }, interactable: true },
      },
    ],
    [
      'that it is too expensive, but can still be tapped',
      { take: crystals(70_000), give: energy(50) },
      { buyButton: { style: 'tooExpensive', interactable: true } },
    ],
    [
      'that it is free',
      { take: { free: true }, give: energy(5) },
      { buyButton: { style: 'free', label: 'free', accent: true } },
    ],
    [
      'how many of the ads have been watched',
      { take: ad(3), give: energy(5) },
      { buyButton: { style: 'ads', label: ['watchMany', 1, 3], icon: { resource: AD } } },
    ],
    [
      'the store’s price',
      { take: dollars, give: [energy(1), pot] },
      { title: 'offerName', price: '$4', preDiscountPrice: '8', buyButton: { label: ['raw', '$4'] } },
    ],
    [
      'how many pieces are left',
      { take: crystals(1), give: pot, maxPurchaseCount: 3 },
      { title: ['left', 2], infoButton: true, outOfStock: false },
    ],
    [
      'that it is sold out',
      { take: crystals(1), give: pot, maxPurchaseCount: 1 },
      { title: 'outOfStock', outOfStock: true },
    ],
    [
      'that a free offer is used up',
      { take: { free: true }, give: energy(5), maxPurchaseCount: 1 },
      { title: 'outOfStock', outOfStock: true },
    ],
  ])('%s', async (_, offer, expected) => {
    await sell({ offer });
    globals['_products'] = { offer: { ...product(4), preDiscountPrice: 8 } };
    const state = game.shop.getOfferStateById('offer');
    if (state) Object.assign(state.data, { purchasedCount: 1, adsWatchCount: 1 });
    expect(card()).toMatchObject(expected);
  });

  it('when a used-up ad offer comes back', async () => {
    await sell({ offer: { take: ad(), give: energy(5), maxPurchaseCount: 1 } }, { refreshOnEndOfDay: true });
    game.shop.applyPurchase('offer', 'innerResource');
    const { label, icon, interactable } = card().buyButton!;
    // The shop renews its offers at ten in the morning.
    expect([label, icon.spinner, interactable]).toEqual([new Date(2026, 5, 2, 10), true, false]);
  });

  it('that real money can’t be spent while payments are being synchronised', async () => {
    await sell({ offer: { take: dollars, give: energy(1) }, other: { take: crystals(1), give: energy(1) } });
    globals['_products'] = { offer: product(4) };
    helper.purchasesSyncInProcess = true;
    expect(['offer', 'other'].map((id) => card(id).buyButton?.interactable)).toEqual([false, true]);
  });
});

describe('a group', () => {
  const offers = {
    money: { take: dollars, give: energy(1) },
    a: { take: crystals(1), give: energy(1) },
    b: { take: crystals(1), give: energy(1) },
  };
  const extra = (offerId: string, position = '') => ({
    offerId,
    position,
    builder: { build: () => ({ offerId }) },
  });

  it('shows what is for sale, with other cards around it', async () => {
    await sell(offers);
    const shown = group({
      hiddenConditions: { b: { check: () => true } },
      extraCards: [extra('first'), extra('last', 'append'), extra('second')],
    });
    // Each extra card goes to the front, except those with "append". Without a store, `money` is hidden, but
    // the group still counts as one for real money.
    expect([idsOf(shown), shown?.isInAppGroup]).toEqual([['second', 'first', 'a', 'last'], true]);
  });

  it('is hidden without offers, on another board, and when the shop may not sell it', async () => {
    await sell(offers, { mergeGames: ['main'] });
    const isHidden = { check: () => true };
    expect(group({ hiddenConditions: { a: isHidden, b: isHidden } })).toBeNull();
    // Merge items are sold from the second room on, which this player hasn't reached.
    expect(group({ shopManagerAvailabilityMethod: 'isMergeItemsSaleAllowed' })).toBeNull();
    game.board.key = 'newYear';
    expect(group()).toBeNull();
  });

  it('offers the one pack that covers what is missing', async () => {
    const packs = [50, 70, 80].map((amount) => [
      `pack${amount}`,
      { take: crystals(1), give: energy(amount) },
    ]);
    await sell(Object.fromEntries(packs));
    const context = contexts().build();
    const resolver = new ByNeededAmountResourceOffersOrderResolver();
    const cover = (price: number) => {
      Object.assign(context.data, { resource: ENERGY, price });
      return resolver.resolve(category, context);
    };
    // The player has 10 energy. A pack with exactly the missing 70 isn't offered.
    expect([cover(80), cover(500)]).toEqual([['pack80'], []]);
    // This takes the pack off sale.
    config.general.shop[category]!.offers['pack70']!.showIfPurchased = ['pack70'];
    expect(cover(70)).toEqual(['pack80']);
  });
});

it.each<[string, Partial<ShopOfferConfig>, object, boolean]>([
  ['for real money is hidden without a store', { take: dollars }, {}, false],
  ['of energy is hidden from a player who has enough', { maxAllowedEnergy: 5 }, {}, false],
  ['that requires another one is hidden until that is bought', { requiredOffers: ['other'] }, {}, false],
  ['with `showIfLocked` is shown while locked', { requiredOffers: ['other'], showIfLocked: true }, {}, true],
  [
    'with `showIfPurchased` ignores `showIfLocked`',
    { showIfPurchased: ['other'], showIfLocked: true },
    {},
    false,
  ],
  ['of an event is hidden while the event is not running', {}, { availableOnEvent: 'xmas' }, false],
  ['paid with an ad can be hidden without one', { take: ad() }, { adOfferUnavailableIfNoAds: true }, false],
  ['paid with an ad is otherwise shown without one', { take: ad() }, {}, true],
])('an offer %s', async (_, offer, options, isShown) => {
  await sell({
    offer: { take: crystals(1), give: energy(1), ...offer },
    other: { take: crystals(1), maxPurchaseCount: 1 },
  });
  game.world.hasAd = false;
  const condition = new LegacyShopOfferAvailabilityCondition(options);
  expect(condition.isAvailable('offer', contexts().build())).toBe(isShown);
});

it('a chain goes on with the next offer, and an endless one begins again after the last', async () => {
  const event = {
    eventName: 'xmas',
    isActive: true,
    // The offers bought so far, of which only the number counts.
    getParam: () => Array(bought).fill('any'),
  };
  let bought = 2;
  const link = { take: crystals(1), give: energy(1), event: 'xmas', groupId: 'chain' } as const;
  await sell({ one: link, two: link, three: link, four: link });
  game.events.push(event as unknown as EventGame);
  const builder = new LegacyEndlessOfferCardContentBuilder({ cardsOnScreen: 2 });
  const chain = () => {
    const context = contexts().build();
    return ['one', 'two', 'three', 'four'].map((id) => builder.build(id, category, context));
  };
  expect(chain().map(({ positionIndex }) => positionIndex)).toEqual([-2, -1, 0, 1]);
  expect(chain().map(({ buyButton }) => buyButton?.interactable)).toEqual([false, false, true, false]);
  // Makes the chain endless.
  Object.assign(event, { skipBoughtStatusUpdate: true });
  bought = 5;
  expect(chain().map(({ positionIndex }) => positionIndex)).toEqual([3, 0, 1, 2]);
});

it('an event sells its packs only until its time is up, and its pass until it has ended', async () => {
  const offer = { take: crystals(1), give: energy(1), event: 'easter' } as const;
  game = await openShop({ eventPacks: { offers: { darts: offer, pass: offer } } });
  const event = { eventName: 'easter', isActive: true, timeLeftForEnd: 1, getParam: () => undefined };
  game.events.push(event as unknown as EventGame);
  vi.spyOn(game.shop, 'getBattlePassEventByOfferId').mockImplementation(
    (id) => (id === 'pass' ? event : undefined) as never,
  );
  const builder = new LegacyEventsOfferGroupContentBuilder({
    category: 'eventPacks',
    event: 'easter',
    offerCardBuilder: new LegacyOfferCardContentBuilder(),
  });
  const offers = () => idsOf(builder.build('easter', contexts().build()));
  expect(offers()).toEqual(['darts', 'pass']);
  event.timeLeftForEnd = 0;
  expect(offers()).toEqual(['pass']);
});

it('the state of the shop is read once for a whole window, and again after a reset', async () => {
  await sell({ offer: { take: crystals(1), give: energy(1) } });
  const seen: unknown[] = [];
  const builder = { build: (_: string, context: object) => void seen.push(context) };
  const provider = new ShopWindowContentProvider(contexts(), { a: builder, b: builder });
  provider.disablePurchase();
  expect([provider.getContent(), provider.getOfferGroupContent('c')]).toEqual([
    { offerGroups: {}, extraContent: {} },
    null,
  ]);
  expect(seen).toEqual([provider.getContext(), provider.getContext()]);
  expect(provider.getContext().purchaseEnabled).toBe(false);
  provider.resetContext();
  expect(provider.getContext().purchaseEnabled).toBe(true);
});

it('the pack that covers what is missing is still found after the context was reset', async () => {
  const pack = (amount: number) => ({ take: crystals(1), give: energy(amount) });
  await sell({ small: pack(50), big: pack(500) });
  const packs = new LegacyOfferGroupContentBuilder({
    category,
    offerCardBuilder: new LegacyOfferCardContentBuilder(),
    offersOrderResolver: new ByNeededAmountResourceOffersOrderResolver(),
  });
  const provider = new ShopWindowContentProvider(contexts(), { [category]: packs });
  provider.setNeed({ resource: ENERGY, price: 300 });
  provider.resetContext();
  expect(idsOf(provider.getOfferGroupContent(category))).toEqual(['big']);
});

describe('a tap on the button', () => {
  /** `shownNext` is what the card shows once the purchase has been tried. */
  const tap = (content: ReturnType<typeof card>, shownNext = content) => {
    const button = {
      isValid: true,
      isOn: true,
      setInteractable(on: boolean) {
        button.isOn = on;
      },
    };
    const handler = new DefaultShopOfferBuyButtonHandler({
      config,
      paymentHelper: { paymentService: game.payments as never },
    });
    const window = { key: 'shopWindow', events: { emit: async () => [] } };
    const getContent = vi.fn(() => shownNext).mockReturnValueOnce(content);
    handler.handle(window, { getContent, getBuyButton: () => button });
    return [button, content.buying] as const;
  };

  it('locks it until the player comes back from the store', async () => {
    await sell({ offer: { take: dollars, give: energy(1) } });
    globals['_products'] = { offer: product(4) };
    const [button, isBuying] = tap(card());
    expect([button.isOn, isBuying]).toEqual([false, true]);
    await game.payments.events.emit('paymentEnd');
    expect(button.isOn).toBe(true);
  });

  it('keeps it locked when the offer is sold out by then', async () => {
    await sell({ offer: { take: dollars, give: energy(1), maxPurchaseCount: 1 } });
    globals['_products'] = { offer: product(4) };
    const [button] = tap(card());
    game.shop.applyPurchase('offer');
    await game.payments.events.emit('paymentEnd');
    expect(button.isOn).toBe(false);
  });

  it('locks it no longer than the shop waits for a store that never answers', async () => {
    await sell({ offer: { take: dollars, give: energy(1) } });
    globals['_products'] = { offer: product(4) };
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    game.payments.purchase.mockReturnValue(new Promise(() => {}));
    const [button] = tap(card());
    await vi.advanceTimersByTimeAsync(30_000);
    expect(button.isOn).toBe(true);
    expect(tap(card())[0].isOn).toBe(false);
    expect(game.payments.purchase).toHaveBeenCalledTimes(2);
  });

  it('buys nothing for a price that has changed since', async () => {
    await sell({ offer: { take: crystals(1), give: energy(1) } });
    const shown = card();
    config.general.shop[category]!.offers['offer'] = { take: crystals(90), give: energy(1) };
    game.shop.getShopState();
    const [button, isBuying] = tap(shown);
    expect([button.isOn, isBuying, game.has(CRYSTAL)]).toEqual([true, false, 100]);
    // The card lets its button rest until the new price can have been read.
    expect(tap(shown, card())[0].isOn).toBe(false);
    tap(card());
    expect(game.has(CRYSTAL)).toBe(10);
  });
});

it('the pack of the latest unlocked room comes first, and is offered in rooms of the story until it is bought', async () => {
  const rooms = [1, 2, 3, 4].map((roomId) => ({ roomId, isAvailable: true, isLocked: roomId === 4 }));
  const packs = ['a', 'b', 'c'].map((id) => [
    id,
    { take: crystals(1), give: energy(1), maxPurchaseCount: 1, bigCard: true },
  ]);
  game = await openShop({ roomPacks: { offers: Object.fromEntries(packs) } });
  let rank: number | undefined;
  const module = new RoomOffersModule({
    roomMetaHelper: { getActualRoomsInfo: () => rooms, getCurrentRoomConfig: () => ({ rank }) } as never,
    shopContextBuilder: contexts(),
    offersGroup: 'roomPacks',
    offers: { 1: { offer: 'a' }, 2: { offer: 'b' }, 3: { offer: 'c' }, 4: { offer: 'd' } },
  });
  // Only rooms of the story have a rank.
  expect([module.getRoomPackWindowContent(), module.getShopWindowOffers()]).toEqual([null, ['c', 'a', 'b']]);
  rank = 3;
  expect(module.getRoomPackWindowContent()).toEqual({ roomId: 3, offerId: 'c' });
  game.shop.purchase({ offerId: 'c' });
  expect(module.getRoomPackWindowContent()).toBeNull();
  // The next scene is prepared before it has its shop, which would know what is bought.
  game.close();
  expect(module.getRoomPackWindowContent()).toEqual({ roomId: 3, offerId: 'c' });
});
