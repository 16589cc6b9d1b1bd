import { parseLocaleNumber } from '#scripts/utils/parseLocaleNumber';

export function isDiscounted(price = '', before = ''): boolean {
  return parseLocaleNumber(price) < parseLocaleNumber(before);
}

const AMOUNT = /\d[\d\s.,'’]*\d|\d/;

/** Returns the old amount, written like the current price: "7.99" beside "3,99 €" becomes "7,99 €". */
export function oldPriceText(price: string, before: string): string {
  const amountText = AMOUNT.exec(price)?.[0];
  const amount = parseLocaleNumber(before);
  if (!amountText || Number.isNaN(amount)) return before;
  const [, decimalMark = '', cents = ''] = /([.,])(\d{1,2})$/.exec(amountText) ?? [];
  const separator = /^\d+(\D)\d{3}/.exec(amountText)?.[1] ?? '';
  const [whole = '', rest] = amount.toFixed(cents.length).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, separator);
  return price.replace(amountText, rest ? grouped + decimalMark + rest : grouped);
}
