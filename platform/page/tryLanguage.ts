import { system } from '@quorvane/stage';
import { startedLanguages } from '#assets/locales/localeModules';
import { languageSettings } from '#scripts/legacy/components/language/languageSettings';

/** Offers all languages that have some texts, and begins in the named one, if any. */
export function tryLanguage(locale: string): void {
  const { available } = languageSettings;
  available.push(...startedLanguages.filter((started) => !available.includes(started)));
  if (!locale) return;
  // Otherwise the language in the player's record would win.
  languageSettings.preferUrl = true;
  system.language = locale;
  system.languageCode = locale;
}
