import { readdirSync } from 'node:fs';
import { join, relative } from 'node:path';

/** Returns the paths of all files below the folder, relative to it and with "/" on every system. */
export const filesBelow = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => relative(folder, join(parentPath, name)).replaceAll('\\', '/'))
    .sort();
