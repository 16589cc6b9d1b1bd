import { Inject } from '@quorvane/corebits';
import { Component, component } from '@quorvane/stage';
import type { TranslationService } from '../TranslationService';
import type { I18NProperty } from './I18NProperty';

/** The base of components that look different in each language. */
@component('I18NComponent')
export class I18NComponent extends Component {
  @Inject('I18N') readonly i18n!: TranslationService;
  options: I18NProperty[] = [];

  /** The language in which the game shows its texts now. */
  get defaultLanguage(): string {
    return this.i18n.getDefaultLanguage();
  }

  /** The options of the current language. */
  get option(): I18NProperty | null {
    return this.options.find((option) => option.languageCode === this.defaultLanguage) ?? null;
  }

  override onLoad(): void {
    this.render();
  }

  render(): void {}
}
