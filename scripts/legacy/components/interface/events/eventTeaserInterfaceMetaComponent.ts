import { component } from '@quorvane/stage';
import { runAction } from '#scripts/common/runAction';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';

/** Announces an event until it begins. Not used yet. */
@component('eventTeaserInterfaceMetaComponent', { menu: 'Ruzid/Common/Interface/EventTeaserComponent' })
export class eventTeaserInterfaceMetaComponent extends eventWindowOpenInterfaceMetaComponent {
  override updateVisibility(): void {
    const event = this.eventGame;
    if (event) this.node.active = event.isAvailable && !event.isActive && !event.isEnded;
  }

  override updateState(): void {
    const event = this.eventGame;
    if (!event || !this.node.active) return;
    if (this.lock) {
      this.lock.active = true;
      this.lockLabel?.setString('eventLevelLocked', [event.config.requiredUserLevel]);
    }
    this.updateTimer();
  }

  override updateTimer(): void {
    const event = this.eventGame;
    if (!this.timer || !event) return;
    if (!this.showTime(!event.isActive && event.timeLeftTillStart)) this.updateVisibility();
  }

  override async onClick(): Promise<void> {
    const event = this.eventGame;
    const action = event?.config.showEventWindowAction;
    if (event?.isAvailable && action && this.canClick()) await runAction(action);
  }
}
