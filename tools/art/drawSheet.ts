import sharp from 'sharp';
import { readPixels } from './render';

// Each worker has a core of its own.
sharp.concurrency(1);

/** Below 90, leaves and other fine patterns smear; below 75, soft shadows and lights have steps. */
const webp = { quality: 90, alphaQuality: 75 };

/** Part of what a sheet's name is made from. `isCalm` stands for pixels that went through `smoothColours`. */
export const sheetFormat = JSON.stringify({ ...webp, isCalm: true });

/**
 * Changes the pixels in place. Where a picture is nearly transparent, its colours are only roughly defined.
 * Of all colours that would look the same, each pixel takes the one nearest to its neighbour's. This halves
 * the size of soft shadows.
 */
export function smoothColours(data: Uint8Array): void {
  for (let i = 4; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 255) continue;
    const doubt = alpha ? 127.5 / alpha : 255;
    for (let channel = i; channel < i + 3; channel++) {
      const [own, neighbour] = [data[channel]!, data[channel - 4]!];
      data[channel] = Math.round(Math.min(Math.max(neighbour, own - doubt), own + doubt));
    }
  }
}

export interface SheetJob {
  width: number;
  height: number;
  frames: { file: string; x: number; y: number; width: number; height: number }[];
}

/**
 * Joins pictures on one sheet, and returns it as WebP. The border pixels of each frame are repeated outside
 * it, as a scaled frame would otherwise show a seam.
 */
export function drawSheet({ width, height, frames }: SheetJob): Promise<Uint8Array> {
  const data = new Uint8Array(width * height * 4);
  for (const frame of frames) {
    const part = readPixels(frame.file);
    smoothColours(part);
    for (let y = -1; y <= frame.height; y++) {
      const row = frame.y + y;
      if (row < 0 || row >= height) continue;
      const from = Math.min(Math.max(y, 0), frame.height - 1) * frame.width * 4;
      const line = part.subarray(from, from + frame.width * 4);
      const at = (row * width + frame.x) * 4;
      data.set(line, at);
      if (frame.x > 0) data.set(line.subarray(0, 4), at - 4);
      if (frame.x + frame.width < width) data.set(line.subarray(-4), at + frame.width * 4);
    }
  }
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp(webp)
    .toBuffer();
}
