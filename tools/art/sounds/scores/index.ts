import { readdirSync, readFileSync } from 'node:fs';

const folder = new URL('.', import.meta.url);
const files = readdirSync(folder).filter((name) => name.endsWith('.txt'));

/** Tunes from the text files in this folder, by name. */
export const scores: Readonly<Record<string, string>> = Object.fromEntries(
  files.map((file) => [file.replace('.txt', ''), readFileSync(new URL(file, folder), 'utf8')]),
);
