import { AdBlockDetector } from './AdBlockDetector';

/** Milliseconds; no ads are loaded before there is an answer. */
const TIMEOUT = 5000;

/** Requests an address that ad blockers block. Not used yet. */
export class FetchFakeRequestAdBlockDetector extends AdBlockDetector {
  private readonly url: string;
  private readonly httpMethod: string;

  constructor({ url, httpMethod = 'GET' }: { url: string; httpMethod?: string }) {
    super();
    this.url = url;
    this.httpMethod = httpMethod;
  }

  protected override async _processCheckExists(): Promise<boolean> {
    const signal = AbortSignal.timeout(TIMEOUT);
    try {
      await fetch(this.url, { method: this.httpMethod, mode: 'no-cors', signal });
      return false;
    } catch (error) {
      // A blocked request fails with a plain error, and so does one without a connection, which can't be told
      // apart. Timeouts have other causes, and so have errors with a `type`, which only replacements for the
      // browser's `fetch` throw.
      return !signal.aborted && !(error instanceof Object && 'type' in error);
    }
  }
}
