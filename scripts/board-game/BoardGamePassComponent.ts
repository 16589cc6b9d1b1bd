import { component } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventInfoInterfaceMetaComponent';

/** How far the player has climbed in the pass of the board, and the way into it. */
@component('BoardGamePassComponent')
export class BoardGamePassComponent extends eventInfoInterfaceMetaComponent {
  /** Medals count when they have landed. */
  override onLoad(): void {
    super.onLoad();
    this.listenToPauses();
  }

  override async onClick(): Promise<void> {
    if (!this.eventGame || !this.canClick()) return;
    const { eventName: eventGameName } = this.eventGame;
    await runAction(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, { eventGameName });
  }
}
