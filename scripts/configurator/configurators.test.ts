import { expect, test } from 'vitest';
import { TtlCacheStrategy } from '#scripts/cache-strategy/TtlCacheStrategy';
import { getByPath, hasByPath, setByPath } from '#scripts/configs/paths';
import { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import { RemoteConfigValueType } from '#scripts/remote-config/RemoteConfigValueType';
import { SchemaRemoteConfigValuesExtractor } from '#scripts/remote-config/SchemaRemoteConfigValuesExtractor';
import { UserStorageMockRemoteConfig } from '#scripts/remote-config/UserStorageMockRemoteConfig';
import { ConditionalConfigurator, RemoteConfigStorageConfiguratorCondition } from './ConditionalConfigurator';
import {
  CompositeConfigurator,
  CompositeConfiguratorStrategy,
  MergeObjectsConfigurator,
} from './Configurator';
import {
  SetGeneralConfigFromRemoteConfigStorageConfigurator,
  SetGeneralConfigFromUserSettingsConfigurator,
} from './SetGeneralConfigConfigurator';

const { All, OneOf } = CompositeConfiguratorStrategy;

/** Creates remote values set by hand, which are stored in a player's record. */
function remote(values: Record<string, unknown>, ttl?: number) {
  const params: Record<string, unknown> = {};
  const userStorage = {
    getParam: (name: string) => params[name],
    setParam: (name: string, value: unknown) => Object.assign(params, { [name]: value }),
  };
  const remoteConfig = new UserStorageMockRemoteConfig({ userStorage });
  for (const [key, value] of Object.entries(values)) remoteConfig.setProperty(key, value);
  const schema = { group: RemoteConfigValueType.String, limit: RemoteConfigValueType.Integer };
  const valuesExtractor = new SchemaRemoteConfigValuesExtractor({ schema });
  const cacheStrategy = ttl ? new TtlCacheStrategy({ ttl }) : null;
  return {
    userStorage,
    remoteConfig,
    storage: new RemoteConfigStorage({ remoteConfig, valuesExtractor, cacheStrategy }),
  };
}

test('remote values can be read after the first sync, and are fetched again only when they are old', async () => {
  const { storage, remoteConfig } = remote({ limit: 1 }, 1000);
  expect(() => storage.getConfig()).toThrow('No config');
  const limits = [];
  for (const now of [5000, 5500, 6000, 6001]) {
    await storage.sync(now);
    limits.push(storage.getConfig()['limit']);
    remoteConfig.setProperty('limit', 2);
  }
  expect(limits).toEqual([1, 1, 1, 2]);
});

test('only the patch for the player’s test group applies, and none if there is no such patch', async () => {
  const { storage: remoteConfigStorage } = remote({ group: 'b' });
  await remoteConfigStorage.sync();
  const group = (value: string) =>
    new ConditionalConfigurator({
      condition: new RemoteConfigStorageConfiguratorCondition({ remoteConfigStorage, key: 'group', value }),
      configurator: new MergeObjectsConfigurator({ path: 'entities', config: { cup: { level: value } } }),
    });
  const choose = (strategy: number, ...names: string[]) =>
    new CompositeConfigurator({ strategy, configurators: names.map(group) }).configure({
      entities: { pot: 1 },
    });
  expect(choose(OneOf, 'a', 'b', 'c')).toEqual({
    config: { entities: { pot: 1, cup: { level: 'b' } } },
    used: true,
  });
  expect(choose(All, 'a', 'c')).toEqual({ config: { entities: { pot: 1 } }, used: false });
});

test('the player’s settings override remote values; only known records get new keys', async () => {
  const record = { shop: { limit: 5 } };
  const config = {
    has: (path: string) => hasByPath(record, path),
    get: (path: string) => getByPath(record, path),
    set: (path: string, value: unknown) => setByPath(record, path, value),
  };
  const { storage: remoteConfigStorage, userStorage } = remote({ limit: 0 });
  await remoteConfigStorage.sync();
  const set = [
    { path: 'shop.limit', value: 'limit' },
    { path: 'shop.unknown', value: 'limit' },
    { path: 'shop', key: 'group', value: 'group' },
  ];
  const configurators = [
    new SetGeneralConfigFromRemoteConfigStorageConfigurator({ set, remoteConfigStorage }),
    new SetGeneralConfigFromUserSettingsConfigurator({ set, userStorage }),
  ];
  const chain = new CompositeConfigurator({ strategy: All, configurators });
  expect(chain.configure(config).used).toBe(true);
  expect(record).toEqual({ shop: { limit: 0 } });
  userStorage.setParam('settings', { limit: 7, group: 'b' });
  chain.configure(config);
  expect(record).toEqual({ shop: { limit: 7, group: 'b' } });
});
