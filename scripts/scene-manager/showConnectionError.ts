import type { ActionManager } from '@quorvane/playrig';
import { opensDuring } from '#scripts/common/opensDuring';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { Sdks } from '#scripts/sdks/sdks';

interface ClosingOptions {
  /** Called when the window is closed. */
  customCallback?: () => void;
  /** Keeps the game from restarting then. */
  disableDefaultCallback?: boolean;
}

/** Completes when the player sees the window. Unless told otherwise, closing it restarts the game. */
export async function showConnectionError(
  actionManager: ActionManager,
  { platform }: Pick<Sdks, 'platform'>,
  options: ClosingOptions = {},
): Promise<void> {
  // The platform's own loading screen would cover the window.
  if (!platform.hasLoadingProgress()) await platform.completeLoading();
  await actionManager.run(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW, { ...opensDuring.anything, ...options });
}
