import { NotFoundError } from './BundleSource';
import type { DownloadPreset } from './downloads';
import { onlooker } from './onlooker';
import { Texture } from './Texture';

/** Milliseconds in which a sheet that the server doesn't know isn't asked for again. */
const REFUSAL = 60_000;

/** Pictures that lie on one image. It is fetched when one of them is first looked at, not when it is loaded. */
export class Sheet extends Texture {
  private file: Promise<Blob> | null = null;
  private refusedUntil = 0;

  constructor(
    width: number,
    height: number,
    url: string,
    /** Of its file. */
    readonly bytes: number,
    private readonly download: (preset?: DownloadPreset) => Promise<Blob>,
  ) {
    super(width, height, null, url);
  }

  get isRefused(): boolean {
    return performance.now() < this.refusedUntil;
  }

  /** A failure is not remembered, a refusal only for a while. */
  fetch(preset?: DownloadPreset): Promise<Blob> {
    if (this.file && (this.refusedUntil === 0 || this.isRefused)) return this.file;
    this.refusedUntil = 0;
    const file = this.download(preset);
    this.file = file;
    file.catch((error) => {
      if (error instanceof NotFoundError) this.refusedUntil = performance.now() + REFUSAL;
      else this.file = null;
    });
    return file;
  }

  /** So that nobody waits for the network later. */
  async fetchAhead(preset?: DownloadPreset): Promise<void> {
    if (onlooker.isThere) await this.fetch(preset);
  }

  /** For a file that can't be read: perhaps it was cut off on its way. */
  forget(): void {
    this.file = null;
  }
}

let bring: (sheet: Sheet) => Promise<void> = async () => {};

/** Tells how a sheet gets to where it can be drawn at once. Without a screen there is no such place. */
export function setSheetBringing(next: typeof bring): void {
  bring = next;
}

/** Once they are fetched: nobody will see them come, either. */
export async function bringQuietly(sheets: Iterable<Sheet>, isWanted = (): boolean => true): Promise<void> {
  for (const sheet of new Set(sheets)) {
    if (!isWanted()) return;
    await bring(sheet);
  }
}

/**
 * For later: the smallest first, and one at a time, so that what the player wants meanwhile has the line nearly to
 * itself.
 */
export async function fetchQuietly(sheets: Iterable<Sheet>, isWanted = (): boolean => true): Promise<void> {
  for (const sheet of [...new Set(sheets)].sort((a, b) => a.bytes - b.bytes)) {
    if (!isWanted()) return;
    await sheet.fetchAhead('preload');
  }
}
