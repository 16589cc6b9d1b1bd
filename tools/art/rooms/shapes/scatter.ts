/** Repeatable random numbers, so that a picture is the same on every machine. */
export function dice(seed: number) {
  let state = (seed * 7919 + 17) % 2147483647;
  const next = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  return {
    next,
    between: (from: number, to: number) => Math.round((from + next() * (to - from)) * 10) / 10,
    one: <T>(list: readonly T[]): T => list[Math.floor(next() * list.length)]!,
  };
}

export const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));
