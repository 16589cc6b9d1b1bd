import type { PageTextKey } from './pageTexts';

/** Shows a text in the page's language. `pageNotices` writes this function into the page. */
declare const pageNotice: (key: PageTextKey) => HTMLElement;

let shown: HTMLElement | null = null;

/** Shows a line on top of everything for what the game can't say yet. Without a text it goes away. */
export function notice(key?: PageTextKey): void {
  // Some tests run the game without a page.
  if (typeof document === 'undefined') return;
  shown?.remove();
  shown = key ? pageNotice(key) : null;
}
