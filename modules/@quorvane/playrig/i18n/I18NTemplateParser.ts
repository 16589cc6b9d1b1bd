import type { PlainRecord } from '@quorvane/corebits';
import type { TranslationService } from './TranslationService';

/** Fills a text's placeholders, whatever they look like. The base leaves texts as they are. */
export class I18NTemplateParser {
  parse(text: string, _params: PlainRecord, _language: string): string {
    return text;
  }

  async init(_i18n: TranslationService): Promise<void> {}
}
