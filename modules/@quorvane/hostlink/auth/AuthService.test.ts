import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import {
  AuthPayload,
  AuthProvider,
  AuthService,
  BaseAuthHandler,
  DefaultAuthStorage,
  DeviceAuthProvider,
  GooglePlayGamesAuthProvider,
  LocalAuthProvider,
  MemoryAuthStorage,
  SingleAuthAdapter,
} from '.';

let heard: string[];
const listen = (service: AuthService): AuthService => {
  for (const operation of ['initProvider', 'signUp', 'signIn', 'signOut']) {
    for (const phase of ['Begin', 'Success', 'Fail', 'End']) {
      const event = operation + phase;
      service.on(event, (...args) => void heard.push([event, ...args.map(String)].join(' ')));
    }
  }
  return service;
};
const types = (service: AuthService) => service.getAuthorizations().map(({ type }) => type);
const phone = { Device: { getDeviceId: async () => ({ id: 'd1' }) } };

function openStoreBuild(handler = new BaseAuthHandler()) {
  const storage = new DefaultAuthStorage(['googlePlayGames', 'device']);
  const providers = [new GooglePlayGamesAuthProvider(), new DeviceAuthProvider()];
  return { storage, service: listen(new AuthService({ providers, storage, handler })) };
}

beforeEach(() => {
  heard = [];
  installNativeBridge(phone);
  for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => {
  installNativeBridge();
  vi.restoreAllMocks();
});

test('players sign in with the device id and, if available, Google Play Games, and can sign out', async () => {
  const { service, storage } = openStoreBuild();
  await service.init();
  expect(service.getAvailableProviders()).toEqual(['device']);
  expect((await service.signUp()).map((one) => JSON.stringify(one))).toEqual([
    '{"type":"device","userId":"d1"}',
  ]);

  const GooglePlayGames = {
    init: async () => {},
    signIn: async () => ({ userId: 'g1', payload: { proof: 'abc' } }),
  };
  installNativeBridge({ ...phone, GooglePlayGames });
  await service.init();
  expect(service.getAvailableProviders()).toEqual(['googlePlayGames', 'device']);
  await service.signUp();
  // In the order of their first sign-in.
  expect(types(service)).toEqual(['device', 'googlePlayGames']);
  // Without it, the backend couldn't verify the sign-in.
  expect(service.getAuthorization('googlePlayGames')?.payload).toEqual({ proof: 'abc' });

  await service.signOut();
  // The storage always includes its default types.
  expect([types(service), await storage.getAuthorizedProviders()]).toEqual([
    [],
    ['googlePlayGames', 'device'],
  ]);
  expect(heard.filter((event) => event.startsWith('signOut'))).toEqual([
    'signOutBegin',
    'signOutSuccess googlePlayGames,device',
    'signOutEnd',
  ]);
});

test('a provider’s `authStatusUpdate` is passed on once, however often `init` is called', async () => {
  const provider = new AuthProvider();
  const service = new AuthService({ providers: [provider] });
  await service.init();
  await service.init();
  const updates: unknown[] = [];
  service.on(AuthService.EVENT_AUTH_STATUS_UPDATE, (...args) => void updates.push(args));
  await provider.events.emit(AuthProvider.EVENT_AUTH_STATUS_UPDATE, 'eva');
  expect(updates).toEqual([['unknown', 'eva']]);
});

test('a signed-in account is stored and passed to the handler, or the sign-in fails with its cause', async () => {
  const handler = {
    onSignIn: vi.fn(async () => {}),
    onSignOut: async () => {},
    onSignUpFail: async () => {},
  };
  const storage = new MemoryAuthStorage();
  const userIdGetter = { get: async () => 'eva' };
  const providers = [new LocalAuthProvider({ userIdGetter })];
  const service = listen(new AuthService({ providers, storage, handler }));
  const eva = await service.signIn('local');
  expect([eva.userId, await storage.getAuthorizedProviders()]).toEqual(['eva', ['local']]);
  expect(handler.onSignIn).toHaveBeenCalledWith([eva]);
  await expect(service.signIn('nowhere')).rejects.toThrow(new ReferenceError('nowhere'));
  expect(heard.slice(-3)).toEqual([
    'signInBegin nowhere',
    'signInFail ReferenceError: nowhere',
    'signInEnd nowhere',
  ]);
  handler.onSignIn.mockRejectedValue(new Error('refused'));
  await expect(service.signIn('local')).rejects.toThrow('refused');
});

test('a failed sign-up rejects and emits `signUpFail`, even if the handler fails as well', async () => {
  // Without the phone, no provider can sign in.
  installNativeBridge();
  class Broken extends BaseAuthHandler {
    override async onSignUpFail(): Promise<void> {
      throw new Error('no window');
    }
  }
  await expect(openStoreBuild().service.signUp()).rejects.toThrow('No authorized providers');
  await expect(openStoreBuild(new Broken()).service.signUp()).rejects.toThrow('no window');
  const failure = [
    'signUpBegin',
    'signUpFail NoAuthorizedProvidersError: No authorized providers',
    'signUpEnd',
  ];
  expect(heard).toEqual([...failure, ...failure]);
});

test('a sign-out removes the account even if its provider fails', async () => {
  const { service } = openStoreBuild();
  await service.signUp();
  vi.spyOn(DeviceAuthProvider.prototype, 'signOut').mockRejectedValue(new Error('offline'));
  await service.signOut('device');
  expect(types(service)).toEqual([]);
  expect(heard.at(-2)).toBe('signOutSuccess device');
});

test('default types of sign-in are always included, and only other types can be removed', async () => {
  const inner = new MemoryAuthStorage();
  for (const type of ['device', 'local']) await inner.addAuthorizedProvider(type);
  const storage = new DefaultAuthStorage([new GooglePlayGamesAuthProvider(), 'device'], inner);
  expect(await storage.getAuthorizedProviders()).toEqual(['googlePlayGames', 'device', 'local']);
  await storage.removeAuthorizedProvider('device');
  await storage.removeAuthorizedProvider('local');
  expect(await inner.getAuthorizedProviders()).toEqual(['device']);
});

test('the adapter for one account picks the preferred or else the first one, or fails in strict mode', async () => {
  const chosen: string[] = [];
  const single = {
    onSignIn: async ({ type }: AuthPayload) => void chosen.push(type),
    onSignOut: async (type: string) => void chosen.push(type),
    onSignUpFail: async () => void chosen.push('failed'),
  };
  const accounts = ['googlePlayGames', 'device'].map((type) => new AuthPayload({ type, userId: null }));
  await expect(new SingleAuthAdapter([single]).onSignIn(accounts)).rejects.toThrow('Should only be one');
  await expect(new SingleAuthAdapter([single]).onSignOut([])).rejects.toThrow('Empty');
  // Not strict. The preferred type of the second adapter, "local", isn't among the accounts.
  await new SingleAuthAdapter([single], false, 'device').onSignIn(accounts);
  await new SingleAuthAdapter([single], false, 'local').onSignOut(['googlePlayGames', 'device']);
  await new SingleAuthAdapter([single]).onSignUpFail();
  expect(chosen).toEqual(['device', 'googlePlayGames', 'failed']);
});
