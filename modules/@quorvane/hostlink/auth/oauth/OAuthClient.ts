import type { UserInfo } from '../../social/UserInfo';

/** The result of signing in with an outside provider. */
export interface OAuthData {
  userId: string;
  /** Proves the sign-in to the backend. */
  identityToken: string;
}

export interface OAuthDataStorage {
  getData(type: string): Promise<OAuthData | null | undefined>;
  /** `null` deletes the data. */
  setData(type: string, data: OAuthData | null): Promise<unknown>;
}

/** An outside provider that players can sign in with. */
export interface OAuthClient {
  getServiceName(): string;
  /** Loads the provider's script into the page. */
  init(): Promise<void>;
  login(): Promise<OAuthData>;
  logout(): Promise<void>;
  getUserInfo(): Promise<UserInfo>;
}

/** Seconds to wait while the player signs in or out in the provider's window. */
export const SIGN_IN_TIMEOUT = 600;
/** Seconds to wait for any other answer from the provider. */
export const ANSWER_TIMEOUT = 30;
