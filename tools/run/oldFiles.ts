import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { writeAtomically } from '#tools/art/files';
import { filesBelow } from './filesBelow';

const KEEP_TIME = 7 * 24 * 60 * 60 * 1000;
const COMPRESSED = /\.(br|gz)$/;

/**
 * Removes files that the new version no longer names, with their compressed copies, but only a week after
 * the first version without them was built. Until then, open pages of older versions may request them. The
 * file `notes` records when that first version was built.
 */
export function clearOldFiles(folder: string, named: ReadonlySet<string>, notes: string): void {
  const now = Date.now();
  const noted: Record<string, number> = existsSync(notes) ? JSON.parse(readFileSync(notes, 'utf8')) : {};
  const old: Record<string, number> = {};
  for (const file of filesBelow(folder)) {
    const name = file.replace(COMPRESSED, '');
    if (named.has(name)) continue;
    const unnamedSince = noted[name] ?? now;
    if (unnamedSince < now - KEEP_TIME) rmSync(join(folder, file));
    else old[name] = unnamedSince;
  }
  writeAtomically(notes, JSON.stringify(old));
}
