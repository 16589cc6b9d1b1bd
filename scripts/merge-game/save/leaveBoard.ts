import { WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import { runAction } from '#scripts/common/runAction';
import { untilWindow } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';

const notSavedWindow = {
  key: WINDOWS.CONNECTION_ERROR,
  options: { layouts: { header: { title: 'attention' }, content: { text: 'boardNotSavedText' } } },
};

/**
 * Takes the player off a board that can't be saved, where all progress would be lost. The next board opens as
 * last saved.
 */
export async function leaveBoard(): Promise<void> {
  // The player can touch nothing but the window: neither before it opens nor after it has closed.
  blockInput(true);
  await untilWindow(WindowComponent.EVENT_CLOSE, ({ callbacks }) => {
    const unblockOnShow = {
      event: WindowComponent.EVENT_SHOW,
      once: true,
      callback: () => blockInput(false),
    };
    return runAction(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW, {
      window: notSavedWindow,
      callbacks: [unblockOnShow, ...callbacks],
      // By default, closing this window reloads the game.
      disableDefaultCallback: true,
    });
  });
  blockInput(true);
  await runAction(ACTIONS.BACK_TO_LAST_ROOM);
}
