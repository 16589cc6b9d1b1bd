import { component } from '@quorvane/stage';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { userStorage } from '../../saved-data/userStorage';
import { interfaceItemComponent } from '../items/interfaceItemComponent';
import { eventInfoInterfaceMetaComponent } from './eventInfoInterfaceMetaComponent';
import { readLevelProgress } from './eventLevelProgress';

/** Shows the points of the weekly dash, and raises the event's level when there are enough of them. */
@component('cashDashEventInfoInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/CashDashEventInfoInterfaceMetaComponent',
})
export class cashDashEventInfoInterfaceMetaComponent extends eventInfoInterfaceMetaComponent {
  #isRaising = false;

  override onLoad(): void {
    super.onLoad();
    this.listenToPauses();
  }

  /** Replaces the gradual motion of the bar: here it jumps to its new value in `updateProgress`. */
  override update(): void {}

  override updateProgress(_force: boolean, done: () => void): void {
    const event = this.eventGame;
    const levelsConfig = event && service('EventLevels')[event.eventName];
    if (levelsConfig) {
      const levelProgress = readLevelProgress(event);
      const { gathered, needed, share } = levelProgress;
      if (this.progressBar) this.progressBar.progress = share;
      this.showLevel(levelProgress);
      // Also while `needed` is 0, as at first: the action then sets it, except at the last level.
      if (gathered >= needed) void this.#raiseLevel({ eventGame: event, levelsConfig, userStorage });
      if (event.isActive && needed) showRaw(this.progressLabel, `${gathered}/${needed}`);
    }
    done();
  }

  /** The card exists twice on the merge board, each for players from other rooms. */
  protected override isShown(event: EventGame): boolean {
    return super.isShown(event) && this.getComponent(interfaceItemComponent)?.isItemAvailable() !== false;
  }

  /** The button calls it by name. */
  async onGetRewardClick(): Promise<void> {
    const event = this.eventGame;
    if (!event?.isAvailable || !this.canClick()) return;
    await runAction(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, { eventGameName: event.config.battlePass });
  }

  /** Raises one level at a time, even if that takes longer than the interval between two updates. */
  async #raiseLevel(options: object): Promise<void> {
    if (this.#isRaising) return;
    this.#isRaising = true;
    await runAction(ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS, options);
    this.#isRaising = false;
  }
}
