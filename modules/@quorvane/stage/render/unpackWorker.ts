/** What the page sends, and what it gets back under the same number. */
export interface Parcel {
  id: number;
  file: Blob;
  /** Rows of each strip. */
  height: number;
}

export type Unpacked = { id: number; strips: ImageBitmap[] } | { id: number; failure: string };

async function unpack({ id, file, height }: Parcel): Promise<Unpacked> {
  const image = await createImageBitmap(file);
  const strips: ImageBitmap[] = [];
  for (let y = 0; y < image.height; y += height) {
    strips.push(await createImageBitmap(image, 0, y, image.width, Math.min(height, image.height - y)));
  }
  image.close();
  return { id, strips };
}

self.onmessage = async ({ data }: MessageEvent<Parcel>) => {
  const answer = await unpack(data).catch((error): Unpacked => ({ id: data.id, failure: String(error) }));
  self.postMessage(answer, { transfer: 'strips' in answer ? answer.strips : [] });
};
