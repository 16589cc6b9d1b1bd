import type { RenderTexture } from '@quorvane/stage';

/** Turns a texture into a picture that can leave the game. */
export class TexturePacker {
  pack(_texture: RenderTexture): Promise<string> {
    return Promise.reject(new Error('Not implemented'));
  }
}
