import type { ResponseHeaders } from './ResponseHeaders';

export interface Reply {
  status: number;
  statusText: string;
  /** After all redirects. */
  url: string;
  headers: ResponseHeaders;
  body: Blob;
}

/** A reply that has arrived whole; it can be read as often as needed. */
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

  text(): Promise<string> {
    return this.reply.body.text();
  }

  async json(): Promise<unknown> {
    return JSON.parse(await this.text());
  }

  async blob(): Promise<Blob> {
    return this.reply.body;
  }

  clone(): FetchResponse {
    return new FetchResponse(this.reply);
  }
}
