import { ensureEndsWith, ensureStartsWith } from './affixes';
import { URLSearchParams } from './URLSearchParams';

const URL_PATTERN = /^(https?:)\/{1,2}([^:/$#?]+)(?::(\d+))?(\/[^?#]*)?(?:\?([^#]*))?(?:#(.*))?$/is;
const DEFAULT_PORTS: Record<string, string> = { 'http:': '80', 'https:': '443' };

/** An http or https address. For blob, data and relative ones use the browser's own `URL`. */
export class URL {
  protocol: string;
  hostname: string;
  /** Empty for the protocol's default port. */
  port: string;
  pathname: string;
  /** The original text; later changes don't update it. */
  href: string;
  private _searchParams: URLSearchParams;
  private _hash: string;

  constructor(address: unknown) {
    this.href = String(address);
    const parts = URL_PATTERN.exec(this.href);
    if (!parts) throw new Error('Invalid URL');
    const [, protocol = '', hostname = '', port = '', pathname = '', query, hash = ''] = parts;
    this.protocol = protocol;
    this.hostname = hostname;
    this.port = port === DEFAULT_PORTS[protocol.toLowerCase()] ? '' : port;
    this.pathname = pathname;
    this._searchParams = new URLSearchParams(query);
    this._hash = hash;
  }

  get searchParams(): URLSearchParams {
    return this._searchParams;
  }

  /** Without the "?". */
  get search(): string {
    return this._searchParams.toString();
  }

  set search(query: string) {
    this._searchParams = new URLSearchParams(query);
  }

  /** Without the "#". */
  get hash(): string {
    return this._hash;
  }

  set hash(hash: string) {
    this._hash = hash.replace(/^#/, '');
  }

  toString(): string {
    const port = this.port && `:${this.port}`;
    const query = this.search && `?${this.search}`;
    const hash = this.hash && `#${this.hash}`;
    const path = ensureStartsWith(this.pathname, '/');
    return `${ensureEndsWith(this.protocol, '://')}${this.hostname}${port}${path}${query}${hash}`;
  }

  /** Returns the address in quotes, so `JSON.stringify` quotes it twice. */
  toJSON(): string {
    return JSON.stringify(this.toString());
  }
}
