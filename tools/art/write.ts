import { existsSync, readFileSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { SoundPart } from '@quorvane/stage';
import type { Picture } from './draw';
import { sheetFormat } from './drawSheet';
import { hash, removeAllBut, writeAtomically } from './files';
import type { Joined } from './join';
import { needOf } from './needs';
import { type Place, packTightly, type Sheet, sheetSize } from './pack';
import type { Pool } from './pool';
import type { Insets } from './recipe';
import { solidParts } from './solidParts';

/** Returns where a picture's stored part lies on the sheet, and in the whole picture, as an `ArtFrame`. */
const frameOf = ({ item, x, y }: Place<Picture>, path: string, insets?: Insets) => ({
  x,
  y,
  w: item.width,
  h: item.height,
  ox: item.left,
  oy: item.top,
  ow: item.wholeWidth,
  oh: item.wholeHeight,
  insets,
  // Only for furniture, which takes taps.
  solid: path.startsWith('things/') ? solidParts(item.file) : undefined,
});

/** Pictures that are needed together share sheets, as the game can only load whole sheets. */
function packByNeed(bundle: string, pictures: Picture[]) {
  const needs = new Map<string, Picture[]>();
  for (const picture of pictures) {
    const { width, height, addresses } = picture;
    const paths = addresses.map(({ path }) => path);
    if (Math.max(width, height) > sheetSize)
      throw new Error(`${bundle}/${paths[0]}: ${width} × ${height}, but a sheet has only ${sheetSize}`);
    const need = needOf(bundle, paths);
    needs.set(need, [...(needs.get(need) ?? []), picture]);
  }
  return [...needs].flatMap(([need, together]) => packTightly(together).map((sheet) => ({ need, ...sheet })));
}

/** A file's name is a hash of what it is made from, so existing files stay. `finish` removes old ones. */
function openFolder(folder: string) {
  const kept = new Set(['index.json']);
  return {
    async keep(name: string, address: string, make: (file: string) => Promise<{ error?: string }> | void) {
      kept.add(name);
      const file = join(folder, name);
      if (existsSync(file)) return;
      const answer = await make(file);
      if (answer?.error) throw new Error(`${address}: ${answer.error}`);
    },
    finish(index: unknown) {
      writeAtomically(join(folder, 'index.json'), JSON.stringify(index));
      removeAllBut(kept, folder);
    },
  };
}

export interface SheetFigures {
  /** The moment at which its pictures are needed, as `needOf` returns it. */
  need: string;
  bytes: number;
  pixels: number;
}

/** Writes the files of a bundle, and the index by which the game finds them. */
export async function writeBundle(
  set: Joined,
  pictures: Picture[],
  output: string,
  pool: Pool,
): Promise<SheetFigures[]> {
  const { bundle } = set;
  const folder = openFolder(join(output, bundle));

  const figures: SheetFigures[] = [];
  const writeSheet = async ({ need, width, height, places }: Sheet<Picture> & { need: string }) => {
    const frames = places.map(({ item, x, y }) => ({ ...item, x, y }));
    const content = frames.map(({ file, x, y }) => `${basename(file)} ${x} ${y}`);
    const image = `${hash(sheetFormat, `${width} ${height}`, ...content)}.webp`;
    const sheet = { width, height, frames };
    await folder.keep(image, `${bundle}/${image}`, (file) => pool.run({ kind: 'sheet', sheet, file }));
    const { size: bytes } = statSync(join(output, bundle, image));
    figures.push({ need, bytes, pixels: width * height });
    const named = places.flatMap((place) =>
      place.item.addresses.map(({ path, insets }) => [path, frameOf(place, path, insets)] as const),
    );
    return { image, width, height, bytes, frames: Object.fromEntries(named) };
  };

  const writeSounds = async () => {
    const names = Object.fromEntries(
      Object.entries(set.sounds).map(([path, { source }]) => [path, `${hash(source)}.mp3`]),
    );
    // A sound with several addresses is made only once.
    const files = new Map(Object.entries(names).map(([path, name]) => [name, path]));
    await Promise.all(
      [...files].map(([name, path]) =>
        folder.keep(name, `${bundle}/${path}`, (file) => pool.run({ kind: 'sound', bundle, path, file })),
      ),
    );
    const together = await Promise.all(set.soundGroups.map((group) => writeGroup(group, names)));
    // The game finds the sounds of a group only in its common file.
    return { ...names, ...Object.assign({}, ...together) };
  };

  /** Joins short sounds in one file, which loads faster than many small ones. */
  const writeGroup = async (paths: readonly string[], names: Readonly<Record<string, string>>) => {
    const files = [...new Set(paths.map((path) => names[path]!))];
    const sounds = files.map((name) => readFileSync(join(output, bundle, name)));
    const file = `${hash(...sounds)}.mp3`;
    await folder.keep(file, `${bundle}/${file}`, (to) => writeAtomically(to, Buffer.concat(sounds)));
    const parts = new Map<string, SoundPart>();
    let start = 0;
    for (const [i, name] of files.entries()) {
      const end = start + sounds[i]!.length;
      parts.set(name, { file, start, end });
      start = end;
    }
    return Object.fromEntries(paths.map((path) => [path, parts.get(names[path]!)!]));
  };

  const loops = Object.fromEntries(
    Object.entries(set.sounds).flatMap(([path, { loop }]) => (loop ? [[path, loop]] : [])),
  );
  const [atlases, sounds] = await Promise.all([
    Promise.all(packByNeed(bundle, pictures).map(writeSheet)),
    writeSounds(),
  ]);
  folder.finish({ atlases, sounds, loops, json: set.json, skeletons: set.skeletons });
  return figures;
}
