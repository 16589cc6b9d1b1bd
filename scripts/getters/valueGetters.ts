// Getters for values that are looked up only when they are needed.

import type { Getter } from '@quorvane/corebits';

type Methods<Name extends string> = Record<Name, () => unknown>;

/** Gets what a method of an object returns. */
export class MethodGetter<Name extends string, Target extends Methods<Name>>
  implements Getter<Promise<Awaited<ReturnType<Target[Name]>>>>
{
  constructor(
    private readonly target: Target,
    private readonly method: Name,
  ) {}

  async get(): Promise<Awaited<ReturnType<Target[Name]>>> {
    return (await this.target[this.method]()) as Awaited<ReturnType<Target[Name]>>;
  }
}

type Getters = Readonly<Record<string, Getter<unknown>>>;
type Values<T extends Getters> = { [Name in keyof T]: Awaited<ReturnType<T[Name]['get']>> };

/** Collects a record from getters, one after the other. */
export class ObjectEntryPromiseGetter<T extends Getters = Getters> implements Getter<Promise<Values<T>>> {
  constructor(private readonly getters: T) {}

  async get(): Promise<Values<T>> {
    const values: Record<string, unknown> = {};
    for (const [name, getter] of Object.entries(this.getters)) values[name] = await getter.get();
    return values as Values<T>;
  }
}

interface RemoteConfigStorageOptions<T> {
  remoteConfigStorage: { getConfig(): Readonly<Record<string, unknown>> };
  remoteConfigKey: string;
  /** What to return for each value in the remote configuration. */
  valuesMap: Readonly<Record<string, T>>;
}

/** Lets the remote configuration choose a value. Not used yet. */
export class RemoteConfigStorageGetter<T = unknown> implements Getter<T | undefined> {
  constructor(private readonly options: RemoteConfigStorageOptions<T>) {}

  get(): T | undefined {
    const { remoteConfigStorage, remoteConfigKey, valuesMap } = this.options;
    const choice = String(remoteConfigStorage.getConfig()[remoteConfigKey]);
    return Object.hasOwn(valuesMap, choice) ? valuesMap[choice] : undefined;
  }
}
