import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsHandler } from './AnalyticsHandler';
import { AnalyticsManager } from './AnalyticsManager';
import { BaseAnalyticObserver } from './BaseAnalyticObserver';
import { NodeAnalyticsHandler } from './NodeAnalyticsHandler';

const printed = (method: 'log' | 'error' | 'debug' | 'warn'): string =>
  JSON.stringify(vi.mocked(console[method]).mock.calls);

beforeEach(() => {
  for (const method of ['log', 'error', 'debug', 'warn'] as const)
    vi.spyOn(console, method).mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
});

function provider({ starts = true } = {}) {
  return {
    init: async () => {
      if (!starts) throw new Error('no network');
    },
    isAvailable: () => starts,
    logEvent: vi.fn(async (_name: string, _data?: object, _extra?: object) => {}),
  };
}

class Watcher extends BaseAnalyticObserver {
  constructor(private readonly start: () => Promise<void>) {
    super();
  }
  protected override _onInit(): Promise<void> {
    return this.start();
  }
}

test('an event goes to every provider that has started, if its observer has started, too', async () => {
  const [able, unable] = [provider(), provider({ starts: false })];
  const watcher = new Watcher(async () => {});
  const blind = new Watcher(() => Promise.reject(new Error('blind')));
  const manager = new AnalyticsManager({ providers: [unable, able], observers: [blind, watcher] });
  await manager.init();
  await blind.emitEvent('unseen');
  await watcher.emitEvent('game:scene', { type: 'load' }, { n: 1 });
  expect(able.logEvent).toHaveBeenCalledExactlyOnceWith('game:scene', { type: 'load' }, { n: 1 });
  expect(unable.logEvent).not.toHaveBeenCalled();
  expect(printed('error')).toContain('error: no network');
});

test('the game goes on when no analytics provider starts', async () => {
  const manager = new AnalyticsManager({ providers: [provider({ starts: false })] });
  await manager.init();
  await manager.logEvent('game');
  expect(manager.isInitialized()).toBe(false);
  expect(printed('error')).toContain('No analytics provider is available');
  expect(printed('error')).toContain(`Can't log event \\"game\\"`);
});

test('a provider gets an event only after the providers before it have accepted it', async () => {
  const [first, second] = [provider(), provider()];
  first.logEvent.mockRejectedValue(new Error('refused'));
  const manager = new AnalyticsManager({ providers: [first, second] });
  await manager.init();
  await expect(manager.logEvent('game')).rejects.toThrow('refused');
  expect(second.logEvent).not.toHaveBeenCalled();
});

test("a payment's confirmation reaches the providers, not the log", async () => {
  const receiver = provider();
  const manager = new AnalyticsManager({ providers: [receiver] });
  await manager.init();
  const extra = { utm: {}, paymentTransactionData: { receipt: 'secret' } };
  await manager.logEvent('game:payment', {}, extra);
  expect(receiver.logEvent).toHaveBeenCalledWith('game:payment', {}, extra);
  expect(printed('debug')).toContain('game:payment');
  expect(printed('debug')).not.toContain('secret');
});

test('a tap is reported with its window, and a failed report does not disturb the game', async () => {
  const run = vi.fn(async (_key: string, _options?: object) => {}).mockRejectedValue(new Error('offline'));
  const windowsHelper = { getCurrentWindowKey: () => 'shopWindow' };
  const node = new NodeAnalyticsHandler({
    actionManager: { run },
    action: 'sendAnalyticsEvent',
    windowsHelper,
  });
  const handler = new AnalyticsHandler({ handlers: [node] });
  await handler.handle({ type: 'other', key: 'x' });
  await handler.handle({ type: 'node', key: 'buy' });
  const eventData = { type: 'node', key: 'buy', currentWindow: 'shopWindow' };
  expect(run).toHaveBeenCalledExactlyOnceWith('sendAnalyticsEvent', { eventName: 'game:node', eventData });
  await vi.waitFor(() => expect(printed('warn')).toContain('Tap not reported'));
});
