import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** A place in the code that shows a text by a key written there. */
export interface TextUse {
  where: string;
  key: string;
  /** How many parameters it hands over; absent where that can't be seen. */
  given?: number;
}

const key = String.raw`'([\w.:-]+)'`;

/** How code names a key: with a list of parameters, or without one in sight. */
const withParameters = [
  new RegExp(String.raw`\bsetString\(\s*${key}\s*(?:,\s*\[|\))`, 'g'),
  new RegExp(String.raw`\blabel:\s*\[\s*${key}\s*(?:,|\])`, 'g'),
];
const alone = [
  new RegExp(String.raw`\bsetString\(\s*${key}\s*,\s*(?=[^[\s])`, 'g'),
  new RegExp(String.raw`\blanguageHelper\s*\.get\(\s*${key}`, 'g'),
  new RegExp(String.raw`\bi18n\s*\.t\(\s*${key}`, 'g'),
  new RegExp(String.raw`\blanguageTranslator,\s*\{[^}]*?\bfield:\s*${key}`, 'g'),
  new RegExp(String.raw`\btranslation:\s*${key}`, 'g'),
];

/** The number of values up to the bracket that closes their list. */
function countValues(code: string): number {
  let depth = 0;
  let count = 0;
  let isValue = false;
  for (const sign of code) {
    if (depth === 0 && (sign === ',' || sign === ']')) {
      if (isValue) count++;
      isValue = false;
      if (sign !== ',') return count;
      continue;
    }
    if ('([{'.includes(sign)) depth++;
    if (')]}'.includes(sign)) depth--;
    if (sign.trim()) isValue = true;
  }
  return count;
}

export function findUses(where: string, code: string): TextUse[] {
  const keysOf = (patterns: readonly RegExp[]) => patterns.flatMap((one) => [...code.matchAll(one)]);
  return [
    ...keysOf(withParameters).map((match) => ({
      where,
      key: match[1]!,
      given: /[)\]]$/.test(match[0]) ? 0 : countValues(code.slice(match.index + match[0].length)),
    })),
    ...keysOf(alone).map((match) => ({
      where,
      key: match[1]!,
    })),
  ];
}

const root = fileURLToPath(new URL('../..', import.meta.url));

/** Looks through the game's own code; the toolkit knows no texts. */
export const usesInCode = (): TextUse[] =>
  ['scripts', 'assets', 'platform']
    .flatMap((folder) =>
      readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map((file) =>
        join(folder, file),
      ),
    )
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .flatMap((file) => findUses(file, readFileSync(join(root, file), 'utf8')));
