import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { service } from '#scripts/common/services';

export interface NewRoomAvailableOptions extends LayoutOptions {
  image?: LayoutOptions;
}

/** Shows the next room, with a button that leads to the task that opens it. */
@component('NewRoomAvailableWindowComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/NewRoomAvailableWindowComponent',
})
export class NewRoomAvailableWindowComponent extends WindowLayoutComponent {
  /** The player wants to see that task, which is in the room before the new one. */
  static readonly GO_TO_NEW_AVAILABLE_ROOM = Symbol(
    'NewRoomAvailableWindowComponent.GO_TO_NEW_AVAILABLE_ROOM',
  );

  _imageRoot: Node | null = null;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    const { image } = this.getOptions() as NewRoomAvailableOptions;
    const { nextOpenRoom } = service('metaHelper').getAvailableRoomToOpen();
    if (image && this._imageRoot && nextOpenRoom)
      this._instantiateLayout(this._imageRoot, image, { roomId: nextOpenRoom.roomId });
  }

  /** The button calls it by name. */
  goToOpenNewRoom(): void {
    const { GO_TO_NEW_AVAILABLE_ROOM } = NewRoomAvailableWindowComponent;
    this.tellWindow(GO_TO_NEW_AVAILABLE_ROOM);
  }
}
