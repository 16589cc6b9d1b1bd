import { Message, MessageLimits, type WindowLayoutComponent } from '@quorvane/playrig';
import { make, Node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { refuse } from '#scripts/common/refuse';
import { payItem } from '#scripts/configs/general/rewardRecord';
import { MockViralModule } from '../../../modules/social/MockViralModule';
import type { ChartUser, ViralModule, ViralOptions } from '../../../modules/social/ViralModule';
import { FriendsListMessageReceiveItemComponent } from '../../../windows/friends/FriendsListMessageReceiveItemComponent';
import { FriendsListTopItemComponent } from '../../../windows/friends/FriendsListTopItemComponent';
import {
  type FriendsWindowContent,
  FriendsWindowLayoutComponent,
} from '../../../windows/friends/FriendsWindowLayoutComponent';
import { GroupSubscribeWindowLayoutComponent } from '../../../windows/friends/GroupSubscribeWindowLayoutComponent';
import { InviteWindowLayoutComponent } from '../../../windows/friends/InviteWindowLayoutComponent';
import { openWindows } from '../windows.fixture';
import { ShowFriendsWindowAction } from './ShowFriendsWindowAction';
import { ShowGroupSubscribeWindowAction } from './ShowGroupSubscribeWindowAction';
import { ShowInviteWindowAction } from './ShowInviteWindowAction';

vi.mock('#scripts/common/refuse', () => ({ refuse: vi.fn() }));

let screen: ReturnType<typeof openWindows>;
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  screen.close();
  vi.restoreAllMocks();
  vi.mocked(refuse).mockClear();
});

const user = (id: string, position: number): ChartUser => ({
  id,
  position,
  name: id.toUpperCase(),
  level: 9 - position,
  socialId: id,
});
const letter = (userFrom: string, type: string) => new Message({ userFrom, userTo: 'me', type });

/** Fakes the module that knows these players, in the order of the chart. "me" is the player himself. */
function socialModuleWith(...ids: string[]) {
  const users = new Map(ids.map((id, position) => [id, user(id, position)]));
  const friends = {
    users,
    chart: [...users.values()],
    friends: ids.filter((id) => id !== 'me'),
    messages: [
      letter('ann', 'sendEnergy'),
      letter('stranger', 'requestEnergy'),
      letter('bob', 'sendInviteReward'),
    ],
    get messagesCount(): number {
      return friends.messages.length;
    },
    messageLimits: new MessageLimits({
      sendEnergy: { messageCount: 1, users: ['ann'] },
      receiveEnergy: { messageCount: 3, users: ['ann'] },
    }),
    refEnabled: true,
    refReward: [payItem('friend-chest-1')],
    requestEnergyAmount: 10,
    requestEnergyReward: [],
    isActionAvailable: () => true,
    requestUsersIfNeeded: vi.fn(async () => {}),
    requestLimits: vi.fn(async () => {}),
    sendMessageToUser: vi.fn(async (_type: string, _id: string) => {}),
    processMessage: vi.fn(async (_message: Message, _nodes?: readonly Node[]) => {}),
  };
  return friends;
}

async function openFriends(
  friends: ReturnType<typeof socialModuleWith> | ViralModule,
  services: Record<string, unknown> = {},
) {
  const shown: FriendsWindowContent[] = [];
  vi.spyOn(FriendsWindowLayoutComponent.prototype, 'initialize').mockReturnValue();
  vi.spyOn(FriendsWindowLayoutComponent.prototype, 'setContent').mockImplementation((content) => {
    shown.push(content);
  });
  screen = openWindows({ layouts: { content: () => make(FriendsWindowLayoutComponent) }, services });
  await screen.show(
    new ShowFriendsWindowAction({
      ...screen.options,
      viralModule: friends as unknown as ViralModule,
      userStorage: { getId: () => 'me' },
      languageHelper: { get: (key: string) => key as never },
    }),
  );
  return shown;
}

const tabsOf = (shown: readonly FriendsWindowContent[]) => shown.find(({ tabs }) => tabs)?.tabs;

test('friends are listed with buttons and the player without; messages name their senders', async () => {
  const shown = await openFriends(socialModuleWith('me', 'ann'));
  expect(tabsOf(shown)?.['friends']?.itemsPrefabsContent).toMatchObject([
    { place: 1, selected: true, buttonsAvailable: false },
    {
      place: 2,
      label: 'ANN',
      level: 8,
      buttonsAvailable: true,
      sendAvailable: true,
      requestAvailable: false,
    },
  ]);
  expect(tabsOf(shown)?.['mail']).toMatchObject({
    itemsPrefabsContent: [
      { item: 'messageReceive', label: 'ANN', subLabel: 'sendEnergy.listMessage' },
      // The module doesn't know this sender.
      { item: 'messageSend', label: 'friendNamePlaceholder' },
      { item: 'messageReceive', reward: [payItem('friend-chest-1')] },
    ],
    // The energy that can still be accepted: three gifts of 10.
    footerPrefabContent: { currentValue: 30 },
  });
  expect(shown.at(-1)).toEqual({ loading: false });
  screen.close();
  // Without friends, the tab only invites the player to find some.
  expect(tabsOf(await openFriends(socialModuleWith('me')))?.['friends']).toMatchObject({ available: false });
});

test('`MockViralModule` provides any number of friends, with the player among them', async () => {
  const limits = new MessageLimits({ sendEnergy: { messageCount: 1, users: ['0'] } });
  const messageCenter = { getLimits: async () => limits, getMessages: () => [] };
  const options = { messageCenter, config: { refEnabled: false } } as unknown as ViralOptions;
  const friends = new MockViralModule({ ...options, usersAmount: 3, selfPosition: 1 });
  const shown = await openFriends(friends, { userStorage: { getId: () => 'me' } });
  expect(tabsOf(shown)?.['friends']?.itemsPrefabsContent).toMatchObject([
    { place: 1, label: 'Friend Name 0', level: 3, sendAvailable: true },
    { place: 2, label: 'Self Name', level: 2, selected: true },
    { place: 3, label: 'Friend Name 2', level: 1, sendAvailable: false },
  ]);
});

test('if the friends can’t be loaded, the player can try again', async () => {
  const friends = socialModuleWith('me', 'ann');
  friends.requestUsersIfNeeded.mockRejectedValueOnce(new Error('No net'));
  const shown = await openFriends(friends);
  expect(shown).toEqual([{ loading: true }, { failed: true }]);
  await screen.emit(FriendsWindowLayoutComponent.EVENT_RETRY_CLICK);
  expect(shown.at(-1)).toEqual({ loading: false });
});

test('only one tap is handled at a time; a failure is shown, and the buttons work again', async () => {
  const friends = socialModuleWith('me', 'ann', 'bob');
  const shown = await openFriends(friends);
  const { EVENT_SEND_CLICK } = FriendsListTopItemComponent;
  const take = () =>
    screen.emit(FriendsListMessageReceiveItemComponent.EVENT_RECEIVE_CLICK, friends.messages[0], []);
  await Promise.all([screen.emit(EVENT_SEND_CLICK, friends.chart[1]), take()]);
  expect([friends.sendMessageToUser.mock.calls, friends.processMessage.mock.calls]).toEqual([
    [['sendEnergy', 'ann']],
    [],
  ]);
  const { length } = shown;
  friends.processMessage.mockRejectedValueOnce(new Error('No net'));
  await expect(take()).rejects.toThrow('No net');
  expect([shown.length, vi.mocked(refuse).mock.calls.length]).toEqual([length, 1]);
  await take();
  expect([shown.length, friends.processMessage.mock.calls.length]).toEqual([length + 1, 2]);
});

test('the window isn’t updated after it has been destroyed', async () => {
  const friends = socialModuleWith('me', 'ann');
  const shown = await openFriends(friends);
  const { length } = shown;
  const sending = screen.window.events.emit(FriendsListTopItemComponent.EVENT_SEND_CLICK, friends.chart[1]);
  screen.window.node.destroy();
  await sending;
  expect(shown).toHaveLength(length);
});

test('only one tap on “invite” or “share” counts, and the window closes even after a failure', async () => {
  screen = openWindows({ layouts: { content: () => make(InviteWindowLayoutComponent) } });
  const { CALLER_INVITE, CALLER_SHARE } = ShowInviteWindowAction;
  screen.plays['invite'] = () => Promise.reject(new Error('Not allowed'));
  await screen.show(
    new ShowInviteWindowAction({
      ...screen.options,
      caller: screen.callerOf([CALLER_INVITE, 'invite'], [CALLER_SHARE, 'share']),
      viralModule: { refEnabled: false, refReward: [], sharingEnabled: true, inviteEnabled: true },
      languageHelper: { get: () => '' as never },
    }),
  );
  const { EVENT_INVITE_CLICK, EVENT_SHARE_CLICK } = InviteWindowLayoutComponent;
  await Promise.allSettled([screen.emit(EVENT_INVITE_CLICK), screen.emit(EVENT_SHARE_CLICK)]);
  expect([screen.ran, screen.isOpen]).toEqual([['invite'], false]);
});

test('joining the group pays once, and only after the link has opened', async () => {
  vi.spyOn(GroupSubscribeWindowLayoutComponent.prototype, 'setContent').mockReturnValue();
  const content = (): WindowLayoutComponent =>
    make(GroupSubscribeWindowLayoutComponent, { _rewardNode: new Node() });
  screen = openWindows({ layouts: { content } });
  const { CALLER_OPEN_LINK, CALLER_GIVE_REWARD } = ShowGroupSubscribeWindowAction;
  const giveReward = vi.fn();
  await screen.show(
    new ShowGroupSubscribeWindowAction({
      ...screen.options,
      caller: screen.callerOf([CALLER_OPEN_LINK, 'link'], [CALLER_GIVE_REWARD, 'fly']),
      groupSubscribeModule: {
        getNetwork: () => 'fb',
        getNetworkLocale: () => 'fbGroupLink',
        getReward: () => ({ type: 2, amount: 10 }),
        giveReward,
      },
    }),
  );
  screen.plays['link'] = () => Promise.reject(new Error('No browser'));
  await expect(screen.emit('subscribe')).rejects.toThrow('No browser');
  expect([giveReward.mock.calls.length, screen.isOpen]).toEqual([0, true]);
  screen.plays['link'] = () => {};
  await Promise.all([screen.emit('subscribe'), screen.emit('subscribe')]);
  expect([giveReward.mock.calls.length, screen.isOpen]).toEqual([1, false]);
  expect(screen.optionsOf['fly']).toMatchObject({ onlyAnimation: true, reward: [{ type: 2, amount: 10 }] });
});
