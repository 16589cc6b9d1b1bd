import type { config } from '#scripts/configs/config';
import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ShopState } from '#scripts/legacy/components/shop/ShopState';
import type { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';

export interface ShopAds {
  hasAd(): boolean;
  isAvailable(): boolean;
}

/** What users of one context leave for each other. */
export interface ShopContextData {
  /** Offers in the order in which they are shown. */
  offersOrder?: readonly string[];
  /** What the player is short of, and how much he needs. */
  resource?: number;
  price?: number;
}

/** The shop at the moment when a window is filled. Its state goes on changing; the events stay as they were. */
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
  /** While it is false, nobody can buy yet. */
  purchaseEnabled: boolean;
  adService: ShopAds;
  data: ShopContextData;
}
