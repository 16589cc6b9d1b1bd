import type { Getter } from '@quorvane/corebits';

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
