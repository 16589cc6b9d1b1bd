export type Register<T> = Readonly<Record<string, T>>;

/** Ignores inherited properties, so that a type named "constructor" is unknown. */
export function ownEntry<T>(table: Register<T>, key: string): T | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
