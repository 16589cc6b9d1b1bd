import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { userStorage } from '../saved-data/userStorage';
import { roomTaskProgress } from '../services/roomTaskProgress';
import { hasBought } from './offerRules';
import { hasProducts } from './products';
import { ShopCatalogue } from './ShopCatalogue';
import type { ShopOfferState, ShopPrice } from './ShopState';

type Entry = readonly [offerId: string, state: ShopOfferState];

const isPriced = ({ amount, price }: ShopPrice): boolean => Boolean(amount || price);

/** An offer for real money can be paid for once the store has told its price. */
const canBePaid = (take: ShopPrice | undefined): boolean =>
  take !== undefined &&
  (take.free ||
    take.type !== resourcesEnum.realMoney ||
    Boolean(take.price) ||
    Boolean(take.amount && take.currency));

/** Tells whether something may be sold now. Callers that ask often are answered from the stored state. */
export abstract class ShopSales extends ShopCatalogue {
  /**
   * Whether the offer is sold out for the player. Offers of an event are after one purchase, or never if the
   * event has `skipBoughtStatusUpdate`; all others when they have reached their limit.
   */
  isOfferBought(offerId: string): boolean {
    const state = this.getOfferStateById(offerId);
    if (!state) return false;
    const { event: name, maxPurchaseCount, purchasedCount = 0 } = state.data;
    if (!name) return Boolean(maxPurchaseCount) && purchasedCount >= maxPurchaseCount!;
    const event = this.eventGameManager.getEventByName(name);
    return Boolean(event && !event.skipBoughtStatusUpdate && hasBought(event, offerId));
  }

  isOfferLockedByOtherOffers(offerId: string): boolean {
    const offer = this.getOfferConfigById(offerId);
    if (!offer) return false;
    const { requiredOffers = [], hideIfOfferBought, hideIfAnyOfferBought = [], showIfPurchased = [] } = offer;
    const isBought = (id: string): boolean => this.isOfferBought(id);
    const lacksOffer = [...requiredOffers, ...showIfPurchased].some((id) => !isBought(id));
    return lacksOffer || [hideIfOfferBought ?? [], hideIfAnyOfferBought].flat().some(isBought);
  }

  isOfferLockedByRequiredResource(offerId: string): boolean {
    const offer = this.getOfferConfigById(offerId);
    if (!offer) return false;
    const { requiredResourceType: type, requiredResourceAmount: amount } = offer;
    return Boolean(type && amount) && userStorage.getResource(type!) < amount!;
  }

  /** Returns the pack of an event that the player can buy next. */
  getEventCurrentOfferId(event: string): string | undefined {
    if (!this.eventGameManager.getEventByName(event)) return undefined;
    const rules = config.general.shop['eventPacks']?.offers ?? {};
    const isNext = ([id, { data }]: Entry): boolean => {
      const required = rules[id]?.requiredOffer;
      return data.event === event && !this.isOfferBought(id) && (!required || this.isOfferBought(required));
    };
    return this.offersOf('eventPacks').find(isNext)?.[0];
  }

  isEventPackSaleAllowed(event?: string): boolean {
    return this.isEventSaleAllowed('eventPacks', event);
  }

  isEventExtensionPackSaleAllowed(event?: string): boolean {
    return this.isEventSaleAllowed('eventExtensionPacks', event);
  }

  isSpecialEnergySaleAllowed(): boolean {
    if (!hasProducts() || !this.isMainBoard) return false;
    const { isNotAvailable } = this.getShopState(false, true)['specialEnergyPacks'] ?? {};
    const hasSome = ([id, { data }]: Entry): boolean =>
      (data.maxPurchaseCount ?? 0) > (data.purchasedCount ?? 0) && !this.isOfferLockedByOtherOffers(id);
    return !isNotAvailable && this.offersOf('specialEnergyPacks').some(hasSome);
  }

  isStarterPackSaleAllowed(): boolean {
    const { isNotAvailable } = this.getShopState(false, true)['starterPacks'] ?? {};
    const offers = this.offersOf('starterPacks');
    if (isNotAvailable || offers.length === 0 || !this.isMainBoard) return false;
    if (!offers.every(([, { offer }]) => offer.take && isPriced(offer.take))) return false;
    const room = userStorage.getRoomByConfigId(rooms.officeStudio);
    const progress = room ? roomTaskProgress(room).percentInt : 0;
    const isSettledIn = progress >= config.general.officeStudioProgressForStarterPasksStart;
    // The second pack contains inventory slots.
    return isSettledIn && !userStorage.isInventorySlotsMaxReached();
  }

  isCategorySaleAllowed(category: string): boolean {
    if (category === 'starterPacks') return this.isStarterPackSaleAllowed();
    if (category !== 'limitedTime') return true;
    if (this.offersOf(category).every(([id]) => this.isOfferLockedByOtherOffers(id))) return false;
    // Its offers include a chest, and nobody should be asked for money in the first lessons.
    return !this.getShopState(false, true)[category]?.isNotAvailable && this.isMergeItemsSaleAllowed();
  }

  /** Merge items are sold from the second room on. */
  isMergeItemsSaleAllowed(): boolean {
    const room = userStorage.getRoomByConfigId(rooms.officeStudio);
    return room !== false && Boolean(room['lockRemoved']);
  }

  hasFreeDailyDealsOffers(cachedOnly = false): boolean {
    if (!this.isMergeItemsSaleAllowed() || !this.isMainBoard) return false;
    const deal = this.getShopState(false, cachedOnly)['dailyDeals']?.offers?.['dailyoffer1'];
    return Boolean(deal?.offer.take?.free) && !this.isOfferBought('dailyoffer1');
  }

  getBattlePassEventByOfferId(offerId: string): BattlePassEventGame | undefined {
    const isItsPass = (event: EventGame): event is BattlePassEventGame =>
      event instanceof BattlePassEventGame && event.isBattlePassOffer(offerId);
    return this.eventGameManager.gameEvents.find(isItsPass);
  }

  getAvailableCategoryOffersCount(category: string): number {
    return this.getCategoryOffers(category).filter((id) => !this.isOfferBought(id)).length;
  }

  private get isMainBoard(): boolean {
    return this.mergeGameManager.getCurrentGameKey() === MergeGameKey.Main;
  }

  private offersOf(category: string): Entry[] {
    return Object.entries(this.getShopState(false, true)[category]?.offers ?? {});
  }

  /** For an event, all of its packs must have a price before one is shown. */
  private isEventSaleAllowed(category: string, eventName?: string): boolean {
    const events = new Map(this.eventGameManager.getActiveEvents().map((event) => [event.eventName, event]));
    const offers = this.offersOf(category).filter(([, { data }]) => !eventName || data.event === eventName);
    const isSold = ([id, { offer, data }]: Entry): boolean => {
      const event = events.get(data.event ?? '');
      if (!event || !canBePaid(offer.take) || this.isOfferBought(id)) return false;
      if (this.isOfferLockedByOtherOffers(id)) return false;
      return !eventName || (event.isOfferAvailable?.(id) ?? true);
    };
    const isUnpriced = ([, { offer }]: Entry): boolean =>
      offer.take?.type === resourcesEnum.realMoney && !isPriced(offer.take);
    return offers.some(isSold) && !(eventName && offers.some(isUnpriced));
  }
}
