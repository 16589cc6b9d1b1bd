import { Inject } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Sdks } from '#scripts/sdks/sdks';
import type { LanguageHelper } from '../language/languageHelper';
import type { RecordParams } from './RecordParams';

/** The language that the player has chosen, or else the device's. */
export class RecordLanguage {
  /** These two aren't cached, because tests give the same record other services. */
  @Inject('sdks', false) private readonly sdks!: Sdks;
  @Inject('languageHelper', false) private readonly languages!: LanguageHelper;

  constructor(private readonly params: RecordParams) {}

  /**
   * Returns the platform's only language, if it allows no other, or else the saved one. With `check`, the
   * device's language replaces one that is missing or that the game doesn't have.
   */
  getLanguage(check = true): string | undefined {
    const locale = this.languages.forcedDefaultLanguageLocale || this.params.getParam<string>('language');
    if (!check || (locale && this.languages.hasLocale(locale))) return locale;
    const deviceLocale = this.sdks.social.getLanguage();
    this.setLanguage(deviceLocale, true);
    return deviceLocale;
  }

  /**
   * Only stores the choice; `LanguageHelper` loads the texts. `silent` emits no event. Returns false for a
   * language that the game doesn't have.
   */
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
    const deviceLocale = this.sdks.social.getLanguage();
    // On some platforms, the device's language wins over the saved one.
    const preferred = preferUrlLanguage ? deviceLocale || saved : saved || deviceLocale;
    const locale = preferred && this.languages.hasLocale(preferred) ? preferred : defaultLanguageLocale;
    if (!saved) this.setLanguage(locale, true);
    await this.languages.setLanguage(locale);
  }
}
