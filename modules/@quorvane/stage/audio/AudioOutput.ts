import type { AudioClip } from '../assets';

/** Seconds. An effect that can't start within this time is skipped, unless it loops: its moment is over. */
export const MAX_EFFECT_DELAY = 0.5;

/** A sound that is being played. */
export interface Voice {
  /** Seconds into the clip. Only right at normal speed, which music always has. */
  readonly position: number;
  /** From 0 to 1, effective immediately. */
  setVolume(volume: number): void;
  stop(): void;
}

export interface HowToPlay {
  volume: number;
  loop: boolean;
  /**
   * Seconds into the clip at which to start. By default, a loop starts with the part that repeats, and other
   * clips with their first audible sound.
   */
  from?: number;
  /** 1 is as recorded; more is higher and shorter. */
  speed?: number;
}

/** What plays the clips: the browser, or a test that records them. */
export interface AudioOutput {
  /** `ended` is called when the clip is over or can't be played; `stop` may call it, too. */
  play(clip: AudioClip, options: HowToPlay, ended: () => void): Voice;
  /** Prepares a clip that is needed soon, so that it can start immediately. */
  prepare(clip: AudioClip): void;
  /**
   * Repairs an output that has gone silent for good. Returns true if it did, and what was playing has to start
   * again. Call it from within a gesture.
   */
  revive?(): boolean;
  /** Browsers refuse this until it is called from within a gesture of the player. */
  resume(): void;
  suspend(): void;
}
