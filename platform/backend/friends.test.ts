import { Inject } from '@quorvane/corebits';
import { SocialService } from '@quorvane/hostlink';
import { MessageCenter } from '@quorvane/playrig';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Neighbourhood } from '#platform/bridge/neighbourhood';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playersUrl } from '#scripts/backend/playersUrl';
import { playerToken } from '#scripts/backend/playerToken';
import { ServerChartService } from '#scripts/chart/ServerChartService';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { payItem } from '#scripts/configs/general/rewardRecord';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ServerMessageService } from '#scripts/message-center/ServerMessageService';
import { ViralModule } from '#scripts/meta/modules/social/ViralModule';
import { UserBackendStorage } from '#scripts/user/UserBackendStorage';
import { UserData } from '#scripts/user/UserData';
import { newAccount, type TestBackend, testBackend } from './backend.fixture';
import { Friends } from './Friends';
import { neighbours } from './neighbours';

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.close());

beforeEach(() => {
  vi.spyOn(config, 'backendUrl', 'get').mockImplementation(() => backend.url);
});
afterEach(() => {
  playerToken.forget();
  Inject.setRegistry(null);
  vi.restoreAllMocks();
});

async function newPlayer(level: number) {
  const account = newAccount();
  const record = new UserData('', { auth: [], resources: { [resourcesEnum.experienceLevel]: level } });
  const game = new UserBackendStorage({
    platform: 'google-play',
    savingDelay: 1,
    appAnalyticsService: { getDeviceID: () => 'phone' },
    backendRequester: new BackendRequester({ backendUrl: playersUrl(backend.url) }),
  });
  await game.create([account], record);
  return { id: record.id, account };
}

/** Opens the game's friends as on a phone where they are switched on. */
async function openFriends(level: number) {
  const { id, account } = await newPlayer(level);
  vi.spyOn(userStorage, 'getId').mockReturnValue(id);
  const services: Record<string, object> = {
    userStorage,
    sdks: { analytics: { event() {} } },
    UserPlatform: { getDefaultPlatformAuthKey: () => '_deviceId' },
  };
  Inject.setRegistry({ getInject: (key) => services[String(key)] });
  const socialService = new SocialService([new Neighbourhood({ id: account.userId, name: 'Anna' })]);
  socialService.setCurrentAdapter(Neighbourhood.ADAPTER_TYPE);
  const messageCenter = new MessageCenter({ messageService: new ServerMessageService() });
  const friends = new ViralModule({
    socialService,
    messageCenter,
    chartService: new ServerChartService(),
    messageHandler: { setRewardNodes() {} },
    socialRequestFactory: { create: () => ({}) as never },
    config: {
      refEnabled: true,
      refReward: [payItem('friend-chest-1')],
      requestEnergyAmount: 10,
      requiredLevel: 0,
    },
    remoteConfig: { getBoolean: async () => ({ value: true }) as never },
    enabledConfigKey: '',
    sharingEnabledConfigKey: '',
    inviteEnabledConfigKey: '',
  });
  const refresh = async () => {
    await friends.requestMessages();
    await friends.requestUsersIfNeeded();
    await friends.requestLimits();
  };
  await refresh();
  return { id, friends, refresh };
}

test('a player is ranked among neighbours, takes a present once and gets the energy he asks for', async () => {
  const { id, friends, refresh } = await openFriends(16);
  expect(friends.chart).toHaveLength(neighbours.length + 1);
  const levels = friends.chart.map(({ level }) => level);
  expect(levels).toEqual([...levels].sort((a, b) => b - a));
  // Positions begin at 0: five neighbours have a higher level.
  expect(friends.users.get(id)).toMatchObject({ name: 'Anna', level: 16, position: 5 });

  const gifts = () => friends.messages.filter(({ type }) => type === 'sendEnergy');
  const [gift, ...others] = gifts();
  await friends.processMessage(gift!);
  await refresh();
  expect(gifts().map(({ userFrom }) => userFrom)).toEqual(others.map(({ userFrom }) => userFrom));

  const canAsk = (friend: string) => friends.messageLimits!.isMessageAvailableFor('requestEnergy', friend);
  const receiver = friends.friends.find(canAsk)!;
  await friends.sendMessageToUser('requestEnergy', receiver);
  await refresh();
  expect([canAsk(receiver), gifts().some(({ userFrom }) => userFrom === receiver)]).toEqual([false, true]);
});

test('friends come under the key that the game asks for, also among hundreds who don’t play', async () => {
  const { id } = await newPlayer(1);
  vi.spyOn(userStorage, 'getId').mockReturnValue(id);
  Inject.setRegistry({ getInject: () => userStorage });
  const chart = new ServerChartService({ platfromAuthKey: '_vkId' });
  const others = Array.from({ length: 500 }, (_, index) => `${index}`);
  const [friend] = neighbours;
  expect(await chart.getFriendsChart([...others, friend!.id])).toMatchObject([{ _vkId: friend!.id }]);
});

test('a player can’t send more presents than allowed, or read the messages of others', async () => {
  const { friends } = await openFriends(1);
  const all = friends.friends;
  for (const friend of all.slice(0, 5)) await friends.sendMessageToUser('sendEnergy', friend);
  await expect(friends.sendMessageToUser('sendEnergy', all[5]!)).rejects.toMatchObject({ status: 400 });
  // From here on the game is signed in as somebody else.
  await newPlayer(1);
  await expect(friends.requestMessages()).rejects.toMatchObject({ status: 400 });
});

test('limits are worked out once for each friend, as thousands of repetitions would hold up everybody', async () => {
  const { id } = await newPlayer(1);
  const friends = Array(100).fill(neighbours[0]!.id);
  const limits = await new Friends(backend.database).getLimits(id, Array(100).fill('sendEnergy'), friends);
  expect(limits['sendEnergy']?.users).toEqual([neighbours[0]!.id]);
});

test('the next day brings new presents, and the daily limit begins anew', async () => {
  const { id } = await newPlayer(1);
  let now = Date.UTC(2026, 4, 1, 23);
  const friends = new Friends(backend.database, () => now);
  const senders = async () =>
    (await friends.getMessages(id))
      .filter(({ type }) => type === 'sendEnergy')
      .map(({ userFrom }) => `${userFrom}`);
  const first = await senders();
  await friends.read(id, 'sendEnergy', first);
  expect([first.length, await senders()]).toEqual([4, []]);
  now += 2 * 60 * 60 * 1000;
  expect(await senders()).toHaveLength(4);
  expect((await friends.getLimits(id, ['receiveEnergy'], first))['receiveEnergy']?.messageCount).toBe(5);
});
