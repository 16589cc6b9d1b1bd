/** Campaign parameters, name to value. */
export type Utm = Record<string, string>;

/**
 * Stands in for a service that knows which advertisement has brought the player: it returns the parameters
 * that it was given, by default none.
 */
export class MockUtmProvider {
  private utm: Utm;

  constructor(utm: Utm = {}) {
    this.utm = utm;
  }

  async getUtm(): Promise<Utm> {
    return this.utm;
  }

  setUtm(utm: Utm): void {
    this.utm = utm;
  }
}
