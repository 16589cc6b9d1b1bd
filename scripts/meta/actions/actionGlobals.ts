import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** Values that actions keep until the game is restarted. */
  interface Globals {
    /** After a level-up the player already has the points for another one. */
    isEventLevelUpAvailable?: boolean;
    /** How many times the music has changed. */
    BGMCounter?: number;
    currentBGM?: string;
  }
}
