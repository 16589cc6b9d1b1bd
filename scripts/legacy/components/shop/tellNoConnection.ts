import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';

/** Tells the player why nothing can be bought, or why a payment has to wait. The game goes on. */
export const tellNoConnection = (text: 'paymentWaitsText' | 'storeAwayText'): Promise<unknown> =>
  runAction(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW, {
    window: {
      key: WINDOWS.CONNECTION_ERROR,
      options: { layouts: { content: { text }, footer: { controls: { okay: { label: 'okay' } } } } },
    },
    // By default, closing this window restarts the game.
    disableDefaultCallback: true,
    ...opensDuring.anything,
  });
