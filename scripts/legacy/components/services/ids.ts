import { sha256 } from './sha256';

/** An empty text has an empty digest. */
export const hash = (text = ''): string => (text === '' ? '' : sha256(text));

/** A new uid. They stand in saved games. */
export const generateId = (length = 20): string =>
  hash(`${Date.now()}${Math.random().toString(36)}`).slice(0, length);
