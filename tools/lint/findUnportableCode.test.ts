import { expect, test } from 'vitest';
import { findUnportableCode } from './findUnportableCode';

test.each([
  ["spawnSync('npm', ['ci'])", ["spawnSync('npm"]],
  ["execFile(\n  'npx',\n  ['tsx'])", ["execFile(\n  'npx"]],
  ["join(root, 'node_modules', '.bin', name)", ["'.bin"]],
  [
    "readdirSync(folder, { encoding: 'utf8', recursive: true })",
    ["readdirSync(folder, { encoding: 'utf8', recursive: true"],
  ],
  ["spawn(process.execPath, ['--import', 'tsx'])", []],
  ['readdirSync(folder);\nrmSync(folder, { recursive: true });', []],
])('checks whether this works on every operating system: %s', (text, found) => {
  expect(findUnportableCode('tools/a.ts', text)).toEqual(found.map((one) => `tools/a.ts: ${one}`));
});
