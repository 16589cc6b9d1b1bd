import { Fetch, ScriptLoader } from '@quorvane/corebits';
import { withTimeout } from '../../bridge';
import { pageGlobal } from '../../portals/pageGlobal';
import { UserInfo } from '../../social/UserInfo';
import { ANSWER_TIMEOUT, type OAuthClient, type OAuthData, SIGN_IN_TIMEOUT } from './OAuthClient';

interface Account {
  localAccountId: string;
  idTokenClaims?: { login_hint?: string };
}

interface Application {
  getAllAccounts(): Account[];
  loginPopup(request: { scopes: string[] }): Promise<unknown>;
  acquireTokenSilent(request: {
    scopes: string[];
    account: Account;
  }): Promise<{ accessToken: string; idToken: string }>;
  logoutPopup(request: { logoutHint?: string }): Promise<unknown>;
}

type Level = 'Error' | 'Warning' | 'Info' | 'Verbose';

interface MicrosoftKit {
  PublicClientApplication: new (configuration: object) => Application;
  LogLevel: Record<Level, number>;
}

interface Options {
  clientId: string;
  redirectUrl: string;
  /** The address of Microsoft's sign-in service. */
  authority: string;
  sdkUrl?: string;
  /** The parts of a single scope, which are joined with dots: "User.Read". */
  scope?: readonly string[];
  profileApiUrl?: string;
  /** Lets the player choose which account to sign out. */
  signOutWithSelectAccount?: boolean;
}

const CONSOLE_METHODS = { Error: 'error', Warning: 'warn', Info: 'info', Verbose: 'debug' } as const;

export class MicrosoftWebSdkOAuthClient implements OAuthClient {
  static readonly ServiceName = 'oauth-microsoft';

  private readonly options: Required<Options>;
  private application: Application | null = null;
  private accessToken: string | null = null;

  constructor(options: Options) {
    this.options = {
      sdkUrl: 'https://alcdn.msauth.net/browser/2.15.0/js/msal-browser.min.js',
      scope: ['User', 'Read'],
      profileApiUrl: 'https://graph.microsoft.com/v1.0/me',
      signOutWithSelectAccount: false,
      ...options,
    };
  }

  getServiceName(): string {
    return MicrosoftWebSdkOAuthClient.ServiceName;
  }

  async init(): Promise<void> {
    const { sdkUrl, clientId, authority, redirectUrl } = this.options;
    await ScriptLoader.loadScript(sdkUrl);
    const { PublicClientApplication, LogLevel } = pageGlobal<MicrosoftKit>('msal');
    const loggerCallback = (level: number, message: string, isPersonal: boolean): void => {
      const name = (Object.keys(CONSOLE_METHODS) as Level[]).find((one) => LogLevel[one] === level);
      if (name && !isPersonal) console[CONSOLE_METHODS[name]](message);
    };
    this.application = new PublicClientApplication({
      auth: { clientId, authority, redirectUri: redirectUrl, postLogoutRedirectUri: redirectUrl },
      cache: { cacheLocation: 'sessionStorage', storeAuthStateInCookie: false },
      system: { loggerOptions: { loggerCallback } },
    });
  }

  async login(): Promise<OAuthData> {
    const scopes = [this.options.scope.join('.')];
    await withTimeout(this.app.loginPopup({ scopes }), SIGN_IN_TIMEOUT, "Microsoft's sign-in");
    const { account } = this;
    if (!account) throw new Error('Not data');
    const tokenRequest = this.app.acquireTokenSilent({ scopes, account });
    const { accessToken, idToken } = await withTimeout(tokenRequest, ANSWER_TIMEOUT, "Microsoft's token");
    this.accessToken = accessToken;
    return { userId: account.localAccountId, identityToken: idToken };
  }

  async logout(): Promise<void> {
    this.accessToken = null;
    const hint = this.options.signOutWithSelectAccount ? undefined : this.account?.idTokenClaims?.login_hint;
    const signOut = this.app.logoutPopup(hint ? { logoutHint: hint } : {});
    await withTimeout(signOut, SIGN_IN_TIMEOUT, "Microsoft's sign-out");
  }

  async getUserInfo(): Promise<UserInfo> {
    const headers = { Authorization: `Bearer ${this.accessToken}` };
    const timeout = ANSWER_TIMEOUT * 1000;
    const reply = await Fetch(this.options.profileApiUrl, { headers, timeout });
    const profile = (await reply.json()) as { displayName?: string } | null;
    if (!reply.ok || !profile) throw new Error('Not user data');
    return new UserInfo({
      id: this.account?.localAccountId,
      name: profile.displayName,
      photo: '',
      sex: UserInfo.SEX_NONE,
    });
  }

  private get app(): Application {
    if (!this.application) throw new Error("Microsoft's sign-in is not initialized");
    return this.application;
  }

  private get account(): Account | undefined {
    return this.app.getAllAccounts()[0];
  }
}
