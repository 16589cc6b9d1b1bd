import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { writeAtomically } from '../art/files';
import { filesBelow } from './filesBelow';

/** Milliseconds of a week. */
const KEEP_TIME = 7 * 24 * 60 * 60 * 1000;
const COMPRESSED = /\.(br|gz)$/;

/**
 * Removes files, with their compressed copies, a week after a version last used them. Until then, pages of an
 * older version still ask for them. The file `notes` records when each was last used.
 */
export function clearOldFiles(folder: string, named: ReadonlySet<string>, notes: string): void {
  const now = Date.now();
  const noted: Record<string, number> = existsSync(notes) ? JSON.parse(readFileSync(notes, 'utf8')) : {};
  const old: Record<string, number> = {};
  for (const file of filesBelow(folder)) {
    const name = file.replace(COMPRESSED, '');
    if (named.has(name)) continue;
    const lastNamed = noted[name] ?? now;
    if (lastNamed < now - KEEP_TIME) rmSync(join(folder, file));
    else old[name] = lastNamed;
  }
  writeAtomically(notes, JSON.stringify(old));
}
