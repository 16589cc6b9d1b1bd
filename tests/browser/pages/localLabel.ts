import { Component, component, Label } from '@quorvane/stage';
import type { LabelText, LocalisedLabel } from '#scripts/common/LocalisedLabel';

const files = import.meta.glob<Record<string, unknown>>('../../../assets/locales/{common,merge}/en.json', {
  eager: true,
  import: 'default',
});
const texts: Readonly<Record<string, unknown>> = Object.assign({ raw: '{0}' }, ...Object.values(files));

export const translate = (key: string, fallback = key): string => String(texts[key] ?? fallback);

/** Shows texts in English, for pages without the game's own labels. */
@component('languageTranslator')
export class LocalLabel extends Component implements LocalisedLabel {
  field = '';
  formatData: unknown = [];

  override onLoad(): void {
    this.#show();
  }

  setString(key: string, values: unknown = []): void {
    this.field = key;
    this.setFormatData(values);
  }

  setFormatData(values: unknown): void {
    this.formatData = values;
    this.#show();
  }

  setStringFromConfig(text: LabelText): void {
    const [key, ...values] = [text].flat();
    this.setString(String(key || this.field), values);
  }

  #show(): void {
    const label = this.getComponent(Label);
    const values = [this.formatData].flat();
    const text = translate(this.field).replace(/\{(\d)\}/g, (_, place) => String(values[place] ?? ''));
    if (label) label.string = text;
  }
}
