import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { director, globalEvents } from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { askScene, untilSceneIsFree, untilWindow, withInputEnabled } from '#scripts/common/waits';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import type { EventGame, EventHooks } from '#scripts/meta/modules/events/EventGame';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { HookAnswer } from '#scripts/meta/modules/events/HookResult';
import { payPassedLevels } from '#scripts/precise-throw/payPassedLevels';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import { type Actions, type Prevention, redirect } from '../hooks/hookKit';

const SHOP_CATEGORY = 'eventPacksPreciseThrow';
const LESSON = 'start';

/** Shows a window and waits until it is gone, for whatever reason. */
async function watch(actionManager: Actions, action: ActionId, onShown?: () => void): Promise<void> {
  await untilWindow(WindowComponent.EVENT_DESTROY, ({ callbacks }) =>
    actionManager.run(action, {
      ...opensDuring.checks,
      callbacks: [...callbacks, { event: WindowComponent.EVENT_SHOW, once: true, callback: onShown }],
    }),
  );
  await untilSceneIsFree();
}

/** Takes the player back to the room, where events begin and end. The next check there tries again. */
const goHome = async (actionManager: Actions, prevention: Prevention): Promise<HookAnswer> =>
  director.scene?.name === SceneName.Main ? undefined : redirect(actionManager, SceneName.Main, prevention);

/** Lets a character explain the game to new players, and prepares the lesson that follows in the game. */
async function introduce(event: PreciseThrowEventGame): Promise<void> {
  globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, true);
  try {
    await askScene(DialogEvents.EXECUTE, (cb) => [{ dialogName: 'precise_throw_start', cb }]);
  } finally {
    globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, false);
  }
  const tutorial = { key: LESSON, isComplete: false, currentStepIndex: 0 };
  event.saveState({ ...event.getState(), tutorial });
}

async function begin(actionManager: Actions, event: PreciseThrowEventGame): Promise<void> {
  const isNew = event.getCompletedTutorials().length === 0;
  // The interface stays hidden, as the talk and the game follow at once.
  const keepHidden = (): void => service('WindowsHelper').lockInterfaceShowing();
  await watch(actionManager, ACTIONS.SHOW_PRECISE_THROW_START_WINDOW, keepHidden);
  if (isNew) await introduce(event);
  await watch(actionManager, ACTIONS.SHOW_PRECISE_THROW_WINDOW);
  await actionManager.run(ACTIONS.WAIT_CLOSE_WINDOWS);
  // Shows the interface again, even if the game's window was refused.
  globalEvents.emit(InterfaceEvents.SHOW, { force: true, silent: true });
}

async function end(actionManager: Actions, event: PreciseThrowEventGame): Promise<void> {
  const { SHOW_PRECISE_THROW_COMPLETE_WINDOW, SHOW_PRECISE_THROW_END_WINDOW } = ACTIONS;
  const isComplete = event.completeCondition?.check() ?? false;
  await watch(actionManager, isComplete ? SHOW_PRECISE_THROW_COMPLETE_WINDOW : SHOW_PRECISE_THROW_END_WINDOW);
  if (event.getPossibleRewards().length > 0) {
    await watch(actionManager, windowFollowUps.PRECISE_THROW_END_REWARDS);
  }
  // Without a connection, the rewards may not have been shown and paid.
  await payPassedLevels(event, (payment) => actionManager.run(ACTIONS.ADD_REWARD_TO_STORAGE, payment));
}

export const throwHooks: EventHooks = {
  onBeforeStart: async (actionManager, event) => {
    const answer = await goHome(actionManager, 'preventEventStart');
    if (answer) return answer;
    service('userStorage').resetShopCategory(SHOP_CATEGORY);
    event.resetParams();
  },
  onStarted: (actionManager, event) =>
    withInputEnabled(() => begin(actionManager, event as PreciseThrowEventGame)),
  onBeforeEnd: async (actionManager, event) => {
    const answer = await goHome(actionManager, 'preventEventEnd');
    if (answer) return answer;
    await withInputEnabled(() => end(actionManager, event as PreciseThrowEventGame));
  },
};

export const offerHooks: EventHooks = {
  onBeforeStart: (_actionManager: Actions, event: EventGame) => {
    service('userStorage').resetShopCategory(SHOP_CATEGORY);
    event.resetParams();
  },
};
