import { Inject } from '@quorvane/corebits';
import { Component, component, globalEvents, Label } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { GameEvents } from '#scripts/common/GameEvents';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import { format } from '#scripts/utils/helpers';

/** A text that is shown before any language has been loaded, and follows the language later. */
@component('CurtainText', { requires: [Label] })
export class CurtainText extends Component {
  @Inject() private readonly _languageHelper!: LanguageHelper;
  _key: TextKey | '' = '';
  /** Shown until the language is loaded. */
  _fallback = '';
  _data: readonly unknown[] = [];

  override onLoad(): void {
    globalEvents.on(GameEvents.CHANGE_LANGUAGE, this.render, this);
    this.render();
  }

  /** `data` replaces {0}, {1} and so on. */
  setString(key: TextKey, data: readonly unknown[] = []): void {
    this._key = key;
    this._data = data;
    this.render();
  }

  private render(): void {
    const text = this._languageHelper.get(this._key, this._fallback);
    this.getComponent(Label)!.string = format(text, ...this._data);
  }
}
