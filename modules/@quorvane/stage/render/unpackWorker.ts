/** What the page sends, and what it gets back under the same number. */
export interface Parcel {
  id: number;
  file: Blob;
  /** Which it gets, whatever it has. */
  width: number;
  height: number;
  /** Rows of each. */
  strip: number;
}

export type Unpacked = { id: number; strips: ImageBitmap[] } | { id: number; failure: string };

async function unpack({ id, file, width, height, strip }: Parcel): Promise<Unpacked> {
  const image = await createImageBitmap(file, { resizeWidth: width, resizeHeight: height });
  const strips: ImageBitmap[] = [];
  for (let y = 0; y < height; y += strip) {
    strips.push(await createImageBitmap(image, 0, y, width, Math.min(strip, height - y)));
  }
  image.close();
  return { id, strips };
}

self.onmessage = async ({ data }: MessageEvent<Parcel>) => {
  const answer = await unpack(data).catch((error): Unpacked => ({ id: data.id, failure: String(error) }));
  self.postMessage(answer, { transfer: 'strips' in answer ? answer.strips : [] });
};
