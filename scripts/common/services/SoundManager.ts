/** Plays sounds and music. */
export interface SoundManager {
  /** The kind of sound file that this device plays. */
  readonly format: string;
}
