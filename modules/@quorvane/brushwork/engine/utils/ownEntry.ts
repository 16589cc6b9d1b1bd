export type Register<T> = Readonly<Record<string, T>>;

/** Returns the table's entry for the key. Inherited properties, such as "constructor", don't count. */
export function ownEntry<T>(table: Register<T>, key: string): T | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
