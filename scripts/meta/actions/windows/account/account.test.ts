import { AuthPayload, AuthProvider, AuthService } from '@quorvane/hostlink';
import type { WindowLayoutComponent } from '@quorvane/playrig';
import { Button, make, Node, NodeEvent, node, storage } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { AuthConfig } from '#scripts/user/AuthConfig';
import { AuthProviderButtonComponent } from '../../../components/auth/AuthProviderButtonComponent';
import { AuthProvidersButtonsComponent } from '../../../components/auth/AuthProvidersButtonsComponent';
import { createTestScene } from '../../../components/helpers/kit.fixture';
import { ConnectAccountLayoutComponent } from '../../../windows/account/ConnectAccountLayoutComponent';
import { LinkAccountLayoutComponent } from '../../../windows/account/LinkAccountLayoutComponent';
import { LinkAccountOptionButtonComponent } from '../../../windows/account/LinkAccountOptionButtonComponent';
import { LoginSocialLayoutComponent } from '../../../windows/account/LoginSocialLayoutComponent';
import { openWindows } from '../windows.fixture';
import { LoginWindowAction } from './LoginWindowAction';
import { ShowConnectAccountWindowAction } from './ShowConnectAccountWindowAction';
import { ShowLinkAccountWindowAction } from './ShowLinkAccountWindowAction';

// The bubble that reports a failed press; its prefab isn't there.
vi.mock('#scripts/common/refuse', () => ({ refuse: vi.fn() }));

let screen: { close(): void } | undefined;
afterEach(() => {
  screen?.close();
  vi.restoreAllMocks();
  storage.clear();
});

function open(content: () => WindowLayoutComponent) {
  const opened = openWindows({ layouts: { content } });
  screen = opened;
  return opened;
}

test.each([
  [undefined, 'accountConnectText'],
  [{ enabled: false, rewards: [] }, 'accountConnectText'],
  [{ enabled: true, rewards: [] }, 'accountConnectRewardText'],
])(
  'with the reward %j the window shows %s, and the account is connected once',
  async (rewardInfo, message) => {
    const content = vi.spyOn(ConnectAccountLayoutComponent.prototype, 'setContent').mockReturnValue();
    const window = open(() => make(ConnectAccountLayoutComponent));
    const { CALLER_USER_CONNECT } = ShowConnectAccountWindowAction;
    await window.show(
      new ShowConnectAccountWindowAction({
        ...window.options,
        caller: window.callerOf([CALLER_USER_CONNECT, 'connect']),
        message: 'accountConnectText',
        rewardMessage: 'accountConnectRewardText',
        rewardInfo,
        authType: 'games',
        config: { currentPlatform: 'android' },
      }),
    );
    expect(content).toHaveBeenCalledWith({ message, rewardInfo });
    const press = () => window.emit(ConnectAccountLayoutComponent.CONNECT);
    await Promise.all([press(), press()]);
    expect([window.ran, window.isOpen]).toEqual([['connect'], false]);
    expect(window.optionsOf['connect']).toEqual({ authType: 'games', authProviderType: 'games' });
  },
);

test('only signed-in accounts that can be unlinked are listed, and a failed link can be tried again', async () => {
  const listed = vi.spyOn(LinkAccountLayoutComponent.prototype, 'setContent').mockReturnValue();
  const window = open(() => make(LinkAccountLayoutComponent));
  const { CALLER_USER_LINK_DATA } = ShowLinkAccountWindowAction;
  const [mine, ...others] = [
    { type: 'facebook', id: '7', status: AuthConfig.BINDED_STATUS },
    { type: 'facebook', id: '8', status: AuthConfig.BINDED_STATUS },
    { type: 'device', id: 'phone', status: AuthConfig.BINDED_STATUS },
  ];
  await window.show(
    new ShowLinkAccountWindowAction({
      ...window.options,
      caller: window.callerOf([CALLER_USER_LINK_DATA, 'link']),
      userAuthConfig: {
        config: [new AuthConfig({ type: 'facebook', canUnbind: true }), new AuthConfig({ type: 'device' })],
      },
      userStorage: { data: { auth: [mine!, ...others] } },
      authService: {
        getAuthorizations: () => [
          // Some sign-in services give numbers, although the record has texts.
          new AuthPayload({ type: 'facebook', userId: 7 as unknown as string }),
          new AuthPayload({ type: 'device', userId: 'phone' }),
        ],
      },
    }),
  );
  expect(listed).toHaveBeenCalledWith({ options: [mine] });
  const link = () =>
    window.emit(LinkAccountOptionButtonComponent.EVENT_USER_LINK_DATA, { userAuthData: mine });
  window.plays['link'] = () => Promise.reject(new Error('No net'));
  await expect(link()).rejects.toThrow('No net');
  expect(window.isOpen).toBe(true);
  window.plays['link'] = () => {};
  await link();
  expect(window.isOpen).toBe(false);
});

test('the device remembers by which service the player signs in', async () => {
  const window = open(() => make(LoginSocialLayoutComponent, { _appleBtn: new Node() }));
  const cb = vi.fn();
  await window.show(new LoginWindowAction({ ...window.options, cb }));
  window.window.getLayout('content', LoginSocialLayoutComponent)?._appleBtn?.emit(NodeEvent.TOUCH_END);
  await window.stage.play(1);
  expect([storage.get('userLogged'), cb.mock.calls.length, window.isOpen]).toEqual(['apple', 1, false]);
});

test('a sign-in button works once its provider has started, and until its panel is destroyed', async () => {
  const kit = createTestScene();
  screen = kit;
  const ready: string[] = ['apple'];
  const service = new AuthService({ providers: [] });
  service.getAvailableProviders = () => ready;
  const [google, apple] = ['google', 'apple'].map((_providerType) => {
    const spinner = new Node();
    const button = make(AuthProviderButtonComponent, { _providerType, _spinnerNode: spinner });
    node({ components: [make(Button), button], children: [spinner] });
    return button;
  });
  const panel = make(AuthProvidersButtonsComponent, { _buttons: [google!, null, apple!] });
  kit.add(panel, google!.node, apple!.node);
  panel.init(service);
  const canTap = (button: AuthProviderButtonComponent) => button.getComponent(Button)!.enabled;
  expect([canTap(google!), canTap(apple!)]).toEqual([false, true]);

  const choice = panel.waitSelectProvider(service);
  const onChosen = vi.fn();
  void choice.then(onChosen);
  google!.node.emit(NodeEvent.TOUCH_END);
  ready.push('google');
  await service.emit(AuthService.EVENT_INIT_PROVIDER_SUCCESS, 'google');
  expect([canTap(google!), onChosen.mock.calls.length]).toEqual([true, 0]);
  google!.node.emit(NodeEvent.TOUCH_END);
  expect(await choice).toBe('google');

  // A button whose provider fails turns grey, but these no longer listen.
  const { color } = google!.node;
  const abandoned = panel.waitSelectProvider(service);
  panel.node.destroy();
  await expect(abandoned).rejects.toThrow();
  await service.emit(AuthService.EVENT_INIT_PROVIDER_FAIL, 'google');
  expect(google!.node.color).toEqual(color);
});

test('a sign-in button shows no spinner if its provider failed to start before', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const provider = new AuthProvider();
  vi.spyOn(provider, 'init').mockRejectedValue(new Error('No net'));
  const service = new AuthService({ providers: [provider] });
  const spinners = [new Node(), new Node()];
  const [early, late] = spinners.map((_spinnerNode) => {
    const button = make(AuthProviderButtonComponent, { _providerType: provider.getType(), _spinnerNode });
    node({ components: [button] });
    return button;
  });
  early!.init(service);
  expect(spinners[0]!.active).toBe(true);
  await service.init();
  late!.init(service);
  expect(spinners.map(({ active }) => active)).toEqual([false, false]);
});
