/** Campaign parameters, name to value. */
export type Utm = Record<string, string>;

/** Holds the parameters of the advertisement that brought the player. */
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
