import { existsSync, readdirSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Picture } from './draw';
import { hash, writeWhole } from './files';
import type { Joined } from './join';
import { type Place, pack, type Sheet } from './pack';
import type { Pool } from './pool';
import type { Insets } from './recipe';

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

/** Files are named by what is in them, so an unchanged one is never made again. */
function openFolder(folder: string) {
  const kept = new Set(['index.json']);
  const errors: string[] = [];
  return {
    async keep(name: string, address: string, make: (file: string) => Promise<{ error?: string }> | void) {
      kept.add(name);
      const file = join(folder, name);
      if (existsSync(file)) return;
      const answer = await make(file);
      if (answer?.error) errors.push(`${address}: ${answer.error}`);
    },
    finish(index: unknown) {
      if (errors.length) throw new AggregateError(errors);
      writeWhole(join(folder, 'index.json'), JSON.stringify(index));
      for (const name of readdirSync(folder))
        if (!kept.has(name)) rmSync(join(folder, name), { force: true });
    },
  };
}

/** The files of a bundle and the index that the game finds them by. Answers the number of sheets. */
export async function writeBundle(set: Joined, pictures: Picture[], output: string, pool: Pool) {
  const { bundle } = set;
  const folder = openFolder(join(output, bundle));

  const writeSheet = async ({ width, height, places }: Sheet<Picture>) => {
    const frames = places.map(({ item, x, y }) => ({ ...item, x, y }));
    const content = frames.map(({ file, x, y }) => `${basename(file)} ${x} ${y}`);
    const image = `${hash(`${width} ${height}`, ...content)}.png`;
    const sheet = { width, height, frames };
    await folder.keep(image, `${bundle}/${image}`, (file) => pool.run({ kind: 'sheet', sheet, file }));
    const named = places.flatMap((place) =>
      place.item.addresses.map(({ path, insets }) => [path, frameOf(place, insets)] as const),
    );
    return { image, width, height, frames: Object.fromEntries(named) };
  };

  const writeRecords = async (records: Readonly<Record<string, unknown>>) => {
    const names: Record<string, string> = {};
    for (const [path, record] of Object.entries(records)) {
      const text = JSON.stringify(record);
      const name = `${hash(text)}.json`;
      await folder.keep(name, `${bundle}/${path}`, (file) => writeWhole(file, text));
      names[path] = name;
    }
    return names;
  };

  const writeSounds = async () => {
    const names = Object.entries(set.sounds).map(async ([path, { source, extension }]) => {
      const name = `${hash(source)}.${extension}`;
      await folder.keep(name, `${bundle}/${path}`, (file) => pool.run({ kind: 'sound', bundle, path, file }));
      return [path, name] as const;
    });
    return Object.fromEntries(await Promise.all(names));
  };

  const [atlases, sounds, json, skeletons] = await Promise.all([
    Promise.all(packFolders(pictures).map(writeSheet)),
    writeSounds(),
    writeRecords(set.json),
    writeRecords(set.skeletons),
  ]);
  folder.finish({ atlases, sounds, json, skeletons });
  return atlases.length;
}
