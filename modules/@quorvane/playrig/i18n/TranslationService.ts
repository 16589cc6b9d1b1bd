import type { PlainRecord } from '@quorvane/corebits';

/** What labels and windows ask for their texts; the toolkit's own store is one. */
export interface TranslationService {
  t(key: string | number, params?: PlainRecord, language?: string | null): string;
  isTranslationExist(key: string): boolean;
  getDefaultLanguage(): string;
  setDefaultLanguage(language: string): void;
  registerLanguage(language: string, data: unknown, path?: string): void;
  getAvailableLanguages(): string[];
  init(): Promise<unknown>;
}
