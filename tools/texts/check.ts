import type { Text, TextFile } from './locales';

export const formsOf = (text: Text): readonly string[] => (typeof text === 'string' ? [text] : text);

/** The numbers in braces, each once. */
const placeholdersIn = (text: string) =>
  new Set([...text.matchAll(/\{(\d+)\}/g)].map(([, number]) => Number(number)));

/** Returns whether there are braces other than those for numbers, coloured spans and pictures. */
export const hasStrayBraces = (text: string): boolean => /[{}]/.test(text.replace(/\{(?:\d+|\/?C|P)\}/g, ''));

function* faultsOfFiles(files: readonly TextFile[]) {
  const seen = new Map<string, string>();
  for (const { name, keys, texts } of files) {
    for (const key of keys) {
      const other = seen.get(key);
      if (other) yield `${name}: "${key}" is already defined in ${other}`;
      seen.set(key, name);
    }
    for (const [key, text] of Object.entries(texts))
      for (const form of formsOf(text)) {
        if (!form.trim()) yield `${name}: "${key}" is empty`;
        if (hasStrayBraces(form)) yield `${name}: "${key}" has braces that are not a placeholder`;
      }
  }
}

/**
 * Returns everything that would leave a label empty or show the player a "{1}", and keys defined twice.
 * `composed` has the keys that the game puts together, `filled` the names of the values for each text; a text
 * may leave out those that end in "?".
 */
export function findFaults(
  files: readonly TextFile[],
  composed: readonly string[],
  filled: Readonly<Record<string, string | undefined>>,
): string[] {
  const faults = [...faultsOfFiles(files)];
  const texts = new Map(files.flatMap((file) => Object.entries(file.texts)));
  for (const [key, text] of texts) {
    const names = filled[key]?.split(' ') ?? [];
    const marks = formsOf(text).map(placeholdersIn);
    for (const mark of new Set(marks.flatMap((form) => [...form])))
      if (mark >= names.length) faults.push(`"${key}" contains {${mark}}, but the game has no value for it`);
    for (const [index, name] of names.entries())
      if (!name.endsWith('?') && !marks.every((form) => form.has(index)))
        faults.push(`"${key}" lacks {${index}} (${name})`);
  }
  for (const key of composed) if (!texts.has(key)) faults.push(`"${key}" has no text`);
  return faults;
}
