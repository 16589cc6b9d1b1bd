import { type Entity, LockComponent } from '@quorvane/tesselix/engine';
import { showRaw } from '../../../common/LocalisedLabel';
import { service } from '../../../common/services';
import { config } from '../../../configs/config';
import { toggle } from '../toggle';
import type { EntityInfoParts } from './EntityInfoParts';
import { hasAd } from './UnlockOffers';
import { isWaiting, reductionOf, waitOf } from './waiting';

/** Locks whose time is shown in the panel; bubbles show theirs on the board. */
const SHOWN = ['lockByChargeSpend', 'timer', 'delayTimer'];
const PERIOD = 0.5;
/** Longer texts don't fit. */
const LONGEST = 10;

/** Keeps an eye on the time that the selected item still needs, and on the ad that would shorten it. */
export class WaitingTime {
  private item: Entity | null = null;
  private isCounting = false;

  constructor(private readonly parts: EntityInfoParts) {}

  watch(item: Entity): void {
    this.stop();
    this.item = item;
    this.look();
    this.parts.schedule(this.look, this.parts.adsButtonUpdateInterval);
  }

  stop(): void {
    this.parts.unschedule(this.look);
    this.hideReduction();
    this.hideTime();
  }

  hideReduction(): void {
    toggle(false, this.parts._reduceTimerForAdsButton);
  }

  private readonly look = (): void => {
    const { item, parts } = this;
    if (!isWaiting(item)) {
      // Time that ran out leaves nothing to pay for.
      if (this.isCounting) toggle(false, parts._unlockButton);
      this.hideReduction();
      this.hideTime();
      return;
    }
    const lockType = item.getEnabledComponent(LockComponent.KEY)?.type ?? '';
    if (SHOWN.includes(lockType) && config.general.showMergeEntityInfoTimer) {
      if (!this.isCounting) parts.schedule(this.showTime, PERIOD);
      this.isCounting = true;
      this.showTime();
    }
    this.offerReduction(item);
  };

  private readonly showTime = (): void => {
    const { item, parts } = this;
    if (!isWaiting(item)) {
      this.look();
      return;
    }
    const text = service('timerHelper').format(Math.round(waitOf(item).timeLeft / 1000), true);
    showRaw(parts._accelerateTimerLabel, text);
    toggle(text.length <= LONGEST, parts._accelerateTimer);
  };

  /** Once offered it stays, as the player may be about to press it. */
  private offerReduction(item: Entity): void {
    const reduction = reductionOf(item);
    if (reduction === 'impossible') this.hideReduction();
    else if (reduction === 'possible' && hasAd()) toggle(true, this.parts._reduceTimerForAdsButton);
  }

  private hideTime(): void {
    const { parts } = this;
    this.isCounting = false;
    parts.unschedule(this.showTime);
    showRaw(parts._bubbleTimerLabel, '');
    showRaw(parts._accelerateTimerLabel, '');
    toggle(false, parts._bubbleTimer, parts._accelerateTimer);
  }
}
