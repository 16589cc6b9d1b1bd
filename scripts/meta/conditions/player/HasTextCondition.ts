import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import { MetaCondition } from '../MetaCondition';

/** Some texts, such as addresses, are the owner's to give. */
export class HasTextCondition extends MetaCondition {
  private readonly options: { languageHelper: Pick<LanguageHelper, 'get'>; key: string };

  constructor(options: { languageHelper: Pick<LanguageHelper, 'get'>; key: string }) {
    super();
    this.options = options;
  }

  override check(): boolean {
    const { languageHelper, key } = this.options;
    return languageHelper.get(key) !== '';
  }
}
