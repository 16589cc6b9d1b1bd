type AnyRecord = Record<string, unknown>;

export interface YandexPlayer {
  signature: string;
  isAuthorized(): boolean;
  getUniqueID(): string;
  getName(): string;
  getPhoto(size: string): string;
  setData(data: AnyRecord, flush: boolean): Promise<unknown>;
  getData(keys?: string[]): Promise<AnyRecord>;
}

export interface YandexPurchase extends AnyRecord {
  purchaseToken: string;
}

export interface YandexPayments {
  getCatalog(): Promise<AnyRecord[]>;
  getPurchases(): Promise<YandexPurchase[]>;
  purchase(options: AnyRecord): Promise<YandexPurchase>;
  consumePurchase(purchaseToken: string): Promise<unknown>;
}

export interface YandexLeaderboards {
  setLeaderboardScore(name: string, score: number, extra?: string): Promise<unknown>;
  getLeaderboardEntries(name: string, options?: AnyRecord): Promise<AnyRecord>;
}

export interface BannerStatus {
  stickyAdvIsShowing: boolean;
  reason?: string;
}

/** The parts of the portal's SDK that the game uses. */
export interface YandexGamesKit {
  features: { LoadingAPI?: { ready(): void } };
  environment: { i18n: { lang: string } };
  auth: { openAuthDialog(): Promise<unknown> };
  clipboard: { writeText(text: string): void };
  adv: {
    showRewardedVideo(options: {
      callbacks: { onRewarded(): void; onClose(): void; onError(error: unknown): void };
    }): void;
    showFullscreenAdv(options: {
      callbacks: { onClose(wasShown: boolean): void; onError(error: unknown): void };
    }): void;
    getBannerAdvStatus(): Promise<BannerStatus>;
    showBannerAdv(): Promise<BannerStatus>;
  };
  getPlayer(options: { scopes: boolean; signed: boolean }): Promise<YandexPlayer>;
  getPayments(options: { signed: boolean }): Promise<YandexPayments>;
  getLeaderboards(): Promise<YandexLeaderboards>;
  isAvailableMethod(name: string): Promise<boolean>;
}
