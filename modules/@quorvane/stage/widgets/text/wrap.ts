/** Characters that never end a line, and others that never begin one. */
const OPENING = '「『（【〈《';
const CLOSING = '、。，．！？：；」』）】〉》・ー々〜～…⋯ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ';

const CJK = '\\u3000-\\u9fff\\uac00-\\ud7af\\uff00-\\uffef';

/** Words stay whole; Chinese, Japanese and Korean may break after every character. */
const PIECES = new RegExp(`[${OPENING}]*(?:[${CJK}]|[^\\s${CJK}]+)[${CLOSING}]*|\\s+`, 'g');

const KANA = /[ぁ-ヿ]/;
const PAUSE = /[、。，．！？：；…⋯\s]$/;
/** A Japanese phrase can end after hiragana or a closing bracket. */
const ENDING = /[ぁ-ゖ」』）】〉》]$/;
/** No phrase ends after these, since they belong to what follows them. */
const HONORIFIC = /[おご]$/;
/** The next phrase begins with anything but hiragana, or with お or ご before a kanji. */
const BEGINNING = /^(?:[おご][\u4e00-\u9fff]|[^ぁ-ゖ])/;
/** A phrase of up to this many characters stays whole if it fits; longer ones would leave large gaps. */
const MAX_PHRASE = 8;

/** Within a phrase, a line may end after one of these. */
const PARTICLE = /[はがをにのもてでく]$/;
/** These don't begin the next line, as they may be the end of a word. */
const SHORT_REST = /^[はがをにのもてでたちだすしせまねよわらりるれんなかじとやぞ]/;
/** A word of three or more letters may always begin a line, unless it starts with one of these. */
const LONG_REST = /^(?:しょ|ばい|か[くっ]|ま[しせ]|[いてたらんっ])/;
/** Short words that may always begin a line. */
const NOUN = /^(?:だれ|もの)/;
/** A kanji after a number or another kanji belongs to the same word. */
const KANJI_OR_NUMBER = /[\d\u4e00-\u9fff]$/;
const KANJI = /^[\u4e00-\u9fff]/;

/** Two katakana in a row belong to the same word. */
const KATAKANA = /^[ァ-ヿ]{2}/;

let japanese: Intl.Segmenter | null | undefined;

/** Returns the pieces between which a text may be broken. Joined again, they give the text. */
export function breakable(text: string, fits: (piece: string) => boolean): string[] {
  const pieces = text.match(PIECES) ?? [];
  if (!KANA.test(text)) return pieces;
  const isWhole = (phrase: string) => phrase.length <= MAX_PHRASE && fits(phrase.trim());
  return phrases(pieces, wordsOf(text)).flatMap((phrase) => (isWhole(phrase) ? phrase : words(phrase)));
}

/** Joins letters to phrases, which end after pauses and wherever the browser and the rules above agree. */
const phrases = (letters: readonly string[], startsWord: (at: number) => boolean) =>
  join(
    letters,
    (before, after, at) =>
      PAUSE.test(before) ||
      (ENDING.test(before) && !HONORIFIC.test(before) && BEGINNING.test(after) && startsWord(at)),
  );

/** Splits a long phrase between nouns, after a particle, and before a long word. */
function words(phrase: string): string[] {
  const startsWord = wordsOf(phrase);
  const isLong = (at: number) => at + 3 <= phrase.length && !startsWord(at + 1) && !startsWord(at + 2);
  return join(phrase.match(PIECES) ?? [], (before, after, at) => {
    if (!startsWord(at) || HONORIFIC.test(before)) return false;
    if (BEGINNING.test(after)) return !(KANJI_OR_NUMBER.test(before) && KANJI.test(after));
    if (NOUN.test(after) || (isLong(at) && !LONG_REST.test(after))) return true;
    return PARTICLE.test(before) && !SHORT_REST.test(after);
  });
}

/** Tells where the browser sees a word begin. It cuts many endings in two, so this only confirms a break. */
function wordsOf(text: string): (at: number) => boolean {
  if (japanese === undefined) japanese = findJapanese();
  if (!japanese) return (at) => !KATAKANA.test(text.slice(at - 1));
  const starts = new Set(Array.from(japanese.segment(text), ({ index }) => index));
  return (at) => starts.has(at);
}

/**
 * Returns null in browsers that know no Japanese words: old ones, and Chrome on Android, which takes all
 * hiragana in a row for one.
 */
function findJapanese(): Intl.Segmenter | null {
  if (!('Segmenter' in Intl)) return null;
  const segmenter = new Intl.Segmenter('ja', { granularity: 'word' });
  const [first] = segmenter.segment('これは');
  return first.segment === 'これ' ? segmenter : null;
}

/**
 * Joins letters to pieces, which end where `mayBreak` allows it. `after` has two letters, since some rules
 * look at the second one as well; `at` is the position between `before` and `after`.
 */
function join(
  letters: readonly string[],
  mayBreak: (before: string, after: string, at: number) => boolean,
): string[] {
  const joined: string[] = [];
  let at = 0;
  letters.forEach((letter, i) => {
    const after = letter + (letters[i + 1] ?? '');
    if (i === 0 || mayBreak(letters[i - 1]!, after, at)) joined.push(letter);
    else joined[joined.length - 1] += letter;
    at += letter.length;
  });
  return joined;
}

export interface Wrapped {
  lines: string[];
  /** Whether a word was too long for a line of its own. */
  splitWord: boolean;
  /** Whether a Japanese phrase that normally stays whole was too long for a line. */
  splitPhrase: boolean;
}

/** Breaks a text at its own line breaks, and between words where a line would be too wide. */
export function wrapText(text: string, maxWidth: number, widthOf: (text: string) => number): Wrapped {
  const result: Wrapped = { lines: [], splitWord: false, splitPhrase: false };
  for (const paragraph of text.split(/\r?\n/)) {
    if (maxWidth === Number.POSITIVE_INFINITY || widthOf(paragraph) <= maxWidth) result.lines.push(paragraph);
    else wrapParagraph(paragraph, maxWidth, widthOf, result);
  }
  return result;
}

function wrapParagraph(
  text: string,
  maxWidth: number,
  widthOf: (text: string) => number,
  into: Wrapped,
): void {
  let line = '';
  const fits = (phrase: string): boolean => {
    if (widthOf(phrase) <= maxWidth) return true;
    into.splitPhrase = true;
    return false;
  };
  for (const piece of breakable(text, fits)) {
    if (widthOf((line + piece).trimEnd()) <= maxWidth) {
      line += piece;
      continue;
    }
    if (line.trim() !== '') into.lines.push(line.trimEnd());
    line = piece.trimStart();
    while (widthOf(line) > maxWidth) {
      const head = fittingStart(line, maxWidth, widthOf);
      // A single letter may be wider than the line.
      if (head === line) break;
      into.splitWord = true;
      into.lines.push(head);
      line = line.slice(head.length);
    }
  }
  into.lines.push(line.trimEnd());
}

/** The longest beginning that fits, but at least one letter. */
export function fittingStart(text: string, maxWidth: number, widthOf: (text: string) => number): string {
  const letters = [...text];
  let fittingLength = 1;
  let tooLong = letters.length + 1;
  while (tooLong - fittingLength > 1) {
    const middle = (fittingLength + tooLong) >> 1;
    if (widthOf(letters.slice(0, middle).join('')) <= maxWidth) fittingLength = middle;
    else tooLong = middle;
  }
  return letters.slice(0, fittingLength).join('');
}
