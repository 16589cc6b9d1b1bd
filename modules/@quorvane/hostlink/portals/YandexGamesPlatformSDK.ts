import { withTimeout } from '../bridge';
import { pageGlobal } from './pageGlobal';
import type {
  YandexGamesKit,
  YandexLeaderboards,
  YandexPayments,
  YandexPlayer,
  YandexPurchase,
} from './YandexGamesKit';

/** Seconds after which a silent ad counts as lost. */
const AD_TIMEOUT = 300;

export class YandexGamesPlatformSDK {
  /** The portal's name for the mode of players who aren't signed in. Nothing uses it yet. */
  static readonly AUTH_MODE_LITE = 'lite';

  /** Whether the portal asks the player to share name and picture. */
  private readonly scopes: boolean;
  private kit: YandexGamesKit | null = null;
  private player: YandexPlayer | null = null;
  private payments: YandexPayments | null = null;
  private leaderboards: YandexLeaderboards | null = null;

  constructor({ scopes = false }: { scopes?: boolean } = {}) {
    this.scopes = scopes;
  }

  async init(): Promise<void> {
    this.kit = await pageGlobal<{ init(): Promise<YandexGamesKit> }>('YaGames').init();
  }

  /** Tells the portal that the game is loaded. */
  async ready(): Promise<void> {
    started(this.kit).features.LoadingAPI?.ready();
  }

  async initPlayer(): Promise<void> {
    this.player = await started(this.kit).getPlayer({ scopes: this.scopes, signed: true });
  }
  isAuthorized(): boolean {
    return started(this.player).isAuthorized();
  }
  getSignature(): string {
    return started(this.player).signature;
  }
  async openAuthDialog(): Promise<void> {
    await started(this.kit).auth.openAuthDialog();
  }
  getPlayerID(): string {
    return started(this.player).getUniqueID();
  }
  getPlayerName(): string {
    return started(this.player).getName();
  }
  getPlayerAvatar(size: string): string {
    return started(this.player).getPhoto(size);
  }
  setPlayerData(data: Record<string, unknown>, flush = false): Promise<unknown> {
    return started(this.player).setData(data, flush);
  }
  getPlayerData(keys?: string[]): Promise<Record<string, unknown>> {
    return started(this.player).getData(keys);
  }

  async initPayments(): Promise<void> {
    this.payments = await started(this.kit).getPayments({ signed: true });
  }
  getCatalog(): Promise<Record<string, unknown>[]> {
    return started(this.payments).getCatalog();
  }
  getPurchases(): Promise<YandexPurchase[]> {
    return started(this.payments).getPurchases();
  }
  purchase(options: Record<string, unknown>): Promise<YandexPurchase> {
    return started(this.payments).purchase(options);
  }
  consumePurchase({ purchaseToken }: YandexPurchase): Promise<unknown> {
    return started(this.payments).consumePurchase(purchaseToken);
  }

  /** Resolves when the player has earned the reward, and fails otherwise. */
  showRewardedVideo(): Promise<void> {
    let isRewarded = false;
    const show = new Promise<void>((resolve, reject) => {
      const end = (error?: unknown): void => (isRewarded ? resolve() : reject(error));
      const onRewarded = (): void => {
        isRewarded = true;
      };
      started(this.kit).adv.showRewardedVideo({
        callbacks: { onRewarded, onClose: () => end(), onError: end },
      });
    });
    return withTimeout(show, AD_TIMEOUT, 'the rewarded video');
  }

  showInterstitialAd(): Promise<void> {
    const show = new Promise<void>((resolve, reject) => {
      const onClose = (wasShown: boolean): void => (wasShown ? resolve() : reject());
      started(this.kit).adv.showFullscreenAdv({ callbacks: { onClose, onError: reject } });
    });
    return withTimeout(show, AD_TIMEOUT, 'the interstitial ad');
  }

  async showBannerAd(): Promise<void> {
    const { adv } = started(this.kit);
    const current = await adv.getBannerAdvStatus();
    if (current.stickyAdvIsShowing) return;
    if (current.reason) throw new Error(current.reason);
    const shown = await adv.showBannerAdv();
    if (!shown.stickyAdvIsShowing) throw new Error(shown.reason);
  }

  getLocale(): string | undefined {
    return this.kit?.environment.i18n.lang;
  }
  copyClipboard(text: string): void {
    started(this.kit).clipboard.writeText(text);
  }
  isAvailableMethod(name: string): Promise<boolean> {
    return started(this.kit).isAvailableMethod(name);
  }

  async initLeaderboard(): Promise<void> {
    this.leaderboards = await started(this.kit).getLeaderboards();
  }
  setLeaderboardScore(name: string, score: number, extra?: string): Promise<unknown> {
    return started(this.leaderboards).setLeaderboardScore(name, score, extra);
  }
  getLeaderboardEntries(name: string, options?: Record<string, unknown>): Promise<Record<string, unknown>> {
    return started(this.leaderboards).getLeaderboardEntries(name, options);
  }
}

function started<T>(part: T | null): T {
  if (!part) throw new Error('This part of YandexGamesPlatformSDK is not initialized');
  return part;
}
