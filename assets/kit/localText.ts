import { componentByName, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { type LocalisedLabel, localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { text } from './texts';

/**
 * A text that follows the player's language. Without a key it shows `label.string`, or nothing, until a
 * component fills it.
 */
export function localText(
  style: Parameters<typeof text>[0],
  { key = '', ...fields }: Parameters<typeof text>[1] & { key?: TextKey | '' } = {},
): { node: Node; label: LocalisedLabel | null } {
  const node = text(style, fields);
  // Some tests run without the component that shows the game's texts.
  if (componentByName('languageTranslator')) {
    Object.assign(node.addComponent('languageTranslator'), { field: key });
  }
  return { node, label: localisedLabelOn(node) };
}
