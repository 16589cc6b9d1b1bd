import type { AudioClip } from '../assets';

/** Seconds. An effect that was not ready in time belongs to a moment that is gone. */
export const LATEST_EFFECT = 0.5;

/** A sound that is being played. */
export interface Voice {
  /** Seconds into the clip. */
  readonly position: number;
  /** 0 to 1, at once. */
  setVolume(volume: number): void;
  stop(): void;
}

export interface HowToPlay {
  volume: number;
  loop: boolean;
  /** Seconds into the clip at which it begins; its start where there is none. */
  from?: number;
  /** 1 is as recorded; more is higher and shorter. */
  speed?: number;
}

/** What makes sound of clips: the browser, or a test that listens. */
export interface AudioOutput {
  /** `ended` is called when a clip that doesn't loop is over, or can't be played. */
  play(clip: AudioClip, how: HowToPlay, ended: () => void): Voice;
  /** The clip is soon wanted, and has to be there at once then. */
  prepare(clip: AudioClip): void;
  /** Browsers allow sound only from within a gesture of the player. */
  resume(): void;
  suspend(): void;
}
