import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { filesBelow } from './filesBelow.ts';

/**
 * Code that replaces a module or a component of the game, or uses all of its real services (`appRegistry`).
 * Components called "Test…" replace nothing.
 */
const REPLACES = /^vi\.mock\(|^\s*@component\('(?!Test)|appRegistry/m;

/** Returns the tests that replace parts of the game, and so can't share a process with all others. */
export function isolatedTests(folders: readonly string[]) {
  const texts = folders
    .flatMap((folder) => filesBelow(folder).map((name) => `${folder}/${name}`))
    .filter((file) => /\.(test|fixture)\.ts$/.test(file))
    .map((file) => [file, readFileSync(file, 'utf8')] as const);
  const alone: string[] = [];
  /** Tests that share the replacements of a fixture, and so don't disturb each other. */
  const withFixture = new Set<string>();
  const fixtures: string[] = [];
  for (const [file, text] of texts) {
    if (!REPLACES.test(text)) continue;
    if (file.endsWith('.fixture.ts')) fixtures.push(file);
    else alone.push(file);
  }
  // The list grows during the loop.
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
