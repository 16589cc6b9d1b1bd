/** Decides whether the data of the championship is old enough to be fetched again. */
export interface ChampionshipCacheStrategy<Config = unknown> {
  configure(config: Config): void;
  isExpired(): boolean;
  /** Called at the end of each request for the data, also if it has failed. */
  renew(): void;
}
