import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filesBelow } from '#tools/run/filesBelow';
import { fingerprint } from './files';

/** Returns the game's own files that recipes import, such as tables. */
function importedFiles(root: string): string[] {
  const folder = join(root, 'tools/art');
  const recipes = filesBelow(folder).filter((name) => /(?<!\.test)\.ts$/.test(name));
  const imports = recipes.flatMap((name) => [
    ...readFileSync(join(folder, name), 'utf8').matchAll(/ from '#((?:assets|scripts)\/[^']+)'/g),
  ]);
  return [...new Set(imports.map(([, path]) => join(root, `${path}.ts`)))];
}

/** Returns a fingerprint of everything that a recipe can read. `root` is the project's folder. */
export function stampOf(root: string): string {
  // Room folders count completely, as the small pictures of rooms show where things stand.
  const artFolders = readdirSync(join(root, 'assets'))
    .map((name) => join(root, 'assets', name, name.startsWith('room') ? '' : 'art'))
    .filter(existsSync);
  return fingerprint(
    [join(root, 'tools/art'), join(root, 'scripts/configs'), ...artFolders],
    [join(root, 'package-lock.json'), join(root, 'public/icon.svg'), ...importedFiles(root)],
  );
}
