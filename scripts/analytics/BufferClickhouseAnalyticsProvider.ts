import { URL } from '@quorvane/corebits';
import { ClickhouseAnalyticsProvider, type ClickhouseAnalyticsProviderOptions } from '@quorvane/hostlink';
import { type ChunkedStorage, ModifyingStatus } from '#scripts/data-storage/ChunkedStorage';
import { compareChunkKeys, oldestKeys, pickBatch } from './chunks';

/** Sizes are in characters. */
export interface BufferClickhouseAnalyticsProviderOptions extends ClickhouseAnalyticsProviderOptions {
  storage: ChunkedStorage;
  apiRoute?: string;
  /** The limit for one request. */
  apiBodyLimit?: number;
  chunkSizeLimit?: number;
  /** Beyond this size, the oldest events are dropped. */
  storageSizeLimit?: number;
  /** Milliseconds to wait after a failure. */
  flushErrorTimeout?: number;
  /** Stands between the time and the counter in a chunk's key. */
  chunkKeySeparator?: string;
  /** Logs to the console what happens. */
  debug?: boolean;
  /** Query parameters of every request; functions are called each time. */
  urlDebugData?: Record<string, unknown>;
}

/** Keeps events on the device, even across restarts, until the statistics endpoint has received them. */
export class BufferClickhouseAnalyticsProvider extends ClickhouseAnalyticsProvider {
  /** The developer console changes it. */
  _apiRoute: string;

  private readonly storage: ChunkedStorage;
  private readonly apiBodyLimit: number;
  private readonly chunkSizeLimit: number;
  private readonly storageSizeLimit: number;
  private readonly flushErrorTimeout: number;
  private readonly chunkKeySeparator: string;
  private readonly debug: boolean;
  private readonly urlDebugData: Record<string, unknown>;
  private isFlushing = false;
  private isClearing = false;
  private lastFlushErrorTimestamp = 0;

  constructor(options: BufferClickhouseAnalyticsProviderOptions) {
    super(options);
    this.storage = options.storage;
    this._apiRoute = options.apiRoute ?? '/log-many';
    this.apiBodyLimit = options.apiBodyLimit || 256_000;
    this.chunkSizeLimit = options.chunkSizeLimit || 51_200;
    this.storageSizeLimit = options.storageSizeLimit || 2_097_152;
    this.flushErrorTimeout = options.flushErrorTimeout || 10_000;
    this.chunkKeySeparator = options.chunkKeySeparator ?? '.';
    this.debug = options.debug ?? false;
    this.urlDebugData = options.urlDebugData ?? {};
  }

  override async init(): Promise<void> {
    await this.storage.load();
    this._flush();
  }

  /** Completes when the event is stored, and sends it later. If the device can't store it, it is lost. */
  override async logEvent(name: string, data: object): Promise<void> {
    if (!this.storage.isLoaded()) return;
    const text = JSON.stringify(this._createEvent(name, data));
    const status = await this.storage.modifyChunk(this.keyWithRoom(text.length + 1), (stored) =>
      stored ? `${stored},${text}` : text,
    );
    // When the device is full, the player's progress matters more than statistics.
    if (status === ModifyingStatus.WriteError) this._clear(0);
    else if (this.storage.getSize() > this.storageSizeLimit) this._clear(this.storageSizeLimit);
    else this._flush();
  }

  getDebugInfo() {
    const { apiBodyLimit, chunkSizeLimit, storageSizeLimit, flushErrorTimeout, chunkKeySeparator } = this;
    const { isFlushing, isClearing, lastFlushErrorTimestamp } = this;
    return {
      storage: this.storage.getDebugInfo(),
      apiUrl: this._apiUrl + this._apiRoute,
      apiBodyLimit,
      chunkSizeLimit,
      storageSizeLimit,
      flushErrorTimeout,
      isFlushing,
      isClearing,
      lastFlushErrorTimestamp,
      chunkKeySeparator,
    };
  }

  _createEvent(name: string, data: object): { event: string; data: object } {
    return { event: this._prefixedName(name), data };
  }

  /** Drops the oldest events until the rest fits the target size. */
  async _clear(target: number): Promise<void> {
    if (this.isClearing) return;
    this.isClearing = true;
    this.tell(`start clearing to size ${target}`);
    try {
      await this.storage.waitForAllChunksUnlocked();
      const freeChunks = this.storage.getFreeChunks().sort(compareChunkKeys(this.chunkKeySeparator));
      const keys = oldestKeys(freeChunks, this.storage.getSize() - target);
      await this.whileLocked(keys, () => this.storage.deleteChunks(keys));
    } finally {
      this.isClearing = false;
    }
    this.tell(`finish clearing to size ${target}`);
  }

  /** Sends all unlocked chunks, batch after batch, until one fails. */
  private async _flush(): Promise<void> {
    if (!this.storage.isLoaded() || this.isFlushing || this.isClearing || this.isBackingOff()) return;
    this.isFlushing = true;
    try {
      for (let keys = this._findChunks(); keys.length > 0; keys = this._findChunks()) {
        await this.whileLocked(keys, () => this.sendBatch(keys));
      }
    } catch (error) {
      this.lastFlushErrorTimestamp = Date.now();
      this.logFailure(error);
    } finally {
      this.isFlushing = false;
    }
  }

  private _findChunks(): string[] {
    return pickBatch(this.storage.getFreeChunks(), this.apiBodyLimit);
  }

  private async sendBatch(keys: readonly string[]): Promise<void> {
    const texts = await this.storage.readChunks(keys);
    const address = new URL(this._apiUrl + this._apiRoute);
    for (const [name, value] of Object.entries(this.urlDebugData)) {
      address.searchParams.append(name, typeof value === 'function' ? value() : value);
    }
    await this._httpClient.request(address, { method: 'post', body: `[${texts.join(',')}]` });
    await this.storage.deleteChunks(keys);
    // Going on would send the same events again and again.
    if (keys.some((key) => this.storage.hasKey(key))) throw new Error('Sent events could not be deleted');
  }

  private async whileLocked(keys: readonly string[], work: () => Promise<void>): Promise<void> {
    this.storage.lockChunks(keys);
    try {
      await work();
    } finally {
      this.storage.unlockChunks(keys);
    }
  }

  /**
   * Whether the last failure is too recent to try again. `Math.abs`, because a player who turns the clock back
   * must not have to wait for the old time to return.
   */
  private isBackingOff(): boolean {
    return Math.abs(Date.now() - this.lastFlushErrorTimestamp) <= this.flushErrorTimeout;
  }

  private keyWithRoom(needed: number): string {
    const hasRoom = ({ data }: { data: string }): boolean => data.length <= this.chunkSizeLimit - needed;
    return this.storage.getFreeChunks().find(hasRoom)?.key ?? this.newKey();
  }

  private newKey(): string {
    const time = String(Date.now());
    let key = time;
    for (let n = 1; this.storage.hasKey(key); n++) key = `${time}${this.chunkKeySeparator}${n}`;
    return key;
  }

  /**
   * Removes the query from logged addresses: it identifies the player to anyone who reads the phone's log.
   */
  private logFailure(error: unknown): void {
    const { message = '', stack = '' } = error instanceof Error ? error : {};
    const texts = [JSON.stringify(error), message, stack];
    this.tell('log events error', ...texts.map((text) => text?.replace(/\?\S*/g, '')));
  }

  private tell(...message: unknown[]): void {
    if (this.debug) console.log('[BufferClickhouseAnalyticsProvider]', ...message);
  }
}
