/** What the page sends. The answer has the same `id`. */
export interface DecodeRequest {
  id: number;
  file: Blob;
  /** The picture is scaled to this size, whatever its own. */
  width: number;
  height: number;
  /** Rows per strip. */
  strip: number;
}

export type DecodeResult = { id: number; strips: Uint8ClampedArray[] } | { id: number; failure: string };

/**
 * Unpacks a picture into bytes as the graphics card stores them. Sending an `ImageBitmap` to the card would
 * hold up the game more than ten times as long, because the bitmap has to be converted first.
 */
async function unpack({ id, file, width, height, strip }: DecodeRequest): Promise<DecodeResult> {
  const image = await createImageBitmap(file, { resizeWidth: width, resizeHeight: height });
  const context = new OffscreenCanvas(width, strip).getContext('2d', { willReadFrequently: true })!;
  // Each strip replaces the last one, also where it is transparent.
  context.globalCompositeOperation = 'copy';
  const strips: Uint8ClampedArray[] = [];
  for (let y = 0; y < height; y += strip) {
    context.drawImage(image, 0, -y);
    const { data } = context.getImageData(0, 0, width, Math.min(strip, height - y));
    premultiply(data);
    strips.push(data);
  }
  image.close();
  return { id, strips };
}

function premultiply(bytes: Uint8ClampedArray): void {
  for (let i = 0; i < bytes.length; i += 4) {
    const alpha = bytes[i + 3]!;
    // A canvas stores transparent pixels without colour.
    if (alpha === 255 || alpha === 0) continue;
    for (let channel = i; channel < i + 3; channel++) bytes[channel] = (bytes[channel]! * alpha) / 255;
  }
}

self.onmessage = async ({ data }: MessageEvent<DecodeRequest>) => {
  const answer = await unpack(data).catch((error): DecodeResult => ({ id: data.id, failure: String(error) }));
  self.postMessage(answer, { transfer: 'strips' in answer ? answer.strips.map(({ buffer }) => buffer) : [] });
};
