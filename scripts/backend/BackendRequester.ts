import { BackendErrorCodes, BackendStatusCodes } from './BackendConstants';
import { type BackendResponse, backendFailure } from './BackendResponse';
import { fetchAsPlayer, isOwnOrigin, playerToken } from './playerToken';

export interface BackendStatus {
  code: (typeof BackendStatusCodes)[keyof typeof BackendStatusCodes];
  /** The timestamp that the backend gave its last normal reply. */
  lastSuccessfulRequest?: unknown;
}

export interface BackendRequesterOptions {
  /** Ends with "/". */
  backendUrl: string;
  /**
   * Milliseconds; 30,000 if left out. With no limit at all, a half-dead connection could delay the game's
   * start for minutes.
   */
  timeout?: number;
}

const { NOT_RESPONSE_ERROR_CODE, UNKNOWN_ERROR_CODE, BACKEND_REQUESTS_DELAYED_ERROR_CODE } =
  BackendErrorCodes;

/** The number of characters from which a body is worth compressing. */
const COMPRESSION_THRESHOLD = 2000;

/** Sends JSON to the backend. Failures are returned like any other reply, never thrown. */
export class BackendRequester {
  private readonly backendUrl: string;
  private readonly timeout: number;
  private readonly status: BackendStatus = { code: BackendStatusCodes.UNKNOWN_STATUS };
  /** Whether the backend has refused the last compressed body. It may be broken, so the next one isn't compressed. */
  private wasRefused = false;

  constructor({ backendUrl, timeout = 30_000 }: BackendRequesterOptions) {
    this.backendUrl = backendUrl;
    this.timeout = timeout;
  }

  getStatus(): BackendStatus {
    return this.status;
  }

  get<T>(route: string): Promise<BackendResponse<T>> {
    return this.request('GET', route);
  }
  post<T>(route: string, body: string): Promise<BackendResponse<T>> {
    return this.request('POST', route, body);
  }
  /** `mayBePacked` is for the few routes that accept a compressed body. */
  put<T>(route: string, body: string, mayBePacked = false): Promise<BackendResponse<T>> {
    return this.request('PUT', route, body, mayBePacked);
  }

  async request<T>(
    method: string,
    route: string,
    body?: string,
    mayBePacked = false,
  ): Promise<BackendResponse<T>> {
    const reply = await this.send<T>(method, route, body, mayBePacked);
    this.updateStatus(reply);
    return reply;
  }

  private async send<T>(
    method: string,
    route: string,
    body?: string,
    mayBePacked = false,
  ): Promise<BackendResponse<T>> {
    // Only a backend that hands out tokens is known to unpack saves. To another origin, the browser may not even
    // send a compressed one.
    const mayPack = mayBePacked && !this.wasRefused && playerToken.isKnown && isOwnOrigin(this.backendUrl);
    const packed = mayPack && body && body.length >= COMPRESSION_THRESHOLD ? await gzip(body) : null;
    let text: string;
    try {
      const options = {
        method,
        headers: {
          'Content-Type': 'application/json; charset=utf-8',
          ...(packed && { 'Content-Encoding': 'gzip' }),
        },
        body: packed ?? body,
        timeout: this.timeout,
      };
      text = await (await fetchAsPlayer(this.backendUrl + route, options)).text();
    } catch {
      return backendFailure(NOT_RESPONSE_ERROR_CODE);
    }
    const record = parse<T>(text);
    if (mayBePacked) this.wasRefused = packed !== null && record?.success !== true;
    if (record?.success === true) {
      playerToken.takeFrom(record);
      return { success: true, payload: record.payload as T, timestamp: record.timestamp };
    }
    return backendFailure(record?.code ?? UNKNOWN_ERROR_CODE, record?.message, record?.timestamp);
  }

  private updateStatus(reply: BackendResponse): void {
    const { status } = this;
    const code = reply.success ? null : reply.code;
    if (code === NOT_RESPONSE_ERROR_CODE || code === UNKNOWN_ERROR_CODE) {
      status.code = BackendStatusCodes.NOT_ALLOWED_STATUS;
    } else if (code === BACKEND_REQUESTS_DELAYED_ERROR_CODE) {
      status.code = BackendStatusCodes.DELAYED_STATUS;
    } else {
      status.code = BackendStatusCodes.NORMAL_STATUS;
      status.lastSuccessfulRequest = reply.timestamp;
    }
  }
}

interface ReplyRecord<T> {
  success?: boolean;
  payload?: T;
  code?: number | null;
  message?: string;
  timestamp?: unknown;
}

function parse<T>(text: string): ReplyRecord<T> | null {
  try {
    return JSON.parse(text) as ReplyRecord<T> | null;
  } catch {
    return null;
  }
}

/** Returns null if the browser can't. */
async function gzip(text: string): Promise<ArrayBuffer | null> {
  try {
    // Not from a blob, as Safari sometimes can't read those.
    const packed = new Response(text).body!.pipeThrough(new CompressionStream('gzip'));
    return await new Response(packed).arrayBuffer();
  } catch {
    return null;
  }
}
