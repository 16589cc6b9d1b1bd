type Value = string | number;

/** A table that also looks up the key of a value; the reverse entries stay out of listings. */
export type TwoWay<T extends Record<string, Value>> = Readonly<T> &
  Readonly<Record<Value, Value | undefined>>;

export function twoWay<T extends Record<string, Value>>(table: T): TwoWay<T> {
  const both: Record<Value, Value> = { ...table };
  for (const [key, value] of Object.entries(table)) {
    if (String(value) === key || Object.hasOwn(table, value)) continue;
    Object.defineProperty(both, value, { value: key, enumerable: false });
  }
  return both as TwoWay<T>;
}
