/** Finds values of a configuration record by a dotted path. */
export class ConfigService {
  private readonly separator: string;

  constructor(
    private readonly config: object = {},
    { separator = '.' }: { separator?: string } = {},
  ) {
    this.separator = separator;
  }

  /** Does nothing: the record is complete from the start. */
  async init(): Promise<void> {}

  getValue<T = unknown>(path: string): T | undefined {
    let value: unknown = this.config;
    for (const name of path.split(this.separator)) {
      if (typeof value !== 'object' || value === null || !Object.hasOwn(value, name)) return undefined;
      value = (value as Record<string, unknown>)[name];
    }
    return (value ?? undefined) as T | undefined;
  }
}
