import type { WindowComponent } from '@quorvane/playrig';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { reloadScene } from '#scripts/scene-manager/reloadScene';
import {
  type LanguageOption,
  SelectLanguageWindowLayoutComponent,
} from '../../../windows/player/SelectLanguageWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface ShowSelectLanguageWindowActionOptions extends BaseWindowActionOptions {
  languageHelper: Pick<
    LanguageHelper,
    'availableLanguagesLocales' | 'getLanguage' | 'hasLocale' | 'setLanguage'
  > &
    Partial<Pick<LanguageHelper, 'fetchAhead' | 'fetchFonts'>>;
  userStorage: Pick<UserStorage, 'setLanguage'>;
}

/** Additional codes for languages that are in the list under another code. */
const ALIASES = ['in', 'pt', 'zh'];

/** Lets the player choose the game's language, and reloads the scene in it. */
export class ShowSelectLanguageWindowAction extends BaseWindowAction<ShowSelectLanguageWindowActionOptions> {
  static readonly CALLER_BLOCK_USER_INPUT = Symbol('ShowSelectLanguageWindowAction.CALLER_BLOCK_USER_INPUT');
  static readonly CALLER_SEND_ANALYTICS = Symbol('ShowSelectLanguageWindowAction.CALLER_SEND_ANALYTICS');
  static readonly CALLER_CLOSE_ALL_WINDOWS = Symbol(
    'ShowSelectLanguageWindowAction.CALLER_CLOSE_ALL_WINDOWS',
  );

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', SelectLanguageWindowLayoutComponent);
    const choose = onePress((locale: string) => this.choose(window, locale), layout?.node);
    const locales = this.languages();
    for (const { locale } of locales) window.events.on(locale, () => choose(locale));
    layout?.setContent({ locales });
  }

  /** Returns the languages. Any without texts would come last, but the game has texts for all of them. */
  private languages(): LanguageOption[] {
    const { languageHelper } = this.options;
    const all = languageHelper.availableLanguagesLocales.filter((locale) => !ALIASES.includes(locale));
    const styleOf = (locale: string): LanguageOption['style'] => {
      if (!languageHelper.hasLocale(locale)) return 'unavailable';
      return locale === languageHelper.getLanguage() ? 'selected' : 'default';
    };
    const isOff = ({ style }: LanguageOption): number => Number(style === 'unavailable');
    return all.map((locale) => ({ locale, style: styleOf(locale) })).sort((a, b) => isOff(a) - isOff(b));
  }

  private async choose(window: WindowComponent, locale: string): Promise<void> {
    const { languageHelper, userStorage } = this.options;
    const { CALLER_SEND_ANALYTICS, CALLER_CLOSE_ALL_WINDOWS } = ShowSelectLanguageWindowAction;
    if (!languageHelper.hasLocale(locale)) {
      console.warn('Invalid language locale', locale);
      return;
    }
    // On a bad line this can take minutes. If the player closes the window meanwhile, his language stays.
    await Promise.all([languageHelper.fetchAhead?.(locale), languageHelper.fetchFonts?.(locale)]);
    if (!window.isValid) return;
    await this.block(true);
    try {
      await languageHelper.setLanguage(locale);
      userStorage.setLanguage(locale);
    } finally {
      await this.block(false);
    }
    console.log('Change language to', locale);
    const eventData = { type: 'changeLanguage', newLang: locale };
    await this.caller?.run(CALLER_SEND_ANALYTICS, { eventName: 'game', eventData });
    await this.caller?.run(CALLER_CLOSE_ALL_WINDOWS);
    await reloadScene(this._actionManager);
  }

  private async block(block: boolean): Promise<void> {
    await this.caller?.run(ShowSelectLanguageWindowAction.CALLER_BLOCK_USER_INPUT, { block });
  }
}
