import { Inject } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { Component, component, globalEvents, globals, reportError, view } from '@quorvane/stage';
import { ACTIONS } from '../../configs/constants/ActionConstants';
import { GameEvents } from '../GameEvents';
import { GameFlags } from '../GameFlags';
import { SceneEvents } from '../SceneEvents';

/** Moments at which the window would be refused or tear something apart; the next refused save will do. */
const NOT_NOW = [
  GameFlags.SCENE_IS_LOADING,
  GameFlags.DIALOG_IS_ACTIVE,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.PLACING_ITEM,
  GameFlags.CHECKING_TUTORIAL,
];
const NEVERTHELESS = [
  GameFlags.UPDATING_ROOM_STATE,
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.CONTROL_PANEL_SHOWING,
];

/** Stands on the node that outlives the scenes, and watches what concerns the whole game. */
@component('init')
export class InitComponent extends Component {
  @Inject('ActionManager') private readonly actionManager!: ActionManager;
  #stopWatching = (): void => {};

  override onLoad(): void {
    globalEvents.on(GameEvents.CONFLICT, this.warnOfOtherGame, this);
    this.#stopWatching = view.onResize(() => globalEvents.emit(SceneEvents.RESIZED));
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
    this.#stopWatching();
  }

  /** Another copy of the game is saving. One warning is enough, once it has been seen. */
  private async warnOfOtherGame(): Promise<void> {
    if (NOT_NOW.some((flag) => globals[flag])) return;
    globalEvents.off(GameEvents.CONFLICT, this.warnOfOtherGame, this);
    try {
      await this.actionManager.run(ACTIONS.SHOW_MANY_TABS_WINDOW, { ignoreBlockingGameFlags: NEVERTHELESS });
    } catch (error) {
      reportError(error);
      globalEvents.on(GameEvents.CONFLICT, this.warnOfOtherGame, this);
    }
  }
}
