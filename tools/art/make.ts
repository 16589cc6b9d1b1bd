import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { bundleSets } from './bundles';
import { compose } from './compose';
import { hash, writeWhole } from './files';
import { fontFiles } from './fonts';
import { type Place, pack } from './pack';
import { openPool, type Pool } from './pool';
import { openProgress } from './progress';
import type { BundleRecipes, Insets, PictureRecipe } from './recipe';
import { readTrim, type Trim } from './render';

type Joined = Required<Omit<BundleRecipes, 'needed'>>;

/** One record a bundle; what is asked for and missing, or made twice, is an error with its address. */
export function joinSets(sets: readonly BundleRecipes[]): Joined[] {
  const bundles = new Map<string, Joined>();
  const errors: string[] = [];
  for (const set of sets) {
    const joined = bundles.get(set.bundle) ?? {
      bundle: set.bundle,
      pictures: {},
      json: {},
      skeletons: {},
      sounds: {},
    };
    bundles.set(set.bundle, joined);
    for (const kind of ['pictures', 'json', 'skeletons', 'sounds'] as const) {
      for (const path of Object.keys(set[kind] ?? {}))
        if (Object.hasOwn(joined[kind], path)) errors.push(`${set.bundle}/${path}: two recipes`);
      Object.assign(joined[kind], set[kind]);
    }
  }
  for (const { bundle, needed = [] } of sets)
    for (const path of needed) {
      const { pictures, json, skeletons, sounds } = bundles.get(bundle)!;
      if (![pictures, json, skeletons, sounds].some((recipes) => Object.hasOwn(recipes, path)))
        errors.push(`${bundle}/${path}: no recipe`);
    }
  if (errors.length) throw new AggregateError(errors);
  return [...bundles.values()];
}

/** The renderer belongs to the hash: another version draws anew. */
function rendererKey() {
  const { resolve } = createRequire(import.meta.url);
  const version = readFileSync(join(resolve('@resvg/resvg-js'), '../package.json'));
  return hash(version, readFileSync(new URL('./render.ts', import.meta.url)));
}

interface Picture extends Trim {
  file: string;
  addresses: { path: string; insets?: Insets }[];
}

/** Draws what the cache lacks. Equal pictures are drawn and stored once. */
async function drawPictures(sets: Joined[], cache: string, pool: Pool) {
  const key = rendererKey();
  const errors: string[] = [];
  const files = new Map<string, Map<string, Picture['addresses']>>();
  const jobs = new Map<string, { address: string; svg: string; stretches: boolean }>();
  const textOf = (recipe: PictureRecipe) => ('svg' in recipe ? recipe.svg : compose(recipe));
  for (const { bundle, pictures } of sets) {
    const ofBundle = new Map<string, Picture['addresses']>();
    files.set(bundle, ofBundle);
    for (const [path, recipe] of Object.entries(pictures)) {
      const address = `${bundle}/${path}`;
      try {
        const svg = textOf(recipe);
        const stretches = recipe.insets !== undefined;
        const file = join(cache, 'pictures', hash(key, svg, String(stretches)));
        if (!existsSync(file)) jobs.set(file, { address, svg, stretches });
        ofBundle.set(file, [...(ofBundle.get(file) ?? []), { path, insets: recipe.insets }]);
      } catch (error) {
        errors.push(`${address}: ${(error as Error).message}`);
      }
    }
  }
  const progress = openProgress('pictures', jobs.size);
  // The largest first, or the last one keeps all others waiting.
  const ordered = [...jobs].sort(([, a], [, b]) => b.svg.length - a.svg.length);
  await Promise.all(
    ordered.map(async ([file, { address, svg, stretches }]) => {
      const { error } = await pool.run({ kind: 'picture', address, svg, stretches, file });
      if (error) errors.push(`${address}: ${error}`);
      progress.step();
    }),
  );
  progress.end();
  if (errors.length) throw new AggregateError(errors);
  return new Map(
    [...files].map(([bundle, entries]) => [
      bundle,
      [...entries].map(([file, addresses]): Picture => ({ ...readTrim(file), file, addresses })),
    ]),
  );
}

const frameOf = ({ item, x, y }: Place<Picture>, insets?: Insets) => ({
  x,
  y,
  w: item.width,
  h: item.height,
  ox: item.left,
  oy: item.top,
  ow: item.wholeWidth,
  oh: item.wholeHeight,
  insets,
});

/** Folders are loaded as a whole, so each has its own sheets. */
function packFolders(pictures: Picture[]) {
  const folders = new Map<string, Picture[]>();
  for (const picture of pictures) {
    const folder = picture.addresses[0]!.path.split('/')[0]!;
    folders.set(folder, [...(folders.get(folder) ?? []), picture]);
  }
  return [...folders.values()].flatMap((inFolder) => pack(inFolder));
}

async function writeBundle(set: Joined, pictures: Picture[], output: string, pool: Pool) {
  const folder = join(output, set.bundle);
  const kept = new Set(['index.json']);
  const errors: string[] = [];
  const keep = async (name: string, make: (file: string) => Promise<{ error?: string }> | undefined) => {
    kept.add(name);
    const file = join(folder, name);
    if (existsSync(file)) return;
    const answer = await make(file);
    if (answer?.error) errors.push(answer.error);
  };
  const atlases = await Promise.all(
    packFolders(pictures).map(async (sheet) => {
      const { width, height } = sheet;
      const frames = sheet.places.map(({ item, x, y }) => ({ ...item, x, y }));
      const places = frames.map(({ file, x, y }) => `${file.slice(-20)} ${x} ${y}`);
      const image = `${hash(String(width), String(height), ...places)}.png`;
      await keep(image, (file) =>
        pool.run({
          kind: 'sheet',
          address: `${set.bundle}/${image}`,
          sheet: { width, height, frames },
          file,
        }),
      );
      const named = sheet.places.flatMap((place) =>
        place.item.addresses.map(({ path, insets }) => [path, frameOf(place, insets)] as const),
      );
      return { image, width, height, frames: Object.fromEntries(named) };
    }),
  );
  const texts = async (records: Readonly<Record<string, unknown>>) => {
    const names = Object.entries(records).map(async ([path, record]) => {
      const text = JSON.stringify(record);
      const name = `${hash(text)}.json`;
      await keep(name, (file) => {
        writeWhole(file, text);
        return undefined;
      });
      return [path, name] as const;
    });
    return Object.fromEntries(await Promise.all(names));
  };
  const sounds = Object.entries(set.sounds).map(async ([path, { source, extension }]) => {
    const name = `${hash(source)}.${extension}`;
    const address = `${set.bundle}/${path}`;
    await keep(name, async (file) => {
      const { error } = await pool.run({ kind: 'sound', address, file });
      return { error: error && `${address}: ${error}` };
    });
    return [path, name] as const;
  });
  const index = {
    atlases,
    sounds: Object.fromEntries(await Promise.all(sounds)),
    json: await texts(set.json),
    skeletons: await texts(set.skeletons),
  };
  if (errors.length) throw new AggregateError(errors);
  writeWhole(join(folder, 'index.json'), JSON.stringify(index));
  for (const name of readdirSync(folder)) if (!kept.has(name)) rmSync(join(folder, name), { force: true });
  return atlases.length;
}

export async function makeArt(output: string, cache: string): Promise<void> {
  const started = Date.now();
  const sets = joinSets(await bundleSets());
  const pool = openPool(fontFiles(join(cache, 'fonts')));
  try {
    const pictures = await drawPictures(sets, cache, pool);
    const sheets = await Promise.all(
      sets.map((set) => writeBundle(set, pictures.get(set.bundle)!, output, pool)),
    );
    const amount = sets.reduce((sum, set) => sum + Object.keys(set.pictures).length, 0);
    const seconds = ((Date.now() - started) / 1000).toFixed(1);
    console.log(`Art: ${amount} pictures on ${sheets.reduce((a, b) => a + b, 0)} sheets in ${seconds} s`);
  } finally {
    pool.close();
  }
}
