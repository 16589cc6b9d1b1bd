import { view } from '@quorvane/stage';

/** Replaces {0}, {1} and so on with the values. A placeholder without a value stays. */
export function format(text: string, ...values: readonly unknown[]): string {
  return text.replace(/\{(\d+)\}/g, (place, index) => {
    const value = values[Number(index)];
    return value === undefined ? place : String(value);
  });
}

/** Overwrites the characters from `index` on. Not used yet. */
export function replaceAt(text: string, index: number, replacement: string): string {
  return text.slice(0, index) + replacement + text.slice(index + replacement.length);
}

/**
 * Returns a random integer from a to b. The two ends are half as likely as the numbers between them.
 * Not used yet.
 */
export function rndInt(a: number, b: number): number {
  return Math.round(a + Math.random() * (b - a));
}

/** Returns a random integer from a to b, all equally likely. Not used yet. */
export function properRndInt(a: number, b: number): number {
  return Math.floor(Math.random() * (b - a + 1)) + a;
}

/** Not used yet. */
export function rndSign(): 1 | -1 {
  return Math.random() > 0.5 ? 1 : -1;
}

/** Returns a random element of a list. Any other value is returned as it is. Not used yet. */
export function rndArray<T>(value: T | readonly T[]): T {
  return Array.isArray(value) ? value[properRndInt(0, value.length - 1)] : (value as T);
}

/** Moves the value towards the target, but never past it. */
export function step(value: number, target: number, delta: number): number {
  return value < target ? Math.min(value + delta, target) : Math.max(target, value - delta);
}

/** Updates a countdown that is kept in the record, and calls back whenever a period is over. Not used yet. */
export function updateTimer<Key extends string>(
  record: Partial<Record<Key, number>>,
  key: Key,
  period: number,
  dt: number,
  callback?: () => void,
): void {
  const left: number = (record[key] ?? period) - dt;
  record[key] = left > 0 ? left : period;
  if (left <= 0) callback?.();
}

/**
 * Returns the view's orientation. Sides that differ by up to `tolerance` percent count as a square.
 * Not used yet.
 */
export function getOrientation(tolerance = 0): 'portrait' | 'landscape' | 'square' {
  const { width, height } = view.visibleSize;
  const share = 1 - tolerance / 100;
  if (height * share > width) return 'portrait';
  return width * share > height ? 'landscape' : 'square';
}
