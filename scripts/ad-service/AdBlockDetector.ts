export class AdBlockExistsError extends Error {
  override readonly name = 'AdBlockExistsError';

  constructor(message = 'Ad block exists') {
    super(message);
  }
}

/** Finds out whether something on the player's machine keeps ads away. */
export abstract class AdBlockDetector {
  /** Fails when there is such a thing. */
  async detect(): Promise<void> {
    if (await this._processCheckExists()) throw new AdBlockExistsError();
  }

  protected abstract _processCheckExists(): Promise<boolean>;
}
