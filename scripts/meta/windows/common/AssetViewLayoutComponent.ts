import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import type { AssetsManagerRequest } from '#scripts/assets-manager/AssetsManagerRequest';
import { service } from '#scripts/common/services';

export interface AssetViewOptions extends LayoutOptions {
  /** The key of the `AssetsManager` strategy that finds the picture. */
  strategy?: string;
  /** The strategy's options. Each content adds to them or overrides them. */
  request?: object;
}

/** Shows a picture, which may have to be loaded. */
@component('AssetViewLayoutComponent')
export class AssetViewLayoutComponent extends WindowLayoutComponent {
  _sprite: Sprite | null = null;

  override setContent(content: { request?: object }): void {
    const options = this.getOptions() as AssetViewOptions;
    options.request = Object.assign(options.request ?? {}, content.request);
    const wanted = { strategy: options.strategy, options: { ...options.request } };
    const existing = this.#find(wanted);
    if (existing) this.#show(existing);
    else void this.#load(wanted, content);
  }

  #find(request: AssetsManagerRequest): SpriteFrame | undefined {
    try {
      return service('AssetsManager').getAsset<SpriteFrame>(request);
    } catch {
      return undefined;
    }
  }

  async #load(request: AssetsManagerRequest, content: object): Promise<void> {
    try {
      const picture = await service('AssetsManager').loadAsset<SpriteFrame>(request);
      if (picture && this.isValid) this.#show(picture);
    } catch (error) {
      console.error("Can't load asset view", error, this.getOptions(), content);
    }
  }

  #show(picture: SpriteFrame): void {
    if (this._sprite) this._sprite.spriteFrame = picture;
  }
}
