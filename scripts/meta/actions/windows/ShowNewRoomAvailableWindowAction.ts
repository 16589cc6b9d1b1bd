import type { WindowComponent } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { NewRoomAvailableWindowComponent } from '../../windows/rooms/NewRoomAvailableWindowComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowNewRoomAvailableWindowActionOptions extends BaseWindowActionOptions {
  userStorage: Pick<UserStorage, 'getParam' | 'setParam'>;
  roomMetaHelper: Pick<MetaHelper, 'getAvailableRoomToOpen'>;
}

const CURRENT_ROOM = 'currentRoomConfigId';

/** Says that another room can be opened, and takes the player to the task that opens it. */
export class ShowNewRoomAvailableWindowAction extends BaseWindowAction<ShowNewRoomAvailableWindowActionOptions> {
  static readonly CALLER_LOAD_SCENE = 'loadScene';
  static readonly CALLER_SHOW_TASKS_WINDOW = 'showTasksWindow';

  protected override _configureWindow(window: WindowComponent): void {
    window.events.once(NewRoomAvailableWindowComponent.GO_TO_NEW_AVAILABLE_ROOM, async () => {
      await this.closeWindow(window);
      await this.goToRoom();
    });
  }

  private async goToRoom(): Promise<void> {
    const { userStorage, roomMetaHelper } = this.options;
    const { CALLER_LOAD_SCENE, CALLER_SHOW_TASKS_WINDOW } = ShowNewRoomAvailableWindowAction;
    const { lastRoom, nextOpenRoom } = roomMetaHelper.getAvailableRoomToOpen();
    if (!lastRoom || !nextOpenRoom) return;
    if (userStorage.getParam(CURRENT_ROOM) === lastRoom.roomId) {
      await this.caller?.run(CALLER_SHOW_TASKS_WINDOW);
      return;
    }
    userStorage.setParam(CURRENT_ROOM, lastRoom.roomId);
    // The room shows its tasks as soon as it is there.
    globals.needAutoShowMetaTaskWindow = true;
    await this.caller?.run(CALLER_LOAD_SCENE, { sceneName: SceneName.Main });
  }
}
