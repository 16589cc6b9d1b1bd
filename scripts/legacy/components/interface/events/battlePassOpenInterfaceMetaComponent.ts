import { component, type Node } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

/** Opens a battle pass, and tells when it has something to collect. */
@component('battlePassOpenInterfaceMetaComponent', {
  menu: 'Ruzid/Common/Interface/BattlePassOpenInterfaceMetaComponent',
})
export class battlePassOpenInterfaceMetaComponent extends eventWindowOpenInterfaceMetaComponent {
  accentIcon: Node | null = null;
  baseAttentionIndicator: BaseAttentionIndicator | null = null;

  override start(): void {
    super.start();
    if (this.eventGame)
      this.getComponentInChildren(NodeAnalyticsComponent)?.setInfo(this.eventGame.eventName);
  }

  override updateState(): void {
    super.updateState();
    const hasRewards = (this.eventGame as BattlePassEventGame | null)?.hasAvailableRewards() === true;
    if (this.accentIcon) this.accentIcon.active = hasRewards;
    this.baseAttentionIndicator?.showIndicator(hasRewards);
  }

  override async onClick(): Promise<void> {
    if (!this.eventGame?.isAvailable || !this.canClick()) return;
    const { eventName: eventGameName } = this.eventGame;
    await runAction(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, { eventGameName });
  }
}
