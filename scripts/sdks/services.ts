import { type DI, Inject } from '@quorvane/corebits';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';

let container: DI | null = null;
let resolved = new Map<string, unknown>();

/** Handed over once, before anything of the facade is used. */
export function setDI(di: DI): void {
  container = di;
  resolved = new Map();
}

export const getDI = (): DI | null => container;

/** Looked up when it is first needed, and kept. */
export function service<T>(key: string): T {
  if (!container) throw new Error(`The platform's services need the container for "${key}"`);
  if (!resolved.has(key)) resolved.set(key, container.create(key));
  return resolved.get(key) as T;
}

/** Long-lived objects that use the facade themselves. */
class Neighbours {
  @Inject('userStorage', false) readonly userStorage!: {
    readonly inited: boolean;
    readonly data: SavedData;
    getParam(name: string): unknown;
    setParam(name: string, value: unknown): void;
  };
  @Inject('languageHelper', false) readonly languageHelper!: { hasLocale(locale: string): boolean };
}

export const neighbours = new Neighbours();
