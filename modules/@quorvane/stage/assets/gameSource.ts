import { SkeletonData } from '../skeleton/SkeletonData';
import { Asset, isAsset } from './Asset';
import {
  type ArtIndex,
  type Fetch,
  fontEntries,
  pictureEntries,
  readArtIndex,
  soundEntries,
} from './artFiles';
import { type BundleEntry, type BundleSource, bundleNotFound, splitAddress } from './BundleSource';
import { bundles } from './bundles';
import { download } from './downloads';
import { JsonAsset } from './media';
import { SpriteFrame } from './SpriteFrame';

/** What `import.meta.glob` gives: by file, relative to the folder that holds the bundles. */
export type Modules = Readonly<Record<string, () => Promise<unknown>>>;

export interface GameSourceOptions {
  /** Where generated art is served, a folder for each bundle. */
  art?: string;
  /** Prefabs, scenes and data written as modules. Their default exports are the assets. */
  modules?: Modules;
  fetch?: Fetch;
}

/** The game's bundles: generated art together with content written as modules. */
export function gameSource({
  art = '/art',
  modules = {},
  fetch = (url, how) => globalThis.fetch(url, how),
}: GameSourceOptions): BundleSource {
  const written = byBundle(modules);
  return {
    async index(name) {
      const folder = `${art}/${name}`;
      const index = await readArtIndex(fetch, folder);
      const own = written.get(name);
      if (!index && !own) throw bundleNotFound(name);
      // The first one on a path stays: a picture comes before the folder of the same name.
      const entries = new Map<string, BundleEntry>();
      for (const [path, entry] of own ?? [])
        entries.set(path, { ...entry, dependencies: index?.needs?.[path] });
      for (const [path, entry] of artEntries(fetch, name, folder, index ?? {})) {
        if (!entries.has(path)) entries.set(path, entry);
      }
      return entries;
    },
  };
}

function* artEntries(
  fetch: Fetch,
  bundle: string,
  folder: string,
  index: ArtIndex,
): Iterable<[string, BundleEntry]> {
  yield* soundEntries(fetch, folder, index);
  yield* fontEntries(fetch, folder, index);
  for (const [path, record] of Object.entries(index.json ?? {})) {
    yield [path, { type: JsonAsset, load: async () => new JsonAsset(record) }];
  }
  for (const [path, file] of Object.entries(index.skeletons ?? {})) {
    yield [path, skeletonEntry(bundle, file)];
  }
  yield* pictureEntries(fetch, folder, index);
}

function skeletonEntry(bundle: string, file: SkeletonData['file']): BundleEntry {
  const frameAt = (path: string) => bundles.get(bundle)?.get(path, SpriteFrame) ?? null;
  return {
    type: SkeletonData,
    dependencies: picturesOf(file).map((path) => `${bundle}/${path}`),
    load: async () => new SkeletonData(file, frameAt),
  };
}

function picturesOf({ skins = {} }: SkeletonData['file']): string[] {
  const slots = Object.values(skins).flatMap((skin) => Object.values(skin));
  const pictures = slots.flatMap((slot) => Object.entries(slot));
  return [...new Set(pictures.map(([name, picture]) => picture.frame ?? name))];
}

function byBundle(modules: Modules): Map<string, Map<string, BundleEntry>> {
  const found = new Map<string, Map<string, BundleEntry>>();
  for (const [file, load] of Object.entries(modules)) {
    const [bundle, path] = splitAddress(file.replace(/^(\.?\/)+/, '').replace(/\.\w+$/, ''));
    const entries = found.get(bundle) ?? new Map<string, BundleEntry>();
    found.set(bundle, entries);
    entries.set(path, { type: Asset, load: async (preset) => exported(await download(load, preset)) });
  }
  return found;
}

function exported(module: unknown): Asset {
  const isModule = typeof module === 'object' && module !== null && 'default' in module;
  const value = isModule ? module.default : module;
  return isAsset(value) ? value : new JsonAsset(value);
}
