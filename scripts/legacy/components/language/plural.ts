/**
 * The place in a list of forms for one, for a few and for many. Every language's lists are written for this rule, so a
 * list whose words only know one and many repeats a form.
 */
export function formFor(n: number): 0 | 1 | 2 {
  const [tens, ones] = [n % 100, n % 10];
  if (tens >= 5 && tens <= 19) return 2;
  if (ones === 1) return 0;
  return ones >= 2 && ones <= 4 ? 1 : 2;
}
