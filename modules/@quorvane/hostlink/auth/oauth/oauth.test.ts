import { ScriptLoader } from '@quorvane/corebits';
import { storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  AppleWebSdkOAuthClient,
  FacebookWebSdkOAuthClient,
  GoogleWebSdkOAuthClient,
  MicrosoftWebSdkOAuthClient,
  type OAuthClient,
  type OAuthData,
  OAuthProvider,
} from '.';

const eva = { userId: 'eva', identityToken: 'token-1' };

beforeEach(() => {
  storage.clear();
  vi.spyOn(ScriptLoader, 'loadScript').mockResolvedValue(new Event('load'));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

function openProvider(strictMode: boolean) {
  const login = vi.fn(async () => eva);
  const client = {
    getServiceName: () => 'oauth-test',
    login,
    logout: async () => {},
  } as unknown as OAuthClient;
  const stored = new Map<string, OAuthData | null>();
  const dataStorage = {
    getData: async (type: string) => stored.get(type),
    setData: async (type: string, data: OAuthData | null) => stored.set(type, data),
  };
  return { login, stored, client, provider: new OAuthProvider({ client, strictMode, storage: dataStorage }) };
}

test('a sign-in is stored until the player signs out, and fails without a storage', async () => {
  const { login, stored, client, provider } = openProvider(false);
  await provider.signIn();
  const { type, userId, payload } = await provider.signIn();
  expect([type, userId, payload]).toEqual(['oauth-test', 'eva', { identityToken: 'token-1' }]);
  expect(login).toHaveBeenCalledOnce();
  await provider.signOut();
  expect(stored.get('oauth-test')).toBeNull();
  await provider.signIn();
  expect(login).toHaveBeenCalledTimes(2);
  await expect(new OAuthProvider({ client }).signIn()).rejects.toThrow('Storage is missing');
});

test('in strict mode the player logs in for every sign-in, and nothing is stored', async () => {
  const { login, stored, provider } = openProvider(true);
  await provider.signIn();
  await provider.signIn();
  expect([login.mock.calls.length, stored.size]).toEqual([2, 0]);
});

/** Answers like the real service; a test can tamper with the answer. */
class ApplePage {
  options: Record<string, string> = {};
  claims: Record<string, unknown> = { sub: 's1', email: 'eva@home.test' };
  user: object | undefined = { name: { firstName: 'Eva', lastName: 'Moor' } };
  state: string | undefined;
  nonces: string[] = [];
  auth = {
    init: (options: Record<string, string>) => {
      this.options = options;
    },
    signIn: async () => {
      this.nonces.push(this.options['nonce']!);
      const claims = { nonce: this.options['nonce'], ...this.claims };
      const token = ['{}', JSON.stringify(claims), ''].map((part) => Buffer.from(part).toString('base64url'));
      const state = this.state ?? this.options['state'];
      return { authorization: { id_token: token.join('.'), state }, user: this.user };
    },
  };
}

async function openApple(options: { strictMode?: boolean } = {}) {
  const page = new ApplePage();
  vi.stubGlobal('AppleID', page);
  const client = new AppleWebSdkOAuthClient({
    clientId: 'hm',
    redirectUrl: 'https://game.test/',
    ...options,
  });
  await client.init();
  return { page, client };
}

test('Apple players are identified by mail address, and keep the name from their first sign-in', async () => {
  const { page, client } = await openApple();
  await expect(client.getUserInfo()).rejects.toThrow('Not data');
  expect((await client.login()).userId).toBe('eva@home.test');
  page.user = undefined;
  await client.login();
  expect(await client.getUserInfo()).toMatchObject({ id: 'eva@home.test', name: 'Eva Moor', sex: 'none' });
  // Each sign-in had its own nonce.
  expect(new Set(page.nonces).size).toBe(2);
  // A stored profile without a name counts as none.
  storage.set('apple-auth', '{"email":"x"}');
  await expect(client.getUserInfo()).rejects.toThrow('Not data');
  // Strict mode takes Apple's own id instead of the mail address.
  const strict = await openApple({ strictMode: true });
  expect((await strict.client.login()).userId).toBe('s1');
});

test.each([
  ['with the wrong state', { state: 'stolen' }, 'does not match this sign-in'],
  ['with the wrong nonce', { claims: { email: 'a', nonce: 'old' } }, 'does not match this sign-in'],
  ['without a nonce', { claims: { email: 'a', nonce: undefined } }, 'does not match this sign-in'],
  ['without a mail address', { claims: {} }, 'No email'],
])("Apple's answer %s is refused", async (_name, spoiled, message) => {
  const { page, client } = await openApple();
  Object.assign(page, spoiled);
  await expect(client.login()).rejects.toThrow(message);
  expect(storage.get('apple-auth')).toBeNull();
});

test('Facebook players are signed in only while their status is "connected", and errors have a code', async () => {
  const page = {
    status: 'unknown',
    init: () => {},
    login: (done: () => void) => done(),
    logout: vi.fn((done: () => void) => done()),
    getLoginStatus: (done: (status: object) => void) =>
      done({ status: page.status, authResponse: { userID: 'f1', signedRequest: 'signed' } }),
    api: (path: string, _params: object, done: (answer: object) => void) =>
      done(path === '/me' ? { id: 'f1', name: 'Eva' } : { error: { message: 'no', code: 4 } }),
  };
  vi.stubGlobal('FB', page);
  const client = new FacebookWebSdkOAuthClient({ clientId: 'hm' });
  await client.init();
  await expect(client.login()).rejects.toThrow('Not data');
  await client.logout();
  expect(page.logout).not.toHaveBeenCalled();
  page.status = 'connected';
  expect(await client.login()).toEqual({ userId: 'f1', identityToken: 'signed' });
  expect((await client.getUserInfo()).name).toBe('Eva');
  const failure = await client.api('/friends').catch(String);
  expect(failure).toBe('Facebook[4]: no');
});

test('a sign-in fails when the provider never answers', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('FB', { init: () => {}, login: () => {} });
  const client = new FacebookWebSdkOAuthClient({ clientId: 'hm' });
  await client.init();
  const login = expect(client.login()).rejects.toThrow('Timed out');
  await vi.runAllTimersAsync();
  await login;
});

test('Google sign-in starts although `init` returns a thenable that resolves to itself', async () => {
  const profile = { getId: () => 'g1', getFamilyName: () => 'Moor', getImageUrl: () => 'p.png' };
  const user = { getAuthResponse: () => ({ id_token: 'g-token' }), getBasicProfile: () => profile };
  const started = { then: (done: (self: object) => void) => setTimeout(() => done(started)) };
  const instance = {
    signIn: async () => {},
    isSignedIn: { get: () => true },
    currentUser: { get: () => user },
  };
  const auth2 = { init: () => started, getAuthInstance: () => instance };
  vi.stubGlobal('gapi', { load: (_part: string, done: () => void) => done(), auth2 });
  const client = new GoogleWebSdkOAuthClient({ clientId: 'hm' });
  await client.init();
  expect(await client.login()).toEqual({ userId: 'g1', identityToken: 'g-token' });
  expect(await client.getUserInfo()).toMatchObject({ name: 'Moor', photo: 'p.png' });
  instance.isSignedIn.get = () => false;
  await expect(client.login()).rejects.toThrow('Not data');
});

test('the Microsoft client requests one scope, and signs out the current account by default', async () => {
  const accounts: object[] = [];
  const requests: unknown[] = [];
  class PublicClientApplication {
    getAllAccounts = () => accounts;
    loginPopup = async (request: object) => void requests.push(request);
    acquireTokenSilent = async () => ({ accessToken: 'access', idToken: 'm-token' });
    logoutPopup = async (request: object) => void requests.push(request);
  }
  vi.stubGlobal('msal', { PublicClientApplication, LogLevel: {} });
  const options = { clientId: 'hm', redirectUrl: 'https://game.test/', authority: 'https://login.test/' };
  const client = new MicrosoftWebSdkOAuthClient(options);
  await client.init();
  await expect(client.login()).rejects.toThrow('Not data');
  accounts.push({ localAccountId: 'm1', idTokenClaims: { login_hint: 'eva' } });
  expect(await client.login()).toEqual({ userId: 'm1', identityToken: 'm-token' });
  await client.logout();
  // The first request belongs to the failed login.
  expect(requests.slice(1)).toEqual([{ scopes: ['User.Read'] }, { logoutHint: 'eva' }]);
  const choosing = new MicrosoftWebSdkOAuthClient({ ...options, signOutWithSelectAccount: true });
  await choosing.init();
  await choosing.logout();
  expect(requests.at(-1)).toEqual({});
});
