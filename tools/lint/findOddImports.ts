import { posix } from 'node:path';
import { IMPORT, resolve } from './findUpwardImports';

/** Returns the imports that aren't written as ARCHITECTURE.md says ("Habits"), each as "file: import". */
export function findOddImports(file: string, text: string): string[] {
  const ownFolder = `${posix.dirname(file).split('/', 2).join('/')}/`;
  return [...text.matchAll(IMPORT)]
    .map(([, , , specifier]) => specifier)
    .filter((specifier) => {
      const isOwn = resolve(file, specifier).startsWith(ownFolder);
      // "#" doesn't lead to names with an ending, such as `setup.mjs`.
      return isOwn ? specifier.startsWith('#') : /^\.\.(?!.*\.(json|m?[jt]s)$)/.test(specifier);
    })
    .map((specifier) => `${file}: ${specifier}`);
}
