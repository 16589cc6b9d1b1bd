import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** What actions remember for the rest of the run. */
  interface Globals {
    /** After a level-up the player already has the points for another one. */
    isEventLevelUpAvailable?: boolean;
    /** How many times the music has changed. */
    BGMCounter?: number;
    currentBGM?: string;
  }
}
