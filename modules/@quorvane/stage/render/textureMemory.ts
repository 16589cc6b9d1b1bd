import type { TextureSource } from 'pixi.js';

type LoadedSheet = Pick<TextureSource, 'pixelWidth' | 'pixelHeight' | '_gcLastUsed' | 'unload'>;

/** Bytes that sheets may take on the graphics card: phones end a page that takes much more. */
const MAX_BYTES = 300e6;
/** Milliseconds that a sheet stays after it was seen: the player may be about to come back to it. */
const MIN_IDLE_TIME = 10_000;
/** Four bytes, and a third more for the mipmaps. */
const BYTES_PER_PIXEL = (4 * 4) / 3;

const loadedSheets = new Set<LoadedSheet>();

export const addSheet = (sheet: LoadedSheet): void => void loadedSheets.add(sheet);
export const removeSheet = (sheet: LoadedSheet): void => void loadedSheets.delete(sheet);

/** Called when the card has lost everything: sheets that aren't visible now have to be loaded again, too. */
export function unloadSheets(): void {
  for (const sheet of loadedSheets) sheet.unload();
}

const bytesOf = ({ pixelWidth, pixelHeight }: LoadedSheet): number =>
  pixelWidth * pixelHeight * BYTES_PER_PIXEL;

/**
 * Called right after a frame. While sheets take too much memory, unloads those that were drawn longest ago.
 * They are requested again when they are drawn.
 */
export function freeMemory(now: number): void {
  let usedBytes = 0;
  for (const sheet of loadedSheets) usedBytes += bytesOf(sheet);
  if (usedBytes <= MAX_BYTES) return;
  const old = [...loadedSheets].filter((sheet) => now - sheet._gcLastUsed > MIN_IDLE_TIME);
  for (const sheet of old.sort((a, b) => a._gcLastUsed - b._gcLastUsed)) {
    usedBytes -= bytesOf(sheet);
    sheet.unload();
    if (usedBytes <= MAX_BYTES) return;
  }
}
