import { readFileSync } from 'node:fs';
import { isTune, sceneSounds } from '#scripts/game-loader/states/soundLists';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { BundleRecipes, SoundRecipe } from '../recipe';
import { askedSounds } from './asked';
import { effects } from './effects';
import { makeEffect } from './makeEffect';
import { loopMargin, mp3, type Sound } from './mp3';
import { makeTune, tuneLength } from './music';
import { sceneEffects } from './sceneEffects';
import { readScore } from './score';
import { scores } from './scores';

/** Returns the files' code. It is part of a sound's `source`, so that a change has the sound made again. */
const codeOf = (...names: string[]) =>
  names.map((name) => readFileSync(new URL(`${name}.ts`, import.meta.url), 'utf8')).join('');
const forEffects = codeOf('makeEffect', 'mix', 'mp3', 'voices');
const forTunes = codeOf('instruments', 'loudness', 'mix', 'mp3', 'music', 'score', 'voices');

const recipe = (source: string, make: () => Sound, loopLength?: number): SoundRecipe => ({
  source,
  ...(loopLength && { loop: [loopMargin, loopMargin + loopLength] }),
  make: () => mp3(make(), loopLength !== undefined),
});

const recipes: Readonly<Record<string, SoundRecipe>> = {
  ...Object.fromEntries(
    Object.entries({ ...effects, ...sceneEffects }).map(([name, row]) => [
      name,
      recipe(JSON.stringify(row) + forEffects, () => makeEffect(row), row.loop),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(scores).map(([name, text]) => [
      name,
      recipe(text + forTunes, () => makeTune(text), tuneLength(readScore(text))),
    ]),
  ),
};

/** The game asks for the format that its device prefers. Both names hold MP3, which all devices can play. */
const formats = ['ogg', 'mp3'];

export const soundSets: BundleRecipes[] = [
  {
    bundle: 'resources',
    sounds: Object.fromEntries(
      formats.flatMap((format) =>
        Object.entries(recipes).map(([name, sound]) => [`sounds/${format}/${name}`, sound]),
      ),
    ),
    soundGroups: [SceneName.Merge, SceneName.Main].map((scene) =>
      formats.flatMap((format) =>
        sceneSounds[scene]!.filter((name) => !isTune(name)).map((name) => `sounds/${format}/${name}`),
      ),
    ),
    needed: formats.flatMap((format) => askedSounds.map((name) => `sounds/${format}/${name}`)),
  },
];
