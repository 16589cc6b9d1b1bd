import { expect, test } from 'vitest';
import { parseLocaleNumber } from './parseLocaleNumber';

test.each([
  ['$4.99', 4.99],
  ['4,99 €', 4.99],
  ['1 299,00 ₽', 1299],
  ['US$1,299.50', 1299.5],
  ['1.299.000 ₫', 1_299_000],
  ['¥1,200', 1200],
  ["CHF 1'050.–", 1050],
  // No price of a thousand or more begins with 0, so the comma is a decimal one.
  ['0,990', 0.99],
  ['٤٫٩٩ ر.س', 4.99],
  ['free', Number.NaN],
])('%s is %d', (text, number) => {
  expect(parseLocaleNumber(text)).toBe(number);
});
