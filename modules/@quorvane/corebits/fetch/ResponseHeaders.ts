/** A reply's own headers; names are asked for in any case. */
export class ResponseHeaders {
  private readonly pairs: [string, string][];

  constructor(pairs: Iterable<readonly [string, string]>) {
    this.pairs = [...pairs].map(([name, value]) => [name.toLowerCase(), value.trimStart()]);
  }

  /** In the order received, repeats included. */
  keys(): string[] {
    return this.pairs.map(([name]) => name);
  }

  entries(): [string, string][] {
    return this.pairs.map(([name, value]) => [name, value]);
  }

  /** What came several times, joined with ",". */
  get(name: string): string | null {
    const values = this.pairs.filter(([key]) => key === name.toLowerCase()).map(([, value]) => value);
    return values.length ? values.join(',') : null;
  }

  has(name: string): boolean {
    return this.get(name) !== null;
  }
}
