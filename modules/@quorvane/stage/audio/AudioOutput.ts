import type { AudioClip } from '../assets';

/** A sound that is being played. */
export interface Voice {
  /** 0 to 1, at once. */
  setVolume(volume: number): void;
  stop(): void;
}

/** What makes sound of clips: the browser, or a test that listens. */
export interface AudioOutput {
  /** `ended` is called when a clip that doesn't loop is over, or can't be played. */
  play(clip: AudioClip, loop: boolean, volume: number, ended: () => void): Voice;
  /** Browsers allow sound only from within a gesture of the player. */
  resume(): void;
  suspend(): void;
}
