/** Reports the progress of the start to the surrounding platform. The base class does nothing. */
export class PlatformLauncher {
  async init(): Promise<void> {}

  /**
   * Ends the platform's loading screen. Called when the game is loaded, and also earlier if the player has to
   * see a window.
   */
  async complete(): Promise<void> {}

  /** Whether the game shows its own progress. */
  hasLoadingProgress(): boolean {
    return true;
  }

  /** From 0 to 1. */
  setLoadingProgress(_fraction: number): void {}

  /** Where the platform runs the game, such as "IOS". */
  async getContext(): Promise<string | undefined> {
    return undefined;
  }
}
