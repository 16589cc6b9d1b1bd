/** Keeps the player from touching anything during a long operation. The game knows how; the base does nothing. */
export class ScreenLocker {
  lock(): Promise<void> {
    return Promise.resolve();
  }

  unlock(): Promise<void> {
    return Promise.resolve();
  }
}
