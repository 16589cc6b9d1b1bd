export interface RequestOptions extends RequestInit {
  signal: AbortSignal;
  /** Called when a part of the file has arrived. */
  onPart(): void;
}

export type Answer = Pick<Response, 'ok' | 'status' | 'headers' | 'body' | 'blob'>;

/** Requests a file. An answer without a `body` has already arrived as a whole. */
export type Fetch = (url: string, options: RequestOptions) => Promise<Answer>;

/**
 * `XMLHttpRequest` reports progress without handing over each part, which would hold up the page at its
 * start. It doesn't support priorities.
 */
export const request: Fetch = (url, options) =>
  typeof XMLHttpRequest === 'undefined' || options.priority === 'low'
    ? fetch(url, options)
    : new Promise((resolve, reject) => {
        const { signal, onPart } = options;
        const asked = new XMLHttpRequest();
        asked.open('GET', url);
        // The lists are already on their way before the game starts, and a `blob` would request them again.
        // For pictures a `blob` is better: their bytes would hold up the page.
        asked.responseType = url.endsWith('.json') ? 'arraybuffer' : 'blob';
        asked.onprogress = onPart;
        asked.onload = () => {
          const { status, response } = asked;
          const ok = status >= 200 && status < 300;
          const type = asked.getResponseHeader('content-type') ?? '';
          const blob = async (): Promise<Blob> => new Blob([response], { type });
          resolve({ ok, status, headers: new Headers(), body: null, blob });
        };
        asked.onerror = () => reject(new TypeError(`${url} could not be fetched`));
        asked.onabort = () => reject(signal.reason);
        signal.addEventListener('abort', () => asked.abort(), { once: true });
        asked.send();
      });
