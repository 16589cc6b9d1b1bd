import type { TextKey } from '#assets/locales/TextKey';
import { type LocalisedLabel, showRaw } from '../../../common/LocalisedLabel';
import { service } from '../../../common/services';

export type FormatData = string | number | readonly (string | number)[];

/** Shows the text for a locale key, or the given text itself if there is no such key. */
export function showText(label: LocalisedLabel, text: string, formatData?: FormatData): void {
  const values = formatData === undefined ? [''] : [formatData].flat();
  if (service('languageHelper').get(text, '')) label.setString(text as TextKey, values);
  else if (formatData === undefined) showRaw(label, text);
  else showRaw(label, values[0]!);
}
