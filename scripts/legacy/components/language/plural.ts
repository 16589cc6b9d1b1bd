/** The place in a list of forms for one, for a few and for many. */
export function formFor(n: number, locale: string): 0 | 1 | 2 {
  const category = new Intl.PluralRules(locale.replace('_', '-')).select(n);
  if (category === 'one') return 0;
  return category === 'two' || category === 'few' ? 1 : 2;
}
