import { WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { pay } from '#scripts/configs/general/rewardRecord';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';

export interface EventAnnouncementSkipContent {
  skipPrice: number;
  /** When the next episode begins by itself. */
  eventDateEnd?: Date;
}

/** Seconds in which a tap buys nothing: it may be meant for the window before, whose button was in the same place. */
const REST = 1;

/** Shows the time until the next episode, and the price of starting it now, which falls every hour. */
@component('EventAnnouncementSkipWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/EventAnnouncementSkipWindowLayoutComponent',
})
export class EventAnnouncementSkipWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_SKIP = Symbol();
  static readonly EVENT_REQUEST_PRICE_UPDATE = Symbol();

  _skipPrice: LocalisedLabel | null = null;
  _timer: CountdownTimerComponent | null = null;
  /** Its colour says whether the player can pay. */
  _skipButton: ExtendedButtonControlComponent | null = null;

  override setContent({ skipPrice, eventDateEnd }: EventAnnouncementSkipContent): void {
    // Shows a crystal on the button; `setPrice` writes the amount.
    this._skipButton?.initialize({ reward: pay('crystal', skipPrice) });
    const sell = (): unknown =>
      this._skipButton?.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () => this.onSkip());
    this.scheduleOnce(sell, REST);
    this.setPrice(skipPrice);
    if (eventDateEnd) this._timer?.setTargetDate(eventDateEnd);
    else if (this._timer) this._timer.node.active = false;
    this.schedule(this.requestPriceUpdate, 1);
  }

  setPrice(price: number): void {
    showRaw(this._skipPrice, price);
    const isDear = service('userStorage').getResource(resourcesEnum.crystal) < price;
    if (this._skipButton) this._skipButton.style = isDear ? 'tooExpensive' : 'green';
  }

  onSkip(): void {
    this.tellWindow(EventAnnouncementSkipWindowLayoutComponent.EVENT_SKIP);
  }
  closeWindow(): void {
    this.tellWindow(WindowComponent.EVENT_CLOSE);
  }

  requestPriceUpdate(): void {
    this.tellWindow(EventAnnouncementSkipWindowLayoutComponent.EVENT_REQUEST_PRICE_UPDATE);
  }
}
