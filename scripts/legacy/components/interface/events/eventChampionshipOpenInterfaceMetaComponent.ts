import { component } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { userStorage } from '../../saved-data/userStorage';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

/**
 * Leads to the trophy room, where the championship takes place. A player who has begun to decorate this room
 * can always go there.
 */
@component('eventChampionshipOpenInterfaceMetaComponent', {
  menu: 'Ruzid/Common/Interface/EventChampionshipOpen',
})
export class eventChampionshipOpenInterfaceMetaComponent extends eventWindowOpenInterfaceMetaComponent {
  #hasBegunRoom = false;

  override onLoad(): void {
    const room = userStorage.getRoomByConfigId(rooms.officeTrophy);
    this.#hasBegunRoom = room !== false && (room.roomTutorialStep ?? 0) > 1;
    super.onLoad();
  }

  protected override isShown(event: EventGame): boolean {
    return this.#hasBegunRoom || super.isShown(event);
  }
  protected override isCounting({ isActive }: EventGame): boolean {
    return isActive === true;
  }
  protected override staysWithoutTime(event: EventGame): boolean {
    return this.canEnter(event);
  }
  protected override canEnter({ isAvailable }: EventGame): boolean {
    return isAvailable || this.#hasBegunRoom;
  }
  /** The championship's action takes no options. */
  protected override entryOptions(): undefined {
    return undefined;
  }
}
