import type { Component, Node } from '@quorvane/stage';
import type { Filling } from '#assets/locales/filled';
import type { TextKey } from '#assets/locales/TextKey';

/** A locale key, or a list of the key and its values. An empty key in a list keeps the current one. */
export type LabelText = TextKey | '' | readonly [key: TextKey | '', ...values: unknown[]];

/** Shows the text of a locale key in the player's language. */
export interface LocalisedLabel extends Component {
  /**
   * `filling`: the values for the text's placeholders, then the name of the label's entry in
   * `localeSettings`, such as a font size.
   */
  setString<Key extends TextKey | ''>(key: Key, ...filling: Filling<Key>): void;
  /** Replaces the values and keeps the text. */
  setFormatData(values: unknown): void;
  setStringFromConfig(text: LabelText): void;
}

export function localisedLabelOn(node: Node | null | undefined): LocalisedLabel | null {
  return node?.getComponent<LocalisedLabel>('languageTranslator') ?? null;
}

/** Shows a text or number as it is, in every language. An empty text clears the label. */
export function showRaw(label: LocalisedLabel | null | undefined, value: string | number): void {
  label?.setString('raw', [value]);
}
