/** Every script has its ten digits in a row, so the number of digits before this one is its value. */
function toAsciiDigit(digit: string): string {
  const code = digit.codePointAt(0) ?? 0;
  let value = 0;
  while (value < 9 && /\p{Nd}/u.test(String.fromCodePoint(code - value - 1))) value += 1;
  return String(value);
}

const digitsOf = (text = ''): number => Number(text.replace(/\D/g, '') || Number.NaN);

/** Reads "1 299,00 ₽", "$1,299.00" or "١٬٢٩٩" as a number; NaN when there is none. */
export function parseLocaleNumber(text = ''): number {
  const plain = text.normalize('NFKC').replace(/\p{Nd}/gu, toAsciiDigit);
  const found = /\d[\d\s.,'’٫٬]*/.exec(plain)?.[0].replace(/\D+$/, '') ?? '';
  const [, whole = '', mark, rest = ''] = /^(.*?)(?:([.,٫])(\d+))?$/s.exec(found) ?? [];
  if (!mark) return digitsOf(whole);
  // "1,299" has a thousands separator; "0,990" and "1 299,125" have a decimal one.
  const isGrouped = whole.includes(mark) || (rest.length === 3 && mark !== '٫' && /^[1-9]\d*$/.test(whole));
  return isGrouped ? digitsOf(found) : Number(`${digitsOf(whole)}.${rest}`);
}
