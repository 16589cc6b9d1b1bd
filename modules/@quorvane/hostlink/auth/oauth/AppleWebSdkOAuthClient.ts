import { ScriptLoader } from '@quorvane/corebits';
import { storage } from '@quorvane/stage';
import { withTimeout } from '../../bridge';
import { pageGlobal } from '../../portals/pageGlobal';
import { readClaims } from '../../portals/webToken';
import { UserInfo } from '../../social/UserInfo';
import { type OAuthClient, type OAuthData, SIGN_IN_TIMEOUT } from './OAuthClient';

interface AppleKit {
  auth: {
    init(options: Record<string, unknown>): void;
    signIn(): Promise<{
      authorization: { id_token: string; state?: string };
      user?: { name: { firstName: string; lastName: string } };
    }>;
  };
}

interface Options {
  clientId: string;
  redirectUrl: string;
  scope?: readonly string[];
  sdkUrl?: string;
  localStorageDataKey?: string;
  /** Identifies the player by the provider's own id instead of the e-mail. */
  strictMode?: boolean;
}

interface Profile {
  /** The user id, which in `strictMode` isn't the e-mail address. */
  email: string;
  name: string;
}

const SDK_URL = 'https://appleid.cdn-apple.com/appleauth/static/jsapi/appleid/1/en_US/appleid.auth.js';

export class AppleWebSdkOAuthClient implements OAuthClient {
  static readonly ServiceName = 'oauth-apple';

  private readonly options: Required<Options>;

  constructor(options: Options) {
    const defaults = { sdkUrl: SDK_URL, localStorageDataKey: 'apple-auth', strictMode: false };
    this.options = { scope: ['name', 'email'], ...defaults, ...options };
  }

  getServiceName(): string {
    return AppleWebSdkOAuthClient.ServiceName;
  }

  async init(): Promise<void> {
    await ScriptLoader.loadScript(this.options.sdkUrl);
    // Fails now if the script has not defined Apple's SDK; `login` prepares it again.
    this.prepare();
  }

  async login(): Promise<OAuthData> {
    const secrets = this.prepare();
    const answer = await withTimeout(this.kit.signIn(), SIGN_IN_TIMEOUT, "Apple's sign-in");
    const { id_token: identityToken, state } = answer.authorization;
    const claims = readClaims(identityToken);
    if (state !== secrets.state || !isFresh(claims, secrets.nonce)) {
      throw new Error("Apple's answer does not match this sign-in");
    }
    const userId = this.userIdFrom(claims);
    // Apple sends the name only with the first sign-in, so it is stored.
    if (answer.user) {
      const { firstName, lastName } = answer.user.name;
      this.storeProfile({ email: userId, name: `${firstName} ${lastName}` });
    }
    return { identityToken, userId };
  }

  async logout(): Promise<void> {}

  async getUserInfo(): Promise<UserInfo> {
    const profile = this.readProfile();
    if (!profile) throw new Error('Not data');
    return new UserInfo({ id: profile.email, name: profile.name, photo: '', sex: UserInfo.SEX_NONE });
  }

  private get kit(): AppleKit['auth'] {
    return pageGlobal<AppleKit>('AppleID').auth;
  }

  /** Each sign-in has its own secrets, so that no other response can be slipped in. */
  private prepare(): { state: string; nonce: string } {
    const { clientId, scope, redirectUrl } = this.options;
    const secrets = { state: crypto.randomUUID(), nonce: crypto.randomUUID() };
    this.kit.init({
      clientId,
      scope: scope.join(' '),
      redirectURI: redirectUrl,
      ...secrets,
      usePopup: true,
    });
    return secrets;
  }

  private userIdFrom({ sub, email }: Record<string, unknown>): string {
    const [userId, name] = this.options.strictMode ? [sub, 'sub'] : [email, 'email'];
    if (typeof userId !== 'string' || !userId) throw new Error(`No ${name}`);
    return userId;
  }

  private storeProfile(profile: Profile): void {
    if (!isProfile(profile)) throw new Error('Invalid auth data');
    storage.set(this.options.localStorageDataKey, JSON.stringify(profile));
  }

  private readProfile(): Profile | null {
    try {
      const profile: unknown = JSON.parse(storage.get(this.options.localStorageDataKey) ?? 'null');
      return isProfile(profile) ? profile : null;
    } catch {
      return null;
    }
  }
}

/** Some devices omit the nonce and declare it unsupported. */
function isFresh(claims: Record<string, unknown>, nonce: string): boolean {
  return claims['nonce'] === undefined ? claims['nonce_supported'] === false : claims['nonce'] === nonce;
}

function isProfile(value: unknown): value is Profile {
  const { email, name } = (value ?? {}) as Partial<Profile>;
  return typeof email === 'string' && typeof name === 'string';
}
