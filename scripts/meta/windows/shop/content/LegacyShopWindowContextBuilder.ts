import type { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { ShopAds, ShopContext } from './ShopContext';

/** Looks at the shop, which brings itself up to date for it unless `cachedOnly` is set. */
export class LegacyShopWindowContextBuilder {
  constructor(
    private readonly gameConfig: typeof config,
    private readonly userStorage: UserStorage,
    private readonly eventGameManager: Pick<EventGameManager, 'getActiveEvents'>,
    private readonly sdks: object,
    private readonly paymentHelper: ShopContext['paymentHelper'],
    private readonly adService: ShopAds,
  ) {}

  /** Each scene has its own. */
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
