import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** What actions remember for the rest of the run. */
  interface Globals {
    /** After a level of an event the player has points for another one. */
    isEventLevelUpAvailable?: boolean;
    /** How often the music has changed. */
    BGMCounter?: number;
    currentBGM?: string;
  }
}
