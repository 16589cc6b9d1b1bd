import { FetchResponse } from './FetchResponse';
import { ResponseHeaders } from './ResponseHeaders';

export interface FetchOptions {
  method?: string;
  /** "include" sends the platform's stored credentials along; nothing else does. */
  credentials?: string | null;
  headers?: Record<string, string>;
  body?: unknown;
  /** Milliseconds; 0 waits for ever. */
  timeout?: number;
}

export class FetchFailure extends Error {
  override readonly name = 'FetchFailure';

  constructor(
    readonly type: 'error' | 'timeout',
    cause: unknown,
  ) {
    super(type, { cause });
  }
}

/** Completes once the whole reply is there, whatever its status. Fails only when there is none. */
export async function Fetch(url: string, options: FetchOptions = {}): Promise<FetchResponse> {
  const { method = 'get', credentials = null, headers = {}, body = null, timeout = 0 } = options;
  const signal = timeout > 0 ? AbortSignal.timeout(timeout) : null;
  try {
    const reply = await fetch(url, {
      method: method.toUpperCase(),
      credentials: credentials === 'include' ? 'include' : 'omit',
      headers: body === null ? withoutContentType(headers) : headers,
      body: body as BodyInit | null,
      signal,
    });
    return new FetchResponse({
      status: reply.status,
      statusText: reply.statusText,
      url: reply.url,
      headers: new ResponseHeaders(reply.headers),
      body: await reply.arrayBuffer(),
    });
  } catch (error) {
    throw new FetchFailure(signal?.aborted ? 'timeout' : 'error', error);
  }
}

/** A type without a body tells nothing, but makes a browser ask other hosts for permission first. */
function withoutContentType(headers: Record<string, string>): Record<string, string> {
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );
}
