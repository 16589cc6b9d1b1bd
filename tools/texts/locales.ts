import { readFileSync } from 'node:fs';
import { scripts } from '#assets/dialogs/form/scripts';
import { textsOf } from '#assets/dialogs/form/table';

/** A text, or its forms for one, for a few and for many. */
export type Text = string | readonly string[];

export interface TextFile {
  name: string;
  /** In the order of the file, where a key can appear twice. */
  keys: readonly string[];
  texts: Readonly<Record<string, Text>>;
}

export function parseTexts(name: string, json: string): TextFile {
  const quoted = json.matchAll(/("(?:[^"\\]|\\.)*")(\s*:)?/g);
  const keys = [...quoted].flatMap(([, text, colon]) => (colon ? [JSON.parse(text!) as string] : []));
  return { name, keys, texts: JSON.parse(json) };
}

/** Reads what the characters say, which is written in the scripts of the rooms. */
function readScripts(): TextFile {
  const lines = Object.values(scripts).flatMap(textsOf);
  return { name: 'dialogs', keys: lines.map(([key]) => key), texts: Object.fromEntries(lines) };
}

export function readTexts(folder: string, locale: string): TextFile {
  if (folder === 'dialogs' && locale === 'en') return readScripts();
  const name = `${folder}/${locale}.json`;
  return parseTexts(name, readFileSync(new URL(`../../assets/locales/${name}`, import.meta.url), 'utf8'));
}
