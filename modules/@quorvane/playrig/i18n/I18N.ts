import { isPlainRecord, type PlainRecord, Random } from '@quorvane/corebits';
import type { I18NTemplateParser } from './I18NTemplateParser';
import type { TranslationSegmentProvider } from './TranslationSegmentProvider';
import type { TranslationService } from './TranslationService';

export interface I18NOptions {
  /** Used when the wanted language lacks a text. */
  fallbackLanguage?: string;
  /** By name: "season" provides the segment `${season}` of a key such as `shop.${season}.title`. */
  providers?: ReadonlyMap<string, TranslationSegmentProvider>;
  parsers?: readonly I18NTemplateParser[];
  random?: Random;
  /** Matches the segments that a provider chooses; its second group is the provider's name. */
  segmentRegexp?: RegExp;
}

/** Stores texts by language and dotted key. If a text is a list of variants, one is picked at random. */
export class I18N implements TranslationService {
  private readonly config = new Map<string, PlainRecord>();
  private readonly fallbackLanguage: string;
  private readonly providers: ReadonlyMap<string, TranslationSegmentProvider>;
  private readonly parsers: readonly I18NTemplateParser[];
  private readonly random: Random;
  private readonly segmentRegexp: RegExp;
  private defaultLanguage = '';

  constructor(options: I18NOptions = {}) {
    this.fallbackLanguage = options.fallbackLanguage ?? '';
    this.providers = options.providers ?? new Map();
    this.parsers = options.parsers ?? [];
    this.random = options.random ?? new Random();
    this.segmentRegexp = options.segmentRegexp ?? /^(\$\{(.+)\})$/;
  }

  /** Returns the key itself if the text is missing. Parameters that are keys are translated first. */
  t(key: string | number, params: PlainRecord = {}, language?: string | null): string {
    const locale = language || this.getDefaultLanguage();
    const translate = (text: string): unknown => this.find(text, locale) ?? text;
    const translated = Object.fromEntries(
      Object.entries(params).map(([name, value]) => [
        name,
        typeof value === 'string' ? translate(value) : value,
      ]),
    );
    return this.parsers.reduce(
      (text, parser) => parser.parse(text, translated, locale),
      translate(String(key)) as string,
    );
  }

  /** Also true if only the fallback language has the text. Throws until a default language is set. */
  isTranslationExist(key: string): boolean {
    return this.find(key, this.defaultLanguage) !== null;
  }

  getDefaultLanguage(): string {
    return this.defaultLanguage || this.fallbackLanguage;
  }

  setDefaultLanguage(language: string): void {
    this.defaultLanguage = language;
  }

  /** Without a path, each top-level entry of `data` replaces the existing one entirely. */
  registerLanguage(language: string, data: unknown, path = ''): void {
    const tree = this.config.get(language) ?? {};
    this.config.set(language, tree);
    if (path) plant(tree, this.segments(path), data);
    else for (const [name, value] of Object.entries(data as PlainRecord)) plant(tree, [name], value);
  }

  getAvailableLanguages(): string[] {
    return [...this.config.keys()];
  }

  get availableLanguages(): string[] {
    console.warn('Is deprecated method, use getAvailableLanguages() instead');
    return this.getAvailableLanguages();
  }

  async init(): Promise<void> {
    await Promise.all(this.parsers.map((parser) => parser.init(this)));
  }

  /** Returns null if the text is missing or empty in both the language and the fallback. */
  private find(key: string, language: string): unknown {
    if (!language) throw new Error("Default lang wasn't set");
    let value: unknown = this.config.get(language);
    for (const segment of this.segments(key)) {
      if (!value) break;
      value = childOf(value, segment);
      if (Array.isArray(value)) value = this.random.sample(value);
    }
    if (value) return value;
    const fallback = this.fallbackLanguage;
    return fallback && fallback !== language ? this.find(key, fallback) : null;
  }

  private segments(key: string): string[] {
    return key.split('.').map((segment) => {
      const name = this.segmentRegexp.exec(segment)?.[2];
      if (name === undefined) return segment;
      const provider = this.providers.get(name);
      // `slice` leaves out the dollar sign.
      if (!provider) throw new Error(`Not found TranslationSegmentProvider: ${segment.slice(1)}`);
      return provider.getSegment();
    });
  }
}

function childOf(value: unknown, name: string): unknown {
  return typeof value === 'object' && value !== null && Object.hasOwn(value, name)
    ? (value as PlainRecord)[name]
    : undefined;
}

/** Stores data at a path. Follows own properties only, so that a key can't reach `Object.prototype`. */
function plant(tree: PlainRecord, path: readonly string[], data: unknown): void {
  let place = tree;
  for (const name of path.slice(0, -1)) {
    const next = childOf(place, name);
    place = isPlainRecord(next) ? next : define(place, name, {});
  }
  define(place, path.at(-1)!, data);
}

/** Unlike an assignment, this makes even `__proto__` an ordinary property. */
function define<T>(record: PlainRecord, name: string, value: T): T {
  Object.defineProperty(record, name, { value, writable: true, enumerable: true, configurable: true });
  return value;
}
