import type { PlainRecord } from '@quorvane/corebits';
import type { TranslationService } from './TranslationService';

/** Fills in a text's placeholders, whatever their syntax. The base class leaves texts as they are. */
export class I18NTemplateParser {
  parse(text: string, _params: PlainRecord, _language: string): string {
    return text;
  }

  /** Called when the translation service starts. */
  async init(_i18n: TranslationService): Promise<void> {}
}
