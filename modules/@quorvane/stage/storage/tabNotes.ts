import { pageStorage } from './storage';

const tab = () => pageStorage('sessionStorage');

/** What a tab remembers until it is closed, also when the page begins anew. */
export const tabNotes = {
  has: (name: string): boolean => Boolean(tab()?.getItem(name)),
  /** False where the tab keeps nothing, as when the device is full. */
  add(name: string): boolean {
    try {
      tab()?.setItem(name, 'yes');
    } catch {
      // What is there tells it.
    }
    return tabNotes.has(name);
  },
  remove(name: string): void {
    tab()?.removeItem(name);
  },
};
