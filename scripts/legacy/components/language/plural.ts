/** Where each plural category stands in a list of the forms for one, for a few and for many. */
const places = { one: 0, two: 1, few: 1, zero: 2, many: 2, other: 2 } as const;

/** Returns the place in such a list, as the language counts: 21 is "one" in Russian, many in English. */
export const pluralIndex = (n: number, locale: string): 0 | 1 | 2 =>
  places[new Intl.PluralRules(locale).select(n)];
