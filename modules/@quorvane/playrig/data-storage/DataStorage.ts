/** Stores values by key under a prefix. The base class stores nothing. */
export class DataStorage {
  protected _prefix = '';
  protected _separator = '.';

  get separator(): string {
    return this._separator;
  }

  setPrefix(prefix: unknown): void {
    this._prefix = String(prefix);
  }

  async getItem<T = unknown>(_key: string): Promise<T | null | undefined> {
    return undefined;
  }

  async setItem(_key: string, _value: unknown): Promise<void> {}

  async removeItem(_key: string): Promise<void> {}

  /** Removes only what is under the prefix. */
  async clear(): Promise<void> {}

  /** Returns the keys without the prefix. */
  async getKeys(): Promise<string[]> {
    return [];
  }

  protected _storedKey(key: string): string {
    return this._prefix ? `${this._prefix}${this._separator}${key}` : key;
  }
}
