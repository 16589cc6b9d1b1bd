/** Links to the game's page in a store, in the order to try them. The base knows no store. */
export class MarketURLBuilder {
  build(): string[] {
    return [];
  }
}
