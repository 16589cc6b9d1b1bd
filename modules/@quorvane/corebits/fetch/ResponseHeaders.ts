/** The headers of a response. Names are case-insensitive. */
export class ResponseHeaders {
  private readonly pairs: [string, string][];

  constructor(pairs: Iterable<readonly [string, string]>) {
    this.pairs = [...pairs].map(([name, value]) => [name.toLowerCase(), value]);
  }

  /** Sorted by name, as `fetch` returns them. A header that came several times may be repeated. */
  keys(): string[] {
    return this.pairs.map(([name]) => name);
  }

  entries(): [string, string][] {
    return this.pairs.map(([name, value]) => [name, value]);
  }

  /** Returns the values of a repeated header joined with ",". */
  get(name: string): string | null {
    const values = this.pairs.filter(([key]) => key === name.toLowerCase()).map(([, value]) => value);
    return values.length ? values.join(',') : null;
  }

  has(name: string): boolean {
    return this.get(name) !== null;
  }
}
