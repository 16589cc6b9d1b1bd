import { LocalStorage } from '@quorvane/playrig';
import { storage } from '@quorvane/stage';

/** Stores texts on the device unchanged. Writing fails if the device is full. */
export class RawLocalStorage extends LocalStorage {
  setSeparator(separator: string): void {
    this._separator = separator;
  }

  override async getItem<T = string>(key: string): Promise<T | null | undefined> {
    try {
      return storage.get(this._storedKey(key)) as T | null;
    } catch (error) {
      console.warn(error);
      return undefined;
    }
  }

  override async setItem(key: string, text: unknown): Promise<void> {
    storage.set(this._storedKey(key), String(text));
  }
}
