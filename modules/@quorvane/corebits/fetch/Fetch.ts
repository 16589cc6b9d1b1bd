import { FetchResponse } from './FetchResponse';
import { ResponseHeaders } from './ResponseHeaders';

export interface FetchOptions {
  method?: string;
  /** "include" sends the platform's stored credentials; any other value sends none. */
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

/** Resolves once the whole response has arrived, whatever its status. Fails only if there is none. */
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

/** Without a body, `Content-Type` is useless, and it makes browsers ask other hosts for permission first. */
function withoutContentType(headers: Record<string, string>): Record<string, string> {
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );
}
