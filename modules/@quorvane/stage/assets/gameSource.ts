import { SkeletonData } from '../skeleton/SkeletonData';
import { Asset, isAsset } from './Asset';
import { type ArtIndex, fontEntries, pictureEntries, readArtIndex, soundEntries } from './artFiles';
import { type BundleEntry, type BundleSource, bundleNotFound } from './BundleSource';
import { bundles } from './bundles';
import { type DownloadPreset, download } from './downloads';
import { JsonAsset } from './media';
import { type Fetch, request } from './request';
import { SpriteFrame } from './SpriteFrame';

/** The result of `import.meta.glob`, by file within the folder that holds the bundles. "./" is optional. */
export type Modules = Readonly<Record<string, () => Promise<unknown>>>;

export interface GameSourceOptions {
  /** The address of the generated art, with a folder for each bundle. */
  art?: string;
  /** Prefabs, scenes and data written as modules. Their default exports are the assets. */
  modules?: Modules;
  /** Returns more modules for a bundle. Called when the bundle is opened. */
  modulesOf?: (bundle: string) => Modules;
  fetch?: Fetch;
  /** Words by which the game's start page can be told from the pages of others. */
  startPage?: string;
}

/** The game's bundles: generated art together with content written as modules. */
export function gameSource({
  art = '/art',
  modules = {},
  modulesOf = () => ({}),
  fetch = request,
  startPage = '',
}: GameSourceOptions): BundleSource {
  return {
    async index(name) {
      const folder = `${art}/${name}`;
      const index = await readArtIndex(fetch, folder, startPage);
      const entries = new Map(
        [modules, modulesOf(name)].flatMap((group) => [...writtenEntries(group, name, index?.needs)]),
      );
      if (!index && entries.size === 0) throw bundleNotFound(name);
      // The first entry for a path wins: modules before art, pictures before folders of the same name.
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
    // Computed on demand, as only a few of the skeletons in an index are loaded.
    get dependencies() {
      return picturesOf(file).map((path) => `${bundle}/${path}`);
    },
    load: async () => new SkeletonData(file, frameAt),
  };
}

function picturesOf({ skins = {} }: SkeletonData['file']): string[] {
  const slots = Object.values(skins).flatMap((skin) => Object.values(skin));
  const pictures = slots.flatMap((slot) => Object.entries(slot));
  return [...new Set(pictures.map(([name, picture]) => picture.frame ?? name))];
}

/** Returns entries for the modules of the bundle, and skips the thousands of others quickly. */
function* writtenEntries(
  modules: Modules,
  bundle: string,
  needs: ArtIndex['needs'] = {},
): Iterable<[string, BundleEntry]> {
  const starts = [`./${bundle}/`, `${bundle}/`];
  for (const file in modules) {
    const start = starts.find((prefix) => file.startsWith(prefix));
    if (!start) continue;
    const path = file.slice(start.length).replace(/\.\w+$/, '');
    const load = async (preset?: DownloadPreset) => exported(await download(modules[file]!, preset));
    yield [path, { type: Asset, dependencies: needs[path], load }];
  }
}

function exported(module: unknown): Asset {
  const isModule = typeof module === 'object' && module !== null && 'default' in module;
  const value = isModule ? module.default : module;
  return isAsset(value) ? value : new JsonAsset(value);
}
