import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { compose } from './compose';
import { hash } from './files';
import type { Joined } from './join';
import type { Pool } from './pool';
import { openProgress } from './progress';
import type { Insets, PictureRecipe } from './recipe';
import { readTrim, type Trim } from './render';

/** Part of each picture's hash, so that another version of the renderer draws it again. */
function rendererKey() {
  const { resolve } = createRequire(import.meta.url);
  const version = readFileSync(join(resolve('@resvg/resvg-js'), '../package.json'));
  return hash(version, readFileSync(new URL('./render.ts', import.meta.url)));
}

/** Reads the files that a drawing shows, so that it is drawn again when one of them changes. */
const filesIn = (svg: string) =>
  [...svg.matchAll(/<image [^>]*?href="(?!data:)([^"]+)"/g)].map(([, file]) =>
    readFileSync(file!.replaceAll('&amp;', '&')),
  );

/** A picture that has been drawn. Several addresses can share one. */
export interface Picture extends Trim {
  /** The file in the cache that has its pixels. */
  file: string;
  addresses: { path: string; insets?: Insets }[];
}

/** Draws what the cache lacks. Equal pictures are drawn and stored once. */
export async function drawPictures(sets: readonly Joined[], cache: string, pool: Pool) {
  const key = rendererKey();
  const errors: string[] = [];
  /** The addresses of each file, by bundle. */
  const files = new Map<string, Map<string, Picture['addresses']>>();
  const jobs = new Map<string, { address: string; svg: string; stretches: boolean; margin?: number }>();
  const textOf = (recipe: PictureRecipe) => ('svg' in recipe ? recipe.svg : compose(recipe));
  for (const { bundle, pictures } of sets) {
    const ofBundle = new Map<string, Picture['addresses']>();
    files.set(bundle, ofBundle);
    for (const [path, recipe] of Object.entries(pictures)) {
      const address = `${bundle}/${path}`;
      try {
        const svg = textOf(recipe);
        const stretches = recipe.insets !== undefined;
        const margin = 'svg' in recipe ? recipe.margin : undefined;
        const file = join(
          cache,
          'pictures',
          hash(key, svg, String(stretches), ...(margin ? [`${margin}`] : []), ...filesIn(svg)),
        );
        if (!existsSync(file)) jobs.set(file, { address, svg, stretches, margin });
        ofBundle.set(file, [...(ofBundle.get(file) ?? []), { path, insets: recipe.insets }]);
      } catch (error) {
        errors.push(`${address}: ${(error as Error).message}`);
      }
    }
  }
  // Begins with the largest pictures, as one of them at the end would keep everything waiting.
  const ordered = [...jobs].sort(([, a], [, b]) => b.svg.length - a.svg.length);
  const progress = openProgress(
    'pictures',
    ordered.map(([, { svg }]) => svg.length),
  );
  await Promise.all(
    ordered.map(async ([file, { address, ...drawing }]) => {
      const { error } = await pool.run({ kind: 'picture', ...drawing, file });
      if (error) errors.push(`${address}: ${error}`);
      progress.step(drawing.svg.length);
    }),
  );
  progress.end();
  if (errors.length) throw new AggregateError(errors);
  // At the first start, this takes almost as long as drawing them.
  if (jobs.size > 0) console.log('Packing the pictures...');
  return new Map(
    [...files].map(([bundle, entries]) => [
      bundle,
      [...entries].map(([file, addresses]): Picture => ({ ...readTrim(file), file, addresses })),
    ]),
  );
}
