import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { findUpwardImports } from './findUpwardImports';

const list = ['ls-files', '--cached', '--others', '--exclude-standard', '--deduplicate', '*.ts'];
const files = execFileSync('git', list, { encoding: 'utf8', maxBuffer: 1e8 }).trim().split('\n');

function read(file: string): string {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    // Deleted, but git doesn't know it yet.
    return '';
  }
}

const upward = files.flatMap((file) => findUpwardImports(file, read(file)));
if (upward.length) {
  console.error(`Imports only go down the floors of tools/lint/floors.ts:\n${upward.join('\n')}`);
  process.exitCode = 1;
}
