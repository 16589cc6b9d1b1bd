import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** What the room scene remembers for the rest of the run. */
  interface Globals {
    /** The characters have waved, or the player didn't want to see them. */
    charactersGreetingsComplete?: boolean;
    /** The tasks window should open by itself at the next opportunity. */
    needAutoShowMetaTaskWindow?: boolean;
    /** The offers of events have been shown once; from now on each waits until it is due. */
    currentEventOfferShownOnStart?: boolean;
    /** The player may be asked to rate the game. */
    showRateWindow?: boolean;
  }
}
