import {
  Component,
  component,
  director,
  type EditBox,
  globalEvents,
  globals,
  type KeyEvent,
  keys,
  reportError,
  system,
} from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { RoomEvents } from '../meta/RoomEvents';
import { getLocation } from '../services/interfaceItems';
import { inputBlocker } from './inputBlocker';
import { isSet } from './isGameBusy';

const BOARDS: readonly string[] = [SceneName.Merge, SceneName.BoardGame];
const SCENES: readonly string[] = [SceneName.Main, SceneName.ArtGallery, ...BOARDS];
const BACK = ['escape', 'backspace', 'back'];
/** Seconds for which further presses are ignored. */
const COOLDOWN = 0.3;

/** Handles the back key of keyboards and phones: closes what is on top, or leaves the board or the game. */
@component('HotKeysComponent', { menu: 'Ruzid/Common/Interface/HotKeysComponent' })
export class HotKeysComponent extends Component {
  /** Loses the focus at the start. No scene sets it yet. */
  editBox: EditBox | null = null;
  #isDisabled = false;
  #isCoolingDown = false;
  readonly #endCooldown = (): void => {
    this.#isCoolingDown = false;
  };

  override onLoad(): void {
    keys.on('keydown', this.#press, this);
    globalEvents.on(InterfaceEvents.HOT_KEYS_DISABLED, this.#disable, this);
    this.editBox?.blur();
  }

  override onDestroy(): void {
    keys.offOwner(this);
  }

  #disable(isDisabled: boolean): void {
    this.#isDisabled = isDisabled;
  }

  #press(event: KeyEvent): void {
    // Other keys belong to the page, such as the one that reloads it.
    if (!BACK.includes(event.code)) return;
    event.stop();
    const scene = getLocation();
    if (!SCENES.includes(scene)) {
      console.debug(`Hot key skipped. Scene name is: ${scene}`);
      return;
    }
    const isBlocked = director.scene?.getComponentInChildren(inputBlocker)?.isBlocking;
    if (this.#isCoolingDown || this.#isDisabled || isBlocked) return;
    this.#isCoolingDown = true;
    this.scheduleOnce(this.#endCooldown, COOLDOWN);
    this.#goBack(scene, event);
  }

  #goBack(scene: string, event: KeyEvent): void {
    const devConsole = service('DevConsoleState').component;
    const windowsHelper = service('WindowsHelper');
    if (devConsole) devConsole.hide();
    else if (isSet(GameFlags.DIALOG_IS_ACTIVE)) globalEvents.emit(DialogEvents.SKIP);
    else if (windowsHelper.isWindowOpened()) windowsHelper.closeCurrentWindow().catch(reportError);
    else if (globals.controlPanelOpen) globalEvents.emit(RoomEvents.SHOW_PANEL, false, false);
    else if (BOARDS.includes(scene)) {
      // While rewards fly, the old board stays for a moment: a second press would load the room twice.
      const isLeaving = isSet(GameFlags.LOADING_SCENE) || isSet(GameFlags.SCENE_IS_LOADING);
      if (!isLeaving) void runAction(ACTIONS.BACK_TO_LAST_ROOM);
    } else if (system.isNative) void runAction(ACTIONS.SHOW_EXIT_GAME_WINDOW);
    // Players must be able to leave the page.
    else event.isStopped = false;
  }
}
