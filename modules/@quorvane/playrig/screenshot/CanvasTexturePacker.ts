import type { RenderTexture } from '@quorvane/stage';
import { TexturePacker } from './TexturePacker';

const BYTES_PER_PIXEL = 4;

/** Returns textures as data URLs. */
export class CanvasTexturePacker extends TexturePacker {
  private readonly type: string;
  /** From 0 to 1, for formats such as JPEG. 0 counts as 1. */
  private readonly quality: number;

  constructor({ type = 'image/png', quality = 1 }: { type?: string; quality?: number } = {}) {
    super();
    this.type = type;
    this.quality = quality || 1;
  }

  override async pack(texture: RenderTexture): Promise<string> {
    const { width, height } = texture;
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    const context = canvas.getContext('2d');
    if (!context) throw new Error('Cannot pack the texture: the page has no 2D canvas');
    const image = context.createImageData(width, height);
    image.data.set(upright(texture.readPixels(), width * BYTES_PER_PIXEL));
    context.putImageData(image, 0, 0);
    return canvas.toDataURL(this.type, this.quality);
  }
}

/** Flips the rows, since textures start with the bottom one. */
function upright(pixels: Uint8Array, rowBytes: number): Uint8Array {
  const flipped = new Uint8Array(pixels.length);
  for (let start = 0; start < pixels.length; start += rowBytes) {
    flipped.set(pixels.subarray(start, start + rowBytes), pixels.length - rowBytes - start);
  }
  return flipped;
}
