import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { writeWhole } from '../art/files';
import { filesBelow } from './filesBelow';

/** Milliseconds of a week. */
const KEPT = 7 * 24 * 60 * 60 * 1000;
const COMPRESSED = /\.(br|gz)$/;

/**
 * Whoever has opened an older version still asks for its files: they go, compressed copies and all, a week after a
 * version last named them. `notes` is the file that says when that was.
 */
export function clearOldFiles(folder: string, named: ReadonlySet<string>, notes: string): void {
  const now = Date.now();
  const noted: Record<string, number> = existsSync(notes) ? JSON.parse(readFileSync(notes, 'utf8')) : {};
  const old: Record<string, number> = {};
  for (const file of filesBelow(folder)) {
    const name = file.replace(COMPRESSED, '');
    if (named.has(name)) continue;
    const lastNamed = noted[name] ?? now;
    if (lastNamed < now - KEPT) rmSync(join(folder, file));
    else old[name] = lastNamed;
  }
  writeWhole(notes, JSON.stringify(old));
}
