import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { WindowConfig } from '#scripts/configs/windows/WindowConfig';
import { filesBelow } from '#tools/run/filesBelow';

const root = fileURLToPath(new URL('../..', import.meta.url));

/** The game's own code; the toolkit knows no texts. */
const readCode = (): string =>
  ['scripts', 'assets', 'platform']
    .flatMap((folder) => filesBelow(join(root, folder)).map((file) => join(root, folder, file)))
    .filter((file) => /(?<!\.test|\.fixture)\.ts$/.test(file))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');

function* valuesIn(record: object): Generator<string> {
  for (const value of Object.values(record))
    if (typeof value === 'string') yield value;
    else if (typeof value === 'object' && value !== null) yield* valuesIn(value);
}

const escapeRegExp = (text: string): string => text.replace(/[.*+?^$()|[\]\\]/g, '\\$&');

/** Shorter templates, such as "Text", would match nearly everything. */
const MIN_LETTERS = 6;

/** Returns a check for keys that the code or a window's record contains, or that the code puts together. */
export function findMentions(code = readCode(), records: object = WindowConfig): (key: string) => boolean {
  const written = new Set(valuesIn(records));
  for (const [, text] of code.matchAll(/'([^'\n]+)'/g)) written.add(text!);
  const templates = [...code.matchAll(/`([^`\n]*\$\{[^`\n]*)`/g)]
    .map(([, template]) => template!.split(/\$\{[^}]*\}/))
    .filter((parts) => parts.join('').length >= MIN_LETTERS)
    .map((parts) => new RegExp(`^${parts.map(escapeRegExp).join('[\\w-]+')}$`));
  return (key) => {
    // The best item of a line has texts of its own.
    const names = [key, key.replace(/-max$/, '')];
    return names.some((name) => written.has(name) || templates.some((template) => template.test(name)));
  };
}
