import { ScriptLoader } from '@quorvane/corebits';
import { withTimeout } from '../../bridge';
import { pageGlobal } from '../../portals/pageGlobal';
import { UserInfo } from '../../social/UserInfo';
import { ANSWER_TIMEOUT, type OAuthClient, type OAuthData, SIGN_IN_TIMEOUT } from './OAuthClient';

interface GoogleUser {
  getAuthResponse(): { id_token?: string } | null;
  getBasicProfile(): { getId(): string; getFamilyName(): string; getImageUrl(): string };
  disconnect(): void;
}

interface GoogleAuth {
  signIn(options: { scope: string }): Promise<unknown>;
  signOut(): Promise<unknown>;
  isSignedIn: { get(): boolean };
  currentUser: { get(): GoogleUser };
}

interface GoogleKit {
  load(part: 'auth2', callback: () => void): void;
  auth2: {
    init(options: Record<string, unknown>): {
      then(done: () => void, failed: (error: unknown) => void): unknown;
    };
    getAuthInstance(): GoogleAuth;
  };
}

interface Options {
  clientId: string;
  sdkUrl?: string;
}

const kit = (): GoogleKit => pageGlobal('gapi');
const auth = (): GoogleAuth => kit().auth2.getAuthInstance();

export class GoogleWebSdkOAuthClient implements OAuthClient {
  static readonly ServiceName = 'oauth-google';

  private readonly clientId: string;
  private readonly sdkUrl: string;

  constructor({ clientId, sdkUrl = 'https://apis.google.com/js/platform.js?onload=init' }: Options) {
    this.clientId = clientId;
    this.sdkUrl = sdkUrl;
  }

  getServiceName(): string {
    return GoogleWebSdkOAuthClient.ServiceName;
  }

  async init(): Promise<void> {
    await ScriptLoader.loadScript(this.sdkUrl);
    const load = new Promise<void>((resolve) => kit().load('auth2', resolve));
    await withTimeout(load, ANSWER_TIMEOUT, "Google's sign-in library");
    // Without any `plugin_name`, Google refuses newer client ids in this library.
    const options = { client_id: this.clientId, plugin_name: 'app' };
    // `init` returns a thenable that resolves to itself, so awaiting it directly would never end.
    const start = new Promise<void>((resolve, reject) => {
      kit()
        .auth2.init(options)
        .then(() => resolve(), reject);
    });
    await withTimeout(start, ANSWER_TIMEOUT, "Google's initialization");
  }

  async login(): Promise<OAuthData> {
    await withTimeout(auth().signIn({ scope: 'profile' }), SIGN_IN_TIMEOUT, "Google's sign-in");
    const user = auth().currentUser.get();
    const identityToken = auth().isSignedIn.get() && user.getAuthResponse()?.id_token;
    if (!identityToken) throw new Error('Not data');
    return { userId: user.getBasicProfile().getId(), identityToken };
  }

  async logout(): Promise<void> {
    auth().currentUser.get().disconnect();
    await withTimeout(auth().signOut(), ANSWER_TIMEOUT, "Google's sign-out");
  }

  async getUserInfo(): Promise<UserInfo> {
    const profile = auth().currentUser.get().getBasicProfile();
    return new UserInfo({
      id: profile.getId(),
      // Only the family name, unlike with the other providers.
      name: profile.getFamilyName(),
      photo: profile.getImageUrl(),
      sex: UserInfo.SEX_NONE,
    });
  }
}
