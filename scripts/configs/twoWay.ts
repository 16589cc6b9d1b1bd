type Value = string | number;

/** A table that also maps values back to keys. `for…in` lists the reverse entries, `Object.keys` doesn't. */
export type TwoWay<T extends Record<string, Value>> = Readonly<T> &
  Readonly<Record<Value, Value | undefined>>;

export function twoWay<T extends Record<string, Value>>(table: T): TwoWay<T> {
  const keys: Record<Value, Value> = {};
  for (const key in table) {
    const value = table[key]!;
    if (Object.hasOwn(keys, value)) throw new Error(`"${keys[value]}" and "${key}" are both ${value}`);
    keys[value] = key;
  }
  // The reverse entries are on the prototype: making each one non-enumerable takes three times as long, and
  // some tables are long.
  return Object.setPrototypeOf({ ...table }, keys);
}
