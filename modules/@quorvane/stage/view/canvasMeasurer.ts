import type { TextMeasurer } from '../widgets';

/** Widths are measured once at this size, since letters grow evenly. */
const SIZE = 100;
const MAX_CACHED = 5000;

/** Measures texts with the fonts that the page has loaded. */
export function canvasMeasurer(): TextMeasurer {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) throw new Error('Cannot measure texts: the page has no 2D canvas');
  const widths = new Map<string, number>();
  // Fonts that arrive late have other widths than their fallbacks.
  onFontLoaded(() => widths.clear());

  return {
    measure(text, font, size, bold) {
      const key = `${bold ? 'b' : 'n'}${font}\n${text}`;
      let width = widths.get(key);
      if (width === undefined) {
        context.font = fontOf(font, SIZE, bold);
        width = context.measureText(text).width;
        if (widths.size >= MAX_CACHED) widths.clear();
        widths.set(key, width);
      }
      return { width: (width * size) / SIZE };
    },
  };
}

/** Safari soon forgets who waits for a font, unless somebody holds it. */
const waitedFor = new Set<FontFace>();

/**
 * Calls back each time one of the page's fonts has loaded. Safari never fires `loadingdone`, and may run this
 * before the style sheet has come that names the fonts.
 */
export async function onFontLoaded(callback: () => void): Promise<void> {
  if (document.readyState !== 'complete')
    await new Promise((resolve) => window.addEventListener('load', resolve, { once: true }));
  for (const face of document.fonts) {
    waitedFor.add(face);
    face.loaded.then(callback, () => {});
  }
}

/** Returns the font in CSS notation. */
export function fontOf(family: string, size: number, bold: boolean): string {
  return `${bold ? 700 : 400} ${size}px "${family}", sans-serif`;
}
