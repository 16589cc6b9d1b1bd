// Actions for the player's choices: the language and the name of the studio.

import { Inject } from '@quorvane/corebits';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents, storage, system } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface SetLanguageActionOptions extends ActionOptions {
  /** The device keeps the player's choice under this key. */
  localStorageLanguageKey?: string;
}

type Languages = Pick<LanguageHelper, 'availableLanguagesLocales' | 'defaultLanguageLocale' | 'setLanguage'>;

/** Loads the language that the player has chosen, or the device's, or else the default. Not used yet. */
export class SetLanguageAction extends Action {
  @Inject('languageHelper') private readonly languageHelper!: Languages;
  private readonly key: string;

  constructor(options: SetLanguageActionOptions = {}) {
    super(options);
    this.key = options.localStorageLanguageKey ?? 'language';
  }

  override async run(): Promise<void> {
    const { languageHelper } = this;
    const locale = storage.get(this.key) || system.language;
    const isSpoken = languageHelper.availableLanguagesLocales.includes(locale);
    await languageHelper.setLanguage(isSpoken ? locale : languageHelper.defaultLanguageLocale);
  }
}

export interface SetStudioNameActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'setParam'>;
  studioName: string;
}

/** Saves the name that the player has chosen for the studio. */
export class SetStudioNameAction extends Action<SetStudioNameActionOptions> {
  override async run(): Promise<void> {
    this.options.userStorage.setParam('studioName', this.options.studioName);
    globalEvents.emit(InterfaceEvents.STUDIO_NAME);
  }
}
