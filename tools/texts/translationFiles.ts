import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { listenerOf, type Script, wordsOf } from '#assets/dialogs/form/talk';
import type { Text } from './locales';

const locales = new URL('../../assets/locales/', import.meta.url);
const dialogs = new URL('../../assets/dialogs/', import.meta.url);

/** A text to translate. */
export interface Wanted {
  /** Its place in the file: its key, or the dialog and the English words. */
  at: readonly [key: string] | readonly [dialog: string, words: string];
  english: Text;
  /** Who says it to whom, and how they look. */
  who?: string;
}

/** A file that exists for each language, with its English texts. */
export interface TranslationFile {
  /** A room, or a folder of `assets/locales`. */
  name: string;
  isDialog: boolean;
  texts: readonly Wanted[];
}

/** The content of a language's file. The texts of dialogs lie one level deeper. */
export type Translation = Record<string, Text | Record<string, string>>;

export const fileOf = ({ name, isDialog }: TranslationFile, locale: string): string =>
  fileURLToPath(new URL(isDialog ? `dialogs/${locale}/${name}.json` : `${name}/${locale}.json`, locales));

const readJson = (file: string | URL) => JSON.parse(readFileSync(file, 'utf8'));

export function readTranslation(sheet: TranslationFile, locale: string): Translation {
  const file = fileOf(sheet, locale);
  return existsSync(file) ? readJson(file) : {};
}

/** Returns an empty text where the language has none yet. */
export function translated(translation: Translation, [key, words]: Wanted['at']): Text {
  const text = translation[key] ?? '';
  if (words === undefined) return typeof text === 'string' || isForms(text) ? text : '';
  return typeof text === 'object' && !isForms(text) ? (text[words] ?? '') : '';
}

const isForms = (text: Translation[string]): text is readonly string[] => Array.isArray(text);

/** Everything that is said or written in the game, file by file. */
export async function readTranslationFiles(): Promise<TranslationFile[]> {
  const folders = readdirSync(locales).filter((name) => existsSync(new URL(`${name}/en.json`, locales)));
  const written = folders.map((name): TranslationFile => {
    const english: Record<string, Text> = readJson(new URL(`${name}/en.json`, locales));
    const texts = Object.entries(english).map(([key, text]): Wanted => ({ at: [key], english: text }));
    return { name, isDialog: false, texts };
  });
  const files = readdirSync(dialogs).filter((file) => file.endsWith('.ts'));
  const spoken = files.map(async (file): Promise<TranslationFile> => {
    const script: Script = (await import(new URL(file, dialogs).href)).default;
    return { name: file.replace('.ts', ''), isDialog: true, texts: linesOf(script) };
  });
  return [...written, ...(await Promise.all(spoken))];
}

const linesOf = (script: Script): Wanted[] =>
  script.flatMap(({ name, lines }) =>
    lines.map((line): Wanted => {
      const [speaker, listener] = line.map((mood) => mood.replace('_', ' '));
      const who = listenerOf(line) ? `${speaker}, to ${listener}` : speaker!;
      return { at: [name, wordsOf(line)], english: wordsOf(line), who };
    }),
  );
