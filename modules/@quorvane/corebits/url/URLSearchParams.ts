/** Query parameters. Names keep the order of their first appearance, values the order they were added. */
export class URLSearchParams {
  private readonly params = new Map<string, string[]>();

  constructor(query = '') {
    const text = query.replace(/^\?/, '');
    if (!text) return;
    for (const part of text.split('&')) {
      const equals = part.indexOf('=');
      if (equals < 0) this.append(decode(part), '');
      else this.append(decode(part.slice(0, equals)), decode(part.slice(equals + 1)));
    }
  }

  append(name: string, value: unknown): void {
    const values = this.params.get(name);
    if (values) values.push(String(value));
    else this.params.set(name, [String(value)]);
  }

  delete(name: string): boolean {
    return this.params.delete(name);
  }

  entries(): [string, string][] {
    return [...this.params].flatMap(([name, values]) =>
      values.map((value): [string, string] => [name, value]),
    );
  }

  forEach(callback: (name: string, value: string) => void): void {
    for (const [name, value] of this.entries()) callback(name, value);
  }

  get(name: string): string | null {
    return this.params.get(name)?.[0] ?? null;
  }

  getAll(name: string): string[] | null {
    const values = this.params.get(name);
    return values ? [...values] : null;
  }

  has(name: string): boolean {
    return this.params.has(name);
  }

  keys(): string[] {
    return this.entries().map(([name]) => name);
  }

  values(): string[] {
    return this.entries().map(([, value]) => value);
  }

  /** The name moves to the end. */
  set(name: string, value: unknown): void {
    this.delete(name);
    this.append(name, value);
  }

  sort(): void {
    const sorted = [...this.params].sort(([a], [b]) => a.localeCompare(b));
    this.params.clear();
    for (const [name, values] of sorted) this.params.set(name, values);
  }

  toString(): string {
    return this.entries()
      .map(([name, value]) => `${encode(name)}=${encode(value)}`)
      .join('&');
  }
}

function decode(text: string): string {
  return decodeURIComponent(text.replaceAll('+', ' '));
}

/** Some of our servers only understand "a[]" with unescaped brackets. */
function encode(text: string): string {
  return encodeURIComponent(text).replaceAll('%5B', '[').replaceAll('%5D', ']');
}
