import type { FetchOptions } from '../fetch';
import { URL } from '../url';
import { HttpClientError, type HttpClientErrorType, HttpClientRequestError } from './HttpClientError';

/** The parts of a response that the client uses. */
export interface HttpResponse {
  readonly ok: boolean;
  readonly status: number;
  readonly statusText: string;
  readonly headers: { get(name: string): string | null | undefined };
  text(): Promise<string>;
  json(): Promise<unknown>;
}

export type FetchFunction = (url: string, options: FetchOptions) => Promise<HttpResponse>;

export interface HttpClientOptions {
  /** "include" sends stored credentials such as cookies; any other value sends none. */
  credentials?: string;
  headers?: Record<string, string>;
  /** Sends bodies as JSON text instead of unchanged. */
  stringifyBody?: boolean;
  /** Added to every request. */
  queryParams?: Record<string, unknown>;
  /**
   * Methods that are sent as POST with the real method in a header, for servers behind strict proxies. Must
   * be written as in the requests: "put" doesn't include "PUT".
   */
  overrideMethods?: readonly string[];
  /** Merged over "4**", "401" and "5**". "*" is any digit. An exact status wins, then the first pattern. */
  statusErrorMap?: Record<string, HttpClientErrorType>;
}

export interface HttpRequestOptions {
  method?: string;
  headers?: Record<string, string>;
  credentials?: string;
  body?: unknown;
}

const STATUS_ERRORS: Record<string, HttpClientErrorType> = {
  '4**': HttpClientError.ERROR_TYPE_CLIENT,
  '401': HttpClientError.ERROR_TYPE_UNAUTHORIZED,
  '5**': HttpClientError.ERROR_TYPE_SERVER,
};

export class HttpClient {
  private readonly options: Required<HttpClientOptions>;

  constructor(
    private readonly fetch: FetchFunction,
    options: HttpClientOptions = {},
  ) {
    this.options = {
      credentials: '',
      headers: {},
      stringifyBody: false,
      overrideMethods: [],
      ...options,
      queryParams: { ...options.queryParams },
      statusErrorMap: { ...STATUS_ERRORS, ...options.statusErrorMap },
    };
  }

  addQueryParam(name: string, value: unknown): void {
    this.options.queryParams[name] = value;
  }

  /**
   * Resolves with the body, parsed if it is JSON. Without a reply, or with a status other than 2xx, fails
   * with an `HttpClientRequestError`. Never retries.
   */
  async request<T = unknown>(url: string | URL, options: HttpRequestOptions = {}): Promise<T> {
    const { method = 'get', credentials = this.options.credentials, body } = options;
    const headers = { ...this.options.headers, ...options.headers };
    const realMethod = method.toUpperCase();
    const override = this.options.overrideMethods.includes(method);
    if (override) headers['X-HTTP-Method-Override'] = realMethod;
    const address = this.address(String(url));
    const response = await this.send(address, {
      method: override ? 'POST' : realMethod,
      credentials,
      headers,
      body: this.options.stringifyBody && body !== undefined ? JSON.stringify(body) : body,
    });
    if (response.ok) return (isJson(response) ? response.json() : response.text()) as Promise<T>;
    const message = `Request: [${realMethod}] ${address}\n${response.statusText}`;
    throw new HttpClientRequestError(this.errorType(response.status), message, response.status);
  }

  private async send(address: string, options: FetchOptions): Promise<HttpResponse> {
    try {
      return await this.fetch(address, options);
    } catch (failure) {
      const timedOut = (failure as { type?: unknown } | null)?.type === 'timeout';
      throw new HttpClientRequestError(
        timedOut ? HttpClientError.ERROR_TYPE_TIMEOUT : HttpClientError.ERROR_TYPE_OTHER,
      );
    }
  }

  private address(text: string): string {
    const fixed = Object.entries(this.options.queryParams);
    const url = parse(text);
    if (url) {
      for (const [name, value] of fixed) url.searchParams.append(name, value);
      return url.toString();
    }
    if (fixed.length) throw new Error(`Cannot add query parameters to "${text}": expected an absolute URL`);
    return text;
  }

  private errorType(status: number): HttpClientErrorType {
    const code = String(status);
    const map = this.options.statusErrorMap;
    const pattern = Object.keys(map).find((key) => new RegExp(key.replaceAll('*', '\\d')).test(code));
    return map[code] ?? (pattern ? map[pattern]! : HttpClientError.ERROR_TYPE_OTHER);
  }
}

function parse(text: string): URL | null {
  try {
    return new URL(text);
  } catch {
    return null;
  }
}

function isJson({ headers }: HttpResponse): boolean {
  return Boolean(
    headers.get('content-type')?.includes('json') || headers.get('content-disposition')?.includes('.json'),
  );
}
