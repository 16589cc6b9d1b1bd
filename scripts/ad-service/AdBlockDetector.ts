export class AdBlockExistsError extends Error {
  override readonly name = 'AdBlockExistsError';

  constructor(message = 'Ad block exists') {
    super(message);
  }
}

/** Detects whether something on the player's machine blocks ads. */
export abstract class AdBlockDetector {
  /** Throws `AdBlockExistsError` if ads are blocked. */
  async detect(): Promise<void> {
    if (await this._processCheckExists()) throw new AdBlockExistsError();
  }

  /** Returns whether ads are blocked. */
  protected abstract _processCheckExists(): Promise<boolean>;
}
