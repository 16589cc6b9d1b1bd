import { storage } from '@quorvane/stage';

/** Returns what this stand-in for a phone has stored in the browser. */
export function recall<T>(name: string, fallback: () => T): T {
  try {
    return JSON.parse(storage.get(`phone.${name}`) ?? '') as T;
  } catch {
    return fallback();
  }
}

export function remember(name: string, value: unknown): void {
  storage.set(`phone.${name}`, JSON.stringify(value));
}
