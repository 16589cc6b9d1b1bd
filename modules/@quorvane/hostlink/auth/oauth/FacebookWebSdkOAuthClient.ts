import { ScriptLoader } from '@quorvane/corebits';
import { withTimeout } from '../../bridge';
import { pageGlobal } from '../../portals/pageGlobal';
import { UserInfo } from '../../social/UserInfo';
import { ANSWER_TIMEOUT, type OAuthClient, type OAuthData, SIGN_IN_TIMEOUT } from './OAuthClient';

type Answer = Record<string, unknown> & { error?: { message: string; code: number }; data?: unknown };

interface LoginStatus {
  status: string;
  authResponse?: { userID: string; signedRequest: string };
}

interface FacebookKit {
  init(options: Record<string, unknown>): void;
  login(callback: () => void, options: { scope: string }): void;
  getLoginStatus(callback: (status: LoginStatus) => void): void;
  logout(callback: () => void): void;
  api(path: string, params: Record<string, unknown>, callback: (answer: Answer) => void): void;
}

interface Profile {
  id: string;
  name?: string;
  picture?: { data?: { url?: string } };
}

interface Options {
  clientId: string;
  graphApiVersion?: string;
  scope?: readonly string[];
  sdkUrl?: string;
}

export class FacebookError extends Error {
  override readonly name = 'FacebookError';

  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }

  override toString(): string {
    return `Facebook[${this.code}]: ${this.message}`;
  }
}

const kit = (): FacebookKit => pageGlobal('FB');

/** The SDK answers through callbacks, and never calls them if its cookies are blocked. */
const answer = <T>(ask: (callback: (answer: T) => void) => void, seconds = ANSWER_TIMEOUT): Promise<T> =>
  withTimeout(new Promise<T>(ask), seconds, "Facebook's answer");

export class FacebookWebSdkOAuthClient implements OAuthClient {
  static readonly ServiceName = 'oauth-facebook';

  readonly clientId: string;
  private readonly options: Required<Options>;

  constructor(options: Options) {
    const sdkUrl = 'https://connect.facebook.net/en_US/sdk.js';
    this.options = { graphApiVersion: 'v14.0', scope: ['public_profile'], sdkUrl, ...options };
    this.clientId = options.clientId;
  }

  getServiceName(): string {
    return FacebookWebSdkOAuthClient.ServiceName;
  }

  async init(): Promise<void> {
    const { sdkUrl, graphApiVersion } = this.options;
    await ScriptLoader.loadScript(sdkUrl);
    kit().init({ appId: this.clientId, cookie: true, xfbml: true, version: graphApiVersion });
  }

  async login(): Promise<OAuthData> {
    const scope = this.options.scope.join(',');
    await answer<void>((callback) => kit().login(callback, { scope }), SIGN_IN_TIMEOUT);
    const { status, authResponse } = await this.getStatus();
    if (status !== 'connected' || !authResponse) throw new Error('Not data');
    return { userId: authResponse.userID, identityToken: authResponse.signedRequest };
  }

  async logout(): Promise<void> {
    const { status } = await this.getStatus();
    if (status === 'connected') await answer<void>((callback) => kit().logout(callback));
  }

  async getUserInfo(): Promise<UserInfo> {
    const profile = (await this.api('/me', { fields: 'id,name,picture' })) as Profile;
    if (!profile.name) throw new Error('Invalid profile data');
    const { id, name, picture } = profile;
    return new UserInfo({ id, name, photo: picture?.data?.url, sex: UserInfo.SEX_NONE });
  }

  /** Lists arrive in the reply's field `data`; a single record is the reply itself. */
  async api(path: string, params: Record<string, unknown> = {}): Promise<unknown> {
    const reply = await answer<Answer>((callback) => kit().api(path, params, callback));
    if (reply.error) throw new FacebookError(reply.error.message, reply.error.code);
    return reply.data ?? reply;
  }

  private getStatus(): Promise<LoginStatus> {
    return answer<LoginStatus>((callback) => kit().getLoginStatus(callback));
  }
}
