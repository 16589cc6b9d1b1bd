import { storage } from '@quorvane/stage';

export type Entries = Record<string, unknown>;

/** The one item of the device's storage in which all players' records and a few older values lie. */
export const DEVICE_RECORDS_KEY = 'hMk7RecordB';

/** Everything in the item. What can't be read counts as empty. */
export function readDeviceRecords(key = DEVICE_RECORDS_KEY): Entries {
  return parse(storage.get(key)) ?? {};
}

/** Changes the given entries and keeps the others. Fails when the device has no room; nothing has changed then. */
export function writeDeviceRecords(entries: Entries, key = DEVICE_RECORDS_KEY): void {
  changeDeviceRecords(() => entries, key);
}

/** What was written last, so that it needn't be read again while nobody else has written. */
let written: { text: string; entries: Entries } | null = null;

/** As above, for entries that depend on what is there: they are read only once. False when `change` wants none. */
export function changeDeviceRecords(
  change: (present: Entries) => Entries | null,
  key = DEVICE_RECORDS_KEY,
): boolean {
  const text = storage.get(key);
  const present = text === written?.text ? written!.entries : parse(text);
  const entries = change(present ?? {});
  if (!entries) return false;
  if (text && !present) keepAside(key, text);
  const next = { ...present, ...entries };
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
 * Old versions wrote the item as a signed token. Its signature proves nothing here: whoever can write to this
 * storage can as well write plain JSON.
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

/** Damaged, but perhaps all that is left of a player's game. */
function keepAside(key: string, text: string): void {
  try {
    storage.set(`${key}.damaged`, text);
  } catch (error) {
    console.warn('The damaged records could not be kept:', error);
  }
}
