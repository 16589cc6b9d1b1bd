import { EPSILON } from '../motion/Action';
import type { EventFile } from './SkeletonData';
import type { TrackEntry } from './TrackEntry';

interface Queued {
  readonly entry: TrackEntry;
  /** Seconds to wait once the previous entry has played a pass to its end. */
  wait: number;
  /** Whether that pass has ended, so that `wait` runs down. */
  isCounting: boolean;
}

/** Receives an entry's events, and `null` at each end of a pass. Returns whether to go on. */
type Tell = (entry: TrackEntry, event: EventFile | null) => boolean;

/** Plays one animation after the other. Several tracks play side by side. */
export class Track {
  current: TrackEntry | null = null;
  private queue: Queued[] = [];

  constructor(private readonly mixTime: (from: TrackEntry, to: TrackEntry) => number) {}

  play(entry: TrackEntry): void {
    this.queue = [];
    this.take(entry);
  }

  add(entry: TrackEntry, wait: number): void {
    if (this.current) this.queue.push({ entry, wait, isCounting: false });
    else this.take(entry);
  }

  clear(): void {
    this.current = null;
    this.queue = [];
  }

  advance(seconds: number, tell: Tell): void {
    const { current } = this;
    if (!current) return;
    const left = current.advance(seconds, (event) => {
      if (!tell(current, event) || this.current !== current) return false;
      const [next] = this.queue;
      // A loop ends with this pass if the next entry follows without delay.
      return event !== null || !next || next.wait > 0;
    });
    const [next] = this.queue;
    if (!next || this.current !== current) return;
    if (next.isCounting) next.wait -= seconds;
    else if (left !== null) {
      next.isCounting = true;
      next.wait -= left;
    }
    if (!next.isCounting || next.wait > EPSILON) return;
    this.queue.shift();
    this.take(next.entry);
    // A negative `wait` is the time by which the new entry is late. It catches up.
    this.advance(Math.max(0, -next.wait), tell);
  }

  private take(entry: TrackEntry): void {
    if (this.current) entry.follow(this.current, this.mixTime(this.current, entry));
    this.current = entry;
  }
}
