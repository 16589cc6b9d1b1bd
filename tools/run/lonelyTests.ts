import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

/** Takes the place of a module or of a component that the game knows by that name, or brings up the whole game. */
const REPLACES = /^vi\.mock\(|^\s*@component\(|appRegistry/m;

/** Tests that leave behind something in the place of the game's own: no other may share a process with them. */
export function lonelyTests(folders: readonly string[]): string[] {
  const texts = folders
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => join(folder, name)),
    )
    .filter((file) => /\.(test|fixture)\.ts$/.test(file))
    .map((file) => [file, readFileSync(file, 'utf8')] as const);
  const lonely = new Set<string>();
  const imports: string[] = [];
  for (let before = -1; before < lonely.size; ) {
    before = lonely.size;
    for (const [file, text] of texts) {
      if (lonely.has(file) || !(REPLACES.test(text) || imports.some((name) => text.includes(name)))) continue;
      lonely.add(file);
      if (file.endsWith('.fixture.ts')) imports.push(`/${basename(file, '.ts')}'`);
    }
  }
  return [...lonely].filter((file) => file.endsWith('.test.ts'));
}
