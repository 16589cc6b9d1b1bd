import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** What the room scene remembers for the rest of the run. */
  interface Globals {
    /** The characters have waved, got stuck, or were hidden when it was their turn. They don't wave again. */
    charactersGreetingsComplete?: boolean;
    /** The tasks window should open by itself at the next opportunity. */
    needAutoShowMetaTaskWindow?: boolean;
    /**
     * The first check for offers of events is over, even if it has shown none. From now on, an offer is only
     * shown when it is due.
     */
    currentEventOfferShownOnStart?: boolean;
    /** The player may be asked to rate the game. Nothing reads it yet. */
    showRateWindow?: boolean;
  }
}
