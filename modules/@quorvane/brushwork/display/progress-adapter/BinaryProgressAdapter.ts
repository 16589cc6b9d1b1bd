import { base64FromBytes, bytesFromBase64 } from './base64';
import { compressLzjb, decompressLzjb } from './lzjb';
import { ProgressAdapter } from './ProgressAdapter';

/**
 * Stores one byte per pixel, compressed with LZJB, as Base64. Players' saves hold such texts without a header
 * or version, so the format can't change. A subclass can replace the protected steps. `compress` and
 * `decompress` run the first step at once and the second in a later microtask.
 */
export class BinaryProgressAdapter extends ProgressAdapter {
  override async compress(pixels: Iterable<number>): Promise<string> {
    const bytes = await this._compress([...pixels]);
    return await this._uint8ArrayToBase64(bytes);
  }

  override async decompress(text: string): Promise<Uint8Array> {
    const bytes = await this._uint8ArrayFromBase64(text);
    return await this._decompress(bytes);
  }

  override compressSync(pixels: Iterable<number>): string {
    return this._uint8ArrayToBase64(this._compress([...pixels]));
  }

  override decompressSync(text: string): Uint8Array {
    return this._decompress(this._uint8ArrayFromBase64(text));
  }

  protected _compress(values: readonly number[]): Uint8Array {
    return compressLzjb(values);
  }

  protected _decompress(bytes: Uint8Array): Uint8Array {
    return decompressLzjb(bytes);
  }

  protected _uint8ArrayToBase64(bytes: Uint8Array): string {
    return base64FromBytes(bytes);
  }

  protected _uint8ArrayFromBase64(text: string): Uint8Array {
    return bytesFromBase64(text);
  }
}
