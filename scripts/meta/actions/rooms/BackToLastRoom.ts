import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globals } from '@quorvane/stage';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { service } from '#scripts/common/services';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { SceneName } from '#scripts/scene-manager/SceneName';

export interface BackToLastRoomOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getParam' | 'setParam'>;
  /**
   * The room to leave; if omitted, the current one. Nothing happens if the player was last in another, except
   * on the board of an event.
   */
  eventRoomId?: number;
  mergeGameManager: Pick<MergeGameManager, 'getCurrentGame' | 'getCurrentGameKey'>;
}

/** Leaves an event's room, the main merge board or a game of an event for the newest room that is open. */
export class BackToLastRoom extends Action<BackToLastRoomOptions> {
  static readonly CALLER_LOAD_SCENE = Symbol('BackToLastRoom.CALLER_LOAD_SCENE');

  override async run(): Promise<void> {
    const { userStorage, mergeGameManager } = this.options;
    const scene = director.scene?.name;
    if (scene === SceneName.Merge) {
      const board = mergeGameManager.getCurrentGame();
      // Forced, as the tutorial that sends the player to the room may still be talking. Completed, so that it
      // isn't repeated.
      board?.exitGame(true);
      board?.completeTutorial();
    }
    // The board of an event's room leads back into that room.
    if (mergeGameManager.getCurrentGameKey() !== MergeGameKey.Main && scene !== SceneName.Main) {
      await this.loadRoom();
      return;
    }
    // A player who has started the game on the board has been in no room yet, and may still leave.
    const last = Number(userStorage.getParam('lastRoomConfigId') ?? 0);
    if ((this.options.eventRoomId || Number(globals.currentRoom?.configId ?? last)) !== last) return;
    const latest = service('metaHelper')
      .getActualRoomsInfo()
      .findLast(({ roomInStorage, isAvailable }) => isAvailable && (roomInStorage || undefined)?.opened);
    if (!latest) throw new Error('There is no room to go back to');
    if (scene === SceneName.Main && userStorage.getParam('currentRoomConfigId') === latest.roomId) return;
    userStorage.setParam('currentRoomConfigId', latest.roomId);
    await this.loadRoom();
  }

  private async loadRoom(): Promise<void> {
    await this.caller?.run(BackToLastRoom.CALLER_LOAD_SCENE, { sceneName: SceneName.Main });
  }
}
