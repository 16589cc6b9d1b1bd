import { readdirSync } from 'node:fs';
import { join, relative } from 'node:path';

/** Their names in the folder, with "/" on every system: so patterns, addresses and the builder write them. */
export const filesBelow = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => relative(folder, join(parentPath, name)).replaceAll('\\', '/'))
    .sort();
