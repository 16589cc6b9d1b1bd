import type { PageTextKey } from './pageTexts';

/** In the page's language. `firstWords` writes it into the page. */
declare const pageNotice: (key: PageTextKey) => HTMLElement;

let shown: HTMLElement | null = null;

/** A line over everything, for what the game itself can't say yet. Without a text it goes away. */
export function notice(key?: PageTextKey): void {
  if (typeof document === 'undefined') return;
  shown?.remove();
  shown = key ? pageNotice(key) : null;
}
