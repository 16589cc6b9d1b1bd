export interface RequestOptions extends RequestInit {
  signal: AbortSignal;
  /** Called when a part of the file has arrived, unless the parts come with the answer's `body`. */
  onPart(): void;
}

export type Answer = Pick<Response, 'ok' | 'status' | 'headers' | 'body' | 'blob'>;

/** Requests a file. An answer without a `body` has already arrived as a whole. */
export type Fetch = (url: string, options: RequestOptions) => Promise<Answer>;

const distrusted = new Set<string>();

/**
 * Makes the next request for a file pass the browser's cache. It may hold a part of the file, or the login page
 * of a network, and for weeks.
 */
export const distrust = (url: string): unknown => distrusted.add(url);

/**
 * Uses `XMLHttpRequest`, because it reports progress without handing over each part of the file, which would
 * slow down the start of the page. It has no priorities, so requests with a low one use `fetch`.
 */
export const request: Fetch = (url, options) => {
  if (distrusted.delete(url)) return fetch(url, { ...options, cache: 'reload' });
  return typeof XMLHttpRequest === 'undefined' || options.priority === 'low'
    ? fetch(url, options)
    : new Promise((resolve, reject) => {
        const { signal, onPart } = options;
        const xhr = new XMLHttpRequest();
        xhr.open('GET', url);
        // The page preloads some index files, and browsers would request them again for a `blob`. For
        // pictures a `blob` is better, as their bytes would hold up the page.
        xhr.responseType = url.endsWith('.json') ? 'arraybuffer' : 'blob';
        xhr.onprogress = onPart;
        xhr.onload = () => {
          const { status, response } = xhr;
          const ok = status >= 200 && status < 300;
          const type = xhr.getResponseHeader('content-type') ?? '';
          const blob = async (): Promise<Blob> => new Blob([response], { type });
          resolve({ ok, status, headers: new Headers(), body: null, blob });
        };
        xhr.onerror = () => reject(new TypeError(`Failed to fetch ${url}`));
        xhr.onabort = () => reject(signal.reason);
        signal.addEventListener('abort', () => xhr.abort(), { once: true });
        xhr.send();
      });
};
