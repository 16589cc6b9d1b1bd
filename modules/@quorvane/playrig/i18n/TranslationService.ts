import type { PlainRecord } from '@quorvane/corebits';

/** Translates the texts of labels and windows. `I18N` is one implementation. */
export interface TranslationService {
  t(key: string | number, params?: PlainRecord, language?: string | null): string;
  isTranslationExist(key: string): boolean;
  getDefaultLanguage(): string;
  setDefaultLanguage(language: string): void;
  /** Adds texts to a language: a tree of them, or what belongs at the key `path`. */
  registerLanguage(language: string, data: unknown, path?: string): void;
  getAvailableLanguages(): string[];
  init(): Promise<unknown>;
}
