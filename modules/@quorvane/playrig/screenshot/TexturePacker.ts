import type { RenderTexture } from '@quorvane/stage';

/** Subclasses return a texture as the data URL of an image, which can be used outside the game. */
export class TexturePacker {
  pack(_texture: RenderTexture): Promise<string> {
    return Promise.reject(new Error('Not implemented'));
  }
}
