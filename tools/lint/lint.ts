import { readdirSync, readFileSync } from 'node:fs';
import { filesBelow } from '#tools/run/filesBelow';
import { findOddImports } from './findOddImports';
import { findOddMembers } from './findOddMembers';
import { findRefusedWindows } from './findRefusedWindows';
import { findUnportableCode } from './findUnportableCode';
import { findUnusedCode, findUses } from './findUnusedCode';
import { findUpwardImports } from './findUpwardImports';

/** Without git, as the project may have been downloaded as an archive. */
const files = ['assets', 'modules', 'platform', 'scripts', 'tests', 'tools']
  .flatMap((folder) => filesBelow(folder).map((name) => `${folder}/${name}`))
  .concat(readdirSync('.'))
  .filter((name) => /\.(ts|mjs)$/.test(name));
const texts = files.map((file) => ({ file, text: readFileSync(file, 'utf8') }));
const used = new Set(texts.flatMap(({ file, text }) => findUses(file, text)));

const rules = [
  { says: 'These imports break the layers or walls in tools/lint/layers.ts', find: findUpwardImports },
  {
    says: 'A busy game may refuse these windows: use `opensDuring`, and `showWindow` in the hooks of events',
    find: findRefusedWindows,
  },
  {
    says: 'These imports are written differently from what ARCHITECTURE.md says ("Habits")',
    find: findOddImports,
  },
  { says: 'These members break the naming rules in ARCHITECTURE.md ("Habits")', find: findOddMembers },
  { says: 'This code fails on some operating systems', find: findUnportableCode },
  {
    says: 'Unused code must say "Not used yet", and other code must not: see ARCHITECTURE.md ("Habits")',
    find: (file: string, text: string) => findUnusedCode(file, text, used),
  },
];
for (const { says, find } of rules) {
  const faults = texts.flatMap(({ file, text }) => find(file, text));
  if (!faults.length) continue;
  console.error(`${says}:\n${faults.join('\n')}`);
  process.exitCode = 1;
}
