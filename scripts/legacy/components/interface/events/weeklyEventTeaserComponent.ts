import { component } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { setShown } from '#scripts/meta/components/helpers/setShown';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { userStorage } from '../../saved-data/userStorage';
import { interfaceItemComponent } from '../items/interfaceItemComponent';
import { timeOf } from '../timeOf';
import { countdownText } from './countdown';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

/** Shows when a weekly event comes next, and opens it while it runs. */
@component('weeklyEventTeaserComponent')
export class weeklyEventTeaserComponent extends eventWindowOpenInterfaceMetaComponent {
  hideIfEventActive = false;

  override updateVisibility(): void {
    const event = this.eventGame;
    const item = this.getComponent(interfaceItemComponent);
    this.appear(event !== null && this.isShown(event) && item?.isItemAvailable() === true);
  }

  override updateState(): void {
    const event = this.eventGame;
    if (!event || !this.node.active) return;
    const { requiredUserLevel } = event.config;
    const level = userStorage.getResource(resourcesEnum.experienceLevel);
    const isLocked =
      event.isAvailable && !event.isActive && requiredUserLevel !== undefined && level < requiredUserLevel;
    if (this.lock) this.lock.active = isLocked;
    if (isLocked) this.lockLabel?.setString('eventLevelLocked', [requiredUserLevel]);
    if (this.extensionLock) this.extensionLock.active = event.isAwaitingExtension === true;
    this.updateTimer();
  }

  override updateTimer(): void {
    const event = this.eventGame;
    if (!event) return;
    if (event.isActive) {
      if (!this.showTime(event.timeLeftForEnd)) this.node.active = event.isAvailable;
      return;
    }
    if (!event.isAvailable || this.lock?.active) {
      this.showTime(false);
      this.node.active = event.isAvailable;
      return;
    }
    // When the time is up, the scene is asked to begin the event. Until it does, the countdown shows "--".
    const left = Math.max(0, (nextStartOf(event) ?? 0) - Date.now());
    setShown(true, this.timer?.node, this.timerBg);
    this.timer?.setString('comingSoon', [countdownText(left)]);
    this.noteTime(left > 0);
  }

  override async onClick(): Promise<void> {
    const event = this.eventGame;
    if (!event || !this.canClick()) return;
    const { showTeaserWindowAction: teaser, showEventExtensionWindowAction: extension } = event.config;
    const entry = event.config.openEventRoomAction ?? event.config.showEventWindowAction;
    if (event.isAvailable && !event.isActive && teaser)
      await this.runAlone(teaser, { eventName: event.eventName });
    else if (event.isAwaitingExtension && extension) await runAction(extension);
    else if (event.isActive && entry) await runAction(entry);
  }

  /** Not shown if another event of the same kind will still be running when this one begins. */
  protected override isShown(event: EventGame): boolean {
    if (!event.isAvailable || (this.hideIfEventActive && event.isActive)) return false;
    const start = timeOf(event.config.getStartDate?.());
    const other = start === null ? null : service('EventGameManager').getActiveEventWithSameType(event);
    return !other || (start ?? 0) >= (timeOf(other.endDate) ?? 0);
  }
}

function nextStartOf({ config }: EventGame): number | null {
  return timeOf(config.startDate) ?? timeOf(config.getStartDate?.());
}
