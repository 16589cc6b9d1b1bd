import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** Values that actions keep while the game runs. They aren't saved. */
  interface Globals {
    /**
     * Whether the player still has the points for another level after a level-up. The dice board then starts
     * its checks anew, which clears this.
     */
    isEventLevelUpAvailable?: boolean;
    /** How many times the background music has changed. Events with several tunes choose by this number. */
    BGMCounter?: number;
    /** The background music that was started last. */
    currentBGM?: string;
  }
}
