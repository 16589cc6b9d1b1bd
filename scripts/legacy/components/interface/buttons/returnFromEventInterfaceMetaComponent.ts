import { Component, component } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { runAction } from '#scripts/common/runAction';
import { userStorage } from '../../saved-data/userStorage';
import { ReturnFromEventInterfaceStyle } from './ReturnFromEventInterfaceStyle';

/** Leads from the room of an event back to the player's own rooms. */
@component('returnFromEventInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/ReturnFromEventInterfaceMetaComponent',
})
export class returnFromEventInterfaceMetaComponent extends Component {
  /** Number of the event; 1 is none. */
  event = 1;
  defaultStyle: ReturnFromEventInterfaceStyle = new ReturnFromEventInterfaceStyle();
  roomStyles: ReturnFromEventInterfaceStyle[] = [];

  override onLoad(): void {
    this.setRoomStyle();
  }

  setRoomStyle(): void {
    const { configId } = userStorage.getCurrentRoom();
    const special = this.roomStyles.find(({ room }) => room === configId)?.mainIcon;
    const defaultIcon = this.defaultStyle.mainIcon;
    if (special) special.active = true;
    if (defaultIcon) defaultIcon.active = !special;
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    const action = eventById(this.event)?.config.leaveEventRoomAction;
    if (action) await runAction(action);
  }
}
