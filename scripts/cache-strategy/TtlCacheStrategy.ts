/** Says whether something kept for a while is to be fetched anew. */
export interface CacheStrategy {
  isExpired(now?: number): boolean;
}

export class TtlCacheStrategy implements CacheStrategy {
  private readonly ttl: number;
  private lastExpiry = 0;

  /** `ttl` in milliseconds. */
  constructor({ ttl }: { ttl: number }) {
    this.ttl = ttl;
  }

  /** Starts the next period with the question, whatever comes of the fetching. */
  isExpired(now = Date.now()): boolean {
    if (now <= this.lastExpiry + this.ttl) return false;
    this.lastExpiry = now;
    return true;
  }
}
