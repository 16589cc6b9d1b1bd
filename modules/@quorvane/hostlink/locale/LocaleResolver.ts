export interface LocaleResolverOptions {
  /** Used when the source has no locale. */
  defaultLocale?: string;
  /** Maps a found locale to the game's name for it. */
  localeMap?: Record<string, string>;
  /** False accepts only exact keys of the map; otherwise a key for the same language will do. */
  findMatch?: boolean;
}

/** Finds the player's locale. */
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

  /** Reads the locale from its source; subclasses override it. */
  protected async _getLocale(): Promise<string | null | undefined> {
    return this.getDefaultLocale();
  }
}

/**
 * Returns the key with the same language and the same region or script or, failing that, the last one with
 * the same language.
 */
function closest(keys: readonly string[], locale: string): string | undefined {
  const [language, region] = partsOf(locale);
  const related = keys.filter((key) => partsOf(key)[0] === language);
  return related.find((key) => partsOf(key)[1] === region) ?? related.at(-1);
}

const partsOf = (locale: string): string[] => locale.toLowerCase().match(/[a-z]+/g) ?? [];
