import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { filesBelow } from '#tools/run/filesBelow';

/** Name of a file that is being written. */
export const PARTIAL_FILE = /\.\d+-half$/;

/** On Windows, virus scanners hold each new file for a moment, in which it can't be renamed. */
function rename(file: string, name: string, attempts = 100): void {
  try {
    renameSync(file, name);
  } catch (error) {
    if (process.platform !== 'win32' || attempts === 0) throw error;
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 50);
    rename(file, name, attempts - 1);
  }
}

/** Readers, and a second build at the same time, see the whole file or none. */
export function writeAtomically(file: string, data: Uint8Array | string) {
  mkdirSync(dirname(file), { recursive: true });
  const half = `${file}.${process.pid}${Math.random().toString().slice(2)}-half`;
  writeFileSync(half, data);
  rename(half, file);
}

/** Removes old files from a folder, but not those that a second build is writing. */
export function removeAllBut(kept: ReadonlySet<string>, folder: string) {
  for (const name of readdirSync(folder))
    if (!kept.has(name) && !PARTIAL_FILE.test(name)) rmSync(join(folder, name), { force: true });
}

export const hash = (...parts: (string | Uint8Array)[]) => {
  const sum = createHash('sha1');
  for (const part of parts) sum.update(part).update('\0');
  return sum.digest('hex').slice(0, 20);
};

const listFiles = (folder: string): string[] => filesBelow(folder).map((name) => join(folder, name));

/** Returns a text that changes with any of the files, or any file below the folders. */
export const fingerprint = (folders: string[], files: string[]) =>
  hash(...[...folders.flatMap(listFiles), ...files].flatMap((file) => [file, readFileSync(file)]));
