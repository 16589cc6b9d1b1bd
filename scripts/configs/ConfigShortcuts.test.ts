import { DI } from '@quorvane/corebits';
import { expect, test } from 'vitest';
import { RemoteConfigStorageConfiguratorCondition } from '#scripts/configurator/ConditionalConfigurator';
import type { Configurator } from '#scripts/configurator/Configurator';
import { SocialDIConfig } from './base/SocialDIConfig';
import { generalConfigAbTestConfigurator, socialRequest, windowAction } from './ConfigShortcuts';

test('an option of a window action replaces its default instead of adding to it, and no actions share a caller', () => {
  const options = { animations: { showDuration: 0.3 }, window: 'shop' };
  const { animations, window } = windowAction<typeof options>(options);
  expect({ animations, window }).toEqual(options);
  const { caller } = windowAction<{ caller?: unknown }>();
  expect(windowAction<{ caller?: unknown }>().caller).not.toBe(caller);
});

test('a message to friends has its translated texts and its picture', () => {
  const di = new DI({
    SocialRequest: SocialDIConfig.SocialRequest,
    I18N: DI.value({ t: (key: string) => `translated ${key}` }),
    Invitation: socialRequest({
      title: 'inviteTitle',
      message: 'invitePublication.message',
      image: 'friends.png',
    }),
  });
  expect(di.create('Invitation')).toMatchObject({
    title: 'translated inviteTitle',
    message: 'translated invitePublication.message',
    image: 'friends.png',
  });
});

test.each([
  ['a', { price: 1 }],
  ['b', { price: 2 }],
  ['elsewhere', { price: 0 }],
])('in the group "%s", an experiment results in %j', (group, expected) => {
  const values: Record<string, unknown> = { price: 0 };
  const config = {
    has: (path: string) => path in values,
    get: (path: string) => values[path],
    set: (path: string, value: unknown) => {
      values[path] = value;
    },
  };
  const di = new DI({
    RemoteConfigStorageConfiguratorCondition: DI.instance(RemoteConfigStorageConfiguratorCondition, {
      remoteConfigStorage: DI.raw({ getConfig: () => ({ test: group }) }),
    }),
    Prices: generalConfigAbTestConfigurator({
      abTest: 'test',
      configs: [
        { group: 'a', set: [{ path: 'price', value: 1 }] },
        { group: 'b', set: [{ path: 'price', value: 2 }] },
        // Never reached: the previous entry has already changed something.
        { group: 'b', set: [{ path: 'price', value: 3 }] },
      ],
    }),
  });
  di.create<Configurator>('Prices').configure(config);
  expect(values).toEqual(expected);
});
