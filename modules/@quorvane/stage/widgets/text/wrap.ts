/** Words stay whole; Chinese, Japanese and Korean may break after every letter. */
const PIECES =
  /[\u3000-\u9fff\uac00-\ud7af\uff00-\uffef][、。，．！？：；」』）]*|[^\s\u3000-\u9fff\uac00-\ud7af\uff00-\uffef]+|\s+/g;

/** Where a text may be broken. Joined again, the pieces give the text. */
export function breakable(text: string): string[] {
  return text.match(PIECES) ?? [];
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
