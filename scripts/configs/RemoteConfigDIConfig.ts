import { DI } from '@quorvane/corebits';
import { MockRemoteConfig } from '@quorvane/hostlink';
import { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import { RemoteConfigValueType } from '#scripts/remote-config/RemoteConfigValueType';
import { SchemaRemoteConfigValuesExtractor } from '#scripts/remote-config/SchemaRemoteConfigValuesExtractor';
import { UserStorageRemoteConfigFallback } from '#scripts/remote-config/UserStorageRemoteConfigFallback';

/** Running experiments, and the group of a player who takes part in none. */
const experiments = { 'hd-8841': 'group-1', 'hd-9702': 'group-1', 'hd-10932': 'group-1' };

/** Values that can be changed remotely. */
export const RemoteConfigDIConfig = {
  RemoteConfigDefaultsTemplate: DI.instance(Object, {
    viralModuleEnabled: false,
    viralSharingEnabled: true,
    viralInviteEnabled: true,
    championshipModuleEnabled: true,
    ...experiments,
  }),
  /** What `RemoteConfig` returns until other values arrive. A platform can change single ones of the template. */
  RemoteConfigDefaults: DI.from('RemoteConfigDefaultsTemplate'),
  /** For platforms without remote values. The game's backend brings its own: see `LocalDIConfig`. */
  RemoteConfig: DI.singleton(MockRemoteConfig, DI.cfg('RemoteConfigDefaults')),
  RemoteConfigFallback: DI.instance(UserStorageRemoteConfigFallback, { userStorage: DI.cfg('userStorage') }),
  RemoteConfigStorage: DI.singleton(RemoteConfigStorage, {
    remoteConfig: DI.cfg('RemoteConfig'),
    valuesExtractor: DI.instance(SchemaRemoteConfigValuesExtractor, {
      schema: Object.fromEntries(Object.keys(experiments).map((key) => [key, RemoteConfigValueType.String])),
    }),
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    RemoteConfigDefaults: object;
    RemoteConfigFallback: UserStorageRemoteConfigFallback;
  }
}
