import { Label } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { languageHelper } from '../language/languageHelper';
import type { languageTranslator } from '../language/languageTranslator';

const named = (key: string, otherwise = ''): string =>
  service('userStorage').getParam<string>(key) || otherwise;

/** A line of a dialog with the names that the player has chosen. Nobody is called by a name that he hasn't given. */
export function speechOf(key: string): string {
  const player = named('playerName');
  return languageHelper
    .get(key, '')
    .replace(player ? '%playerName%' : /,? ?%playerName%/, () => player)
    .replace('%studioName%', () => named('studioName', languageHelper.get('officeHouse')));
}

/** Behind the end of a sentence. */
const SENTENCE_END = /[.!?…]+["”’]?\s+|[。！？]+」?/g;
/** Of the text, for the shorter line. */
const LEAST_SHARE = 0.3;

/** Letters a little smaller are better than a third line. */
const SMALLER = 0.86;

/** Two lines read best when none begins in the middle of a sentence. */
function splitBySentence(label: Label): void {
  const text = label.string;
  const { actualFontSize } = label;
  const middle = text.length / 2;
  const ends = [...text.matchAll(SENTENCE_END)].map(({ index, 0: end }) => index + end.length);
  const [best = 0] = ends.sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle));
  if (Math.min(best, text.length - best) < LEAST_SHARE * text.length) return;
  label.string = `${text.slice(0, best).trimEnd()}\n${text.slice(best)}`;
  if (label.lines.length > 2 || label.actualFontSize < actualFontSize) label.string = text;
}

/**
 * Makes the letters as small as the whole text needs, and ends its lines beforehand: neither may change while the
 * text is typed.
 */
export function fitSpeech(translator: languageTranslator, text: string): string {
  const label = translator.getLabel();
  if (!(label instanceof Label)) return text;
  label.overflow = 'shrink';
  label.fontSize = translator.defaultFontSize || label.fontSize;
  label.lineHeight = 0;
  label.string = text;
  const size = label.fontSize;
  if (label.lines.length > 2) label.fontSize = SMALLER * size;
  if (label.lines.length > 2) label.fontSize = size;
  const { actualFontSize } = label;
  if (label.lines.length === 2) splitBySentence(label);
  const { lines } = label;
  label.overflow = 'clamp';
  label.fontSize = actualFontSize;
  return lines.map((line) => line.text).join('\n');
}
