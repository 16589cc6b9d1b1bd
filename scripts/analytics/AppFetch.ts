import { Fetch, type FetchOptions, type FetchResponse } from '@quorvane/corebits';

/** Milliseconds. Long enough for a slow network; a server that never answers must not hold up the game. */
const PATIENCE = 30_000;

/** The game's way to send a request. A time limit of the caller's has no effect. */
export function AppFetch(url: string, options: FetchOptions = {}): Promise<FetchResponse> {
  return Fetch(url, { ...options, timeout: PATIENCE });
}
