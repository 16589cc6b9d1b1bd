import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { stampOf } from './stamp';

const root = mkdtempSync(join(tmpdir(), 'stamp-'));
afterEach(() => rmSync(root, { recursive: true }));

function write(file: string, text = '') {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
}

test('a table that a recipe imports counts, wherever it is, and other files of the game do not', () => {
  for (const file of ['package-lock.json', 'public/icon.svg', 'scripts/configs/rooms.ts']) write(file);
  write('tools/art/guests.ts', "import {\n  hats,\n} from '#assets/kit/panels/hats';\n");
  write('assets/kit/panels/hats.ts', "export const hats = ['top hat'];");
  const before = stampOf(root);
  write('assets/kit/panels/button.ts');
  expect(stampOf(root)).toBe(before);
  write('assets/kit/panels/hats.ts', "export const hats = ['beret'];");
  expect(stampOf(root)).not.toBe(before);
});
