import { beforeEach, expect, test, vi } from 'vitest';
import { Message } from './Message';
import { MessageCenter } from './MessageCenter';
import { MessageLimits } from './MessageLimits';
import type { MessageRequest } from './MessageRequest';

const gift = (userFrom: string, type = 'sendEnergy') =>
  new Message({ userFrom, userTo: 'me', type, updatedAt: '2024-05-01' });

const server = {
  getMessages: vi.fn(async () => [gift('anna'), gift('ben'), gift('anna', 'requestEnergy')]),
  getLimits: vi.fn(async () => new MessageLimits()),
  send: vi.fn(async (_request: MessageRequest) => {}),
  read: vi.fn(async (_request: MessageRequest) => {}),
};
const handle = vi.fn(async (_messages: readonly Message[], _onHandled: (one: Message) => void) => {});
let center: MessageCenter;

beforeEach(async () => {
  vi.clearAllMocks();
  center = new MessageCenter({ messageService: server, messageHandler: { handle } });
  await center.init();
});

test('a read message is handled, reported to the server and removed', async () => {
  const [anna, ben, request] = center.getMessages() as [Message, Message, Message];
  await center.read([anna, ben]);
  expect(handle.mock.calls[0]![0]).toEqual([anna, ben]);
  expect(server.read.mock.calls[0]![0].toJSON()).toEqual({
    userId: 'me',
    type: 'sendEnergy',
    users: ['anna', 'ben'],
  });
  expect(center.getMessages()).toEqual([request]);
});

test('a double tap gives one present', async () => {
  const [anna] = center.getMessages() as [Message];
  const reads = await Promise.allSettled([center.read([anna]), center.read([anna])]);
  expect(reads.map((read) => read.status)).toEqual(['fulfilled', 'rejected']);
  expect(handle).toHaveBeenCalledOnce();
});

test('when the report to the server fails, only the report is repeated', async () => {
  server.read.mockRejectedValueOnce(new Error('offline'));
  await expect(center.read([center.getMessages()[0]!])).rejects.toThrow('offline');
  // Fetches the message again, as another object.
  await center.init();
  await center.read([center.getMessages()[0]!]);
  expect([handle.mock.calls.length, server.read.mock.calls.length]).toEqual([1, 2]);
  expect(center.getMessages()).toHaveLength(2);
});

test('a present that could not be given stays for another try', async () => {
  handle.mockRejectedValueOnce(new Error('no room'));
  const anna = center.getMessages()[0]!;
  await expect(center.read([anna])).rejects.toThrow('no room');
  expect(server.read).not.toHaveBeenCalled();
  await center.read([anna]);
  expect(handle).toHaveBeenCalledTimes(2);
});

test('when one of two messages read together fails, only that one is handled again', async () => {
  const [anna, ben] = center.getMessages() as [Message, Message];
  handle.mockImplementationOnce(async ([first], onHandled) => {
    onHandled(first!);
    throw new Error('no room');
  });
  await expect(center.read([anna, ben])).rejects.toThrow('no room');
  await center.read([anna, ben]);
  expect(handle.mock.lastCall![0]).toEqual([ben]);
});

test('a batch has one type, and one sender or one receiver; empty batches and unknown messages are refused', async () => {
  const [anna, , request] = center.getMessages() as [Message, Message, Message];
  await expect(center.read([])).rejects.toThrow('Messages array is empty');
  await expect(center.read([anna, request])).rejects.toThrow('Messages is invalid for request');
  // Equal to Anna's message, but not the object that was fetched.
  await expect(center.read([gift('anna')])).rejects.toThrow('Not found messages: anna:me:sendEnergy');
  await expect(center.send([gift('anna'), gift('ben')])).rejects.toThrow('Messages is invalid for request');
  const mine = ['anna', 'ben'].map((userTo) => new Message({ userFrom: 'me', userTo, type: 'sendEnergy' }));
  await center.send(mine);
  expect(server.send.mock.calls[0]![0]).toMatchObject({ userId: 'me', users: ['anna', 'ben'] });
});

test('limits say how many messages can be sent, and to whom', () => {
  const limits = new MessageLimits({
    sendEnergy: { messageCount: 2, users: ['anna'] },
    requestEnergy: { messageCount: 0, users: ['anna'] },
  });
  const types = ['sendEnergy', 'requestEnergy', 'other'];
  expect(types.map((type) => limits.isMessageAvailable(type))).toEqual([true, false, false]);
  expect(types.map((type) => limits.getMessageCount(type))).toEqual([2, 0, 0]);
  expect(limits.isMessageAvailableFor('sendEnergy', 'ben')).toBe(false);
  expect([limits.getMessageUsers('sendEnergy'), limits.getMessageUsers('other')]).toEqual([['anna'], []]);
});
