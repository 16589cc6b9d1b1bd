import { type PaymentService, type Product, StoreAwayError } from '@quorvane/hostlink';
import { component, globalEvents, reportError } from '@quorvane/stage';
import { isUnanswered } from '#scripts/backend/requester';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { RewardedAddition } from '#scripts/configs/constants/AdPlacements';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { outlivesEvent } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { LAST_PAYMENT, MOVED_PURCHASES, MOVED_TICKETS } from '#scripts/user/paidParams';
import { isSame } from '#scripts/utils/values';
import { userStorage } from '../saved-data/userStorage';
import { giveGoods } from './giveGoods';
import { BOUGHT_OFFERS, itemIn } from './offerRules';
import { productIdOf, productOf } from './products';
import { ShopEvents } from './ShopEvents';
import { ShopSales } from './ShopSales';
import { dealOf, type ShopOffer, type ShopOfferState, type ShopPrice, type ShopReward } from './ShopState';
import { tellNoConnection } from './tellNoConnection';

interface PurchaseRequest {
  offerId: string;
  /** The store's product to pay for. If it isn't on sale, the one with the offer's id is. */
  nativeOfferId?: string;
  /** Where the player buys, such as a window's key. */
  source?: string;
  /** The deal that the player was shown. Without it, the offer is bought as it is now. */
  deal?: string;
}

/** Marks payments that need no store. */
const INNER_PAYMENT = 'innerResource';
/** Parameter of the record: the offers that were bought by a store product with another id. */
const REPLACED_PRODUCTS = 'shopReplacedProducts';
/** Parameter of the record: the most that was promised for an offer since its last purchase, if more than usual. */
const INCREASED_GOODS = 'shopIncreasedGoods';

/** What the player watches an ad for, by offer. The placement of the ad has it as `addition`. */
const AD_ADDITIONS: Readonly<Record<string, string | undefined>> = {
  dailyoffer1: RewardedAddition.Wallet,
  energyOffer2: RewardedAddition.Energy,
};

type PromisedGoods = Record<string, ShopOffer['give']>;

/**
 * Milliseconds after which the player can try again to pay for an offer. Some stores never say that he has closed
 * their window, or asked a parent.
 */
export const LONGEST_PAYMENT = 30_000;

/**
 * Offers being paid for by an ad or in the store, with the time until which they can't be bought again. They
 * outlast the scene, but not the game (or a test).
 */
const pendingOffers = new WeakMap<PaymentService, Map<string, number>>();

function getPending(): Map<string, number> {
  const payments = service('PaymentService');
  const offers = pendingOffers.get(payments) ?? new Map<string, number>();
  pendingOffers.set(payments, offers);
  return offers;
}

/** Sells offers, and hands over what was bought, however it was paid for. Each scene has one. */
@component('shopManagerComponent', { menu: 'Ruzid/Main/General/Shop/ShopManager' })
export class shopManagerComponent extends ShopSales {
  static instance: shopManagerComponent | null = null;

  static getInstance(): shopManagerComponent | null {
    return shopManagerComponent.instance;
  }

  override onLoad(): void {
    shopManagerComponent.instance = this;
    this.eventGameManager = service('EventGameManager');
    this.offersGroupFactory = service('OffersGroupFactory');
    this.mergeGameManager = service('MergeGameManager');
    this.windowsHelper = service('WindowsHelper');
    this._configureViaFactory();
    this.getShopState();
  }

  override onDestroy(): void {
    // The next scene may have opened its own shop already.
    if (shopManagerComponent.instance === this) shopManagerComponent.instance = null;
  }

  /** Returns false when the offer can't be bought. If a resource is missing, the player is told. */
  purchase({ offerId, nativeOfferId, source, deal }: PurchaseRequest): boolean {
    const state = this.getOfferStateById(offerId);
    if (!state) return false;
    const { offer, data } = state;
    const { maxPurchaseCount, purchasedCount = 0 } = data;
    const isSoldOut = maxPurchaseCount !== undefined && purchasedCount >= maxPurchaseCount;
    if (!offer.take || isSoldOut || this.isOfferBought(offerId) || this.#isLocked(offerId)) return false;
    if (deal !== undefined && deal !== dealOf(offer)) {
      globalEvents.emit(ShopEvents.UPDATE_ALL);
      return false;
    }
    if (offer.take.free) this.applyPurchase(offerId, INNER_PAYMENT);
    else if (offer.take.type === resourcesEnum.advertising) return this.#watchAd(offerId, state, source);
    else if (offer.take.type === resourcesEnum.realMoney) return this.#payInStore(offerId, nativeOfferId);
    else return this.#payWithResource(offerId, state, source);
    return true;
  }

  /** Offers being paid for count, too: nobody should pay twice for a pass that can be had only once. */
  #isLocked(offerId: string): boolean {
    const rules = this.getOfferConfigById(offerId);
    const others = rules ? [rules.hideIfOfferBought ?? [], rules.hideIfAnyOfferBought ?? []].flat() : [];
    const pending = getPending();
    const isOwnPending = Date.now() < (pending.get(offerId) ?? 0);
    return isOwnPending || others.some((id) => pending.has(id)) || this.isOfferLockedByOtherOffers(offerId);
  }

  /**
   * Hands over an offer. Returns false if the shop doesn't know it: then the payment isn't settled. `purchase` is the
   * `purchaseKey` of what the store has sold.
   */
  applyPurchase(productId: string, transactionText?: string, payment?: unknown, purchase = ''): boolean {
    const isInner = transactionText === INNER_PAYMENT;
    const isMoved = transactionText === MOVED_PURCHASES;
    const offerId = isInner ? productId : this.#offerOfProduct(productId);
    const state = this.getOfferStateById(offerId);
    if (!state) {
      console.error('[IAP]: Offer not found', offerId);
      return false;
    }
    const { offer, data } = state;
    if (!isInner) {
      // The event may have ended since the player paid.
      offer.give = userStorage.getParam<PromisedGoods>(INCREASED_GOODS)?.[offerId] ?? offer.give;
      this.#note(INCREASED_GOODS, offerId);
    }
    // Copies, as the purchase may change both for the next one.
    const give = structuredClone(offer.give);
    const price = { ...offer.take };
    const pass = this.getBattlePassEventByOfferId(offerId);
    // A run may get a second ticket, as when a parent approves one after the player has bought the other.
    if (pass && (isMoved || pass.hasBattlePass())) {
      // `giveMovedTickets` hands over the ticket, and what only the event can use.
      this.#note(MOVED_TICKETS, purchase, offerId);
      this.giveOfferResources(offerId, state, false, outlivesEvent);
    } else {
      this.#count(offerId, state);
      this.giveOfferResources(offerId, state, false);
      this.#giveMissedRewards(offerId);
    }
    const isReal = price.type === resourcesEnum.realMoney && !isInner;
    const isFirstPaid = isReal && this.#notePayment();
    this.#updateCategoryOf(offerId);
    if (data.adsWatchCount) data.adsWatchCount = 0;
    // The scene checks its events only when the shop is closed, but the purchase may have changed one. From then
    // on, what is due has to wait for its turn among the scene's other windows and talks.
    const isShopOpen = () => this.windowsHelper.isWindowOpened(WINDOWS.SHOP);
    if (isShopOpen()) this.eventGameManager.check(isShopOpen).catch(reportError);
    userStorage.save();
    globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, offerId, productOf(offerId), give);
    // Reported when the player paid for it, in another game.
    if (isMoved) return true;
    const product = productId === offerId ? productOf(offerId) : productAtPrice(offerId, price);
    const report = {
      type: isReal ? 'real' : 'inner',
      txId: transactionText,
      offerId,
      offer: isReal ? product : price,
      ...(isFirstPaid && { isFirstPaid }),
    };
    const extra = { utm: userStorage.getUtm(), paymentTransactionData: payment };
    void service('sdks').analytics.event('game:payment', report, extra);
    return true;
  }

  /**
   * Hands over the tickets that wait, to passes that run and have none. With them comes what only the event can use, such
   * as the premium piece of a dice board. The start of a run would take both away.
   */
  giveMovedTickets(): void {
    const tickets = userStorage.getParam<Record<string, string>>(MOVED_TICKETS) ?? {};
    for (const [purchase, offerId] of Object.entries(tickets)) {
      const state = this.getOfferStateById(offerId);
      const pass = this.getBattlePassEventByOfferId(offerId);
      if (!state || !pass?.isActive || pass.timeLeftForEnd === 0 || pass.hasBattlePass()) continue;
      this.#count(offerId, state);
      this.giveOfferResources(offerId, state, false, (reward) => !outlivesEvent(reward));
      this.#note(MOVED_TICKETS, purchase);
      globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, offerId, productOf(offerId), []);
    }
  }

  giveOfferResources(
    offerId: string,
    { offer, data }: ShopOfferState,
    save = true,
    isDue = (_reward: ShopReward): boolean => true,
  ): boolean {
    if (!offer?.give) return false;
    const event = (data.event && this.eventGameManager.getEventByName(data.event)) || null;
    const delivery = { offerId, event, save };
    for (const reward of [offer.give].flat().filter(isDue)) giveGoods(reward, delivery);
    return true;
  }

  /** Hands over the rewards of a pass that is already over, because its buyer can't collect them any more. */
  #giveMissedRewards(offerId: string): void {
    const event = this.getBattlePassEventByOfferId(offerId);
    if (!event || event.isActive) return;
    const delivery = { offerId, event, save: false };
    for (const reward of event.getPossibleRewards({ onlyPaid: true, consume: true })) {
      giveGoods(reward, delivery);
    }
  }

  /** Counts a watched ad. The last one that was needed brings the goods. */
  takeAdvertising(offerId: string, needed?: number): void {
    const state = this.getOfferStateById(offerId);
    if (!state) return;
    const { offer, data } = state;
    const watched = (data.adsWatchCount ?? 0) + 1;
    data.adsWatchCount = watched;
    globalEvents.emit(ShopEvents.TAKE_ADVERTISING, offerId, watched);
    if (watched >= (needed ?? offer.take?.amount ?? 1)) this.applyPurchase(offerId, INNER_PAYMENT);
    else this.cancelPurchase(offerId);
    userStorage.save();
  }

  /** Frees the offer's button: nothing was bought, or more ads are needed. */
  cancelPurchase(offerId: string): void {
    globalEvents.emit(ShopEvents.OFFER_PURCHASE_CANCEL, offerId);
  }

  /** Also true while the player watches an ad for one of the category's offers: he must get what he was shown. */
  protected override _noUpdateWhileWindowOpened(category: string): boolean {
    const isWatching = ([id, end]: [string, number]): boolean =>
      end === Number.POSITIVE_INFINITY && this.getOfferCategoryById(id) === category;
    return super._noUpdateWhileWindowOpened(category) || [...getPending()].some(isWatching);
  }

  #watchAd(offerId: string, { offer, data }: ShopOfferState, source = 'shop'): boolean {
    const pending = getPending();
    pending.set(offerId, Number.POSITIVE_INFINITY);
    const price = offer.take!;
    const { amount: needed = 1 } = price;
    const adsWatchCount = needed > 1 ? (data.adsWatchCount ?? 0) + 1 : undefined;
    const placement = { main: source, addition: AD_ADDITIONS[offerId] };
    const watch = async (): Promise<void> => {
      try {
        await service('ActionManager').run(ACTIONS.SHOW_REWARDED_AD, {
          placement,
          data: { adsWatchCount },
        });
      } catch (error) {
        console.warn(`No ad was watched for "${offerId}":`, error);
        this.cancelPurchase(offerId);
        return;
      } finally {
        pending.delete(offerId);
      }
      // Until the next ad has loaded, some offers cost something else, and that would be reported.
      offer.take = price;
      // The scene may have changed meanwhile, but the ad still counts.
      const shop = shopManagerComponent.instance ?? this;
      if (needed > 1) shop.takeAdvertising(offerId, needed);
      else shop.applyPurchase(offerId, INNER_PAYMENT);
    };
    watch().catch(reportError);
    return true;
  }

  /** The goods come when the payment is confirmed. */
  #payInStore(offerId: string, nativeOfferId?: string): boolean {
    const payments = service('PaymentService');
    const id = productIdOf(offerId, nativeOfferId);
    const product = payments.getProducts().find((listed) => listed.id === id);
    if (!product) return false;
    const pending = getPending();
    const end = Date.now() + LONGEST_PAYMENT;
    pending.set(offerId, end);
    // Some stores never say that the player has paid, or a parent for him.
    const timer = setInterval(() => void service('PaymentHelper').lookAgain(), LONGEST_PAYMENT);
    this.#askStore(product, offerId)
      .finally(() => {
        clearInterval(timer);
        // The player may have tried again meanwhile, and that payment still counts.
        if (pending.get(offerId) === end) pending.delete(offerId);
      })
      // Most failures are players who have changed their minds.
      .catch((error: unknown) => {
        console.warn(`"${offerId}" was not bought:`, error);
        // The player may also have paid, and only the store's answer was lost.
        service('PaymentHelper').notePending();
        if (error instanceof StoreAwayError) return tellNoConnection('storeAwayText');
        // A player who has paid must know that the payment isn't lost.
        return isUnanswered(error) ? tellNoConnection('paymentWaitsText') : undefined;
      })
      .catch(reportError);
    return true;
  }

  /**
   * Before the payment, records for which offer the product is sold, and what an event adds to it: if the
   * payment is only confirmed after a restart, the player must still get the right goods.
   */
  async #askStore(product: Product, offerId: string): Promise<void> {
    const { offer = {} } = this.getOfferStateById(offerId) || {};
    // An earlier payment may still wait, for a parent or the backend. So only more can replace what was promised.
    const promised = userStorage.getParam<PromisedGoods>(INCREASED_GOODS)?.[offerId] ?? offer.give_default;
    const isIncreased = promised && !hasAll(promised, offer.give);
    const isNoted = [
      this.#note(REPLACED_PRODUCTS, product.id, product.id === offerId ? undefined : offerId),
      isIncreased && this.#note(INCREASED_GOODS, offerId, offer.give),
    ];
    if (isNoted.includes(true)) {
      await userStorage.saved().catch((error: unknown) => {
        this.cancelPurchase(offerId);
        throw error;
      });
    }
    await service('PaymentService').purchase(product);
  }

  #payWithResource(offerId: string, { offer }: ShopOfferState, source = 'shop'): boolean {
    const { type: resource = 0, amount: price = 0 } = offer.take!;
    const sourceId = config.merge.items[itemIn(offer.give)];
    if (userStorage.takeResource(resource, price, { source, sourceType: offerId, sourceId })) {
      return this.applyPurchase(offerId, INNER_PAYMENT);
    }
    void runAction(ACTIONS.SHOW_NO_RESOURCE_WINDOW, { resource, price });
    return false;
  }

  #count(offerId: string, { data }: ShopOfferState): void {
    const rules = this.getOfferConfigById(offerId);
    data.purchasedCount = (data.purchasedCount ?? 0) + 1;
    data.totalPurchasedCount = (data.totalPurchasedCount ?? 0) + 1;
    if (!rules) return;
    data.maxPurchaseCount ??= rules.maxPurchaseCount;
    const { diminishingReturns, event: name, skipBoughtStatusUpdate } = rules;
    if (diminishingReturns && data.purchasedCount >= diminishingReturns.startCount) {
      data.diminishingReturnsStartedAt ??= Date.now();
    }
    const event = name && !skipBoughtStatusUpdate && this.eventGameManager.getEventByName(name);
    if (event) event.setParam(BOUGHT_OFFERS, [...(event.getParam<string[]>(BOUGHT_OFFERS) ?? []), offerId]);
  }

  /** Returns true for the player's first payment. */
  #notePayment(): boolean {
    userStorage.setParam(LAST_PAYMENT, Date.now(), false);
    if (userStorage.getParam('isPaidUser')) return false;
    userStorage.setParam('isPaidUser', true, false);
    return true;
  }

  #updateCategoryOf(offerId: string): void {
    const name = this.getOfferCategoryById(offerId) ?? '';
    const { refreshTimerOnPurchase, increasingTakeAmountForCategory } = config.general.shop[name] ?? {};
    const category = this.getShopState(false, true)[name];
    // Counted before the prices are updated, because they depend on it.
    if (category && increasingTakeAmountForCategory) {
      category.purchasedItemsCount = (category.purchasedItemsCount ?? 0) + 1;
    }
    this.getShopState();
    if (category && refreshTimerOnPurchase) category.startedAt = Date.now();
  }

  /** Notes something in a parameter of the record, or removes the note. Returns false if nothing changes. */
  #note(param: string, key: string, value?: unknown): boolean {
    const notes = userStorage.getParam<Record<string, unknown>>(param) ?? {};
    if (isSame(notes[key], value)) return false;
    if (value) notes[key] = value;
    else delete notes[key];
    userStorage.setParam(param, notes);
    return true;
  }

  #offerOfProduct(productId: string): string {
    const replaced = userStorage.getParam<Record<string, string>>(REPLACED_PRODUCTS)?.[productId];
    if (replaced && this.getOfferStateById(replaced)) {
      this.#note(REPLACED_PRODUCTS, productId);
      return replaced;
    }
    if (this.getOfferStateById(productId)) return productId;
    const offers = Object.values(this.getShopState(false, true)).flatMap((category) =>
      Object.entries(category.offers ?? {}),
    );
    return offers.find(([, { offer }]) => offer.overrideProductId === productId)?.[0] ?? productId;
  }
}

/** Whether the goods include the others. A new version of the game may sell other things than it once promised. */
function hasAll(goods: ShopOffer['give'], others: ShopOffer['give']): boolean {
  const isIncluded = ({ type, mergeItemId, amount }: ShopReward): boolean =>
    [goods ?? []]
      .flat()
      .some((one) => one.type === type && one.mergeItemId === mergeItemId && one.amount >= amount);
  return [others ?? []].flat().every(isIncluded);
}

/** The offer's own product, at the price of the one that was sold for it. */
const productAtPrice = (offerId: string, { amount, price, currency }: ShopPrice): object => ({
  ...productOf(offerId),
  price: amount,
  formatedPrice: price,
  currency,
});
