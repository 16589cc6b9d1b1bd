import { type Color, color } from '../../geometry';

export interface Outline {
  color: Color;
  width: number;
}

export interface RunStyle {
  color: Color | null;
  outline: Outline | null;
}

export interface TextRun extends RunStyle {
  kind: 'text';
  text: string;
}

export interface ImageRun extends RunStyle {
  kind: 'image';
  name: string;
  /** The method that a tap on the picture calls, of any component on the text's node. */
  click: string;
  /** 0 means the picture's own size. */
  width: number;
  height: number;
}

export type Run = TextRun | ImageRun;

const TAG = /<(\/?)(color|outline|img)\b([^<>]*)>/gi;
const ATTRIBUTE = /([a-z]*)\s*=\s*(?:'([^']*)'|"([^"]*)"|([^\s'"/]+))/gi;

/**
 * Reads `<color =#rrggbb>`, `<outline color=#rrggbb width=n>` and
 * `<img src='name' click='method' width=n height=n/>`.
 * Everything else is text, including single angle brackets.
 */
export function parseMarkup(source: string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; before: RunStyle }[] = [];
  let style: RunStyle = { color: null, outline: null };
  let at = 0;

  for (const found of source.matchAll(TAG)) {
    if (found.index > at) runs.push({ kind: 'text', text: source.slice(at, found.index), ...style });
    at = found.index + found[0].length;
    const tag = found[2].toLowerCase();
    const tagAttributes = attributes(found[3]);
    if (tag === 'img') {
      if (!found[1]) runs.push({ ...image(tagAttributes), ...style });
    } else if (found[1]) {
      const index = open.findLastIndex((entry) => entry.tag === tag);
      if (index >= 0) style = open.splice(index)[0].before;
    } else {
      open.push({ tag, before: style });
      style =
        tag === 'color'
          ? { ...style, color: colorOf(tagAttributes['']) }
          : { ...style, outline: outline(tagAttributes) };
    }
  }
  if (at < source.length) runs.push({ kind: 'text', text: source.slice(at), ...style });
  return runs;
}

function attributes(text: string): Record<string, string | undefined> {
  const found: Record<string, string> = {};
  for (const [, name, single, double, bare] of text.matchAll(ATTRIBUTE)) {
    found[name.toLowerCase()] = single ?? double ?? bare;
  }
  return found;
}

function image(
  given: Record<string, string | undefined>,
): Pick<ImageRun, 'kind' | 'name' | 'click' | 'width' | 'height'> {
  return {
    kind: 'image',
    name: given['src'] ?? '',
    click: given['click'] ?? '',
    width: Number(given['width']) || 0,
    height: Number(given['height']) || 0,
  };
}

function outline(given: Record<string, string | undefined>): Outline {
  const width = Number(given['width'] ?? 1);
  return { color: colorOf(given['color']) ?? color('#000'), width: Number.isFinite(width) ? width : 1 };
}

/** A colour that can't be read, such as a translator's typo, leaves the text its own. */
function colorOf(hex: string | undefined): Color | null {
  return hex && /^#?([0-9a-f]{3}|[0-9a-f]{6}([0-9a-f]{2})?)$/i.test(hex) ? color(hex) : null;
}
