import { Asset } from './Asset';

export type TextureImage = ImageBitmap | HTMLImageElement | HTMLCanvasElement;

/** A picture. Only its size is known without a screen; sheets and render textures never have an `image`. */
export class Texture extends Asset {
  /** The picture as a data URL that a page can show, if one was made. */
  dataURL = '';

  constructor(
    readonly width = 0,
    readonly height = 0,
    readonly image: TextureImage | null = null,
    readonly url = '',
  ) {
    super();
  }

  static fromImage(image: TextureImage): Texture {
    const width = 'naturalWidth' in image ? image.naturalWidth : image.width;
    const height = 'naturalHeight' in image ? image.naturalHeight : image.height;
    return new Texture(width, height, image);
  }
}

/** A texture that cameras draw into. */
export class RenderTexture extends Texture {
  /** Set by the renderer once it has drawn here. */
  reader: (() => Uint8Array) | null = null;

  /** Four bytes a pixel (red, green, blue, alpha), bottom row first. */
  readPixels(): Uint8Array {
    return this.reader?.() ?? new Uint8Array(this.width * this.height * 4);
  }
}
