import { Label } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { languageHelper } from '../language/languageHelper';
import type { languageTranslator } from '../language/languageTranslator';

/** Phones add a space after each word, so a name may end with one. */
const chosenName = (key: string, fallback = ''): string =>
  service('userStorage').getParam<string>(key)?.trim() || fallback;

/**
 * Returns a dialog line with the names that the player has chosen. Without a player name, its placeholder is
 * left out with the comma beside it; without a studio name, the usual one is used.
 */
export function speechOf(key: string): string {
  const player = chosenName('playerName');
  return languageHelper
    .get(key, '')
    .replace(player ? '%playerName%' : /,? ?%playerName%、?/, () => player)
    .replace('%studioName%', () => chosenName('studioName', languageHelper.get('officeHouse')));
}

/** Slightly smaller letters are better than a third line. */
const SMALL_SCALE = 0.86;

/**
 * Makes the letters as small as the whole text needs, and sets its line breaks beforehand: neither may change
 * while the text is typed.
 */
export function fitSpeech(translator: languageTranslator, text: string): string {
  const label = translator.getLabel();
  if (!(label instanceof Label)) return text;
  label.overflow = 'shrink';
  label.fontSize = translator.defaultFontSize || label.fontSize;
  // With 0, the height of the lines follows the size of the letters.
  label.lineHeight = 0;
  label.string = text;
  const size = label.fontSize;
  if (label.lines.length > 2) label.fontSize = SMALL_SCALE * size;
  // If it takes a third line anyway, the letters needn't be smaller.
  if (label.lines.length > 2) label.fontSize = size;
  const { actualFontSize } = label;
  const { lines } = label;
  label.overflow = 'clamp';
  label.fontSize = actualFontSize;
  return lines.map((line) => line.text).join('\n');
}
