/** Tells the platform around the game how the start goes. The base has nobody to tell. */
export class PlatformLauncher {
  async init(): Promise<void> {}

  /** The game is loaded. */
  async complete(): Promise<void> {}

  /** Whether the game shows its own progress. */
  hasLoadingProgress(): boolean {
    return true;
  }

  /** From 0 to 1. */
  setLoadingProgress(_fraction: number): void {}

  async getContext(): Promise<string | undefined> {
    return undefined;
  }
}
