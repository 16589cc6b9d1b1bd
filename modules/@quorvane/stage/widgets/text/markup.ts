import { type Color, color } from '../../geometry';

export interface Outline {
  color: Color;
  width: number;
}

export interface RunStyle {
  /** Null means the node's colour. */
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
  /** 0 if the tag sets none: the picture then keeps its proportions. */
  width: number;
  /** 0 if the tag sets none: it then follows from the width, or else from the letters. */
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
    const [whole, slash, name, attributeText] = found;
    if (found.index > at) runs.push({ kind: 'text', text: source.slice(at, found.index), ...style });
    at = found.index + whole.length;
    const tag = name.toLowerCase();
    const tagAttributes = attributes(attributeText);
    if (tag === 'img') {
      if (!slash) runs.push({ ...image(tagAttributes), ...style });
    } else if (slash) {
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

/** Returns the values by name. The one in `<color =#f00>` has an empty name. */
function attributes(text: string): Record<string, string | undefined> {
  const found: Record<string, string> = {};
  for (const [, name, single, double, bare] of text.matchAll(ATTRIBUTE)) {
    found[name.toLowerCase()] = single ?? double ?? bare;
  }
  return found;
}

function image(
  tagAttributes: Record<string, string | undefined>,
): Pick<ImageRun, 'kind' | 'name' | 'click' | 'width' | 'height'> {
  return {
    kind: 'image',
    name: tagAttributes['src'] ?? '',
    click: tagAttributes['click'] ?? '',
    width: Number(tagAttributes['width']) || 0,
    height: Number(tagAttributes['height']) || 0,
  };
}

function outline(tagAttributes: Record<string, string | undefined>): Outline {
  const width = Number(tagAttributes['width'] ?? 1);
  return {
    color: colorOf(tagAttributes['color']) ?? color('#000'),
    width: Number.isFinite(width) ? width : 1,
  };
}

/** Null if it can't be read, as with a typo: a text then has its node's colour, an outline is black. */
function colorOf(hex: string | undefined): Color | null {
  return hex && /^#?([0-9a-f]{3}|[0-9a-f]{6}([0-9a-f]{2})?)$/i.test(hex) ? color(hex) : null;
}
