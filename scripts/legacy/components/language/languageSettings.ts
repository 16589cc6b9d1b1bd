import { config } from '#scripts/configs/config';

const { general, currentAppPlatform: platform } = config;

/** The languages of this build, as the platform requires them. */
export const languageSettings = {
  /** The only language, where the platform allows no other. */
  forced: general.platformForcedDefaultLanguageLocale[platform] ?? null,
  /** Whether the language that the platform reports wins over the saved one. */
  preferUrl: general.platformPreferUrlLanguage[platform] ?? false,
  default: general.platformDefaultLanguageLocale[platform] ?? general.defaultLanguageLocale,
  available: general.platformAvailableLanguagesLocales[platform] ?? general.availableLanguagesLocales,
  fonts: general.languagesLocalesFonts,
  /** Each holds a part of every language's texts. Where a key occurs twice, the later text wins. */
  folders: general.languageLocalesPaths,
};

export type LanguageSettings = typeof languageSettings;
