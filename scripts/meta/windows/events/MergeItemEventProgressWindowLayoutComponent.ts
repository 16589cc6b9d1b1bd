import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { MergeItemDefinitions } from '#scripts/legacy/components/services/MergeItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import type { EventGame } from '../../modules/events/EventGame';

const definitions: MergeItemDefinitions = MergeEntitiesConfig;

/** An event in which a single merge item has to be built: how far it must grow, and what that pays. */
@component('MergeItemEventProgressWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/MergeItemEventProgressWindowLayoutComponent',
})
export class MergeItemEventProgressWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INFO = 'eventButtonInfo';

  _rewardsSetNode: Node | null = null;
  /** Shows the time left. The parent of its node is hidden when the time is up. */
  _timer: LocalisedLabel | null = null;
  _itemLabel: LocalisedLabel | null = null;
  /** How far the player's best item has grown. */
  _best: LocalisedLabel | null = null;
  /** Seconds. */
  _updateInterval = 1;
  #eventGame: EventGame | null = null;

  get rewardsSetComponent(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }

  override setContent(eventGame: EventGame): void {
    this.#eventGame = eventGame;
    const goal = eventGame.config.mergeItemIdToComplete ?? '';
    const level = definitions[goal]?.level;
    if (level) this._itemLabel?.setFormatData([level]);
    this.#showBest(goal, level ?? 0);
    this.#countDown();
    this.schedule(this.#countDown, this._updateInterval);
  }

  setReward(rewards?: readonly ShownReward[]): void {
    if (!this._rewardsSetNode || !rewards) return;
    this._rewardsSetNode.active = true;
    this.rewardsSetComponent?.setReward(rewards);
  }

  onInfoButtonClick(): void {
    this.tellWindow(MergeItemEventProgressWindowLayoutComponent.EVENT_INFO);
  }

  #showBest(goal: string, level: number): void {
    const items: Readonly<Record<string, number | string | undefined>> = config.merge.items;
    const owned = new Set(Object.values(service('userStorage').getMergeItems()).map(({ id }) => id));
    for (let reached = level; reached > 0 && this._best; reached--) {
      // The names of a line's items end with their levels, such as "easter-egg-5".
      const id = items[goal.replace(/\d+$/, String(reached))];
      if (id === undefined || !owned.has(id as number)) continue;
      this._best.node.active = true;
      this._best.setString('mergeItemEventBest', [reached]);
      return;
    }
  }

  readonly #countDown = (): void => {
    const left = (this.#eventGame?.isActive && this.#eventGame.timeLeftForEnd) || 0;
    const row = this._timer?.node.parent;
    if (row) row.active = left > 0;
    if (left > 0) showRaw(this._timer, service('timerHelper').format(Math.round(left / 1000)));
    else this.unschedule(this.#countDown);
  };
}
