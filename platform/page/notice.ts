import type { PageTextKey } from './pageTexts';

/** In the page's language. `vite.config.ts` writes it into the page. */
declare const pageText: (key: PageTextKey) => string;

let shown: HTMLElement | null = null;

/** A line over everything, for what the game itself can't say yet. Without a text it goes away. */
export function notice(key?: PageTextKey): void {
  if (typeof document === 'undefined') return;
  shown?.remove();
  shown = null;
  if (!key) return;
  shown = document.createElement('p');
  shown.role = 'alert';
  shown.textContent = pageText(key);
  shown.style.cssText =
    'position: fixed; z-index: 2; inset: auto 0 10%; margin: 0; padding: 8px; text-align: center; color: #fff; background: #2f2a78cc; font: 18px sans-serif';
  document.body.append(shown);
}
