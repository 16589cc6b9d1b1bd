import { Fetch, type FetchOptions } from '@quorvane/corebits';
import { HttpError } from '../utils/HttpError';
import { BaseServer, type Query } from './BaseServer';

/** Every answer is JSON; anything else fails the request. */
export class HttpServer extends BaseServer {
  constructor(
    /** Scheme and authority, without a slash at the end. */
    readonly host: string,
    /** Can be replaced by a function that adds proof of the player's identity. */
    private readonly send: typeof Fetch = Fetch,
  ) {
    super();
  }

  override get(path: string, query: Query = {}): Promise<unknown> {
    return this.request(path, query, {});
  }

  override post(path: string, query: Query = {}, body: object = {}): Promise<unknown> {
    const headers = { 'Content-Type': 'application/json; charset=utf-8' };
    return this.request(path, query, { method: 'POST', headers, body: JSON.stringify(body) });
  }

  private async request(path: string, query: Query, options: FetchOptions): Promise<unknown> {
    const reply = await this.send(this.makeUrl(path, query), options);
    if (!reply.ok) throw new HttpError(reply.status, reply.statusText);
    return reply.json();
  }

  private makeUrl(path: string, query: Query): string {
    const pairs = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
    return `${this.host}/${path}${pairs.length ? `?${pairs.join('&')}` : ''}`;
  }
}
