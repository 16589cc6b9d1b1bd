import { storage } from '@quorvane/stage';

export type Entries = Record<string, unknown>;

/** The single item of the device's storage that holds all players' records and a few older values. */
export const DEVICE_RECORDS_KEY = 'hMk7RecordB';

/** Returns everything in the item. An unreadable one counts as empty. */
export function readDeviceRecords(key = DEVICE_RECORDS_KEY): Entries {
  return parse(storage.get(key)) ?? {};
}

/** Changes the given entries and keeps the others. If the device is full, this fails and changes nothing. */
export function writeDeviceRecords(entries: Entries, key = DEVICE_RECORDS_KEY): void {
  changeDeviceRecords(() => entries, key);
}

/** What was written last, so that it needn't be parsed again unless something else has written. */
let written: { text: string; entries: Entries } | null = null;

/**
 * Like `writeDeviceRecords`, for entries that depend on the stored ones, which are only read once. Returns
 * false if `change` returns null.
 */
export function changeDeviceRecords(
  change: (current: Entries) => Entries | null,
  key = DEVICE_RECORDS_KEY,
): boolean {
  const text = storage.get(key);
  const stored = text === written?.text ? written!.entries : parse(text);
  const entries = change(stored ?? {});
  if (!entries) return false;
  if (text && !stored) backUp(key, text);
  const next = { ...stored, ...entries };
  const nextText = JSON.stringify(next);
  storage.set(key, nextText);
  written = { text: nextText, entries: next };
  return true;
}

function parse(text: string | null): Entries | null {
  if (!text) return null;
  try {
    return asEntries(JSON.parse(text)) ?? {};
  } catch (error) {
    const entries = readToken(text);
    if (!entries) {
      console.warn('UserManager LocalStorage error parse storage', JSON.stringify(String(error)));
    }
    return entries;
  }
}

const asEntries = (value: unknown): Entries | null =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Entries) : null;

/**
 * Old versions wrote the item as a signed token. Its signature proves nothing here: anyone who can write to
 * this storage could just as well write plain JSON.
 */
function readToken(text: string): Entries | null {
  const [, claims, signature] = text.split('.');
  if (!claims || !signature) return null;
  try {
    const bytes = Uint8Array.from(atob(claims.replaceAll('-', '+').replaceAll('_', '/')), (letter) =>
      letter.charCodeAt(0),
    );
    const record = asEntries(JSON.parse(new TextDecoder().decode(bytes)));
    return asEntries(record?.['_data']) ?? record;
  } catch {
    return null;
  }
}

/** Keeps damaged records, as they may be all that is left of a player's game. */
function backUp(key: string, text: string): void {
  try {
    storage.set(`${key}.damaged`, text);
  } catch (error) {
    console.warn('Cannot keep a copy of the damaged records:', error);
  }
}
