export interface LocaleResolverOptions {
  /** For when the source knows none. */
  defaultLocale?: string;
  /** From the found locale to what it is called here. */
  localeMap?: Record<string, string>;
  /** False takes only the map's exact keys; else a key of the same language will do. */
  findMatch?: boolean;
}

/** Tells the player's locale. */
export class LocaleResolver {
  private readonly options: LocaleResolverOptions;

  constructor(options: LocaleResolverOptions = {}) {
    this.options = options;
  }

  async getLocale(): Promise<string> {
    const locale = (await this._getLocale()) || this.getDefaultLocale();
    if (!locale) throw new Error('Cannot retrieve locale from resolver and cannot find default locale!');
    const { localeMap = {}, findMatch } = this.options;
    if (Object.hasOwn(localeMap, locale)) return localeMap[locale]!;
    const key = findMatch === false ? undefined : closest(Object.keys(localeMap), locale);
    return key === undefined ? locale : localeMap[key]!;
  }

  getDefaultLocale(): string | undefined {
    return this.options.defaultLocale;
  }

  /** Where the locale comes from. */
  protected async _getLocale(): Promise<string | null | undefined> {
    return this.getDefaultLocale();
  }
}

/** The key of the same language and region; failing that, the last one of the same language. */
function closest(keys: readonly string[], locale: string): string | undefined {
  const [language, region] = partsOf(locale);
  const related = keys.filter((key) => partsOf(key)[0] === language);
  return related.find((key) => partsOf(key)[1] === region) ?? related.at(-1);
}

const partsOf = (locale: string): string[] => locale.toLowerCase().match(/[a-z]+/g) ?? [];
