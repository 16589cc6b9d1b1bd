import type { Answer } from './request';

/** Milliseconds without a byte after which a connection counts as dead. Some never report it. */
const LONGEST_SILENCE = 30_000;
/** Milliseconds between two checks. */
const STEP = 1000;

/** When bytes last arrived for urgent downloads, and for any download. */
const heard = { now: 0, ever: 0 };

/**
 * Aborts a stalled download so that it can be tried again. A slow one may go on, and it may wait while others
 * use the connection; but an urgent download doesn't wait for those that are for later.
 */
export class DownloadWatchdog {
  private readonly stop = new AbortController();
  private since = performance.now();
  private timer: ReturnType<typeof setTimeout>;

  constructor(
    private readonly isForLater: boolean,
    private readonly longest = LONGEST_SILENCE,
  ) {
    this.timer = this.scheduleCheck(longest);
  }

  get signal(): AbortSignal {
    return this.stop.signal;
  }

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

  end(): void {
    clearTimeout(this.timer);
  }

  hear(): void {
    heard.ever = performance.now();
    if (!this.isForLater) heard.now = heard.ever;
  }

  private scheduleCheck(milliseconds: number): ReturnType<typeof setTimeout> {
    const step = Math.min(milliseconds, STEP);
    const expectedAt = performance.now() + step;
    return setTimeout(() => {
      const now = performance.now();
      // While the phone is put away the page stands still, so this time doesn't count as silence.
      if (now - expectedAt > STEP) this.since = now;
      const last = Math.max(this.since, this.isForLater ? heard.ever : heard.now);
      const left = last + this.longest - now;
      if (left > 0) this.timer = this.scheduleCheck(left);
      else this.stop.abort(new Error('Timed out: no data received'));
    }, step);
  }
}
