import { Random } from '@quorvane/corebits';
import { Component, globalEvents } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { ShopCategoryConfig, ShopOfferConfig } from '#scripts/configs/general/ShopCategoryConfig';
import type { BoardConfig } from '#scripts/merge-game/game/BoardConfig';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { OffersGroupFactory } from '#scripts/shop/OffersGroup';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { userStorage } from '../saved-data/userStorage';
import { updateTimes } from './categoryTimes';
import { itemIn, renewOffer, type Situation, updateOffer } from './offerRules';
import { ShopEvents } from './ShopEvents';
import type { ShopCategoryState, ShopOffer, ShopOfferState, ShopPrice, ShopState } from './ShopState';

type Offers = Record<string, ShopOffer>;

/**
 * Categories that are sold as they are in the configuration. Those that are neither listed here nor in
 * `RANDOM_CATEGORIES` are only sold if they have `useFactory`.
 */
const _categoriesForShallowCopyFromConfig = [
  'hardCurrencyPacks',
  'energyPacks',
  'eventEnergyPacks',
  'specialEnergyPacks',
  'limitedTime',
  'eventPacks',
  'starterPacks',
  'eventExtensionPacks',
  'roomPacks',
  'welcomeBack',
  'eventPacksArtGalleryPoints',
  'eventPacksArtGallery2025Points',
  'eventPacksPhotoGalleryPoints',
];
/** Each of their offers gives one thing, drawn from its list. */
const RANDOM_CATEGORIES = ['dailyDeals', 'newYearDailyDeals'];
/** They don't change while the window about merge items is open, where players look up what is offered. */
const FROZEN_WHILE_VIEWED = ['flashSale', 'newYearFlashSale'];

const random = new Random();

/** What is on sale now, at which price and until when. `getShopState` updates it in the player's record. */
export abstract class ShopCatalogue extends Component {
  eventGameManager!: EventGameManager;
  offersGroupFactory!: OffersGroupFactory;
  mergeGameManager!: MergeGameManager;
  windowsHelper!: Pick<WindowsHelper, 'isWindowOpened'>;
  /** Whether the state has changed since it was last saved. */
  #isUnsaved = false;

  abstract isOfferBought(offerId: string): boolean;

  /**
   * Brings the offers up to date; with `cachedOnly`, only if none were ever stored. Returns the stored record
   * itself, so later changes show in it.
   */
  getShopState(save = true, cachedOnly = false): ShopState {
    const state = userStorage.getParam<ShopState>('shopState') ?? {};
    if (cachedOnly && Object.keys(state).length > 0) return state;
    const before = this.#isUnsaved ? '' : JSON.stringify(state);
    const situation = this.#lookAround();
    const categories = this.#categories;
    const renewed = categories.filter((name) => this.#updateCategory(state, name, situation));
    for (const name of Object.keys(state)) {
      if (!categories.includes(name)) delete state[name];
      else this.#updateOffers(name, state[name]!, situation);
    }
    // Widgets call this often, so only changes are saved.
    this.#isUnsaved ||= JSON.stringify(state) !== before;
    userStorage.setParam('shopState', state, save && this.#isUnsaved);
    if (save) this.#isUnsaved = false;
    // At most one event: if several such categories have new offers, it names the last one.
    const category = renewed.findLast((name) => this.#rulesOf(name).useFactory);
    if (category) globalEvents.emit(ShopEvents.CATEGORY_UPDATE, category);
    return state;
  }

  /** Renews the offers of a category, for crystals. */
  refreshCategory(category: string): boolean {
    const price = this.getCategoryRefreshPrice(category);
    if (price === undefined) return false;
    if (!userStorage.takeResource(resourcesEnum.crystal, price, { source: 'refreshShop' })) return false;
    const state = this.getShopState(false, true)[category]!;
    state.refreshCount = (state.refreshCount ?? 0) + 1;
    state.needUpdate = true;
    this.getShopState();
    return true;
  }

  getCategoryRefreshPrice(category: string): number | undefined {
    const state = this.getShopState(false)[category];
    const { refreshPrice = [] } = this.#rulesOf(category);
    return state && refreshPrice[Math.min(state.refreshCount ?? 0, refreshPrice.length - 1)];
  }

  getOfferStateById(offerId: string): ShopOfferState | false {
    const state = this.getShopState(false, true);
    const category = Object.values(state).find(({ offers }) => offers && Object.hasOwn(offers, offerId));
    return category?.offers?.[offerId] ?? false;
  }

  /** The offer as in the configuration, but at its current price. */
  getOfferConfigById(offerId: string): (Omit<ShopOfferConfig, 'take'> & { take?: ShopPrice }) | false {
    const category = this.getOfferCategoryById(offerId);
    const rules = category === null ? undefined : this.#rulesOf(category).offers[offerId];
    const state = this.getOfferStateById(offerId);
    return rules ? { ...rules, take: state ? state.offer.take : undefined } : false;
  }

  getOfferCategoryById(offerId: string): string | null {
    return this.#categories.find((name) => Object.hasOwn(this.#rulesOf(name).offers, offerId)) ?? null;
  }

  getOfferGroupById(offerId: string): string | null {
    const category = this.getOfferCategoryById(offerId);
    return category && (this.#rulesOf(category).offers[offerId]?.groupId ?? category);
  }

  getCategoryOffers(category: string): string[] {
    return Object.keys(this.#rulesOf(category).offers);
  }

  /** The packs that an event sells now. False if the shop has no packs for any event. */
  getEventOffers(event: string): Record<string, ShopOfferState> | false {
    const { offers = {} } = this.getShopState(false, true)['eventPacks'] ?? {};
    const entries = Object.entries(offers);
    return entries.length > 0 && Object.fromEntries(entries.filter(([, { data }]) => data.event === event));
  }

  getEventOffersConfig(event: string): Record<string, ShopOfferConfig> | false {
    const entries = Object.entries(this.#rulesOf('eventPacks').offers);
    return entries.length > 0 && Object.fromEntries(entries.filter(([, rules]) => rules.event === event));
  }

  /** Registers the offers that the factory creates, so that they can be looked up like all others. */
  protected _configureViaFactory(): void {
    for (const [name, category] of Object.entries(this.#config)) {
      if (!category.useFactory) continue;
      const isThin = true;
      const slots = this.offersGroupFactory.create(name, isThin).toShopState();
      const offers = Object.entries(slots).map(([id, slot]) => [id, { take: [], ...slot }]);
      category.offers = Object.fromEntries(offers);
    }
  }

  protected _noUpdateWhileWindowOpened(category: string): boolean {
    return (
      FROZEN_WHILE_VIEWED.includes(category) && this.windowsHelper.isWindowOpened(WINDOWS.MERGE_ITEM_LINE)
    );
  }

  get #config(): Readonly<Record<string, ShopCategoryConfig>> {
    return config.general.shop;
  }

  get #categories(): string[] {
    const isSold = (name: string): boolean =>
      _categoriesForShallowCopyFromConfig.includes(name) ||
      RANDOM_CATEGORIES.includes(name) ||
      this.#rulesOf(name).useFactory === true;
    return Object.keys(this.#config).filter(isSold);
  }

  #rulesOf(category: string): ShopCategoryConfig {
    return this.#config[category] ?? { offers: {} };
  }

  /** Renews the offers if they are due. Returns false if the category stays as it was. */
  #updateCategory(state: ShopState, name: string, situation: Situation): boolean {
    state[name] ??= {};
    const category = state[name];
    const rules = this.#rulesOf(name);
    const { canUpdateOnMergeGames: boards } = rules;
    const board = this.mergeGameManager.getCurrentGameKey();
    if ((boards && !boards.some((key) => key === board)) || this._noUpdateWhileWindowOpened(name))
      return false;
    // Players who have paid for other things, but not for the first starter pack, aren't offered it again.
    const isHeldBack = (): boolean =>
      name === 'starterPacks' && situation.isPaidUser && !this.isOfferBought('starteroffer1');
    const { isDue, isNew } = updateTimes(category, rules, situation.now, isHeldBack);
    // A new version's prices count at once, so its goods must, too. What was drawn stays until the next period.
    const isDrawn = rules.useFactory || RANDOM_CATEGORIES.includes(name);
    if (!isDue && isDrawn && this._offersIsEqual(category.offers, rules)) return false;
    this.#renew(category, this._getShopOffers(name), rules, isNew, situation);
    return true;
  }

  /**
   * Whether the stored offers are those of the configuration. One that is put together in the game may be
   * missing: if nothing could be found for it, that is no reason to change the others before their time.
   */
  protected _offersIsEqual(
    offers: ShopCategoryState['offers'],
    { offers: rules, useFactory }: ShopCategoryConfig,
  ): boolean {
    const ids = Object.keys(offers ?? {});
    const isKnown = ids.every((id) => Object.hasOwn(rules, id));
    return ids.length > 0 && isKnown && (useFactory === true || ids.length === Object.keys(rules).length);
  }

  /** Returns copies, because changes to what is sold must not reach the configuration. */
  protected _getShopOffers(category: string): Offers {
    const rules = this.#rulesOf(category);
    if (rules.useFactory) return this.offersGroupFactory.create(category).toShopState() as Offers;
    const offers = structuredClone(rules.offers) as unknown as Offers;
    if (!RANDOM_CATEGORIES.includes(category)) return offers;
    const drawn = Object.entries(offers).flatMap(([id, { take, give }]) => {
      const choice = [give ?? []].flat();
      return choice.length > 0
        ? [[id, { take, give: choice[random.getInteger(0, choice.length)] }] as const]
        : [];
    });
    return Object.fromEntries(drawn);
  }

  #renew(
    category: ShopCategoryState,
    offers: Offers,
    rules: ShopCategoryConfig,
    isNewPeriod: boolean,
    { costOf }: Situation,
  ): void {
    const before = category.offers ?? {};
    category.offers = {};
    // Offers that stay keep their places.
    const ids = new Set([...Object.keys(before).filter((id) => offers[id]), ...Object.keys(offers)]);
    for (const id of ids) {
      const entry = Object.assign(before[id] ?? { data: {} }, { offer: offers[id]! });
      category.offers[id] = entry;
      renewOffer(entry, rules.offers[id] ?? { take: [] }, rules, isNewPeriod);
      const { take, give } = entry.offer;
      if (take && 'fillCostFromConfig' in take) entry.offer.take = costOf(itemIn(give));
    }
  }

  #updateOffers(name: string, category: ShopCategoryState, situation: Situation): void {
    const rules = this.#rulesOf(name);
    for (const [id, entry] of Object.entries(category.offers ?? {})) {
      const offerRules = rules.offers[id];
      if (offerRules) updateOffer(id, entry, offerRules, category, rules, situation);
    }
  }

  #lookAround(): Situation {
    const events = this.eventGameManager;
    let items: BoardConfig['entities'] | undefined;
    return {
      isPaidUser: Boolean(userStorage.getParam('isPaidUser')),
      hasAd: service('AdService').hasAd(),
      now: Date.now(),
      costOf: (itemId) => {
        items ??= this.mergeGameManager.getCurrentGameConfig().entities;
        const cost = items[String(config.merge.items[itemId])]?.['buyCost'] as ShopPrice | undefined;
        return cost && { ...cost };
      },
      eventOf: (event) => (event && events.getEventByName(event)) || null,
      activeEvents: events.getActiveEvents().map(({ eventName }) => eventName),
    };
  }
}
