import { Fetch, type FetchOptions, type FetchResponse } from '@quorvane/corebits';

/** Milliseconds. Long enough for a slow network; a server that never answers must not hold up the game. */
const TIMEOUT = 30_000;

/** Sends a request. A `timeout` from the caller is ignored. */
export function AppFetch(url: string, options: FetchOptions = {}): Promise<FetchResponse> {
  return Fetch(url, { ...options, timeout: TIMEOUT });
}
