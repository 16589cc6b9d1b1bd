/** Decides whether the data of the championship is old enough to be fetched again. */
export interface ChampionshipCacheStrategy<Config = unknown> {
  configure(config: Config): void;
  isExpired(): boolean;
  /** Called when the data has just been asked for. */
  renew(): void;
}
