import { config } from '#scripts/configs/config';

const { general, currentAppPlatform: platform } = config;

/** Which languages this build speaks, as the platform wants it. */
export const languageSettings = {
  /** The only language, where the platform allows no other. */
  forced: general.platformForcedDefaultLanguageLocale[platform] ?? null,
  preferUrl: general.platformPreferUrlLanguage[platform] ?? false,
  default: general.platformDefaultLanguageLocale[platform] ?? general.defaultLanguageLocale,
  available: general.platformAvailableLanguagesLocales[platform] ?? general.availableLanguagesLocales,
  fonts: general.languagesLocalesFonts,
  /** Each holds a part of every language's texts; of two texts with one key the later stands. */
  folders: general.languageLocalesPaths,
};

export type LanguageSettings = typeof languageSettings;
