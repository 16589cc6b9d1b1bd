import type { Getter } from '@quorvane/corebits';

interface Options<T> {
  remoteConfigStorage: { getConfig(): Readonly<Record<string, unknown>> };
  remoteConfigKey: string;
  /** By what the remote configuration says. */
  valuesMap: Readonly<Record<string, T>>;
}

/** Lets the remote configuration choose a value. */
export class RemoteConfigStorageGetter<T = unknown> implements Getter<T | undefined> {
  constructor(private readonly options: Options<T>) {}

  get(): T | undefined {
    const { remoteConfigStorage, remoteConfigKey, valuesMap } = this.options;
    const choice = String(remoteConfigStorage.getConfig()[remoteConfigKey]);
    return Object.hasOwn(valuesMap, choice) ? valuesMap[choice] : undefined;
  }
}
