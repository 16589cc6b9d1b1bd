import type { ResponseHeaders } from './ResponseHeaders';

export interface Reply {
  status: number;
  statusText: string;
  /** After all redirects. */
  url: string;
  headers: ResponseHeaders;
  /** Not a blob: browsers keep blobs outside the page and are slow to read them back. */
  body: ArrayBuffer;
}

/** A response that has fully arrived, so it can be read any number of times. */
export class FetchResponse {
  readonly ok: boolean;
  readonly status: number;
  readonly statusText: string;
  readonly url: string;
  readonly headers: ResponseHeaders;

  constructor(private readonly reply: Reply) {
    this.status = reply.status;
    this.ok = reply.status >= 200 && reply.status <= 299;
    this.statusText = reply.statusText;
    this.url = reply.url;
    this.headers = reply.headers;
  }

  async text(): Promise<string> {
    return new TextDecoder().decode(this.reply.body);
  }

  async json(): Promise<unknown> {
    return JSON.parse(await this.text());
  }

  async blob(): Promise<Blob> {
    return new Blob([this.reply.body], { type: this.headers.get('content-type') ?? '' });
  }

  clone(): FetchResponse {
    return new FetchResponse(this.reply);
  }
}
