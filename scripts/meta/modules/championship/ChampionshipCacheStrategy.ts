/** Decides whether the data of the championship is old enough to be fetched again. */
export interface ChampionshipCacheStrategy<Config = unknown> {
  configure(config: Config): void;
  isExpired(): boolean;
  /** If it exists, it is called at the end of each request for the data, also if that has failed. */
  renew?(): void;
}
