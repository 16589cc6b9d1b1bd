/** Where texts are kept. The page's `localStorage` is one. */
export interface Backing {
  readonly length: number;
  key(index: number): string | null;
  getItem(key: string): string | null;
  /** Throws when there is no room left; the old text stays then. */
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/** Keeps texts as long as the program runs. `limit` is the number of characters that fit, keys included. */
export class MemoryBacking implements Backing {
  private readonly texts = new Map<string, string>();

  constructor(private readonly limit = Number.POSITIVE_INFINITY) {}

  get length(): number {
    return this.texts.size;
  }
  key(index: number): string | null {
    return [...this.texts.keys()][index] ?? null;
  }
  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }
  setItem(key: string, text: string): void {
    let used = key.length + text.length;
    for (const [other, kept] of this.texts) if (other !== key) used += other.length + kept.length;
    if (used > this.limit) throw new Error(`There is no room left to store "${key}"`);
    this.texts.set(key, text);
  }
  removeItem(key: string): void {
    this.texts.delete(key);
  }
  clear(): void {
    this.texts.clear();
  }
}
