import { Inject } from '@quorvane/corebits';
import { Message } from '@quorvane/playrig';
import { Node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { requester } from '#scripts/backend/requester';
import { ServerChartService } from '#scripts/chart/ServerChartService';
import { LocalMessageHandler } from './LocalMessageHandler';
import { ServerMessageService } from './ServerMessageService';

const event = vi.fn();
const friends = {
  sendMessageToUser: vi.fn(async () => {}),
  refReward: [
    { type: 2, amount: 10 },
    { type: 3, amount: 5 },
  ],
  requestEnergyReward: [{ type: 3, amount: 20 }],
};
const actions = { run: vi.fn(async (_key: string, _options: object) => {}) };
const di = { create: <T>(key: string) => (key === 'ViralModule' ? friends : actions) as T };

const params: Record<string, unknown> = {};
const record = {
  getId: () => 'me',
  getParam: (name: string) => params[name],
  setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
  savedEverywhere: async () => {},
};

beforeEach(() => {
  Inject.setRegistry({
    getInject: (key) => (key === 'sdks' ? { analytics: { event } } : record),
  });
});
afterEach(() => {
  vi.resetAllMocks();
  Inject.setRegistry(null);
});

const from = (userFrom: string, type: string) => new Message({ userFrom, userTo: 'me', type });

test('a present of energy is only paid after the friend has been answered', async () => {
  const handler = new LocalMessageHandler({ di });
  friends.sendMessageToUser.mockRejectedValueOnce(new Error('offline'));
  await expect(handler.handle([from('anna', 'sendEnergy')])).rejects.toThrow('offline');
  expect([actions.run.mock.calls, event.mock.calls]).toEqual([[], []]);
  await handler.handle([from('anna', 'sendEnergy')]);
  // `false`: the answer is sent without a request of the social platform.
  expect(friends.sendMessageToUser).toHaveBeenCalledWith('receiveEnergy', 'anna', false);
  expect(actions.run.mock.calls[0]![1]).toMatchObject({
    reward: [{ amount: 20 }],
    rewardSource: 'sendEnergyReward',
  });
  expect(event).toHaveBeenCalledOnce();
});

test('a present that was paid is not paid again when the server lists it after a restart', async () => {
  actions.run.mockImplementation(async (_key, options) => (options as { onPaid(): void }).onPaid());
  const bonus = from('dora', 'sendInviteReward');
  await new LocalMessageHandler({ di }).handle([bonus]);
  await new LocalMessageHandler({ di }).handle([bonus]);
  expect(actions.run).toHaveBeenCalledOnce();
  // The same friend's next present.
  await new LocalMessageHandler({ di }).handle([new Message({ ...bonus, updatedAt: 'later' })]);
  expect(actions.run).toHaveBeenCalledTimes(2);
});

test('a present stays on the server until its reward is saved there, and is paid once', async () => {
  vi.useFakeTimers();
  actions.run.mockImplementation(async (_key, options) => (options as { onPaid(): void }).onPaid());
  const arrival = vi.spyOn(record, 'savedEverywhere').mockReturnValue(new Promise(() => {}));
  const present = from('emma', 'sendEnergy');
  for (let times = 0; times < 2; times++) {
    const taking = expect(new LocalMessageHandler({ di }).handle([present])).rejects.toThrow('Timed out');
    await vi.advanceTimersByTimeAsync(10_000);
    await taking;
  }
  arrival.mockResolvedValue();
  await new LocalMessageHandler({ di }).handle([present]);
  expect(actions.run).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test('rewards fly from the nodes that were set, but only those of the next messages', async () => {
  const handler = new LocalMessageHandler({ di });
  const node = new Node();
  handler.setRewardNodes([node]);
  const handled: string[] = [];
  // The second message can't be handled, but the first is paid all the same.
  const messages = [from('anna', 'sendInviteReward'), from('ben', 'receiveEnergy')];
  await expect(handler.handle(messages, ({ userFrom }) => void handled.push(userFrom))).rejects.toThrow(
    'Can\'t handle message "receiveEnergy"',
  );
  expect(handled).toEqual(['anna']);
  await handler.handle([from('cleo', 'sendInviteReward')]);
  // An invitation pays two rewards, so one of them has no node.
  const nodes = actions.run.mock.calls.map(([, options]) =>
    (options as { reward: { animatedNode?: Node }[] }).reward.map((one) => one.animatedNode),
  );
  expect(nodes).toEqual([
    [node, undefined],
    [undefined, undefined],
  ]);
});

test('messages and the friends’ chart are requested under the player’s id, and failures passed on', async () => {
  const summaries = ['anna', 'me', 'ben'].map((_id) => ({ _id }));
  const get = vi.spyOn(requester, 'get').mockImplementation((_path, done) => done({} as never, null));
  const post = vi
    .spyOn(requester, 'post')
    .mockImplementation((_path, _body, done) => done({ chart: summaries, selfPosition: 17 } as never, null));
  expect(await new ServerMessageService().getMessages()).toEqual([]);
  const chart = await new ServerChartService().getFriendsChart(['a', 'b']);
  // The server only sends the player's own position; friends are numbered in the order of the chart.
  expect(chart.map(({ position }) => position)).toEqual([0, 17, 2]);
  expect([get.mock.calls[0]![0], post.mock.calls[0]![0]]).toEqual([
    '/users/me/messages',
    '/users/me/chart/friends',
  ]);
  post.mockImplementation((_path, _body, done) => done(null, { status: 500 }));
  await expect(new ServerMessageService().getLimits(['sendEnergy'], ['anna'])).rejects.toEqual({
    status: 500,
  });
});
