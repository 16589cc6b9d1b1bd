import { existsSync } from 'node:fs';
import { itemSets } from './items';
import type { BundleRecipes } from './recipe';

async function optional(path: string, name: string): Promise<BundleRecipes[]> {
  const file = new URL(path, import.meta.url);
  return existsSync(file) ? (await import(file.href))[name] : [];
}

/** Everything that is made, from all who make it. */
export async function bundleSets(): Promise<BundleRecipes[]> {
  return [
    ...itemSets(),
    ...(await optional('./ui/index.ts', 'uiSets')),
    ...(await optional('./sounds/index.ts', 'soundSets')),
  ];
}
