import { afterEach, expect, test, vi } from 'vitest';
import { installNativeBridge } from '../bridge';
import { CompositeRemoteConfig } from './CompositeRemoteConfig';
import { GrowthbookRemoteConfig, type GrowthbookRemoteConfigOptions } from './GrowthbookRemoteConfig';
import { MockRemoteConfig } from './MockRemoteConfig';
import { NativeRemoteConfig } from './NativeRemoteConfig';

afterEach(() => {
  installNativeBridge();
  vi.restoreAllMocks();
});

const flag = (defaultValue: unknown) => ({ defaultValue });

/**
 * Makes a config for the player "anna". `reply` is the service's answer, or an error if it is down; `stored`
 * are the flags of an earlier run.
 */
function flagsFor(reply: unknown, stored?: unknown, options: Partial<GrowthbookRemoteConfigOptions> = {}) {
  const request = vi.fn(async () => {
    if (reply instanceof Error) throw reply;
    return reply;
  });
  const updateData = vi.fn(async (_copy: object) => {});
  const logEvent = vi.fn(async (_name: string, _data: object) => {});
  const config = new GrowthbookRemoteConfig({
    httpClient: { request } as never,
    apiUrl: 'https://flags.test',
    apiKey: 'sdk-1',
    syncService: { getData: async () => stored, updateData },
    userAttributesResolver: { getAttributes: () => ({ id: 'anna' }) },
    analyticsService: { logEvent },
    ...options,
  });
  return { config, request, updateData, logEvent };
}

test('the last config with a value wins; others may fail or have none', async () => {
  installNativeBridge({
    RemoteConfig: { getString: async (key) => (key === 'lost' ? { key } : { key, value: 'phone' }) },
  });
  const flags = new MockRemoteConfig({ group: 'flags' });
  const configs = [new NativeRemoteConfig(), flags, new MockRemoteConfig(null)];
  const config = new CompositeRemoteConfig({ configs, defaults: { lost: 'default' } });
  expect(await config.getString('group')).toEqual({ key: 'group', value: 'flags' });
  expect((await config.getString('other')).value).toBe('phone');
  expect((await config.getString('lost')).value).toBe('default');
  // The phone has no JSON values.
  await expect(config.getJSON('other')).rejects.toThrow('Cannot extract remote config value for key: other');
});

test('flags are fetched once, kept for later and given out in the wanted type', async () => {
  const features = { shop: flag('false'), price: flag('7'), none: flag(null) };
  const { config, request, updateData } = flagsFor({ features });
  await expect(config.getBoolean('shop')).rejects.toThrow("Value for 'shop' not defined");
  await config.init();
  expect(request).toHaveBeenCalledExactlyOnceWith('https://flags.test/api/features/sdk-1');
  expect(updateData).toHaveBeenCalledWith({ type: 'growthbook', features });
  // Every text but an empty one counts as true, even "false".
  expect((await config.getBoolean('shop')).value).toBe(true);
  expect((await config.getInteger('price')).value).toBe(7);
  await expect(config.getString('none')).rejects.toThrow("Value for 'none' not defined");
});

test.each([
  ['is down', new Error('no answer')],
  ['answers with a web page', '<html>All is well</html>'],
  ['answers without flags', { status: 'maintenance' }],
])('the last good flags are used while the service %s', async (_case, reply) => {
  const { config, updateData } = flagsFor(reply, { shop: flag('kept') });
  await config.init();
  expect((await config.getString('shop')).value).toBe('kept');
  expect(updateData).not.toHaveBeenCalled();
});

test('a game that does not wait for a slow service starts with the last good flags', async () => {
  const { config } = flagsFor(new Promise(() => {}), { shop: flag('kept') });
  void config.init();
  await vi.waitFor(async () => expect((await config.getString('shop')).value).toBe('kept'));
});

test('without stored flags the game starts with none, and a missing address is an error', async () => {
  const { config } = flagsFor(new Error('no answer'));
  await config.init();
  await expect(config.getJSON('shop')).rejects.toThrow('not defined');
  const withoutAddress = flagsFor({ features: {} }, null, { apiUrl: '' });
  await expect(withoutAddress.config.init()).rejects.toThrow('growthbookApiUrl not defined');
});

test('taking part in an experiment is reported once, and a failed report harms nothing', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const features = { hint: { rules: [{ key: 'hint-test', variations: ['off', 'on'], weights: [0, 1] }] } };
  const { config, logEvent } = flagsFor({ features });
  logEvent.mockRejectedValue(new Error('offline'));
  await config.init();
  expect((await config.getString('hint')).value).toBe('on');
  await config.getString('hint');
  const report = { experimentId: 'hint-test', variationId: 1 };
  expect(logEvent).toHaveBeenCalledExactlyOnceWith('experiments', report);
});

test('a build can rename the report of an experiment, or only some of its fields', async () => {
  const features = { hint: { rules: [{ key: 'hint-test', variations: ['off', 'on'], weights: [0, 1] }] } };
  const analyticsEventOptions = { event: 'abTest', map: { variationId: 'group' } };
  const { config, logEvent } = flagsFor({ features }, null, { analyticsEventOptions });
  await config.init();
  await config.getString('hint');
  expect(logEvent).toHaveBeenCalledExactlyOnceWith('abTest', { experimentId: 'hint-test', group: 1 });
});
