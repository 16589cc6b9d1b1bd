import { type Backing, MemoryBacking } from './Backing';

/** Texts that stay on this device when the game ends. */
class TextStorage {
  private chosen: Backing | null = null;
  /** Sorted, since browsers may shuffle theirs with every new key. */
  private keys: string[] | null = null;

  get(key: string): string | null {
    return this.backing.getItem(key);
  }

  /** Throws when the device has no room left; the old text stays then. */
  set(key: string, text: string): void {
    this.keys = null;
    this.backing.setItem(key, text);
  }

  remove(key: string): void {
    this.keys = null;
    this.backing.removeItem(key);
  }

  clear(): void {
    this.keys = null;
    this.backing.clear();
  }

  get count(): number {
    return this.backing.length;
  }

  /** Returns the key at this place in an order that only changes when keys are added or removed. */
  key(index: number): string | null {
    // Another tab may have changed the keys.
    if (this.keys?.length !== this.count) {
      this.keys = Array.from({ length: this.count }, (_, i) => this.backing.key(i) ?? '').sort();
    }
    return this.keys[index] ?? null;
  }

  setBacking(backing: Backing): void {
    this.keys = null;
    this.chosen = backing;
  }

  private get backing(): Backing {
    this.chosen ??= pageStorage('localStorage') ?? new MemoryBacking();
    return this.chosen;
  }
}

/** Returns null outside a page, and if the player's settings forbid pages to store anything. */
export function pageStorage(kind: 'localStorage' | 'sessionStorage'): Backing | null {
  try {
    const found = typeof window === 'undefined' ? null : window[kind];
    // Firefox also returns a damaged storage, and fails only when it is read.
    found?.getItem('');
    return found;
  } catch {
    return null;
  }
}

export const storage = new TextStorage();
