import { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { ShowShopWindowAction, type ShowShopWindowActionOptions } from '../../shop/ShowShopWindowAction';

export interface ShowBattlePassLastChanceWindowActionOptions extends ShowShopWindowActionOptions {
  /** Called when the player has bought the pass or gone without it. */
  cb?: () => unknown;
}

/**
 * Offers a pass once more after its end, with everything it would have paid. The shop delivers that with the
 * pass.
 */
export class ShowBattlePassLastChanceWindowAction extends ShowShopWindowAction {
  static readonly REJECT_WINDOW = Symbol('ShowBattlePassLastChanceWindowAction.REJECT_WINDOW');

  private readonly onClose: () => unknown;

  constructor(options: ShowBattlePassLastChanceWindowActionOptions) {
    super(options);
    this.onClose = options.cb ?? (() => {});
  }

  protected override _configureWindow(window: WindowComponent): void {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowAppear');
    window.events.on(WindowComponent.EVENT_CLOSE, () => this.askWhetherToLeave(window));
    super._configureWindow(window);
  }

  /** Doesn't pass on the list of all that was delivered, so that only what the card shows flies. */
  protected override _handleOfferPurchased(offerId: string): void {
    super._handleOfferPurchased(offerId);
  }

  protected override _handleCloseWindow(): void {
    this.onClose();
  }

  /** Asks whether the player really wants to leave. If the question can't be shown, he may. */
  private async askWhetherToLeave(window: WindowComponent): Promise<void> {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowClose');
    let isAsked = false;
    const onShow = (): void => {
      isAsked = true;
    };
    const leave = (question: WindowComponent): Promise<void> => this.leave(window, question);
    const callbacks = [
      { event: WindowComponent.EVENT_SHOW, once: true, callback: onShow },
      { event: 'confirmExit', once: true, callback: leave },
    ];
    await this.caller?.run(ShowBattlePassLastChanceWindowAction.REJECT_WINDOW, { callbacks });
    if (!isAsked) await this.leave(window);
  }

  private async leave(window: WindowComponent, question?: WindowComponent): Promise<void> {
    await this.closeWindow(window);
    if (question) await this.closeWindow(question);
    await this.onClose();
  }
}
