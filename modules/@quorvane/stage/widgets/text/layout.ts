import type { Size } from '../../geometry';
import { type TextStyle, textWidth } from './measure';
import { fittingStart, wrapText } from './wrap';

/**
 * How a text and its node's box adapt to each other: `none` and `resizeHeight` change the box, `clamp` cuts
 * the text off, `shrink` reduces the font size.
 */
export type Overflow = 'none' | 'clamp' | 'shrink' | 'resizeHeight';

export interface TextRequest {
  text: string;
  style: TextStyle;
  lineHeight: number;
  /**
   * Whether `clamp` and `shrink` break lines; `none` never does, `resizeHeight` always. `even` has no effect
   * without it.
   */
  wrap: boolean;
  overflow: Overflow;
  /** Makes wrapped lines about equally long, or breaks them at the end of a sentence. `clamp` ignores it. */
  even: boolean;
  /** The node's size; a side of 0 sets no limit. */
  box: Size;
}

export interface TextBlock {
  lines: { text: string; width: number }[];
  width: number;
  height: number;
  fontSize: number;
  lineHeight: number;
}

const UNLIMITED = Number.POSITIVE_INFINITY;

export function layOutText(request: TextRequest): TextBlock {
  switch (request.overflow) {
    case 'none':
      return block(request, request.style.size, UNLIMITED).block;
    case 'resizeHeight':
      return balanced(request, block(request, request.style.size, request.box.width || UNLIMITED).block);
    case 'clamp':
      return clamped(request);
    case 'shrink':
      return balanced(request, shrunk(request));
  }
}

function block(
  request: TextRequest,
  size: number,
  maxWidth: number,
): { block: TextBlock; splitWord: boolean; splitPhrase: boolean } {
  const style = { ...request.style, size };
  const widthOf = (text: string): number => textWidth(text, style);
  const { lines, splitWord, splitPhrase } = wrapText(request.text, maxWidth, widthOf);
  // In proportion to the font size. A size of 0 would give NaN.
  const lineHeight = (request.lineHeight * size) / request.style.size || request.lineHeight;
  const measured = lines.map((text) => ({ text, width: widthOf(text) }));
  const width = measured.reduce((widest, line) => Math.max(widest, line.width), 0);
  return {
    block: { lines: measured, width, height: lines.length * lineHeight, fontSize: size, lineHeight },
    splitWord,
    splitPhrase,
  };
}

/** A Japanese text without a pause. The later it breaks, the less the break parts what belongs together. */
const JAPANESE_PHRASE = /^[^、。！？]*[ぁ-ヿ][^、。！？]*$/;

/** By this factor, a text may be wider than with even lines if it breaks at the end of a sentence. */
const WIDEST_SENTENCE = 1.4;

/**
 * Returns the narrowest layout with as many lines as `wide`, preferably with a break after a sentence; or
 * `wide` itself if the lines needn't be even.
 */
function balanced(request: TextRequest, wide: TextBlock): TextBlock {
  if (!request.even || !request.wrap || wide.lines.length < 2) return wide;
  if (JAPANESE_PHRASE.test(request.text)) return wide;
  const even = narrowest(request, wide);
  const [best] = sentenceEnds(request.text)
    .map((at) => `${request.text.slice(0, at).trimEnd()}\n${request.text.slice(at)}`)
    .map((text) => narrowest({ ...request, text }, wide))
    .filter(({ lines }) => lines.length === wide.lines.length)
    .sort((a, b) => a.width - b.width);
  return best && best.width <= even.width * WIDEST_SENTENCE ? best : even;
}

/** Returns the positions after each sentence but the last. */
const sentenceEnds = (text: string): number[] =>
  Array.from(
    text.matchAll(/[.!?…]+["”’]? +(?=\S)|[。！？]+(?:[」』）](?![っと]))?(?=[^。！？」』）\s])/g),
    (end) => end.index + end[0].length,
  );

/** Narrows each paragraph by itself: as wide as a long one, a short one might end with a single word. */
function narrowest(request: TextRequest, wide: TextBlock): TextBlock {
  const parts = request.text.split(/\r?\n/).map((text) => {
    const paragraph = { ...request, text };
    return narrower(paragraph, block(paragraph, wide.fontSize, request.box.width || UNLIMITED).block);
  });
  const lines = parts.flatMap((part) => part.lines);
  return { ...wide, lines, width: Math.max(...parts.map(({ width }) => width)) };
}

/** Makes the widest line give up a word, again and again, as long as that takes no further line. */
function narrower(request: TextRequest, best: TextBlock): TextBlock {
  const { block: tried, splitWord, splitPhrase } = block(request, best.fontSize, best.width - 1);
  const isTorn = splitWord || splitPhrase;
  if (isTorn || tried.width >= best.width || tried.lines.length > best.lines.length) return best;
  return narrower(request, tried);
}

/** Shows what there is room for: whole lines, and the beginning of a line that is too long. */
function clamped(request: TextRequest): TextBlock {
  const { box, style } = request;
  const full = block(request, style.size, request.wrap ? box.width || UNLIMITED : UNLIMITED).block;
  const maxLines = box.height ? Math.max(1, Math.floor(box.height / full.lineHeight + 1e-6)) : UNLIMITED;
  const widthOf = (text: string): number => textWidth(text, style);
  const lines = full.lines.slice(0, maxLines).map((line) => {
    if (!box.width || line.width <= box.width) return line;
    const text = fittingStart(line.text, box.width, widthOf);
    return { text, width: widthOf(text) };
  });
  const width = lines.reduce((widest, line) => Math.max(widest, line.width), 0);
  return { ...full, lines, width, height: lines.length * full.lineHeight };
}

/**
 * Uses the largest whole font size, up to the one that is set, at which everything fits and no word is split.
 */
function shrunk(request: TextRequest): TextBlock {
  const { box, style } = request;
  const maxWidth = box.width || UNLIMITED;
  const maxHeight = box.height || UNLIMITED;
  const at = (size: number) => block(request, size, request.wrap ? maxWidth : UNLIMITED);
  const fits = ({ block, splitWord }: ReturnType<typeof at>): boolean =>
    !splitWord && block.width <= maxWidth + 1e-6 && block.height <= maxHeight + 1e-6;

  let best = at(style.size);
  if (fits(best)) return best.block;
  let low = 1;
  let high = Math.ceil(style.size);
  best = at(low);
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    const tried = at(middle);
    if (fits(tried)) {
      low = middle;
      best = tried;
    } else high = middle;
  }
  return best.block;
}
