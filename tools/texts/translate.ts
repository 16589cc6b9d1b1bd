import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { lacking, mistakes, tooLong } from './compare';
import '#tools/run/endWithReader';
import { commands } from '../run/setup.mjs';
import {
  fileOf,
  readTranslation,
  readTranslationFiles,
  type Translation,
  type TranslationFile,
  translated,
} from './translationFiles';

const [locale = '', ...names] = process.argv.slice(2);
if (!/^[a-z]{2}(-\w+)?$/.test(locale)) throw new Error('Expected a language: npm run texts -- de [file…]');

/** Gives every text a place, in the order of the English ones. Texts without an English one come last. */
function layOut({ texts }: TranslationFile, before: Translation): Translation {
  const laidOut: Translation = {};
  for (const { at } of texts) {
    const [key, words] = at;
    const text = translated(before, at);
    if (words === undefined) laidOut[key] = text;
    else laidOut[key] = { ...(laidOut[key] as Record<string, string>), [words]: text as string };
  }
  for (const [key, text] of Object.entries(before)) {
    const now = laidOut[key];
    laidOut[key] = typeof now === 'object' && !Array.isArray(now) ? { ...now, ...(text as object) } : text;
  }
  return laidOut;
}

function write(file: string, translation: Translation): void {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(translation));
  execFileSync(process.execPath, [commands.biome, 'format', '--write', file], { stdio: 'ignore' });
}

function tell(sheet: TranslationFile, translation: Translation): void {
  console.log(`\n== ${fileOf(sheet, locale)}`);
  const missing = new Set(lacking(sheet, translation));
  const open = new Set([...missing].map(({ at }) => at[0]));
  let dialog = '';
  for (const one of sheet.texts) {
    const [key] = one.at;
    // If a dialog lacks a line, all of its lines are printed, as they are needed to word it.
    if (!open.has(key)) continue;
    if (!sheet.isDialog) {
      console.log(`${key}: ${JSON.stringify(one.english)}`);
      continue;
    }
    if (key !== dialog) console.log(`\n${key}`);
    dialog = key;
    const done = missing.has(one) ? '' : `\n      = ${translated(translation, one.at)}`;
    console.log(`  ${one.who}: ${one.english}${done}`);
  }
}

const sheets = await readTranslationFiles();
for (const name of names)
  if (!sheets.some((sheet) => sheet.name === name))
    throw new Error(
      `Unknown file "${name}". Expected one of: ${sheets.map((sheet) => sheet.name).join(' ')}`,
    );

for (const sheet of sheets.filter(({ name }) => names.length === 0 || names.includes(name))) {
  const translation = readTranslation(sheet, locale);
  const missing = lacking(sheet, translation).length;
  if (names.length > 0) {
    write(fileOf(sheet, locale), layOut(sheet, translation));
    tell(sheet, translation);
  }
  console.log(
    `${sheet.name}: ${missing ? `${missing} of ${sheet.texts.length} texts are missing` : 'complete'}`,
  );
  for (const fault of mistakes(sheet, translation)) console.log(`  WRONG ${fault}`);
  for (const fault of tooLong(sheet, translation)) console.log(`  long  ${fault}`);
}
