export type Register<T> = Readonly<Record<string, T>>;

/** What a table holds itself: a type named "constructor" is unknown, not the language's own function. */
export function ownEntry<T>(table: Register<T>, key: string): T | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
