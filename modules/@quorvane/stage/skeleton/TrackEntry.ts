import { EPSILON } from '../motion/Action';
import type { RigAnimation } from './Rig';
import type { EventFile } from './SkeletonData';

/** An animation on a track: where it is, and how it plays. */
export class TrackEntry {
  /** Seconds into the animation at which a pass begins. */
  animationStart = 0;
  /** Seconds into the animation at which a pass ends. */
  animationEnd: number;
  timeScale = 1;
  /** Whether at least one pass has been played to its end. */
  complete = false;

  /** Internal: the entry that it replaced and is still mixed with. */
  replaced: TrackEntry | null = null;
  /** Seconds that the mixing takes. */
  private mixTime = 0;
  /** Seconds since the mixing began. */
  private mixed = 0;
  /** Seconds into the current pass. */
  private time = 0;
  private nextEvent = 0;

  constructor(
    /** Internal. */
    readonly animation: RigAnimation,
    public loop: boolean,
  ) {
    this.animationEnd = animation.length;
  }

  get animationName(): string {
    return this.animation.name;
  }

  /** Seconds into the animation. */
  get position(): number {
    return this.animationStart + Math.min(this.time, this.length);
  }

  get length(): number {
    return Math.max(0, this.animationEnd - this.animationStart);
  }

  /** How much of it shows while it's mixed in, 0 to 1. */
  get mixShare(): number {
    return this.replaced ? this.mixed / this.mixTime : 1;
  }

  /** Whether the next seconds change what it shows. */
  movesWithin(seconds: number): boolean {
    if (this.replaced) return true;
    if (!this.animation.isVisible || (this.complete && !this.loop)) return false;
    const { position } = this;
    const next = position + seconds * this.timeScale;
    // A calm animation isn't drawn in every frame, so its latest movement may still have to be drawn.
    return this.isCalm || next > this.animationEnd || !isStill(this.animation, position, next);
  }

  /** Whether it moves so slowly that it needs no drawing in every frame. */
  get isCalm(): boolean {
    return this.replaced === null && this.animation.isCalm;
  }

  /** Begins to mix it with the entry that it replaces; without a `mixTime` it shows alone at once. */
  follow(replaced: TrackEntry | null, mixTime: number): void {
    this.replaced = mixTime > 0 ? replaced : null;
    this.mixTime = mixTime;
  }

  /** Advances without reporting any events. */
  skip(seconds: number): void {
    this.mix(seconds);
    this.time += seconds * this.timeScale;
    if (this.loop && this.length > EPSILON) this.time %= this.length;
  }

  skipToEnd(): void {
    this.time = this.length;
    this.complete = true;
  }

  /**
   * Advances, and calls `tell` with each event, and with null at each end of a pass; it returns whether to go
   * on. Returns the seconds left over after the last pass that ended, or null if none did.
   */
  advance(seconds: number, tell: (event: EventFile | null) => boolean): number | null {
    this.mix(seconds);
    if (this.complete && !this.loop) return seconds;
    this.time += seconds * this.timeScale;
    let left: number | null = null;
    for (;;) {
      if (!this.emitEvents(tell) || this.time < this.length - EPSILON) return left;
      this.complete = true;
      left = this.timeScale > 0 ? Math.max(0, (this.time - this.length) / this.timeScale) : 0;
      if (!tell(null) || !this.loop) return left;
      // An animation without length completes one pass per frame.
      this.time = this.length > EPSILON ? Math.max(0, this.time - this.length) : 0;
      this.nextEvent = 0;
      if (this.length <= EPSILON) return left;
    }
  }

  private emitEvents(tell: (event: EventFile) => boolean): boolean {
    const { events } = this.animation;
    while (this.nextEvent < events.length && events[this.nextEvent].time <= this.position + EPSILON) {
      const event = events[this.nextEvent++];
      if (event.time >= this.animationStart && !tell(event)) return false;
    }
    return true;
  }

  private mix(seconds: number): void {
    if (!this.replaced) return;
    this.mixed += seconds;
    this.replaced.skip(seconds);
    if (this.mixed >= this.mixTime) this.replaced = null;
  }
}

function isStill({ numbers, pictures, order }: RigAnimation, from: number, to: number): boolean {
  return (
    numbers.every(({ line }) => line.isConstant(from, to)) &&
    pictures.every(({ line }) => line.isConstant(from, to)) &&
    (order === null || order.isConstant(from, to))
  );
}
