import { readFileSync } from 'node:fs';
import type { BundleRecipes, SoundRecipe } from '../recipe';
import { askedSounds } from './asked';
import { effects } from './effects';
import { makeEffect } from './makeEffect';
import { loopMargin, mp3, type Sound } from './mp3';
import { makeTune, tuneLength } from './music';
import { sceneEffects } from './sceneEffects';
import { sceneTunes } from './sceneTunes';
import { chords, tunes } from './tunes';

/** Another instrument makes every sound anew. */
const instruments = ['makeEffect.ts', 'mix.ts', 'mp3.ts', 'music.ts', 'voices.ts']
  .map((name) => readFileSync(new URL(name, import.meta.url), 'utf8'))
  .join('');

const recipe = (row: unknown, make: () => Sound, loop?: number): SoundRecipe => ({
  source: JSON.stringify(row) + instruments,
  ...(loop && { loop: [loopMargin, loopMargin + loop] }),
  make: () => mp3(make(), loop !== undefined),
});

const recipes: Readonly<Record<string, SoundRecipe>> = {
  ...Object.fromEntries(
    Object.entries({ ...effects, ...sceneEffects }).map(([name, row]) => [
      name,
      recipe(row, () => makeEffect(row), row.loop),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries({ ...tunes, ...sceneTunes }).map(([name, tune]) => [
      name,
      recipe([tune, chords], () => makeTune(tune), tuneLength(tune)),
    ]),
  ),
};

/** The game asks for the format that its device likes best; all of them play MP3. */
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
