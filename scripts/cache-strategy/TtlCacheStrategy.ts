/** Tells whether cached data must be fetched again. */
export interface CacheStrategy {
  /** When it returns true, the next period starts at once, even if the fetch then fails. */
  isExpired(now?: number): boolean;
}

export class TtlCacheStrategy implements CacheStrategy {
  private readonly ttl: number;
  private lastExpiry = 0;

  /** `ttl` in milliseconds. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  isExpired(now = Date.now()): boolean {
    if (now <= this.lastExpiry + this.ttl) return false;
    this.lastExpiry = now;
    return true;
  }
}
