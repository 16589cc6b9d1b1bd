import type { TextureSource } from 'pixi.js';

type OnCard = Pick<TextureSource, 'pixelWidth' | 'pixelHeight' | '_gcLastUsed' | 'unload'>;

/** Bytes that sheets may take on the graphics card: phones end a page that takes much more. */
const MOST = 300e6;
/** Milliseconds that a sheet stays after it was seen: the player may be about to come back to it. */
const RECENT = 10_000;
/** Includes the smaller copies of the picture, for small screens. */
const BYTES_PER_PIXEL = (4 * 4) / 3;

const onCard = new Set<OnCard>();

export const takeRoom = (sheet: OnCard): void => void onCard.add(sheet);
export const leaveRoom = (sheet: OnCard): void => void onCard.delete(sheet);

/** Called when the card has lost everything, including what nobody sees at the moment. */
export function emptyCard(): void {
  for (const sheet of onCard) sheet.unload();
}

const bytesOf = ({ pixelWidth, pixelHeight }: OnCard): number => pixelWidth * pixelHeight * BYTES_PER_PIXEL;

/**
 * Called right after a frame. While sheets take too much memory, unloads those that were drawn longest ago.
 * They are requested again when they are drawn.
 */
export function makeRoom(now: number): void {
  let taken = 0;
  for (const sheet of onCard) taken += bytesOf(sheet);
  if (taken <= MOST) return;
  const old = [...onCard].filter((sheet) => now - sheet._gcLastUsed > RECENT);
  for (const sheet of old.sort((a, b) => a._gcLastUsed - b._gcLastUsed)) {
    taken -= bytesOf(sheet);
    sheet.unload();
    if (taken <= MOST) return;
  }
}
