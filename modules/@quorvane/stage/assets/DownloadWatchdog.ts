import type { Answer } from './request';

/** Milliseconds without a byte after which a connection counts as dead. Browsers don't always notice that. */
const LONGEST_SILENCE = 30_000;
/** Milliseconds between two checks. */
const STEP = 1000;

/** When bytes last arrived for an urgent download, and for any download. */
const lastBytes = { urgent: 0, any: 0 };

/**
 * Aborts a stalled download so that it can be tried again. A slow one may go on, and it may wait while others
 * use the connection; but an urgent download doesn't wait for those that are for later.
 */
export class DownloadWatchdog {
  private readonly stop = new AbortController();
  /** The silence counts from this time on, or from the last bytes if they arrived later. */
  private since = performance.now();
  private timer: ReturnType<typeof setTimeout>;

  constructor(
    private readonly isForLater: boolean,
    private readonly longestSilence = LONGEST_SILENCE,
  ) {
    this.timer = this.scheduleCheck(longestSilence);
  }

  get signal(): AbortSignal {
    return this.stop.signal;
  }

  /** Reads the rest of the response, and notes when each part arrives. */
  async readWhole(response: Answer): Promise<Blob> {
    if (!response.body) return response.blob();
    const type = response.headers.get('content-type') ?? '';
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = response.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      this.hear();
    }
    return new Blob(parts, { type });
  }

  /** Must be called when the download is over. */
  end(): void {
    clearTimeout(this.timer);
  }

  /** Must be called when bytes have arrived, except for those that `readWhole` reads. */
  hear(): void {
    lastBytes.any = performance.now();
    if (!this.isForLater) lastBytes.urgent = lastBytes.any;
  }

  private scheduleCheck(milliseconds: number): ReturnType<typeof setTimeout> {
    const step = Math.min(milliseconds, STEP);
    const expectedAt = performance.now() + step;
    return setTimeout(() => {
      const now = performance.now();
      // While the phone is put away the page stands still, so this time doesn't count as silence.
      if (now - expectedAt > STEP) this.since = now;
      const last = Math.max(this.since, this.isForLater ? lastBytes.any : lastBytes.urgent);
      const left = last + this.longestSilence - now;
      if (left > 0) this.timer = this.scheduleCheck(left);
      else this.stop.abort(new Error('Timed out: no data received'));
    }, step);
  }
}
