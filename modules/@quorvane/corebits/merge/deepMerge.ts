import { isPlainRecord, type PlainRecord } from '../types';

/**
 * Merges option records into a new one; later ones win. Nested records are merged entry by entry; lists are
 * replaced, never joined. A key set to `undefined` overwrites too, so leave it out instead.
 */
export function deepMerge<T extends object = PlainRecord>(
  ...records: readonly (object | null | undefined)[]
): T {
  const result: Record<string | symbol, unknown> = {};
  for (const record of records) if (record) mergeInto(result, record as Record<string | symbol, unknown>);
  return result as T;
}

function mergeInto(target: Record<string | symbol, unknown>, source: Record<string | symbol, unknown>): void {
  for (const key of Reflect.ownKeys(source)) {
    // Skips `__proto__`: assigning it would give the result fields that a saved or downloaded record invents.
    if (key === '__proto__' || !Object.prototype.propertyIsEnumerable.call(source, key)) continue;
    const value = source[key];
    const current = Object.hasOwn(target, key) ? target[key] : undefined;
    if (isPlainRecord(value) && isPlainRecord(current)) mergeInto(current, value);
    else target[key] = copy(value);
  }
}

function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copy);
  return isPlainRecord(value) ? deepMerge(value) : value;
}
