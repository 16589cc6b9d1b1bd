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

/**
 * Some rows of a picture as the graphics card stores them; or the whole picture, which still has to be
 * converted. That would hold up the game more than ten times as long.
 */
export type Strip = Uint8ClampedArray | ImageBitmap;

export type DecodeResult = { id: number; strips: Strip[] } | { id: number; failure: string };

const TEST_COLOR = [51, 102, 204, 255];
/** Smaller changes, which other browsers make, can't be seen. */
const VISIBLE_CHANGE = 16;

/** Some browsers return noise instead of what is on a canvas, so that pages can't recognise the device. */
const isCanvasReadable = ((): boolean => {
  const context = new OffscreenCanvas(4, 4).getContext('2d')!;
  context.fillStyle = `rgb(${TEST_COLOR.slice(0, 3)})`;
  context.fillRect(0, 0, 4, 4);
  const { data } = context.getImageData(0, 0, 4, 4);
  return data.every((byte, i) => Math.abs(byte - TEST_COLOR[i % 4]!) < VISIBLE_CHANGE);
})();

async function unpack({ id, file, width, height, strip }: DecodeRequest): Promise<DecodeResult> {
  const image = await createImageBitmap(file, { resizeWidth: width, resizeHeight: height });
  if (!isCanvasReadable) return { id, strips: [image] };
  const context = new OffscreenCanvas(width, strip).getContext('2d', { willReadFrequently: true })!;
  // Each strip replaces the last one, also where it is transparent.
  context.globalCompositeOperation = 'copy';
  const strips: Strip[] = [];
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
  const strips = 'strips' in answer ? answer.strips : [];
  const transfer = strips.map((strip) => (strip instanceof ImageBitmap ? strip : strip.buffer));
  self.postMessage(answer, { transfer });
};
