import {
  bundles,
  type Font,
  globalEvents,
  type JsonAsset,
  loadAsset,
  onReset,
  storage,
  system,
} from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LanguageSettings, languageSettings } from './languageSettings';
import { pluralIndex } from './plural';

/** A text, or its forms for one, for a few and for many. */
export type Text = string | readonly string[];

type Texts = Readonly<Record<string, Text>>;

/** Where the last loaded language is kept on the device. */
const STORAGE_KEY = 'language';

/** Codes that platforms use for a language, and the game's own code for it. */
const ALIASES: Readonly<Record<string, string>> = { in: 'id', pt: 'pt-BR', zh: 'zh-Hant' };

/** The game's texts and fonts in the player's language. */
export class LanguageHelper {
  private texts = new Map<string, Text>();
  private locale: string | null = null;
  private hasLoaded = false;
  private changing: Promise<void> = Promise.resolve();
  private font: Font | null = null;
  private bitmapFont: Font | null = null;
  private bitmapOutlineFont: Font | null = null;

  constructor(private readonly settings: LanguageSettings = languageSettings) {}

  /** Some language has been loaded. */
  get inited(): boolean {
    return this.hasLoaded;
  }
  get forcedDefaultLanguageLocale(): string | null {
    return this.settings.forced;
  }
  /** Whether the language that the social network reports wins over the saved one. */
  get preferUrlLanguage(): boolean {
    return this.settings.preferUrl;
  }
  get defaultLanguageLocale(): string {
    return this.settings.default;
  }
  get availableLanguagesLocales(): readonly string[] {
    return this.settings.available;
  }

  /** A change removes the texts until this resolves. Callers must wait for it before the next change. */
  setLanguage(locale = 'en'): Promise<void> {
    this.changing = this.changeLanguage(locale);
    return this.changing;
  }

  /** Resolves when the texts that are on their way have loaded or failed. */
  settled(): Promise<void> {
    return this.changing.catch(() => {});
  }

  private async changeLanguage(locale: string): Promise<void> {
    // After a failed change the current language has no texts either, and must be loaded again.
    if (locale === this.locale && this.isLocalesLoaded()) return;
    this.releaseLocale();
    const requested = ALIASES[locale] ?? locale;
    const next = this.hasLocale(requested) ? requested : this.defaultLanguageLocale;
    await this.loadFont(next);
    await this.loadLocale(next);

    const previous = this.locale;
    this.locale = next;
    keep(next);
    if (!this.hasLoaded) {
      this.hasLoaded = true;
      globalEvents.emit(InterfaceEvents.LANGUAGES_READY);
    }
    globalEvents.emit(GameEvents.CHANGE_LANGUAGE, next, previous);
  }

  /**
   * Returns the forced language, or else the one last loaded on this device, or else the device's own. If the
   * game lacks it, returns the default.
   */
  getLanguage(): string {
    const locale = this.forcedDefaultLanguageLocale ?? storage.get(STORAGE_KEY) ?? system.language;
    return this.hasLocale(locale) ? locale : this.defaultLanguageLocale;
  }

  get<T extends Text = string>(key: TextKey): T;
  /** For a key that may have no text: `fallback` is returned instead. */
  get<T extends Text = string>(key: string, fallback: T | ''): T;
  get<T extends Text = string>(key: string, fallback: T | '' = ''): T {
    const text = this.texts.get(key);
    return (text?.length ? text : fallback) as T;
  }

  /** The form that the language has for this number of things. */
  pluralize(n: number, forms: readonly string[] = []): string | undefined {
    return forms[pluralIndex(n, this.locale ?? this.defaultLanguageLocale)] ?? forms.at(-1);
  }

  getCurrentLocale(): string | null {
    return this.locale;
  }

  hasLocale(locale: string): boolean {
    return this.availableLanguagesLocales.includes(locale);
  }

  isLocalesLoaded(): boolean {
    return this.texts.size > 0;
  }

  getCurrentFont(): Font | null {
    return this.font;
  }
  getCurrentBMPFont(): Font | null {
    return this.bitmapFont ?? this.font;
  }
  getCurrentBMPOutlineFont(): Font | null {
    return this.bitmapOutlineFont ?? this.font;
  }

  releaseLocale(): void {
    this.texts = new Map();
  }

  /** What isn't translated yet is shown in the default language. */
  async loadLocale(locale: string): Promise<void> {
    this.assertLocale(locale);
    const languages = new Set([this.defaultLanguageLocale, locale]);
    const files = await Promise.all([...languages].flatMap((language) => this.readFiles(language)));
    for (const texts of files)
      for (const key in texts) if (texts[key]!.length > 0) this.texts.set(key, texts[key]!);
    console.log(`Language locale ${locale} strings loaded.`);
  }

  /** Fetches a language's texts, by default those with which the game will begin, so that `setLanguage` is quick. */
  async fetchAhead(locale = this.getLanguage()): Promise<void> {
    const resources = await bundles.load('resources');
    const languages = new Set([this.defaultLanguageLocale, locale]);
    await Promise.all(
      [...languages].flatMap((language) =>
        this.settings.folders.map((folder) => resources.preload(`locales/${folder}/${language}`)),
      ),
    );
  }

  private readFiles(locale: string): Promise<Texts>[] {
    return this.settings.folders.map(async (folder) => {
      const path = `locales/${folder}/${locale}`;
      const errorPrefix = `Language locale ${locale} path ${path} load error: `;
      return (await load<JsonAsset<Texts>>(`resources/${path}`, errorPrefix)).json;
    });
  }

  async loadFont(locale: string): Promise<void> {
    this.assertLocale(locale);
    this.font = null;
    this.bitmapFont = null;
    this.bitmapOutlineFont = null;
    [this.font, this.bitmapFont, this.bitmapOutlineFont] = await this.fetchFonts(locale);
    console.log(`Language locale ${locale} font loaded.`);
  }

  /** Returns the language's font and its bitmaps without and with an outline. */
  fetchFonts(locale: string): Promise<[Font | null, Font | null, Font | null]> {
    const { fonts } = this.settings;
    const special = Object.values(fonts).findLast(({ locales }) => locales?.includes(locale));
    const { pathTTF, pathBMP, pathBMPOutline } = special ?? fonts['default'] ?? {};
    const fetch = async (kind: string, path?: string): Promise<Font | null> =>
      path ? load<Font>(`fonts/${path}`, `Language locale ${locale} ${kind} font load error `) : null;
    return Promise.all([fetch('TTF', pathTTF), fetch('BMP', pathBMP), fetch('BMP', pathBMPOutline)]);
  }

  private assertLocale(locale: string): void {
    if (!this.hasLocale(locale)) throw new Error(`Language locale ${locale} not available.`);
  }
}

async function load<T extends object>(address: string, complaint: string): Promise<T> {
  try {
    return (await loadAsset(address)) as T;
  } catch (cause) {
    throw new Error(`${complaint}${cause instanceof Error ? cause.message : cause}.`, { cause });
  }
}

function keep(locale: string): void {
  try {
    storage.set(STORAGE_KEY, locale);
  } catch (error) {
    console.warn('Cannot store the chosen language:', error);
  }
}

export const languageHelper = new LanguageHelper();
onReset(() => Object.assign(languageHelper, new LanguageHelper()));

declare module '#scripts/common/services' {
  interface Services {
    languageHelper: LanguageHelper;
  }
}
