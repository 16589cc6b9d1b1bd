/** What the game remembers until it is closed. */
export class UserSessionStorage {
  private readonly params = new Map<string, unknown>();

  setParam(key: string, value: unknown): void {
    this.params.set(key, value);
  }

  getParam<T = unknown>(key: string): T | undefined {
    return this.params.get(key) as T | undefined;
  }

  /** A stored null counts as present. */
  hasParam(key: string): boolean {
    return this.params.get(key) !== undefined;
  }

  /** Returns true even if nothing was stored. */
  removeParam(key: string): true {
    this.params.delete(key);
    return true;
  }
}
