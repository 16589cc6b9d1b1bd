import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;
  key: string;
  value?: unknown;
}

/** Of the remote values that were fetched at the start, one is what it should be. */
export class RemoteConfigStorageCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { remoteConfigStorage, key, value = true } = this.options;
    return remoteConfigStorage.getConfig()[key] === value;
  }
}
