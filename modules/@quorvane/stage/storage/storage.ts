import { type Backing, MemoryBacking } from './Backing';

/** Texts that stay on this device when the game ends. */
class TextStorage {
  private chosen: Backing | null = null;

  get(key: string): string | null {
    return this.backing.getItem(key);
  }

  /** Throws when the device has no room left; the old text stays then. */
  set(key: string, text: string): void {
    this.backing.setItem(key, text);
  }

  remove(key: string): void {
    this.backing.removeItem(key);
  }

  clear(): void {
    this.backing.clear();
  }

  /** In alphabetical order, since each browser has its own. */
  keys(): string[] {
    const { backing } = this;
    return Array.from({ length: backing.length }, (_, i) => backing.key(i) ?? '').sort();
  }

  setBacking(backing: Backing): void {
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
