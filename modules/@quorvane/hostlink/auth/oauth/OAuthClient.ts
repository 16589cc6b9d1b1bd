import type { UserInfo } from '../../social/UserInfo';

/** What a sign-in at an outside party gives. */
export interface OAuthData {
  userId: string;
  /** Proves the sign-in to the backend. */
  identityToken: string;
}

export interface OAuthDataStorage {
  getData(type: string): Promise<OAuthData | null | undefined>;
  /** Null forgets. */
  setData(type: string, data: OAuthData | null): Promise<unknown>;
}

/** One outside party that players can sign in at. */
export interface OAuthClient {
  getServiceName(): string;
  /** Brings the party's script into the page. */
  init(): Promise<void>;
  login(): Promise<OAuthData>;
  logout(): Promise<void>;
  getUserInfo(): Promise<UserInfo>;
}

/** Seconds: the player types a password, or a script answers. */
export const SIGN_IN_PATIENCE = 600;
export const ANSWER_PATIENCE = 30;
