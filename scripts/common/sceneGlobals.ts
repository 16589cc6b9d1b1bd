import '@quorvane/stage';

declare module '@quorvane/stage' {
  /** Values that scenes and services share while the game runs. */
  interface Globals {
    /** The scene that is loading, or was loaded last. */
    nextScene?: string;
    /** While scenes change, the one that the player leaves. */
    prevScene?: string;
    /** When the game was started, in milliseconds since 1970. */
    startGameTime?: number;
    /** Every line that characters say. */
    _dialogs?: object[];
  }
}
