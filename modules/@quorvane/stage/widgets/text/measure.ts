import type { Font } from '../../assets';

export interface TextMeasurer {
  measure(text: string, font: string, size: number, bold: boolean): { width: number };
}

/** Characters without a width; most of them control the writing direction. */
const ZERO_WIDTH = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** Without a screen, every letter is half as wide as the font size; bold ones are a little wider. */
const fixedWidths: TextMeasurer = {
  measure: (text, _font, size, bold) => ({
    width: [...text.replace(ZERO_WIDTH, '')].length * size * (bold ? 0.55 : 0.5),
  }),
};

let measurer = fixedWidths;
let family = 'sans-serif';

/** The page's own measurer knows the real letters. Null goes back to fixed widths. */
export function setTextMeasurer(next: TextMeasurer | null): void {
  measurer = next ?? fixedWidths;
}

/** For texts that name no font. */
export function setDefaultFont(name: string): void {
  family = name;
}

export function familyOf(font: Font | string | null): string {
  return (typeof font === 'string' ? font : font?.family) || family;
}

export interface TextStyle {
  family: string;
  size: number;
  bold: boolean;
}

export function textWidth(text: string, style: TextStyle): number {
  return text === '' ? 0 : measurer.measure(text, style.family, style.size, style.bold).width;
}
