import type { DistributionPlatform } from './platformConfigConstants';

interface FontSet {
  locales: string[];
  /** Names in `fonts`: the font, and its bitmaps without and with an outline, or empty texts. */
  pathTTF: string;
  pathBMP: string;
  pathBMPOutline: string;
}

export const languages = {
  availableLanguagesLocales: ['en', 'es', 'de', 'ja'],
  defaultLanguageLocale: 'en',
  platformAvailableLanguagesLocales: {} as Partial<Record<DistributionPlatform, string[]>>,
  platformDefaultLanguageLocale: {} as Partial<Record<DistributionPlatform, string>>,
  /** The only language, on platforms that allow no other. */
  platformForcedDefaultLanguageLocale: {} as Partial<Record<DistributionPlatform, string>>,
  /** Whether the language that the platform reports wins over the saved one. */
  platformPreferUrlLanguage: {} as Partial<Record<DistributionPlatform, boolean>>,
  languagesLocalesFonts: {
    default: {
      locales: ['en'],
      pathTTF: 'main',
      pathBMP: 'main-bitmap',
      pathBMPOutline: 'main-bitmap-outline',
    },
    /** A font with only the letters that the main one lacks, made by `tools/art/letters.ts`. */
    japanese: { locales: ['ja'], pathTTF: 'japanese', pathBMP: '', pathBMPOutline: '' },
  } as Record<string, FontSet>,
  /** The texts of a language are "locales/" + folder + "/" + locale, merged in this order. */
  languageLocalesPaths: ['common', 'merge', 'meta', 'rooms', 'windows', 'dialogs', 'cards'],
  rightToLeftLanguagesLocales: ['ar', 'fa', 'he'],
};
