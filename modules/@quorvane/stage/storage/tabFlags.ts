import { pageStorage } from './storage';

const tab = () => pageStorage('sessionStorage');

/** What a tab remembers until it is closed, even if the page is reloaded. */
export const tabFlags = {
  has: (name: string): boolean => Boolean(tab()?.getItem(name)),
  /** Returns false if the tab can't keep the flag, as when the device is full. */
  add(name: string): boolean {
    try {
      tab()?.setItem(name, 'yes');
    } catch {
      // The check below tells whether it worked.
    }
    return tabFlags.has(name);
  },
  remove(name: string): void {
    tab()?.removeItem(name);
  },
};
