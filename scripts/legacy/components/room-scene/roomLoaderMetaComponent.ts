import { Component, component, globalEvents, type Node } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { userStorage } from '../saved-data/userStorage';
import { metaHelper } from '../services/metaHelper';

/** Loads the current room into the scene. */
@component('roomLoaderMetaComponent', { menu: 'Ruzid/Main/Rooms/RoomLoaderComponent' })
export class roomLoaderMetaComponent extends Component {
  roomParent: Node | null = null;

  override async onLoad(): Promise<void> {
    const { roomParent } = this;
    if (!roomParent) return;
    const { configId } = userStorage.getCurrentRoom();
    globalEvents.on(RoomSceneEvents.CLEAN_UP_ROOM, () => roomParent.destroyAllChildren(), this);
    try {
      const room = await metaHelper.getRoom(configId);
      if (this.isValid) roomParent.addChild(room);
      else room.destroy();
    } catch (error) {
      console.error('error load room ', error);
    }
  }
}
