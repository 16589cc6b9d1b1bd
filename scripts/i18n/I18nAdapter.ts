import type { TranslationService } from '@quorvane/playrig';
import { service } from '#scripts/common/services';

/**
 * Gives the toolkit the game's texts, for messages on social networks. These only need `t`: `languageHelper`
 * loads and chooses the languages.
 */
export class I18nAdapter implements TranslationService {
  isTranslationExist(_key: string): boolean {
    return false;
  }

  t(key: string | number, _params?: object, _language?: string | null): string {
    return String(service('languageHelper').get(String(key), ''));
  }

  getDefaultLanguage(): string {
    return '';
  }

  setDefaultLanguage(_language: string): void {}

  registerLanguage(_language: string, _data: unknown, _path = ''): void {}

  getAvailableLanguages(): string[] {
    return [];
  }

  async init(): Promise<void> {}
}
