import type { LayoutOptions } from '@quorvane/playrig';
import { component, globalEvents } from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { service } from '#scripts/common/services';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { ownerOf } from '#scripts/configs/meta/roomOwners';
import { type CharacterContent, CharacterLayoutComponent } from '../common/CharacterLayoutComponent';

/** The owner of the room where the player is, unless the window's options name another character. */
@component('RoomHostLayoutComponent')
export class RoomHostLayoutComponent extends CharacterLayoutComponent {
  override initialize(options: LayoutOptions & CharacterContent = {}): void {
    super.initialize(options);
    const room = service('userStorage').getParam<number>('currentRoomConfigId');
    this.setContent({ ...ownerOf(room), ...options });
    // Hides everybody in the room: nobody should stand behind the gifts, nor the host behind his own
    // portrait.
    globalEvents.emit(DialogEvents.SET_CAST, Object.keys(dialogCharacters), this);
  }

  override onDestroy(): void {
    globalEvents.emit(DialogEvents.SET_CAST, [], this);
  }
}
