import type { WindowComponent } from '@quorvane/playrig';
import { bundles, Sprite, SpriteFrame } from '@quorvane/stage';
import { CompletionWindowAction, type CompletionWindowActionOptions } from './CompletionWindowAction';

export interface ArtGalleryCompletionWindowActionOptions extends CompletionWindowActionOptions {
  /** Path within the `resources` bundle. */
  paintingImage?: string;
}

/** A completion window that also shows the finished painting. */
export class ArtGalleryCompletionWindowAction extends CompletionWindowAction<ArtGalleryCompletionWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const sprites = window.getLayout('content')?.node.getComponentsInChildren(Sprite) ?? [];
    // The sprite inside the frame.
    const sprite = sprites.find(({ node }) => node.name === 'image');
    if (this.options.paintingImage && sprite) void hang(this.options.paintingImage, sprite);
  }
}

/** If the painting can't be loaded, the frame keeps its picture. */
async function hang(path: string, sprite: Sprite): Promise<void> {
  const painting = await bundles
    .load('resources')
    .then((resources) => resources.load(path, undefined, SpriteFrame))
    .catch(() => null);
  if (painting && sprite.isValid) sprite.spriteFrame = painting;
}
