import type { Rect } from '../geometry';
import type { SkeletonData } from '../skeleton/SkeletonData';
import type { Asset, AssetType } from './Asset';
import { type BundleEntry, NotFoundError } from './BundleSource';
import { DownloadWatchdog } from './DownloadWatchdog';
import { type DownloadPreset, download } from './downloads';
import { Font } from './Font';
import { AudioClip } from './media';
import { type Answer, distrust, type Fetch } from './request';
import { Sheet } from './Sheet';
import { Atlas, SpriteFrame } from './SpriteFrame';

/** A picture on a sheet: the stored part, and where it lies in the whole picture of `ow` × `oh`. */
export interface ArtFrame {
  x: number;
  y: number;
  w: number;
  h: number;
  ox: number;
  oy: number;
  ow: number;
  oh: number;
  /** The borders that keep their size when the picture is stretched. */
  insets?: [left: number, top: number, right: number, bottom: number];
  /** See `SpriteFrame`. */
  solid?: Rect[];
}

/** An image with many pictures; `bytes` is the size of its file. */
export interface ArtSheet {
  image: string;
  width: number;
  height: number;
  bytes: number;
  frames: Record<string, ArtFrame>;
}

/** `index.json` of a bundle's generated art. It names sheets and sound files, and contains small records. */
export interface ArtIndex {
  /** The sheets. The class `Atlas` is something else: a folder of pictures. */
  atlases?: ArtSheet[];
  sounds?: Record<string, string | SoundPart>;
  /** The start and end, in seconds, of the part that a sound repeats. */
  loops?: Record<string, [start: number, end: number]>;
  json?: Record<string, unknown>;
  skeletons?: Record<string, SkeletonData['file']>;
  fonts?: Record<string, ArtFont>;
  /** The addresses that the bundle's prefabs and scenes look up. The build of the page adds them. */
  needs?: Record<string, string[]>;
}

/** Short sounds that are used together share one file. This is the range of bytes of one of them. */
export interface SoundPart {
  file: string;
  start: number;
  end: number;
}

/** Letters that extend one of the page's font families, for the given range. */
export interface ArtFont {
  family: string;
  /** Must match the weights of the family's own letters, or the page won't treat both as one font. */
  weights: string[];
  range: string;
  files: string[];
}

/** Without a screen, sounds and fonts aren't downloaded. */
const hasScreen = (): boolean => typeof document !== 'undefined';

/** Milliseconds without data until an index is requested again. Short, as nothing can start without it. */
const LONGEST_SILENCE_OF_INDEX = 10_000;

/**
 * Returns null if the bundle has no art. Some servers then answer with the start page, which contains
 * `startPage`.
 */
export async function readArtIndex(
  fetch: Fetch,
  folder: string,
  startPage: string,
): Promise<ArtIndex | null> {
  const url = `${folder}/index.json`;
  try {
    return await download(async () => {
      const file = await get(fetch, url, 'bundle', LONGEST_SILENCE_OF_INDEX, startPage);
      try {
        return JSON.parse(await file.text()) as ArtIndex;
      } catch (error) {
        distrust(url);
        throw error;
      }
    }, 'bundle');
  } catch (error) {
    if (error instanceof NotFoundError) return null;
    throw error;
  }
}

/** An entry that needs nothing but the index. */
const instantEntry = (type: AssetType, make: () => Asset): BundleEntry => ({
  type,
  make,
  load: async () => make(),
});

/** Returns an entry for each picture, and an atlas for each folder of pictures. */
export function* pictureEntries(
  fetch: Fetch,
  folder: string,
  index: ArtIndex,
): Iterable<[string, BundleEntry]> {
  const folders = new Map<string, FrameMaker[]>();
  for (const record of index.atlases ?? []) {
    const sheet = sheetOf(fetch, folder, record);
    for (const [path, frame] of Object.entries(record.frames)) {
      const make = () => frameOn(sheet(), frame);
      yield [path, instantEntry(SpriteFrame, make)];
      const slash = path.lastIndexOf('/');
      if (slash < 0) continue;
      const siblings = folders.get(path.slice(0, slash));
      if (siblings) siblings.push([path.slice(slash + 1), make]);
      else folders.set(path.slice(0, slash), [[path.slice(slash + 1), make]]);
    }
  }
  for (const [path, frames] of folders)
    yield [path, instantEntry(Atlas, () => new Atlas(() => inOrder(frames)))];
}

export function* soundEntries(
  fetch: Fetch,
  folder: string,
  index: ArtIndex,
): Iterable<[string, BundleEntry]> {
  const shared = new Map<string, Promise<ArrayBuffer>>();
  const readWhole = async (url: string, preset?: DownloadPreset): Promise<ArrayBuffer> =>
    (await get(fetch, url, preset)).arrayBuffer();
  const readShared = (url: string, preset?: DownloadPreset): Promise<ArrayBuffer> => {
    const cached = shared.get(url);
    if (cached) return cached;
    const whole = readWhole(url, preset);
    shared.set(url, whole);
    whole.catch(() => shared.delete(url));
    return whole;
  };
  for (const [path, place] of Object.entries(index.sounds ?? {})) {
    const isPart = typeof place === 'object';
    const url = `${folder}/${isPart ? place.file : place}`;
    const read = (preset?: DownloadPreset) =>
      isPart
        ? readShared(url, preset).then((whole) => whole.slice(place.start, place.end))
        : readWhole(url, preset);
    const load = async (preset?: DownloadPreset) =>
      new AudioClip(
        url,
        0,
        hasScreen() ? await download(() => read(preset), preset) : null,
        index.loops?.[path],
      );
    yield [path, { type: AudioClip, load }];
  }
}

export function* fontEntries(fetch: Fetch, folder: string, index: ArtIndex): Iterable<[string, BundleEntry]> {
  for (const [path, { family, weights, range, files }] of Object.entries(index.fonts ?? {})) {
    const addLetters = async (file: string, preset?: DownloadPreset): Promise<void> => {
      const letters = await download(
        async () => (await get(fetch, `${folder}/${file}`, preset)).arrayBuffer(),
        preset,
      );
      // Some browsers refuse a font, or keep a truncated one for ever. The phone's own letters then do.
      for (const weight of weights)
        await new FontFace(family, letters, { weight, unicodeRange: range }).load().then(
          (face) => document.fonts.add(face),
          (error) => console.warn(`Cannot use the font ${file}:`, error),
        );
    };
    const load = async (preset?: DownloadPreset): Promise<Font> => {
      if (hasScreen()) await Promise.all(files.map((file) => addLetters(file, preset)));
      return new Font(family);
    };
    yield [path, { type: Font, load }];
  }
}

/** Fetches a whole file. Preloads get a low priority, as browsers limit the requests to a server. */
async function get(
  fetch: Fetch,
  url: string,
  preset?: DownloadPreset,
  silenceLimit?: number,
  startPage?: string,
): Promise<Blob> {
  const isForLater = preset === 'preload';
  const watch = new DownloadWatchdog(isForLater, silenceLimit);
  try {
    const priority = isForLater ? 'low' : 'auto';
    const response = await fetch(url, { priority, signal: watch.signal, onPart: () => watch.hear() });
    if (!response.ok) throw refusal(url, response);
    const file = await watch.readWhole(response);
    if (!file.type.includes('text/html')) return file;
    if (startPage !== undefined && (await file.text()).includes(startPage)) throw new NotFoundError(url);
    // It comes from somebody on the way, such as a hotel's network that wants the player to log in.
    distrust(url);
    throw new Error(`${url} was answered with another page`);
  } catch (error) {
    // Browsers let a request wait for an earlier one of the same file, even if that one is lost.
    if (watch.signal.aborted) distrust(url);
    throw error;
  } finally {
    watch.end();
  }
}

/** Only these statuses say that there is no such file. Others may be over soon, such as a bot protection's 403. */
function refusal(url: string, { status }: Answer): Error {
  const text = `${url} was answered with ${status}`;
  return status === 404 || status === 410 ? new NotFoundError(text) : new Error(text);
}

/** The sheet is shared while any of its pictures is in use. */
function sheetOf(fetch: Fetch, folder: string, { image, width, height, bytes }: ArtSheet): () => Sheet {
  const url = `${folder}/${image}`;
  let current: WeakRef<Sheet> | null = null;
  const read = (preset?: DownloadPreset): Promise<Blob> => get(fetch, url, preset);
  return () => {
    let sheet = current?.deref();
    if (!sheet) {
      sheet = new Sheet(width, height, url, bytes, (preset) => download(() => read(preset), preset));
      current = new WeakRef(sheet);
    }
    return sheet;
  };
}

function frameOn(sheet: Sheet, { x, y, w, h, ox, oy, ow, oh, insets, solid }: ArtFrame): SpriteFrame {
  const [left, top, right, bottom] = insets ?? [0, 0, 0, 0];
  return new SpriteFrame(sheet, {
    rect: { x, y, width: w, height: h },
    offset: { x: ox, y: oy },
    originalSize: { width: ow, height: oh },
    insets: { left, top, right, bottom },
    solid,
  });
}

type FrameMaker = [name: string, make: () => SpriteFrame];

/** Sheets are packed by size, so the frames are sorted by the numbers in their names. */
function inOrder(frames: readonly FrameMaker[]): [name: string, frame: SpriteFrame][] {
  const byNumber = new Intl.Collator('en', { numeric: true });
  return frames
    .toSorted(([a], [b]) => byNumber.compare(a, b))
    .map(([name, make]) => {
      const frame = make();
      frame.name = name;
      return [name, frame];
    });
}
