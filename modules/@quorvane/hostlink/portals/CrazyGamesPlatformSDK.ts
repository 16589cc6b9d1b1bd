import { Fetch } from '@quorvane/corebits';
import { pageGlobal } from './pageGlobal';
import { verifiedClaims } from './webToken';

export const CrazyGamesAdType = { Rewarded: 'rewarded', Interstitial: 'midgame' } as const;

export type PortalUser = Record<string, unknown>;

/** The parts of the portal's SDK that the game uses. */
interface CrazyGamesKit {
  init(): Promise<void>;
  user: {
    getUser(): Promise<PortalUser | null>;
    getUserToken(): Promise<string>;
    showAuthPrompt(): Promise<PortalUser>;
    addAuthListener(listener: (user: PortalUser) => void): void;
    systemInfo: Promise<{ countryCode?: string }> | { countryCode?: string };
  };
  game: Record<
    'gameplayStart' | 'gameplayStop' | 'sdkGameLoadingStart' | 'sdkGameLoadingStop',
    () => unknown
  >;
}

interface Options {
  /** Without effect, like `strict`: players are always verified. */
  verify?: boolean;
  strict?: boolean;
  debug?: boolean;
  /** Where the portal publishes the key that signs its tokens. */
  publicKeyUrl?: string;
}

const PUBLIC_KEY_URL = 'https://sdk.crazygames.com/publicKey.json';
/** Milliseconds to wait for the portal's public key. */
const KEY_TIMEOUT = 10_000;

export class CrazyGamesPlatformSDK {
  /** The name of the player's id in payments on the portal. Nothing uses it yet. */
  static readonly PAYMENT_USER_ID_KEY = 'crazyGamesUserId';

  readonly verify: boolean;
  readonly strict: boolean;
  readonly debug: boolean;
  private readonly publicKeyUrl: string;
  private kit: CrazyGamesKit | null = null;
  private userData: PortalUser | null = null;

  constructor({
    verify = false,
    strict = false,
    debug = false,
    publicKeyUrl = PUBLIC_KEY_URL,
  }: Options = {}) {
    this.verify = verify;
    this.strict = strict;
    this.debug = debug;
    this.publicKeyUrl = publicKeyUrl;
  }

  async init(): Promise<void> {
    await this.initByExistsSDK();
    await this.sdk.init();
  }

  /** Takes the SDK that the portal's page has loaded. */
  async initByExistsSDK(): Promise<void> {
    this.kit = pageGlobal<{ SDK: CrazyGamesKit }>('CrazyGames').SDK;
  }

  isAuthorized(): boolean {
    return this.userData !== null;
  }

  async openAuthDialog(): Promise<PortalUser> {
    return this.sdk.user.showAuthPrompt();
  }

  /**
   * Takes the given player or, without one, asks the portal who is signed in. A player that was found earlier
   * is only replaced with `force`.
   */
  async initPlayer(userData?: PortalUser | null, force = false): Promise<void> {
    if (this.userData && !force) {
      if (this.debug) console.debug('CrazyGamesPlatformSDK::initPlayer uses the cached user data');
      return;
    }
    this.userData = userData && 'username' in userData ? userData : await this.sdk.user.getUser();
  }

  /** Returns the player's identity as signed by the portal; null for guests or if it can't be verified. */
  async getUserAuthDataFromApi(): Promise<PortalUser | null> {
    if (!this.isAuthorized()) return null;
    try {
      const token = await this.sdk.user.getUserToken();
      const reply = await Fetch(this.publicKeyUrl, { timeout: KEY_TIMEOUT });
      const { publicKey } = (await reply.json()) as { publicKey: string };
      return await verifiedClaims(token, publicKey);
    } catch (error) {
      console.error('Cannot verify the player with the portal:', error);
      return null;
    }
  }

  /** Returns the player's country, such as "DE". */
  async getLocale(): Promise<string | undefined> {
    return (await this.sdk.user.systemInfo).countryCode;
  }

  addAuthListener(listener: (user: PortalUser) => void): void {
    this.sdk.user.addAuthListener(listener);
  }

  /**
   * Reads the player that `CrazyGamesAuthProvider` put into the page's address before a reload. Nothing calls
   * it yet, as there is no version of the game for this portal.
   */
  getUserDataFromLocation(): PortalUser | undefined {
    try {
      const user: unknown = JSON.parse(decodeURIComponent(location.href.split('#')[1] ?? ''));
      return typeof user === 'object' && user && 'username' in user ? (user as PortalUser) : undefined;
    } catch {
      return undefined;
    }
  }

  gameplayStart(): unknown {
    return this.sdk.game.gameplayStart();
  }
  gameplayStop(): unknown {
    return this.sdk.game.gameplayStop();
  }
  gameplayLoadingStart(): unknown {
    return this.sdk.game.sdkGameLoadingStart();
  }
  gameplayLoadingStop(): unknown {
    return this.sdk.game.sdkGameLoadingStop();
  }

  private get sdk(): CrazyGamesKit {
    if (!this.kit) throw new Error('CrazyGamesPlatformSDK is not initialized');
    return this.kit;
  }
}
