import type { RenderTexture } from '@quorvane/stage';

/** Subclasses turn a texture into an image that can be used outside the game. */
export class TexturePacker {
  pack(_texture: RenderTexture): Promise<string> {
    return Promise.reject(new Error('Not implemented'));
  }
}
