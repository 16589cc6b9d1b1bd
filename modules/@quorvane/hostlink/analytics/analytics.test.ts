import { HttpClient } from '@quorvane/corebits';
import { afterEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import { AdjustSDK } from './AdjustSDK';
import { AnalyticsService } from './AnalyticsService';
import { ClickhouseAnalyticsProvider } from './ClickhouseAnalyticsProvider';
import { CompositeAnalyticsProvider } from './CompositeAnalyticsProvider';
import { type EventMap, EventMapperAnalyticsProvider } from './EventMapperAnalyticsProvider';
import { NativeAdjustAnalyticsProvider } from './NativeAdjustAnalyticsProvider';

afterEach(() => {
  installNativeBridge();
  vi.restoreAllMocks();
});

/** A provider that records its calls; the operations in `broken` throw synchronously. */
function fakeProvider(...broken: string[]) {
  const calls: unknown[][] = [];
  const record = (operation: string) =>
    vi.fn((...args: unknown[]) => {
      if (broken.includes(operation)) throw new Error(`${operation} is broken`);
      calls.push(args);
      return Promise.resolve();
    });
  return { calls, init: record('init'), setUserId: record('setUserId'), logEvent: record('logEvent') };
}

test('an analytics provider that fails to start or to log does not affect the others', async () => {
  const [first, failsToStart, failsToLog, last] = [
    fakeProvider(),
    fakeProvider('init'),
    fakeProvider('logEvent'),
    fakeProvider(),
  ];
  const all = new CompositeAnalyticsProvider({ providers: [first, failsToStart, failsToLog, last] });
  await all.init('now');
  await all.logEvent('game', { type: 'started' });
  expect(first.calls).toEqual([['now'], ['game', { type: 'started' }]]);
  expect(last.calls).toEqual(first.calls);
  expect(failsToStart.logEvent).not.toHaveBeenCalled();
});

test('a call fails only when every analytics provider fails', async () => {
  const all = new CompositeAnalyticsProvider({ providers: [fakeProvider('logEvent', 'setUserId')] });
  // No provider has started yet.
  await expect(all.logEvent('game')).rejects.toThrow('All providers failed to log event');
  await all.init();
  await expect(all.logEvent('game')).rejects.toThrow('All providers failed to log event');
  await expect(all.setUserId('anna')).rejects.toThrow('All providers failed to set user id');

  const provider = new CompositeAnalyticsProvider({ providers: [fakeProvider('init')] });
  const service = new AnalyticsService({ provider });
  await expect(service.init()).rejects.toThrow('All providers failed to initialize');
  expect(service.isAvailable()).toBe(false);
});

// An element without an event's name sends nothing.
const twice = (params: { n: number }) => [{ event: 'one', data: params }, null, { event: 'two' }, {}];
const events: EventMap = { renamed: 'new name', fixed: { event: 'always' }, twice, silent: () => [] };

test.each([
  ['renamed', [['new name', { n: 1 }]]],
  ['fixed', [['always', {}]]],
  [
    'twice',
    [
      ['one', { n: 1 }],
      ['two', {}],
    ],
  ],
  ['silent', []],
  ['unknown', []],
  // Not an entry of the table, although every object has a member of this name.
  ['toString', []],
])('for the event "%s" the analytics provider gets %j', async (name, sent) => {
  const provider = fakeProvider();
  await new EventMapperAnalyticsProvider({ provider, events }).logEvent(name, { n: 1 });
  expect(provider.calls).toEqual(sent);
});

test('the attribution service gets purchases and ads as revenue, and nothing for ads of unknown networks', async () => {
  const calls: unknown[][] = [];
  const note =
    (operation: string) =>
    async (...args: unknown[]) => {
      calls.push([operation, ...args]);
    };
  installNativeBridge({
    Adjust: {
      trackEvent: note('event'),
      trackRevenue: note('revenue'),
      trackAdRevenue: note('ad'),
    },
  });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const provider = new NativeAdjustAnalyticsProvider({ revenueEvents: ['paid'], adRevenueEvents: ['seen'] });
  await provider.logEvent('paid', { amount: 4.99, currency: 'EUR', product: 'pack' });
  await provider.logEvent('seen', { provider: 'AppLovinMax:rewarded', amount: 0.01 });
  await provider.logEvent('seen', { provider: 'Somebody:rewarded' });
  await provider.logEvent('level', { n: 5 });
  expect(calls).toEqual([
    ['revenue', 'paid', 4.99, 'EUR', { product: 'pack' }],
    ['ad', 'applovin_max_sdk', { provider: 'AppLovinMax:rewarded', amount: 0.01 }],
    ['event', 'level', { n: 5 }],
  ]);
  expect(warn).toHaveBeenCalledExactlyOnceWith('Not found ad source for provider: Somebody:rewarded');
});

test('the attribution service starts once, but tries again after a failure', async () => {
  const init = vi.fn(async () => {}).mockRejectedValueOnce(new Error('no network'));
  installNativeBridge({ Adjust: { init } });
  await expect(new AdjustSDK().init()).rejects.toThrow('no network');
  await Promise.all([new AdjustSDK().init(), new AdjustSDK().init()]);
  expect(init).toHaveBeenCalledTimes(2);
});

test('the statistics endpoint gets one event, or a bundle of them', async () => {
  const sent: unknown[][] = [];
  const httpClient = new HttpClient(
    async (url, { method, body }) => {
      sent.push([method, url, JSON.parse(String(body))]);
      return new Response('{}');
    },
    { stringifyBody: true },
  );
  const provider = new ClickhouseAnalyticsProvider({
    httpClient,
    eventPrefix: 'google_',
    apiUrl: 'https://statistics.test',
  });
  await provider.setUserId('anna');
  await provider.logEvent('open', { n: 1 });
  await provider.logEvent('open', [{ n: 1 }, { user_id: 'ben' }]);
  const event = (data: object) => ({ event: 'google_open', data });
  expect(sent).toEqual([
    ['POST', 'https://statistics.test/log', event({ user_id: 'anna', n: 1 })],
    [
      'POST',
      'https://statistics.test/bundle',
      [
        { service: 'log', params: event({ user_id: 'anna', n: 1 }) },
        { service: 'log', params: event({ user_id: 'ben' }) },
      ],
    ],
  ]);
});
