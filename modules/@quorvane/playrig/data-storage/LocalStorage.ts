import { storage } from '@quorvane/stage';
import { DataStorage } from './DataStorage';

/** Keeps values on the device as JSON texts. Writing fails when the device has no room. */
export class LocalStorage extends DataStorage {
  override async getItem<T = unknown>(key: string): Promise<T | null | undefined> {
    const text = storage.get(this._storedKey(key));
    if (text === null) return null;
    try {
      return JSON.parse(text) as T;
    } catch (error) {
      console.warn(error);
      return undefined;
    }
  }

  override async setItem(key: string, value: unknown): Promise<void> {
    storage.set(this._storedKey(key), JSON.stringify(value) ?? 'null');
  }

  override async removeItem(key: string): Promise<void> {
    storage.remove(this._storedKey(key));
  }

  override async clear(): Promise<void> {
    for (const key of await this.getKeys()) await this.removeItem(key);
  }

  /** Without a prefix, a key's owner isn't known, so no keys are listed (and `clear` removes nothing). */
  override async getKeys(): Promise<string[]> {
    const start = this._prefix + this._separator;
    return storage
      .keys()
      .filter((key) => key.startsWith(start))
      .map((key) => key.slice(start.length));
  }
}
