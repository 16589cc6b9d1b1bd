import { formsOf, hasStrayBraces } from './check';
import { type Translation, type TranslationFile, translated, type Wanted } from './translationFiles';

/** Returns the marks that the game fills in, colours or replaces with a picture. */
const placeholdersIn = (text: string): string =>
  // A number or name counts only once, as a translation may repeat it.
  [...new Set(text.match(/\{\d+\}|%\w+%/g))]
    .concat(text.match(/\{\/?[A-Z]\}/g) ?? [])
    .sort()
    .join(' ');

/** Returns the width of a text. A Japanese letter is as wide as two others. */
export const widthOf = (text: string): number =>
  [...text.replace(/\{\/?[A-Z]\}/g, '')].reduce((sum, sign) => sum + (sign >= '\u2e80' ? 2 : 1), 0);

/** The largest width of a room task's title, as `widthOf` returns it. */
const MAX_TITLE = 28;
/** The largest width of a line that a speech bubble shows at full size. */
const MAX_LINE = 110;

function maxWidthOf({ name, isDialog }: TranslationFile, english: string): number {
  if (isDialog) return MAX_LINE;
  // Most labels have room for more than the English text.
  return name === 'rooms' ? MAX_TITLE : Math.ceil(Math.max(widthOf(english) * 1.4, widthOf(english) + 6));
}

const nameOf = ({ at }: Wanted): string => `"${at.at(-1)}"`;

/** Returns the texts that have no translation yet. */
export const lacking = ({ texts }: TranslationFile, translation: Translation): Wanted[] =>
  texts.filter(({ at }) => !formsOf(translated(translation, at)).some((form) => form.trim()));

/** Returns the translator's mistakes: texts that English no longer has, and wrong forms or placeholders. */
export function mistakes({ texts }: TranslationFile, translation: Translation): string[] {
  const wanted = new Set(texts.map(({ at }) => at.join('\n')));
  const present = Object.entries(translation).flatMap(([key, text]) =>
    typeof text === 'string' || Array.isArray(text)
      ? [key]
      : Object.keys(text).map((words) => `${key}\n${words}`),
  );
  const gone = present
    .filter((at) => !wanted.has(at))
    .map((at) => `"${at.split('\n').at(-1)}" is no longer an English text`);
  const wrong = texts.flatMap((one) => {
    const text = translated(translation, one.at);
    if (!text.length) return [];
    if (Array.isArray(text) !== Array.isArray(one.english))
      return [`${nameOf(one)} must be ${Array.isArray(one.english) ? 'a list' : 'one text'}`];
    const marks = placeholdersIn(formsOf(one.english)[0]!);
    const isChanged = formsOf(text).some((form) => placeholdersIn(form) !== marks);
    if (isChanged) return [`${nameOf(one)} needs ${marks || 'no marks'}, like the English text`];
    return formsOf(text).some(hasStrayBraces) ? [`${nameOf(one)} has braces that are not a placeholder`] : [];
  });
  return [...gone, ...wrong];
}

/** Returns the texts that will hardly fit where the English one does. */
export const tooLong = (sheet: TranslationFile, translation: Translation): string[] =>
  sheet.texts.flatMap((one) => {
    const maxWidth = maxWidthOf(sheet, formsOf(one.english)[0]!);
    const length = Math.max(...formsOf(translated(translation, one.at)).map(widthOf), 0);
    return length > maxWidth ? [`${nameOf(one)} has ${length} letters, but only ${maxWidth} fit`] : [];
  });
