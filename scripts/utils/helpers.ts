import { view } from '@quorvane/stage';

/** Puts the values into the places {0}, {1} and so on; a place without a value stays. */
export function format(text: string, ...values: readonly unknown[]): string {
  return text.replace(/\{(\d+)\}/g, (place, index) => {
    const value = values[Number(index)];
    return value === undefined ? place : String(value);
  });
}

/** Writes over the characters from the index on. */
export function replaceAt(text: string, index: number, replacement: string): string {
  return text.slice(0, index) + replacement + text.slice(index + replacement.length);
}

/** The ends come half as often as what lies between. */
export function rndInt(a: number, b: number): number {
  return Math.round(a + Math.random() * (b - a));
}

/** Each from a to b equally often. */
export function properRndInt(a: number, b: number): number {
  return Math.floor(Math.random() * (b - a + 1)) + a;
}

export function rndSign(): 1 | -1 {
  return Math.random() > 0.5 ? 1 : -1;
}

export function rndArray<T>(value: T | readonly T[]): T {
  return Array.isArray(value) ? value[properRndInt(0, value.length - 1)] : (value as T);
}

/** Towards the target, never past it. */
export function step(value: number, target: number, delta: number): number {
  return value < target ? Math.min(value + delta, target) : Math.max(target, value - delta);
}

/** A countdown kept in the record; calls back whenever a period is over. */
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

/** How the visible part lies; sides that differ by less than the tolerance in percent make a square. */
export function getOrientation(tolerance = 0): 'portrait' | 'landscape' | 'square' {
  const { width, height } = view.visibleSize;
  const share = 1 - tolerance / 100;
  if (height * share > width) return 'portrait';
  return width * share > height ? 'landscape' : 'square';
}
