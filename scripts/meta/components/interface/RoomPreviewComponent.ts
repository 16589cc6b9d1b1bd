import { Inject } from '@quorvane/corebits';
import { Component, component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerRoomPreviewStrategy';

/** Shows the small picture of a room. */
@component('RoomPreviewComponent')
export class RoomPreviewComponent extends Component {
  _sprite: Sprite | null = null;
  @Inject('AssetsManager') private readonly _assetsManager!: AssetsManager;
  #wanted: number | null = null;

  /** Without a picture the old one stays. */
  async setPreview(roomId: number): Promise<void> {
    this.#wanted = roomId;
    const request = { strategy: AssetsManagerRoomPreviewStrategy.KEY, options: { roomId } };
    try {
      const picture = await this._assetsManager.loadAsset<SpriteFrame>(request);
      if (picture && this._sprite?.isValid && this.#wanted === roomId) this._sprite.spriteFrame = picture;
    } catch (error) {
      console.error(`Can't load room preview ${roomId}`, error);
    }
  }
}
