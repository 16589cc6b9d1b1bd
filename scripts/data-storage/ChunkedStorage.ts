import { EventEmitter } from '@quorvane/corebits';
import type { RawLocalStorage } from './RawLocalStorage';

export interface Chunk {
  readonly key: string;
  data: string;
  /** True while the chunk is being changed, sent or deleted. */
  isLocked: boolean;
}

export enum ModifyingStatus {
  /** The new text could not be made from the old one. */
  ReadError = 0,
  WriteError = 1,
  Success = 2,
}

export interface ChunkedStorageOptions {
  storage: RawLocalStorage;
  storagePrefix?: string;
  storageSeparator?: string;
  /** Logs to the console what happens. */
  debug?: boolean;
}

/** Stores text in chunks, in memory and on the device, so that adding text only rewrites one of them. */
export class ChunkedStorage extends EventEmitter {
  static readonly EVENT_ALL_CHUNKS_UNLOCKED = 'eventAllChunksUnlocked';
  static readonly ModifyingStatus = ModifyingStatus;

  private readonly storage: RawLocalStorage;
  private readonly debug: boolean;
  private readonly chunks = new Map<string, Chunk>();
  private loaded = false;

  constructor({ storage, storagePrefix = '', storageSeparator = '.', debug = false }: ChunkedStorageOptions) {
    super();
    this.storage = storage;
    this.storage.setPrefix(storagePrefix);
    this.storage.setSeparator(storageSeparator);
    this.debug = debug;
  }

  /** Never throws. Chunks that can't be read are left out; without the list of keys, nothing is loaded. */
  async load(): Promise<void> {
    let keys: string[];
    try {
      keys = await this.storage.getKeys();
    } catch (error) {
      return this.log('getKeys error, failed to load', error);
    }
    for (const key of keys) await this.loadChunk(key);
    this.loaded = true;
    this.log(`${this.chunks.size} chunks loaded, total size: ${this.getSize()}`);
  }

  isLoaded(): boolean {
    return this.loaded;
  }

  /** In characters. */
  getSize(): number {
    let size = 0;
    for (const { data } of this.chunks.values()) size += data.length;
    return size;
  }

  hasKey(key: string): boolean {
    return this.chunks.has(key);
  }

  getFreeChunks(): Chunk[] {
    return [...this.chunks.values()].filter(({ isLocked }) => !isLocked);
  }

  /** Creates the chunk if there is none. If writing fails, the chunk stays as it was. */
  async modifyChunk(key: string, change: (data: string) => string): Promise<ModifyingStatus> {
    const chunk = this.chunks.get(key) ?? { key, data: '', isLocked: false };
    this.chunks.set(key, chunk);
    this.lockChunks([key]);
    try {
      return await this.write(chunk, change);
    } finally {
      // Empty chunks aren't kept, such as a new one that could not be written.
      if (!chunk.data) this.chunks.delete(key);
      this.unlockChunks([key]);
    }
  }

  /** Returns the texts in the order of the keys, without those of missing chunks. */
  async readChunks(keys: readonly string[]): Promise<string[]> {
    return keys.flatMap((key) => {
      const chunk = this.chunks.get(key);
      if (!chunk) this.log(`${key} _getData error`, new Error(`No chunk with key ${key}`));
      return chunk ? [chunk.data] : [];
    });
  }

  /** Chunks that the device fails to delete are kept. */
  async deleteChunks(keys: readonly string[]): Promise<void> {
    for (const key of keys) if (await this.removeItem(key)) this.chunks.delete(key);
  }

  lockChunks(keys: readonly string[]): void {
    this.setLocked(keys, true);
  }

  unlockChunks(keys: readonly string[]): void {
    this.setLocked(keys, false);
  }

  async waitForAllChunksUnlocked(): Promise<void> {
    if (!this.hasLocked()) return;
    await new Promise<void>((resolve) => this.once(ChunkedStorage.EVENT_ALL_CHUNKS_UNLOCKED, resolve));
  }

  getDebugInfo(): { isLoaded: boolean; size: number; chunks: Chunk[] } {
    return { isLoaded: this.loaded, size: this.getSize(), chunks: [...this.chunks.values()] };
  }

  private async loadChunk(key: string): Promise<void> {
    try {
      const data = await this.storage.getItem(key);
      if (data) {
        this.chunks.set(key, { key, data, isLocked: false });
        return this.log(`${key} chunk loaded, size: ${data.length}`);
      }
    } catch (error) {
      return this.log(`${key} getItem error`, error);
    }
    this.log(`${key} empty item, trying to delete`);
    await this.removeItem(key);
  }

  private async write(chunk: Chunk, change: (data: string) => string): Promise<ModifyingStatus> {
    let data: string;
    try {
      data = change(chunk.data);
    } catch (error) {
      this.log(`${chunk.key} _getData error`, error);
      return ModifyingStatus.ReadError;
    }
    try {
      await this.storage.setItem(chunk.key, data);
    } catch (error) {
      this.log(`${chunk.key} setItem error`, error);
      return ModifyingStatus.WriteError;
    }
    chunk.data = data;
    return ModifyingStatus.Success;
  }

  private async removeItem(key: string): Promise<boolean> {
    try {
      await this.storage.removeItem(key);
      return true;
    } catch (error) {
      this.log(`${key} removeItem error`, error);
      return false;
    }
  }

  private setLocked(keys: readonly string[], isLocked: boolean): void {
    for (const key of keys) {
      const chunk = this.chunks.get(key);
      if (chunk) chunk.isLocked = isLocked;
    }
    if (!this.hasLocked()) this.emit(ChunkedStorage.EVENT_ALL_CHUNKS_UNLOCKED);
  }

  private hasLocked(): boolean {
    return [...this.chunks.values()].some(({ isLocked }) => isLocked);
  }

  private log(...message: unknown[]): void {
    if (this.debug) console.log('[ChunkedStorage]', ...message);
  }
}
