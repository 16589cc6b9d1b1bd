import { AdService, PaymentService } from '@quorvane/hostlink';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, type Node, reportError } from '@quorvane/stage';
import { type CacheStrategy, TtlCacheStrategy } from '#scripts/cache-strategy/TtlCacheStrategy';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { config } from '#scripts/configs/config';
import { purchasesParam } from '#scripts/legacy/components/shop/offerRules';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { RefreshableShopOfferGroupHeaderComponent } from '../../windows/shop/components/RefreshableShopOfferGroupHeaderComponent';
import { ShopMoreButtonComponent } from '../../windows/shop/components/ShopMoreButtonComponent';
import { ShopOfferCardComponent } from '../../windows/shop/components/ShopOfferCardComponent';
import { ShopOfferGroupHeaderComponent } from '../../windows/shop/components/ShopOfferGroupHeaderComponent';
import { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import {
  DefaultShopOfferBuyButtonHandler,
  OFFER_PURCHASED,
  type ShopOfferBuyButtonHandler,
} from '../../windows/shop/content/buyButtonHandlers';
import {
  type DefaultShopOfferPurchaseBehaviorResolver,
  LegacyShopOfferPurchaseBehaviorResolver,
} from '../../windows/shop/content/purchaseBehavior';
import { BaseWindowAction, type BaseWindowActionOptions } from '../windows/BaseWindowAction';
import { ShopWindowGroups, type ShopWindowGroupsOptions } from './ShopWindowGroups';

export interface ShowShopWindowActionOptions extends BaseWindowActionOptions, ShopWindowGroupsOptions {
  paymentHelper: PaymentHelper;
  adService: Pick<AdService, 'events'>;
  config: typeof config;
  /** Tells what the window does while the player gets what he has bought. */
  defaultPurchaseBehaviorResolver?: DefaultShopOfferPurchaseBehaviorResolver;
  /** By offer, in place of the default. */
  purchaseBehaviorResolvers?: Readonly<Record<string, DefaultShopOfferPurchaseBehaviorResolver | undefined>>;
  /** The first handler that accepts a tap handles it. */
  buyButtonHandlers?: readonly ShopOfferBuyButtonHandler[];
  shopStateCacheStrategy?: CacheStrategy;
  /** Counters that are drawn above the backdrop while the window is open. */
  highlightInterface?: readonly string[];
  /** Seconds after opening in which nothing can be bought, in case a tap was meant for something else. */
  purchaseEnabledDelay?: number;
  /**
   * Keeps the window closed when there are no offers. Such a window doesn't wait for the store either: offers
   * that have no price yet don't count.
   */
  needsOffers?: boolean;
}

type Goods = ShopReward | readonly ShopReward[] | null;

const AD_EVENTS = [
  AdService.EVENT_AD_START_LOAD,
  AdService.EVENT_AD_LOADED,
  AdService.EVENT_AD_START_WATCH,
  AdService.EVENT_AD_WATCHED,
  AdService.EVENT_AD_EXPIRED,
];
/** Seconds. Some changes of the ads come without any of these events. */
const AD_CHECK_INTERVAL = 5;

/** Opens a window with offers and keeps it up to date with the shop, the store, the ads and the purchases. */
export class ShowShopWindowAction<
  Options extends ShowShopWindowActionOptions = ShowShopWindowActionOptions,
> extends BaseWindowAction<Options> {
  static readonly CALLER_REFRESH_GROUP = Symbol('ShowShopWindowAction.CALLER_REFRESH_GROUP');
  static readonly CALLER_SHOW_MERGE_ITEM_LINE = Symbol('ShowShopWindowAction.CALLER_SHOW_MERGE_ITEM_LINE');
  static readonly EVENT_OFFER_PURCHASED = OFFER_PURCHASED;

  protected _layout: ShopWindowLayoutComponent | null = null;
  private readonly stateCache: CacheStrategy;
  private readonly handlers: readonly ShopOfferBuyButtonHandler[];
  private readonly behavior: DefaultShopOfferPurchaseBehaviorResolver;
  private shopWindow: WindowComponent | null = null;
  private readonly groups: ShopWindowGroups;
  private isRenewing = false;

  constructor(options: Options) {
    super(options);
    this.stateCache = options.shopStateCacheStrategy ?? new TtlCacheStrategy({ ttl: 1000 });
    this.handlers = options.buyButtonHandlers ?? [new DefaultShopOfferBuyButtonHandler(options)];
    this.behavior = options.defaultPurchaseBehaviorResolver ?? new LegacyShopOfferPurchaseBehaviorResolver();
    this.groups = new ShopWindowGroups(options, () => this.closeEmpty());
  }

  override async run(): Promise<unknown> {
    const { needsOffers, contentProvider, paymentHelper } = this.options;
    // Nothing sells for real money before this sync has ended. Rooms start it, too, but the player may have
    // gone to the board before that.
    paymentHelper.syncPurchasesOnce();
    if (needsOffers) {
      const { offerGroups } = contentProvider.getContent();
      // When the window has loaded, it reads the shop's state again.
      contentProvider.resetContext();
      if (Object.keys(offerGroups).length === 0) return undefined;
    } else await paymentHelper.waitForStore();
    return super.run();
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', ShopWindowLayoutComponent);
    this._layout = layout;
    this.shopWindow = window;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'jump');
    const { EVENT_SHOW, EVENT_SHOWN, EVENT_HIDDEN } = WindowComponent;
    window.events.on(EVENT_SHOW, () => this.highlight());
    window.events.on(EVENT_HIDDEN, () => {
      globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    });
    window.events.once(EVENT_SHOWN, () => this.listenToPlayer(window));
    window.events.on(ShopOfferGroupHeaderComponent.EVENT_TIMES_UP, (groupId: string) => this.renew(groupId));
    window.events.on(ShopOfferCardComponent.EVENT_BUY_BUTTON_TIMES_UP, (card: ShopOfferCardComponent) => {
      this.renew(this._getShopManager()?.getOfferCategoryById(card.getContent()?.offerId ?? ''));
    });
    this.holdPurchases();
    this.groups.fill(layout);
    if (layout) this.listenToGame(window, layout);
  }

  private highlight(): void {
    const { highlightInterface } = this.options;
    if (highlightInterface) globalEvents.emit(InterfaceEvents.HIGHLIGHT, true, highlightInterface);
  }

  private holdPurchases(): void {
    const { purchaseEnabledDelay, contentProvider } = this.options;
    if (purchaseEnabledDelay === undefined) return;
    contentProvider.disablePurchase();
    const enable = (): void => {
      contentProvider.enablePurchase();
      this.groups.updateAll();
    };
    this._layout?.scheduleOnce(enable, purchaseEnabledDelay);
  }

  /** Follows the game's events until the window is gone. */
  private listenToGame(window: WindowComponent, layout: ShopWindowLayoutComponent): void {
    const { adService, paymentHelper } = this.options;
    const payments = paymentHelper.paymentService?.events;
    const updateInApps = (): void => this.groups.updateInApps();
    const updateAds = (): void => this.groups.updateAds();
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, this._handleOfferPurchased, this);
    globalEvents.on(ShopEvents.OFFER_PURCHASE_CANCEL, this.cancel, this);
    globalEvents.on(ShopEvents.UPDATE_ALL, () => this.groups.renewAll(), this);
    // A purchase may end a sale, whose title says how much more there is.
    globalEvents.on(GameEvents.END_GAME_EVENT, () => this.groups.renewAll(), this);
    // Rewards that have landed take the highlight away.
    globalEvents.on(ActionEvents.REWARDS_GIVEN, this.highlight, this);
    payments?.on(PaymentService.EVENT_INIT, updateInApps, this);
    paymentHelper.on(PaymentHelper.EVENT_SYNC_END, updateInApps, this);
    for (const event of AD_EVENTS) adService.events.on(event, updateAds, this);
    layout.schedule(updateAds, AD_CHECK_INTERVAL);
    window.events.on(ShowShopWindowAction.EVENT_OFFER_PURCHASED, (offerId: string, groupId: string) =>
      this._animateOfferPurchase(offerId, groupId),
    );
    // Also when the window was never shown.
    layout.node.whenDestroyed(() => {
      globalEvents.offOwner(this);
      payments?.remove(null, null, this);
      paymentHelper.remove(null, null, this);
      adService.events.remove(null, null, this);
    });
  }

  /** Called only when the opening animation has ended, so that nobody buys by accident. */
  private listenToPlayer(window: WindowComponent): void {
    const { CALLER_REFRESH_GROUP, CALLER_SHOW_MERGE_ITEM_LINE } = ShowShopWindowAction;
    const { contentProvider } = this.options;
    const { events } = window;
    events.on(RefreshableShopOfferGroupHeaderComponent.EVENT_REFRESH_CLICK, (groupId: string) =>
      this.caller?.run(CALLER_REFRESH_GROUP, { groupId, contentProvider }),
    );
    events.once(ShopMoreButtonComponent.EVENT_SHOW_MORE, () => this._layout?.showMore());
    events.on(ShopOfferCardComponent.EVENT_BUY_BUTTON_CLICK, (card: ShopOfferCardComponent) => {
      if (this.isOnSale(card)) this.handlers.some((handler) => handler.handle(window, card));
      else this.groups.renewAll();
    });
    events.on(ShopOfferCardComponent.EVENT_INFO_BUTTON_CLICK, (card: ShopOfferCardComponent) => {
      const state = this._getShopManager()?.getOfferStateById(card.getContent()?.offerId ?? '');
      const give = state ? state.offer.give : undefined;
      const { mergeItem } = this.options.config.general.resources;
      if (!give || Array.isArray(give) || give.type !== mergeItem) return undefined;
      return this.caller?.run(CALLER_SHOW_MERGE_ITEM_LINE, { itemId: give.mergeItemId });
    });
  }

  /** The time of an event may have run out since its cards were drawn. What it sells would be lost. */
  private isOnSale(card: ShopOfferCardComponent): boolean {
    const offerId = card.getContent()?.offerId ?? '';
    const groupId = this.findGroup(offerId);
    if (!groupId || !this._layout?.getGroup(groupId)) return true;
    const offers = this.options.contentProvider.getOfferGroupContent(groupId)?.layout.offers ?? [];
    return offers.some((offer) => offer.offerId === offerId);
  }

  /** Called when the shop has delivered an offer. */
  protected _handleOfferPurchased(offerId: string, _product?: unknown, give?: Goods): void {
    const groupId = this.findGroup(offerId);
    const card = groupId && this._layout?.getGroup(groupId)?.getOffer(offerId);
    if (!card || !groupId) return;
    const shop = this._getShopManager();
    const offer = shop?.getOfferConfigById(offerId) || null;
    const event = offer?.event ? shop?.eventGameManager.getEventByName(offer.event) : null;
    // The price or contents of some offers change with this number. Only purchases whose card is there count.
    const counter = purchasesParam(offerId);
    event?.setParam(counter, (event.getParam<number>(counter) ?? 0) + 1);
    if (card.enabled && card.node.activeInHierarchy) {
      this._animateOfferPurchase(offerId, groupId, give).catch(reportError);
    } else this._updateGroups([groupId]);
  }

  protected async _animateOfferPurchase(offerId: string, groupId: string, rewards?: Goods): Promise<void> {
    const { purchaseBehaviorResolvers, contentProvider, highlightInterface = [] } = this.options;
    const [window, card] = [this.shopWindow, this._layout?.getGroup(groupId)?.getOffer(offerId)];
    if (!window || !card) return;
    const resolver = purchaseBehaviorResolvers?.[offerId] ?? this.behavior;
    const behavior = resolver.resolve(offerId);
    const content = card.getContent();
    const { closeWindowAfterAnimation: closes, blockInputDuringAnimation: blocks } = behavior;
    if (behavior.disableUpdatesAfterPurchase) this.groups.stopUpdates();
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'purchase');
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
    if (blocks) globalEvents.emit(GameEvents.BLOCK_USER_INPUT, true);
    try {
      card.prepareRewardNodes(rewards);
      if (closes) {
        this.closeAfter(resolver.beforeCloseWindow(window, offerId, groupId), window).catch(reportError);
      }
      // The offer is paid already: `beforePurchase` and `afterPurchase` run around its animation.
      resolver.beforePurchase(window, offerId, groupId).catch(reportError);
      await card.animatePurchase(highlightInterface, closes, this._getCustomFlyTo());
    } finally {
      globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
      if (blocks) globalEvents.emit(GameEvents.BLOCK_USER_INPUT, false);
      if (content) content.buying = false;
      contentProvider.resetContext();
      this._updateGroups([groupId], behavior.updateGroupAfterAnimation);
      this.groups.updateOthers(groupId);
    }
    resolver.afterPurchase(window, offerId, groupId).catch(reportError);
  }

  /** The node to which everything flies; if null, each reward flies to its own counter. */
  protected _getCustomFlyTo(): Node | null {
    return null;
  }

  private async closeAfter(ready: Promise<unknown>, window: WindowComponent): Promise<void> {
    await ready;
    await this.closeWindow(window);
    this._handleCloseWindow(window);
  }

  /** Called after a purchase has closed the window. */
  protected _handleCloseWindow(_window: WindowComponent): void {}

  private cancel(offerId: string): void {
    const groupId = this.findGroup(offerId);
    const content = groupId && this._layout?.getGroup(groupId)?.getOffer(offerId)?.getContent();
    if (!content || !groupId) return;
    content.buying = false;
    this._updateGroups([groupId]);
  }

  /** Called when a countdown has ended. */
  private renew(groupId: string | null | undefined): void {
    if (this.isRenewing) {
      // The shop's state is read once a second at most, and still has this countdown, which ends at once again.
      this._layout?.scheduleOnce(() => this.renew(groupId), 1);
      return;
    }
    this.isRenewing = true;
    try {
      this._updateShopState();
      if (groupId) this._updateGroups([groupId], true);
    } finally {
      this.isRenewing = false;
    }
  }

  private findGroup(offerId: string): string | null {
    const groupId = this._getShopManager()?.getOfferGroupById(offerId) ?? null;
    return groupId && this.groups.canUpdate(groupId) ? groupId : null;
  }

  private closeEmpty(): void {
    if (this.shopWindow) this.closeWindow(this.shopWindow).catch(reportError);
  }

  protected _getShopManager(): shopManagerComponent | null {
    return shopManagerComponent.getInstance();
  }

  protected _updateGroups(groupIds: readonly string[], force = false): void {
    this.groups.update(groupIds, force);
  }

  /** Several timers may run out together; the shop's state is then updated only once. */
  protected _updateShopState(): void {
    if (this.stateCache.isExpired()) this._getShopManager()?.getShopState();
  }
}
