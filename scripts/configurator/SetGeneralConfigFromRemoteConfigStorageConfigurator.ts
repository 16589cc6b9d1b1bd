import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import { SetGeneralConfigConfigurator, type SetGeneralConfigOptions } from './SetGeneralConfigConfigurator';

/** The entries name remote values. */
export class SetGeneralConfigFromRemoteConfigStorageConfigurator extends SetGeneralConfigConfigurator {
  private readonly remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;

  constructor({
    remoteConfigStorage,
    ...options
  }: SetGeneralConfigOptions & { remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'> }) {
    super(options);
    this.remoteConfigStorage = remoteConfigStorage;
  }

  protected override _getValue(name: unknown): unknown {
    return this.remoteConfigStorage.getConfig()[String(name)];
  }
}
