import { sha256 } from './sha256';

export const hash = (text = ''): string => (text === '' ? '' : sha256(text));

/** Returns an id that can't be guessed. Browsers have `randomUUID` only on pages served by https. */
export const secretId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Returns a new uid. Saved games contain them. */
export const generateId = (length = 20): string =>
  hash(`${Date.now()}${Math.random().toString(36)}`).slice(0, length);
