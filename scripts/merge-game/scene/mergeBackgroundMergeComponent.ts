import { Component, component, type Sprite } from '@quorvane/stage';
import { service } from '../../common/services';
import type { RoomSprite } from './RoomSprite';

/** Shows behind the board a picture of the room that the player is decorating. */
@component('mergeBackgroundMergeComponent', { menu: 'Merge/MergeBackgroundComponent' })
export class mergeBackgroundMergeComponent extends Component {
  backgroundView: Sprite | null = null;
  backgrounds: RoomSprite[] = [];

  override onLoad(): void {
    const room = service('userStorage').getParam<number>('currentRoomConfigId');
    const background = this.backgrounds.find(({ roomConfigId }) => roomConfigId === room);
    if (background && this.backgroundView) this.backgroundView.spriteFrame = background.sprite;
  }
}
