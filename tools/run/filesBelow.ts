import { readdirSync } from 'node:fs';
import { join, relative } from 'node:path';

/** Returns names within the folder, with "/" on every system, as in patterns, addresses and the builder. */
export const filesBelow = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => relative(folder, join(parentPath, name)).replaceAll('\\', '/'))
    .sort();
