/** These end no line, and those begin none: they stay with the letter beside them. */
const OPENING = '「『（【〈《';
const CLOSING = '、。，．！？：；」』）】〉》・ー々〜～…⋯ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ';

/** Words stay whole; Chinese, Japanese and Korean may break after every letter. */
const PIECES = new RegExp(
  `[${OPENING}]*[\\u3000-\\u9fff\\uac00-\\ud7af\\uff00-\\uffef][${CLOSING}]*|[^\\s\\u3000-\\u9fff\\uac00-\\ud7af\\uff00-\\uffef]+|\\s+`,
  'g',
);

let japanese: Intl.Segmenter | undefined;
const KANA = /[ぁ-ヿ]/;
/** Endings and other little words, which are read together with the one before them. */
const LITTLE = new RegExp(`^[ぁ-ゖ]{1,2}[${CLOSING}]*$`);
const LONGEST = 6;

/** Where a text may be broken. Joined again, the pieces give the text. */
export function breakable(text: string): string[] {
  const pieces = text.match(PIECES) ?? [];
  // Old browsers know no Japanese words.
  return KANA.test(text) && 'Segmenter' in Intl ? phrases(text, pieces) : pieces;
}

function phrases(text: string, letters: readonly string[]): string[] {
  japanese ??= new Intl.Segmenter('ja', { granularity: 'word' });
  const starts = new Set(Array.from(japanese.segment(text), ({ index }) => index));
  const words: string[] = [];
  let at = 0;
  for (const letter of letters) {
    if (at === 0 || starts.has(at)) words.push(letter);
    else words[words.length - 1] += letter;
    at += letter.length;
  }
  const joined: string[] = [];
  for (const word of words) {
    const last = joined.at(-1) ?? '';
    const belongs = LITTLE.test(word) && last.length < LONGEST && /[^、。，！？…\s]$/.test(last);
    if (belongs) joined[joined.length - 1] += word;
    else joined.push(word);
  }
  return joined;
}

export interface Wrapped {
  lines: string[];
  /** A word was too long for a line of its own. */
  splitWord: boolean;
}

/** Breaks a text at its own line ends and, where a width is given, at blanks. */
export function wrapText(text: string, maxWidth: number, widthOf: (text: string) => number): Wrapped {
  const result: Wrapped = { lines: [], splitWord: false };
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
  for (const piece of breakable(text)) {
    if (widthOf((line + piece).trimEnd()) <= maxWidth) {
      line += piece;
      continue;
    }
    if (line.trim() !== '') into.lines.push(line.trimEnd());
    line = piece.trimStart();
    while (widthOf(line) > maxWidth) {
      const head = fittingStart(line, maxWidth, widthOf);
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
  let fits = 1;
  let tooLong = letters.length + 1;
  while (tooLong - fits > 1) {
    const middle = (fits + tooLong) >> 1;
    if (widthOf(letters.slice(0, middle).join('')) <= maxWidth) fits = middle;
    else tooLong = middle;
  }
  return letters.slice(0, fits).join('');
}
