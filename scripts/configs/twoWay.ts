type Value = string | number;

/** A table that also looks up the key of a value; the reverse entries stay out of listings. */
export type TwoWay<T extends Record<string, Value>> = Readonly<T> &
  Readonly<Record<Value, Value | undefined>>;

export function twoWay<T extends Record<string, Value>>(table: T): TwoWay<T> {
  const keys: Record<Value, Value> = {};
  for (const key in table) {
    const value = table[key]!;
    if (Object.hasOwn(keys, value)) throw new Error(`"${keys[value]}" and "${key}" are both ${value}`);
    keys[value] = key;
  }
  // As a prototype: some tables are long, and hiding each reverse entry by itself takes three times as long.
  return Object.setPrototypeOf({ ...table }, keys);
}
