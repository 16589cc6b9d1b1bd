import { type AudioClip, audio, type Component, MAX_EFFECT_DELAY } from '@quorvane/stage';
import { getClip } from './clips';

/** Seconds between two starts of the same clip; closer together they would only get louder. */
const MIN_INTERVAL = 0.05;

/**
 * The same sound again and again is tiring, so each repetition is higher or lower by up to this share: a
 * quarter of a semitone, as more would be out of tune with the music.
 */
const PITCH_VARIATION = 0.015;

interface Start {
  clip: AudioClip;
  loop: boolean;
}

/** Plays sound effects by their clip's path. */
export class Effects {
  /** What to stop: the last effect started from each path. */
  readonly audioIdMap = new Map<string, number>();
  /** Paths in their pause, each with what is to start after it. */
  private readonly resting = new Map<string, Start | null>();
  /** Loads that `stop` cancels: a loop that starts after its stop would never end. */
  private loading = new Set<{ path: string }>();

  /** Uses the timers of `owner`. */
  constructor(private readonly owner: Component) {}

  async play(path: string, loop: boolean): Promise<void> {
    const request = { path };
    this.loading.add(request);
    const requestedAt = Date.now();
    const found = getClip(path);
    const clip = found instanceof Promise ? await found : found;
    // Otherwise all effects missed during a lost connection would play at once.
    const isLate = !loop && Date.now() - requestedAt > 1000 * MAX_EFFECT_DELAY;
    if (this.loading.delete(request) && clip && !isLate) this.start(path, { clip, loop });
  }

  /** False when nothing was ever started from the path. */
  stop(path: string): boolean {
    for (const request of this.loading) if (request.path === path) this.loading.delete(request);
    if (this.resting.has(path)) this.resting.set(path, null);
    const id = this.audioIdMap.get(path);
    if (id !== undefined) audio.stopEffect(id);
    return id !== undefined;
  }

  stopAll(): void {
    this.loading.clear();
    for (const path of this.resting.keys()) this.resting.set(path, null);
    audio.stopAllEffects();
  }

  private start(path: string, start: Start): void {
    if (this.resting.has(path)) {
      this.resting.set(path, start);
      return;
    }
    const { clip, loop } = start;
    const speed = loop || !this.audioIdMap.has(path) ? 1 : 1 + PITCH_VARIATION * (2 * Math.random() - 1);
    this.audioIdMap.set(path, audio.playEffect(clip, loop, 1, speed));
    this.resting.set(path, null);
    this.owner.scheduleOnce(() => this.endRest(path), MIN_INTERVAL);
  }

  private endRest(path: string): void {
    const next = this.resting.get(path);
    this.resting.delete(path);
    if (next) this.start(path, next);
  }
}
