export interface RequestOptions extends RequestInit {
  signal: AbortSignal;
  /** Some of the file has come. */
  onPart(): void;
}

export type Answer = Pick<Response, 'ok' | 'status' | 'headers' | 'body' | 'blob'>;

/** Asks for a file. What has no `body` is there as a whole. */
export type Fetch = (url: string, options: RequestOptions) => Promise<Answer>;

/**
 * The older way of browsers tells that a file is coming without handing over each part of it, which would hold up the page
 * at its start. It knows no priorities.
 */
export const request: Fetch = (url, options) =>
  typeof XMLHttpRequest === 'undefined' || options.priority === 'low'
    ? fetch(url, options)
    : new Promise((resolve, reject) => {
        const { signal, onPart } = options;
        const asked = new XMLHttpRequest();
        asked.open('GET', url);
        // The lists are on their way before the game is, and a `blob` would ask for them again. It is better for pictures:
        // their bytes would hold up the page.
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
