/** Blocks all touches during a long operation. The base class does nothing; the game provides its own. */
export class ScreenLocker {
  lock(): Promise<void> {
    return Promise.resolve();
  }

  unlock(): Promise<void> {
    return Promise.resolve();
  }
}
