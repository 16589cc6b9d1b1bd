import type { SocialService } from '@quorvane/hostlink';
import { Action, type ActionOptions, type TexturePacker } from '@quorvane/playrig';
import type { RenderTexture, Texture } from '@quorvane/stage';

export interface ShareImageActionOptions extends ActionOptions {
  socialService: Pick<SocialService, 'getCurrentAdapter'>;
  /** A picture of the game, or the address of one. */
  image: Texture | string;
  texturePacker?: Pick<TexturePacker, 'pack'> | null;
  message?: string;
  url?: string;
  appId?: string;
  /** Not called when the player cancels. */
  onShared?: () => void;
}

/** Shows a picture to the player's friends. */
export class ShareImageAction extends Action<ShareImageActionOptions> {
  override async run(): Promise<void> {
    const { socialService, message = '', url, appId, onShared } = this.options;
    const image = await this.prepareImage();
    const network = socialService.getCurrentAdapter();
    if (!network) throw new Error('There is no social network to share with');
    if ((await network.share({ image, message, url, appId })) !== false) onShared?.();
  }

  private async prepareImage(): Promise<string> {
    const { image, texturePacker } = this.options;
    if (typeof image === 'string') return image;
    if (image.dataURL) return image.dataURL;
    // A plain text, not an `Error`, for callers to compare.
    if (!texturePacker) throw 'Texture packer is not defined';
    return texturePacker.pack(image as RenderTexture);
  }
}
