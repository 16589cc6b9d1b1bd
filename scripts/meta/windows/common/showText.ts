import type { TextKey } from '#assets/locales/TextKey';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';

export type FormatData = string | number | readonly (string | number)[];

/** Shows the text for a locale key. Without such a key, shows the first value, or else `text` itself. */
export function showText(label: LocalisedLabel, text: string, formatData?: FormatData): void {
  const values = formatData === undefined ? [''] : [formatData].flat();
  if (service('languageHelper').get(text, '')) label.setString(text as TextKey, values);
  else if (formatData === undefined) showRaw(label, text);
  else showRaw(label, values[0]!);
}
