import { deepMerge } from '../merge';
import type { PlainRecord } from '../types';

export interface ClassEntry<T> {
  class: new (options: never) => T;
  /** Defaults, which the options given to `create` override. */
  options?: object;
}

/** Makes objects of the classes in its table, by type. */
export class AbstractFactory<T = unknown> {
  constructor(private readonly table: Readonly<Record<string, ClassEntry<T>>> = {}) {}

  create(type: string, options: object = {}): T {
    const entry = Object.hasOwn(this.table, type) ? this.table[type] : undefined;
    if (!entry) throw new Error(`Not found class by type: ${type}`);
    const Class = entry.class as new (options: PlainRecord) => T;
    return new Class(deepMerge(entry.options, options));
  }
}
