const UNITS = [
  [1_000_000_000, 'B'],
  [1_000_000, 'M'],
  [1000, 'K'],
] as const;

/** Returns an amount that fits into a counter: "99999", then "123K" and "1.2M". It is never rounded up. */
export function shortAmount(amount: number): string {
  if (amount < 100_000) return String(amount);
  const [unit, suffix] = UNITS.find(([size]) => amount >= size)!;
  const stepsPerUnit = amount < 100 * unit ? 10 : 1;
  return Math.floor((stepsPerUnit * amount) / unit) / stepsPerUnit + suffix;
}
