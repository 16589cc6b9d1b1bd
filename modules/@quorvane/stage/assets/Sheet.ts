import { NotFoundError } from './BundleSource';
import type { DownloadPreset } from './downloads';
import { distrust } from './request';
import { Texture } from './Texture';
import { viewer } from './viewer';

/** Milliseconds before a sheet that the server doesn't know is requested again. */
const RETRY_DELAY = 60_000;

/** An image with many pictures. Loading them doesn't fetch its file; the first one that is shown does. */
export class Sheet extends Texture {
  private file: Promise<Blob> | null = null;
  private refusedUntil = 0;

  constructor(
    width: number,
    height: number,
    url: string,
    /** The size of its file. */
    readonly bytes: number,
    private readonly download: (preset?: DownloadPreset) => Promise<Blob>,
  ) {
    super(width, height, null, url);
  }

  get isRefused(): boolean {
    return performance.now() < this.refusedUntil;
  }

  /** A failed download can be repeated immediately, but a missing file only after `RETRY_DELAY`. */
  fetch(preset?: DownloadPreset): Promise<Blob> {
    if (this.file && (this.refusedUntil === 0 || this.isRefused)) return this.file;
    this.refusedUntil = 0;
    const file = this.download(preset);
    this.file = file;
    file.catch((error) => {
      if (error instanceof NotFoundError) this.refusedUntil = performance.now() + RETRY_DELAY;
      else this.file = null;
    });
    return file;
  }

  /** Fetches the sheet now, so that the player doesn't wait for the network later. */
  async fetchAhead(preset?: DownloadPreset): Promise<void> {
    if (viewer.isWatching) await this.fetch(preset);
  }

  /** Called when the file can't be read. If it was cut off on its way, the browser may have kept only a part. */
  forget({ size }: Blob): void {
    if (size !== this.bytes) distrust(this.url);
    this.file = null;
  }
}

let makeReady: (sheet: Sheet) => Promise<void> = async () => {};

/** Sets how a sheet is made ready to draw. Without a screen, nothing has to be done. */
export function setSheetPreparer(next: typeof makeReady): void {
  makeReady = next;
}

/** Makes fetched sheets ready to draw, before the player sees them. */
export async function prepareQuietly(sheets: Iterable<Sheet>, isWanted = (): boolean => true): Promise<void> {
  for (const sheet of new Set(sheets)) {
    if (!isWanted()) return;
    await makeReady(sheet);
  }
}

/**
 * Fetches sheets for later, the smallest first and one at a time, so that what the player wants meanwhile has
 * the connection nearly to itself.
 */
export async function fetchQuietly(sheets: Iterable<Sheet>, isWanted = (): boolean => true): Promise<void> {
  for (const sheet of [...new Set(sheets)].sort((a, b) => a.bytes - b.bytes)) {
    if (!isWanted()) return;
    await sheet.fetchAhead('preload');
  }
}
