import { Component, component, loadAsset, reportError, type Sprite, SpriteFrame } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { RoomSprite } from './RoomSprite';

/** Behind the board, shows the room that the player is decorating. */
@component('mergeBackgroundMergeComponent', { menu: 'Merge/MergeBackgroundComponent' })
export class mergeBackgroundMergeComponent extends Component {
  /** Keeps its own picture if `backgrounds` lacks the room. */
  backgroundView: Sprite | null = null;
  backgrounds: RoomSprite[] = [];

  override onLoad(): void {
    const room = service('userStorage').getParam<number>('currentRoomConfigId');
    const background = this.backgrounds.find(({ roomConfigId }) => roomConfigId === room);
    if (background) this._show(background).catch(reportError);
  }

  private async _show({ sprite }: RoomSprite): Promise<void> {
    const picture = sprite === null ? null : await loadAsset(SpriteFrame, sprite);
    if (this.backgroundView?.isValid) this.backgroundView.spriteFrame = picture;
  }
}
