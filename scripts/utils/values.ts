/** Returns a deep copy. Like the player's stored record, it keeps only what JSON supports. */
export function copyOf<T>(value: T): T {
  return value === undefined ? value : (JSON.parse(JSON.stringify(value)) as T);
}

/** Compares records and lists by their contents. 1 and "1" differ. */
export function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => Object.hasOwn(b, key) && isSame(a[key as never], b[key as never]))
  );
}

/** Returns each value once, in the order of first appearance. */
export const unique = <T>(...lists: readonly (readonly T[])[]): T[] => [...new Set(lists.flat())];
