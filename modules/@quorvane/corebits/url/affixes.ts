/** Prepends only the missing part of the prefix: "a/b" with "//" becomes "//a/b", "/a" becomes "//a". */
export function ensureStartsWith(text: string, prefix: string): string {
  let missing = 0;
  while (!text.startsWith(prefix.slice(missing))) missing++;
  return prefix.slice(0, missing) + text;
}

/** Appends only the missing part of the suffix: "http:" with "://" becomes "http://". */
export function ensureEndsWith(text: string, suffix: string): string {
  let there = suffix.length;
  while (!text.endsWith(suffix.slice(0, there))) there--;
  return text + suffix.slice(there);
}
