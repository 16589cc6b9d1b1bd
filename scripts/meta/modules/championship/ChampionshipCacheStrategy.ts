/** Whether what is known of the championship is old enough to be asked for again. */
export interface ChampionshipCacheStrategy<Config = unknown> {
  configure(config: Config): void;
  isExpired(): boolean;
  /** It has just been asked for. */
  renew(): void;
}
