import type { config } from '#scripts/configs/config';
import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ShopState } from '#scripts/legacy/components/shop/ShopState';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGame } from '../../../modules/events/EventGame';
import type { EventGameManager } from '../../../modules/events/EventGameManager';

export interface ShopAds {
  hasAd(): boolean;
  isAvailable(): boolean;
}

/** Determines which offers a group shows. The resolvers in `offersOrder.ts` read it. */
export interface ShopContextData {
  /** Offers in the order in which they are shown. */
  offersOrder?: readonly string[];
  /** What the player is short of, and how much he needs. */
  resource?: number;
  price?: number;
}

/**
 * The shop at the moment when a window is filled. `shopState` goes on changing, but the events stay as they
 * were.
 */
export interface ShopContext {
  config: typeof config;
  shopConfig: Readonly<Record<string, ShopCategoryConfig | undefined>>;
  shopManager: shopManagerComponent;
  shopState: ShopState;
  activeEventGames: readonly EventGame[];
  activeEvents: readonly string[];
  userStorage: UserStorage;
  sdks: object;
  paymentHelper: { readonly purchasesSyncInProcess: boolean };
  /** In some windows false for the first moment, so that the player doesn't buy by accident. */
  purchaseEnabled: boolean;
  adService: ShopAds;
  data: ShopContextData;
}

/** Reads the state of the shop, which is updated and saved first unless `cachedOnly` is set. */
export class LegacyShopWindowContextBuilder {
  constructor(
    private readonly gameConfig: typeof config,
    private readonly userStorage: UserStorage,
    private readonly eventGameManager: Pick<EventGameManager, 'getActiveEvents'>,
    private readonly sdks: object,
    private readonly paymentHelper: ShopContext['paymentHelper'],
    private readonly adService: ShopAds,
  ) {}

  /** Each scene has a shop of its own, or none. */
  get hasShop(): boolean {
    return shopManagerComponent.getInstance() !== null;
  }

  build(cachedOnly = false): ShopContext {
    const shopManager = shopManagerComponent.getInstance();
    if (!shopManager) throw new Error('There is no shop in this scene');
    const activeEventGames = this.eventGameManager.getActiveEvents();
    return {
      config: this.gameConfig,
      shopConfig: this.gameConfig.general.shop,
      shopManager,
      shopState: shopManager.getShopState(true, cachedOnly),
      activeEventGames,
      activeEvents: activeEventGames.map(({ eventName }) => eventName),
      userStorage: this.userStorage,
      sdks: this.sdks,
      paymentHelper: this.paymentHelper,
      purchaseEnabled: true,
      adService: this.adService,
      data: {},
    };
  }
}

declare module '#scripts/common/services' {
  interface Services {
    LegacyShopWindowContextBuilder: LegacyShopWindowContextBuilder;
  }
}
