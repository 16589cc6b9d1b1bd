import type { SpriteFrame } from '../../assets';
import type { ImageRun, Run, RunStyle } from './markup';
import { type TextStyle, textWidth } from './measure';
import { breakable, fittingStart } from './wrap';

/** A part of one line with a single style: letters or a picture. */
export interface FlowPiece extends RunStyle {
  text: string;
  frame: SpriteFrame | null;
  /** The method that a tap on a picture calls, or empty. */
  click: string;
  /** From the line's left end. */
  x: number;
  width: number;
  height: number;
}

export interface FlowLine {
  pieces: FlowPiece[];
  width: number;
}

export interface FlowRequest {
  runs: readonly Run[];
  style: TextStyle;
  maxWidth: number;
  frameOf(name: string): SpriteFrame | null;
}

/** Sets differently styled runs one after the other. Lines can end after each word and each run. */
export function flowText(request: FlowRequest): FlowLine[] {
  const { style, maxWidth } = request;
  const lines: FlowLine[] = [{ pieces: [], width: 0 }];
  let line = lines[0];
  const breakLine = (): void => {
    trimEnd(line, style);
    line = { pieces: [], width: 0 };
    lines.push(line);
  };

  const widthOf = (text: string) => textWidth(text, style);
  const addWord = (word: string, run: RunStyle): void => {
    if (line.width + widthOf(word.trimEnd()) <= maxWidth) {
      addText(line, word, run, style);
      return;
    }
    if (line.pieces.length > 0) breakLine();
    let rest = word.trimStart();
    while (widthOf(rest) > maxWidth) {
      const head = fittingStart(rest, maxWidth, widthOf);
      // A single letter may be wider than the line.
      if (head === rest) break;
      addText(line, head, run, style);
      breakLine();
      rest = rest.slice(head.length);
    }
    if (rest !== '') addText(line, rest, run, style);
  };

  for (const run of request.runs) {
    if (run.kind === 'image') {
      const picture = pictureOf(run, request);
      if (line.pieces.length > 0 && line.width + picture.width > maxWidth) breakLine();
      append(line, picture);
      continue;
    }
    run.text.split(/\r?\n/).forEach((paragraph, i) => {
      if (i > 0) breakLine();
      for (const word of breakable(paragraph, (piece) => widthOf(piece) <= maxWidth)) addWord(word, run);
    });
  }
  trimEnd(line, style);
  return lines;
}

function addText(line: FlowLine, text: string, look: RunStyle, style: TextStyle): void {
  const last = line.pieces.at(-1);
  if (last && !last.frame && last.color === look.color && last.outline === look.outline) {
    last.text += text;
    last.width = textWidth(last.text, style);
    line.width = last.x + last.width;
    return;
  }
  const { color, outline } = look;
  const width = textWidth(text, style);
  append(line, { text, color, outline, frame: null, click: '', x: 0, width, height: style.size });
}

function append(line: FlowLine, piece: FlowPiece): void {
  piece.x = line.width;
  line.pieces.push(piece);
  line.width += piece.width;
}

/** Spaces at a line's end would push centred and right-aligned lines to the left. */
function trimEnd(line: FlowLine, style: TextStyle): void {
  const last = line.pieces.at(-1);
  if (!last || last.frame || last.text.trimEnd() === last.text) return;
  last.text = last.text.trimEnd();
  last.width = textWidth(last.text, style);
  line.width = last.x + last.width;
  if (last.text === '') line.pieces.pop();
}

/** Makes the picture as high as the letters, unless the run sets a size. */
function pictureOf(run: ImageRun, { frameOf, style }: FlowRequest): FlowPiece {
  const frame = frameOf(run.name);
  const own = frame?.originalSize ?? { width: 0, height: 0 };
  const height = run.height || (run.width && own.width ? (run.width / own.width) * own.height : style.size);
  const width = run.width || (own.height ? (height / own.height) * own.width : 0);
  const { color, outline, click } = run;
  return { text: '', frame, click, color, outline, x: 0, width: frame ? width : 0, height };
}
