import { readFileSync } from 'node:fs';
import type { BundleRecipes, SoundRecipe } from '../recipe';
import { askedSounds } from './asked';
import { effects } from './effects';
import { makeEffect } from './makeEffect';
import { makeTune } from './music';
import { chords, tunes } from './tunes';

/** Another instrument makes every sound anew. */
const instruments = ['makeEffect.ts', 'mix.ts', 'music.ts', 'voices.ts', 'wav.ts']
  .map((name) => readFileSync(new URL(name, import.meta.url), 'utf8'))
  .join('');

const recipe = (row: unknown, make: () => Uint8Array): SoundRecipe => ({
  source: JSON.stringify(row) + instruments,
  extension: 'wav',
  make,
});

const recipes: Readonly<Record<string, SoundRecipe>> = {
  ...Object.fromEntries(
    Object.entries(effects).map(([name, row]) => [name, recipe(row, () => makeEffect(row))]),
  ),
  ...Object.fromEntries(
    Object.entries(tunes).map(([name, tune]) => [name, recipe([tune, chords], () => makeTune(tune))]),
  ),
};

/** The game asks for the format that its device likes best; all of them decode ours. */
const formats = ['ogg', 'mp3'];

export const soundSets: BundleRecipes[] = [
  {
    bundle: 'resources',
    sounds: Object.fromEntries(
      formats.flatMap((format) =>
        Object.entries(recipes).map(([name, sound]) => [`sounds/${format}/${name}`, sound]),
      ),
    ),
    needed: formats.flatMap((format) => askedSounds.map((name) => `sounds/${format}/${name}`)),
  },
];
