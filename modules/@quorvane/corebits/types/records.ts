/** An options record: named values without behaviour. */
export type PlainRecord = Record<string, unknown>;

/** Any class, whatever its constructor takes. */
export type AnyClass<T = unknown> = abstract new (...args: never[]) => T;
export type AnyFunction = (...args: never[]) => unknown;

/** True for object literals and objects without a prototype, false for lists, instances and functions. */
export function isPlainRecord(value: unknown): value is PlainRecord {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}
