import { Inject } from '@quorvane/corebits';
import { Component, component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerRoomPreviewStrategy';

/** Shows the preview of a room. Invisible until the first one has loaded or failed. */
@component('RoomPreviewComponent')
export class RoomPreviewComponent extends Component {
  _sprite: Sprite | null = null;
  @Inject('AssetsManager') private readonly _assetsManager!: AssetsManager;
  #wanted: number | null = null;
  #hasShown = false;

  /** If the room has no picture, the old one stays. */
  async setPreview(roomId: number): Promise<void> {
    this.#wanted = roomId;
    if (!this.#hasShown && this._sprite?.node) this._sprite.node.opacity = 0;
    const request = { strategy: AssetsManagerRoomPreviewStrategy.KEY, options: { roomId } };
    try {
      const picture = await this._assetsManager.loadAsset<SpriteFrame>(request);
      if (picture && this._sprite?.isValid && this.#wanted === roomId) this._sprite.spriteFrame = picture;
    } catch (error) {
      console.error(`Can't load room preview ${roomId}`, error);
    }
    if (!this._sprite?.isValid || this.#wanted !== roomId) return;
    this.#hasShown = true;
    if (this._sprite.node) this._sprite.node.opacity = 255;
  }
}
