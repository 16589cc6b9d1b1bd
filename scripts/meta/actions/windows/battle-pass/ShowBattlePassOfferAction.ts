import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { findShop } from '#scripts/common/findShop';
import { opensDuring } from '#scripts/common/opensDuring';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import type { WindowCallback } from '../BaseWindowAction';
import { findPass, type PassOptions } from './ShowBattlePassWindowAction';

type Actions = Pick<ActionManager<string>, 'run'>;

export interface ShowBattlePassOfferActionOptions extends ActionOptions, PassOptions {
  actionManager: Actions;
  callbacks?: readonly WindowCallback[];
}

/** Opens the window that sells a pass. */
export class ShowBattlePassOfferAction extends Action<ShowBattlePassOfferActionOptions> {
  override async run(): Promise<void> {
    const { showEventOfferAction } = findPass(this.options).getConfig();
    if (!showEventOfferAction) return;
    const { actionManager, callbacks } = this.options;
    // A shop window may have just closed for this, and then the room has begun its checks.
    await actionManager.run(showEventOfferAction, {
      ...opensDuring.roomUpdate,
      ...(callbacks && { callbacks }),
    });
  }
}

export interface ShowBattlePassMainWindowAfterPurchaseActionOptions extends ActionOptions {
  actionManager: Actions;
  windowsHelper: Pick<WindowsHelper, 'isWindowInChain'>;
  /** One of the offers of the pass that has just been bought. */
  offerId: string;
}

/** Opens a pass after its purchase, unless it is already open behind the window that sold it. */
export class ShowBattlePassMainWindowAfterPurchaseAction extends Action<ShowBattlePassMainWindowAfterPurchaseActionOptions> {
  private readonly event = findShop()?.getBattlePassEventByOfferId(this.options.offerId);

  override async run(): Promise<void> {
    const { actionManager, windowsHelper } = this.options;
    const { showEventWindowAction, mainWindow = '' } = this.event?.getConfig() ?? {};
    if (!showEventWindowAction || windowsHelper.isWindowInChain(mainWindow)) return;
    // The offer may have come up by itself, in the midst of the room's checks.
    const options = { eventGameName: this.event!.eventName, ...opensDuring.checks };
    await actionManager.run(showEventWindowAction, options);
  }
}
