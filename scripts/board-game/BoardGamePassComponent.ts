import { component } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventInfoInterfaceMetaComponent';

/** Shows how far the player has come in the dice board's pass, and opens it. */
@component('BoardGamePassComponent')
export class BoardGamePassComponent extends eventInfoInterfaceMetaComponent {
  /** Pauses like the counters, so that points count only when they have landed. */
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
