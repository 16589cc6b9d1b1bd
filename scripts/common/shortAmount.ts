const THOUSAND = 1000;
const SIGNS = ['', 'K', 'M', 'B'];

/** Fits into a counter: "9999", then "12.4K". It never says more than there is. */
export function shortAmount(amount: number): string {
  if (amount < 10 * THOUSAND) return String(amount);
  const size = Math.min(SIGNS.length - 1, Math.floor(Math.log10(amount) / 3 + 1e-9));
  return Math.floor((10 * amount) / THOUSAND ** size) / 10 + SIGNS[size]!;
}
