import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { filesBelow } from './filesBelow.ts';

/**
 * Takes the place of a module or of a component that the game knows by that name, or brings up the whole game. A
 * component called "Test…" is in nobody's way.
 */
const REPLACES = /^vi\.mock\(|^\s*@component\('(?!Test)|appRegistry/m;

/** Tests that leave behind something in the place of the game's own, and so can't share a process with all others. */
export function lonelyTests(folders: readonly string[]) {
  const texts = folders
    .flatMap((folder) => filesBelow(folder).map((name) => `${folder}/${name}`))
    .filter((file) => /\.(test|fixture)\.ts$/.test(file))
    .map((file) => [file, readFileSync(file, 'utf8')] as const);
  const alone: string[] = [];
  /** What a fixture replaces is replaced for all of these, so that they don't disturb each other. */
  const withFixture = new Set<string>();
  const fixtures: string[] = [];
  for (const [file, text] of texts) {
    if (!REPLACES.test(text)) continue;
    if (file.endsWith('.fixture.ts')) fixtures.push(file);
    else alone.push(file);
  }
  // The list grows while it is walked through.
  for (const fixture of fixtures) {
    const name = `/${basename(fixture, '.ts')}'`;
    for (const [file, text] of texts) {
      if (!text.includes(name) || alone.includes(file)) continue;
      if (file.endsWith('.test.ts')) withFixture.add(file);
      else if (!fixtures.includes(file)) fixtures.push(file);
    }
  }
  return { alone, withFixture: [...withFixture] };
}
