const THOUSAND = 1000;
const SUFFIXES = ['', 'K', 'M', 'B'];

/** Returns an amount that fits into a counter: "99999", then "123K" and "1.2M". It is never rounded up. */
export function shortAmount(amount: number): string {
  if (amount < 100 * THOUSAND) return String(amount);
  // Browsers may return slightly less than 6 for the logarithm of a million. The addend makes up for it.
  const size = Math.min(SUFFIXES.length - 1, Math.floor(Math.log10(amount) / 3 + 1e-9));
  const unit = THOUSAND ** size;
  const stepsPerUnit = amount < 100 * unit ? 10 : 1;
  return Math.floor((stepsPerUnit * amount) / unit) / stepsPerUnit + SUFFIXES[size]!;
}
