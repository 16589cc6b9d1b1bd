import { component, globalEvents, type Node } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { askScene } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { PASS_TUTORIAL_COMPLETED } from '#scripts/meta/windows/battle-pass/openPass';
import { ACTION_TASKS } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

const LESSON = `${ACTION_TASKS}battlePassTutorial` as const;

/** Opens a battle pass, and shows when it has something to collect. */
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
    const { eventName } = this.eventGame;
    const teach = () => askScene(LESSON, (onEnd: () => void) => [{ eventName, onEnd }]);
    // In the scene of the board nothing can give the lesson.
    if (globalEvents.hasListener(LESSON) && this.#isNewToPasses()) await this.alone(teach);
    else await runAction(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, { eventGameName: eventName });
  }

  /** Whether to start the lesson, which opens the pass itself. It needs the pass's tasks and first reward. */
  #isNewToPasses(): boolean {
    const pass = this.eventGame as BattlePassEventGame;
    if (userStorage.getParam(PASS_TUTORIAL_COMPLETED) || !pass.config.tasksConfig) return false;
    return pass.isRewardAvailable(0);
  }
}
