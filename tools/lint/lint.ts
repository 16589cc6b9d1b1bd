import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { findOddImports } from './findOddImports';
import { findOddMembers } from './findOddMembers';
import { findRefusedWindows } from './findRefusedWindows';
import { findUnportableCode } from './findUnportableCode';
import { findUpwardImports } from './findUpwardImports';

const list = ['ls-files', '--cached', '--others', '--exclude-standard', '--deduplicate', '*.ts', '*.mjs'];
const files = execFileSync('git', list, { encoding: 'utf8', maxBuffer: 1e8 }).trim().split('\n');

function read(file: string): string {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    // Deleted, but git doesn't know it yet.
    return '';
  }
}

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
];
for (const { says, find } of rules) {
  const faults = files.flatMap((file) => find(file, read(file)));
  if (!faults.length) continue;
  console.error(`${says}:\n${faults.join('\n')}`);
  process.exitCode = 1;
}
