import { Inject } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Sdks } from '#scripts/sdks/sdks';
import type { LanguageHelper } from '../language/languageHelper';
import type { RecordParams } from './RecordParams';

/** The language that the player has chosen, or else the platform's. */
export class RecordLanguage {
  @Inject('sdks', false) private readonly sdks!: Sdks;
  @Inject('languageHelper', false) private readonly languages!: LanguageHelper;

  constructor(private readonly params: RecordParams) {}

  /** With `check`, a language that the game doesn't have is replaced by the platform's. */
  getLanguage(check = true): string | undefined {
    const locale = this.languages.forcedDefaultLanguageLocale || this.params.getParam<string>('language');
    if (!check || (locale && this.languages.hasLocale(locale))) return locale;
    const social = this.sdks.social.getLanguage();
    this.setLanguage(social, true);
    return social;
  }

  /** Returns false for a language that the game doesn't have. */
  setLanguage(locale: string, silent = false, save = true): boolean {
    if (!this.languages.hasLocale(locale)) return false;
    const previous = this.getLanguage(false);
    this.params.setParam('language', locale, save);
    if (!silent && locale !== previous) globalEvents.emit(GameEvents.CHANGE_LANGUAGE, locale, previous);
    return true;
  }

  /** Chooses the language at start-up. Resolves when its texts are loaded. */
  async setupLanguage(): Promise<void> {
    const { forcedDefaultLanguageLocale, preferUrlLanguage, defaultLanguageLocale } = this.languages;
    if (forcedDefaultLanguageLocale) {
      this.setLanguage(forcedDefaultLanguageLocale, true);
      await this.languages.setLanguage(forcedDefaultLanguageLocale);
      return;
    }
    const saved = this.getLanguage();
    const social = this.sdks.social.getLanguage();
    // On some platforms, the language that the social network reports wins over the saved one.
    const preferred = preferUrlLanguage ? social || saved : saved || social;
    const locale = preferred && this.languages.hasLocale(preferred) ? preferred : defaultLanguageLocale;
    if (!saved) this.setLanguage(locale, true);
    await this.languages.setLanguage(locale);
  }
}
