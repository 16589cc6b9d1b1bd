/**
 * The base of classes that turn the pixels of a picture into a text that can be saved, and back, such as
 * `BinaryProgressAdapter`.
 */
export class ProgressAdapter {
  async compress(_pixels: Iterable<number>): Promise<string> {
    throw new Error('Not implemented');
  }

  async decompress(_text: string): Promise<Uint8Array> {
    throw new Error('Not implemented');
  }

  compressSync(_pixels: Iterable<number>): string {
    throw new Error('Not implemented');
  }

  decompressSync(_text: string): Uint8Array {
    throw new Error('Not implemented');
  }
}
