import type { ChampionshipCacheStrategy } from '../ChampionshipCacheStrategy';

interface TtlConfig {
  /** Milliseconds. */
  ttl: number;
}

export class TtlChampionshipCacheStrategy implements ChampionshipCacheStrategy<TtlConfig> {
  private ttl: number | null = null;
  /** When the data was last asked for, or when that request ended. */
  private renewedAt = 0;

  configure({ ttl }: TtlConfig): void {
    this.ttl = ttl;
  }

  /**
   * Returns true only once per `ttl`, as the caller then fetches the data. `Math.abs`, because a clock that is
   * put back must not stop the championship until the old time returns.
   */
  isExpired(): boolean {
    if (this.ttl === null) throw new Error('TtlChampionshipCacheStrategy is not configured yet');
    if (Math.abs(Date.now() - this.renewedAt) <= this.ttl) return false;
    this.renewedAt = Date.now();
    return true;
  }

  renew(): void {
    this.renewedAt = Date.now();
  }
}
