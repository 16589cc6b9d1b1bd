import { AuthPayload } from '../auth/AuthPayload';
import type { SocialRequest } from './SocialRequest';
import { UserInfo } from './UserInfo';

export interface SocialAdapterOptions {
  /** Maps the network's locales to the game's. */
  localeMap?: Record<string, string>;
  communityUrl?: string;
  privacyPolicyUrl?: string;
  termsUrl?: string;
  shareUrl?: string;
}

/** What a player shows to friends. */
export interface Publication {
  /** Its address on the web, or a data URL. */
  image?: string;
  message?: string;
  url?: string;
  appId?: string;
}

/** One social network. In the base class the player has no profile or friends. */
export class SocialAdapter {
  static readonly ADAPTER_TYPE: string = 'unknown';

  private readonly options: Required<SocialAdapterOptions>;

  constructor(options: SocialAdapterOptions = {}) {
    const none = { localeMap: {}, communityUrl: '', privacyPolicyUrl: '', termsUrl: '', shareUrl: '' };
    this.options = { ...none, ...options };
  }

  getType(): string {
    return (this.constructor as typeof SocialAdapter).ADAPTER_TYPE;
  }

  async init(): Promise<void> {}
  async login(): Promise<AuthPayload> {
    return new AuthPayload();
  }
  async logout(): Promise<void> {}
  /** Ends the game, on networks that can do so. There are none yet. */
  async quit(): Promise<void> {}

  async getUserInfo(): Promise<UserInfo> {
    return new UserInfo();
  }
  /** Friends who play the game. */
  async getAppFriends(): Promise<UserInfo[]> {
    return [];
  }
  async getInvitableFriends(): Promise<UserInfo[]> {
    return [];
  }
  /** Friends to whom `sendRequest` can send something. */
  async getRequestableFriends(): Promise<UserInfo[]> {
    return this.getAppFriends();
  }

  async showInvite(_request: SocialRequest): Promise<void> {}
  /** Returns the ids of the friends it has reached. */
  async sendRequest(_request: SocialRequest, _options: { ids: string[] }): Promise<string[]> {
    return [];
  }
  /** Resolves to false if the player decided not to share. */
  async share(_publication: Publication): Promise<boolean | void> {}

  async getLocale(): Promise<string | undefined> {
    return undefined;
  }
  getLocaleMap(): Record<string, string> {
    return this.options.localeMap;
  }
  getCommunityUrl(): string {
    return this.options.communityUrl;
  }
  getPrivacyPolicyUrl(): string {
    return this.options.privacyPolicyUrl;
  }
  getTermsUrl(): string {
    return this.options.termsUrl;
  }
  getShareUrl(): string {
    return this.options.shareUrl;
  }
}
