import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { languages } from '../../scripts/configs/general/languages.ts';
import { pageTextKeys } from './pageTexts.ts';
import { watchStart } from './watchStart.ts';

/** Writes into the page the pictures that it shows first. `tools/art/firstSight.ts` makes them. */
export const firstSight: Plugin = {
  name: 'first-sight',
  transformIndexHtml: {
    order: 'pre',
    handler: (page) =>
      page.replaceAll(
        /%firstSight:(\w+)%/g,
        (_, name) => `data:image/webp;base64,${readFileSync(`public/art/${name}.webp`, 'base64')}`,
      ),
  },
};

/** A bar on top of everything. */
const noticeStyle =
  'position: fixed; z-index: 2; right: 0; bottom: 10%; left: 0; margin: 0; padding: 8px; text-align: center; color: #fff; background: #2f2a78cc; font: 18px sans-serif';

/** Puts into the page the messages that it shows when nothing else loads. */
export const pageNotices: Plugin = {
  name: 'first-words',
  transformIndexHtml: {
    order: 'pre',
    handler(page) {
      const textsOf = (locale: string) => {
        const texts = JSON.parse(readFileSync(`assets/locales/common/${locale}.json`, 'utf8'));
        return Object.fromEntries(pageTextKeys.map((key) => [key, texts[key]]));
      };
      const all = Object.fromEntries(
        languages.availableLanguagesLocales.map((locale) => [locale, textsOf(locale)]),
      );
      const script = `
        const pageTexts = ${JSON.stringify(all)};
        const pageText = (key) => (pageTexts[document.documentElement.lang] || pageTexts.en)[key];
        // The newest features that the game needs. Without them, any failure is due to the old browser.
        const isTooOld = !Array.prototype.toSorted || !window.OffscreenCanvas;
        const pageNotice = (key) => {
          const line = document.createElement('p');
          line.setAttribute('role', 'alert');
          line.textContent = pageText(isTooOld ? 'browserTooOld' : key);
          line.style.cssText = '${noticeStyle}';
          // The body may not have come yet.
          return document.documentElement.appendChild(line);
        };`;
      // `index.html` calls the functions. They are in two scripts, as an old browser may not understand
      // `watchStart` but must still be able to say that it is too old.
      const scripts = [script, watchStart].map((one) => `<script>${one}</script>`).join('');
      // Copied from a browser, the address ends with a slash.
      const pageUrl = process.env.VITE_PAGE_URL?.replace(/\/$/, '') ?? '';
      return page
        .replace('%noticeStyle%', noticeStyle)
        .replace('%pageUrl%', pageUrl)
        .replace('<meta charset="utf-8" />', (charset) => charset + scripts);
    },
  },
};
