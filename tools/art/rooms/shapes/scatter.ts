/** Returns numbers from 0 to 1 that seem random, but are the same on every machine. */
export function repeatable(state: number): () => number {
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

export function dice(seed: number) {
  const next = repeatable((seed * 7919 + 17) % 2147483647);
  return {
    /** Returns a number from 0 to 1. */
    next,
    /** Returns a number of the range, with one decimal. */
    between: (from: number, to: number) => Math.round((from + next() * (to - from)) * 10) / 10,
    /** Returns one of the entries. */
    one: <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)]!,
  };
}

export const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));
