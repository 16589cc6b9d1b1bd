import { Inject } from '@quorvane/corebits';
import { type ActionManager, WindowComponent } from '@quorvane/playrig';
import { Component, component, director, globalEvents, globals, reportError, view } from '@quorvane/stage';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { isBootScene } from '#scripts/scene-manager/SceneName';
import { type GameEvent, GameEvents } from '../GameEvents';
import { GameFlags } from '../GameFlags';
import { opensDuring } from '../opensDuring';
import { SceneEvents } from '../SceneEvents';
import { service } from '../services';

/** While one is set, a warning would be refused or interrupt something. */
const BLOCKING_FLAGS = [
  GameFlags.SCENE_IS_LOADING,
  GameFlags.DIALOG_IS_ACTIVE,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.PLACING_ITEM,
  GameFlags.CHECKING_TUTORIAL,
];

const DEVICE_FULL_WINDOW = {
  key: WINDOWS.CONNECTION_ERROR,
  options: {
    layouts: {
      header: { title: 'attention' },
      content: { text: 'deviceIsFullText' },
      footer: { controls: { okay: { label: 'okay' } } },
    },
  },
};

/** Seconds after which it checks again whether the moment is better. */
const CHECK_INTERVAL = 1;

/**
 * A window that pauses the game would pause the curtain, too, and stay behind it for ever. While the game
 * starts, there are no texts yet.
 */
const isBadMoment = (): boolean =>
  BLOCKING_FLAGS.some((flag) => globals[flag]) ||
  service('FaderManager').isClosed ||
  isBootScene(director.scene?.name);

/** Warns of a second running copy of the game and of a full device, and announces new sizes of the view. */
@component('init')
export class InitComponent extends Component {
  @Inject('ActionManager') private readonly actionManager!: ActionManager;
  #stopWatching = (): void => {};

  override onLoad(): void {
    this.warnOnce(GameEvents.CONFLICT, (warnLater) =>
      this.actionManager.run(ACTIONS.SHOW_MANY_TABS_WINDOW, {
        ...opensDuring.checks,
        // The player can't close this window. It only goes if its scene ends before it has appeared.
        callbacks: [{ event: WindowComponent.EVENT_DESTROY, callback: warnLater }],
      }),
    );
    this.warnOnce(GameEvents.DEVICE_IS_FULL, () =>
      this.actionManager.run(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW, {
        window: DEVICE_FULL_WINDOW,
        // This window opens however busy the game is. By default, closing it restarts the game.
        disableDefaultCallback: true,
      }),
    );
    this.#stopWatching = view.onResize(() => globalEvents.emit(SceneEvents.RESIZED));
  }

  override onDestroy(): void {
    this.#stopWatching();
  }

  /** Saving may fail again and again. One warning is enough, at a moment when it can be seen. */
  private warnOnce(event: GameEvent, show: (warnLater: () => void) => Promise<unknown>): void {
    const warnLater = (): void => this.scheduleOnce(warn, CHECK_INTERVAL);
    const warn = async (): Promise<void> => {
      this.unschedule(warn);
      if (isBadMoment()) {
        warnLater();
        return;
      }
      globalEvents.off(event, warn, this);
      try {
        await show(warnLater);
      } catch (error) {
        reportError(error);
        globalEvents.on(event, warn, this);
      }
    };
    globalEvents.on(event, warn, this);
  }
}
