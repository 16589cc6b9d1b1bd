import type { Text, TextFile } from './locales';
import type { TextUse } from './uses';

const forms = (text: Text) => (typeof text === 'string' ? [text] : text);

/** The numbers in braces, each once. */
const marksIn = (text: string) =>
  new Set([...text.matchAll(/\{(\d+)\}/g)].map(([, number]) => Number(number)));

/** Braces that no label understands: neither a number, nor a coloured span, nor a picture. */
const strayBraces = (text: string) => /[{}]/.test(text.replace(/\{(?:\d+|\/?C|P)\}/g, ''));

function* faultsOfFiles(files: readonly TextFile[]) {
  const seen = new Map<string, string>();
  for (const { name, keys, texts } of files) {
    for (const key of keys) {
      const other = seen.get(key);
      if (other) yield `${name}: "${key}" stands in ${other} already`;
      seen.set(key, name);
    }
    for (const [key, text] of Object.entries(texts))
      for (const form of forms(text)) {
        if (!form.trim()) yield `${name}: "${key}" is empty`;
        if (strayBraces(form)) yield `${name}: "${key}" has braces that mean nothing`;
      }
  }
}

/** All that would leave a label empty, or a "{1}" in sight of the player. */
export function findFaults(
  files: readonly TextFile[],
  asked: ReadonlyMap<string, readonly string[]>,
  uses: readonly TextUse[],
): string[] {
  const faults = [...faultsOfFiles(files)];
  const texts = new Map(files.flatMap((file) => Object.entries(file.texts)));
  for (const [key, text] of texts) {
    const names = asked.get(key);
    for (const mark of new Set(forms(text).flatMap((form) => [...marksIn(form)])))
      if (names && mark >= names.length) faults.push(`"${key}" shows {${mark}}, which nobody fills`);
    for (const [index, name] of (names ?? []).entries())
      if (!name.endsWith('?') && !forms(text).every((form) => marksIn(form).has(index)))
        faults.push(`"${key}" leaves out {${index}}, ${name}`);
  }
  for (const key of asked.keys()) if (!texts.has(key)) faults.push(`"${key}" has no text`);
  for (const { where, key, given } of uses) {
    // A talk of several lines has one text for each.
    const text = texts.get(key) ?? texts.get(`${key}.0`);
    if (text === undefined) faults.push(`${where}: "${key}" has no text`);
    else if (given !== undefined) {
      const marks = marksIn(forms(text).join());
      for (const mark of marks)
        if (mark >= given) faults.push(`${where}: "${key}" shows {${mark}}, which is not given here`);
      for (let mark = 0; mark < given; mark++)
        if (!marks.has(mark)) faults.push(`${where}: "${key}" has lost {${mark}}, which is given here`);
    }
  }
  return faults;
}
