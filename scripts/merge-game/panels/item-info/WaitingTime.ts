import { type Entity, LockComponent } from '@quorvane/tesselix/engine';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { toggle } from '../toggle';
import type { EntityInfoParts } from './EntityInfoParts';
import { hasAd, isFree } from './UnlockOffers';
import { isWaiting, reductionOf, waitOf } from './waiting';

/** Locks whose time is shown in the panel; bubbles show theirs on the board. */
const SHOWN_LOCKS = ['lockByChargeSpend', 'timer', 'delayTimer'];
/** Seconds. */
const UPDATE_INTERVAL = 0.5;
/** Characters; longer texts don't fit. */
const MAX_LENGTH = 10;

/** Watches how long the selected item still has to wait, and whether an ad could shorten that. */
export class WaitingTime {
  private _item: Entity | null = null;
  private _isCounting = false;

  constructor(private readonly _parts: EntityInfoParts) {}

  watch(item: Entity): void {
    this.stop();
    this._item = item;
    this._update();
    this._parts.schedule(this._update, this._parts.adsButtonUpdateInterval);
  }

  stop(): void {
    this._parts.unschedule(this._update);
    this.hideReduction();
    this._hideTime();
  }

  hideReduction(): void {
    toggle(false, this._parts._reduceTimerForAdsButton);
  }

  private readonly _update = (): void => {
    const { _item: item, _parts: parts } = this;
    if (!isWaiting(item)) {
      // Once the time has run out, there is nothing left to pay for.
      if (this._isCounting) toggle(false, parts._unlockButton);
      this.hideReduction();
      this._hideTime();
      return;
    }
    const lockType = item.getEnabledComponent(LockComponent.KEY)?.type ?? '';
    if (SHOWN_LOCKS.includes(lockType) && config.general.showMergeEntityInfoTimer) {
      if (!this._isCounting) parts.schedule(this._showTime, UPDATE_INTERVAL);
      this._isCounting = true;
      this._showTime();
    }
    this._offerReduction(item);
  };

  private readonly _showTime = (): void => {
    const { _item: item, _parts: parts } = this;
    if (!isWaiting(item)) {
      this._update();
      return;
    }
    // `true` adds the units to minutes and seconds: "4m 05s" instead of "4:05".
    const text = service('timerHelper').format(Math.round(waitOf(item).timeLeft / 1000), true);
    showRaw(parts._accelerateTimerLabel, text);
    toggle(text.length <= MAX_LENGTH, parts._accelerateTimer);
  };

  /** Takes an offer back only if it has lost its use, as the player may be about to press the button. */
  private _offerReduction(item: Entity): void {
    const reduction = reductionOf(item);
    // No ad is needed for what is free anyway.
    if (reduction === 'impossible' || isFree(item)) this.hideReduction();
    else if (reduction === 'possible' && hasAd()) toggle(true, this._parts._reduceTimerForAdsButton);
  }

  private _hideTime(): void {
    const parts = this._parts;
    this._isCounting = false;
    parts.unschedule(this._showTime);
    showRaw(parts._bubbleTimerLabel, '');
    showRaw(parts._accelerateTimerLabel, '');
    toggle(false, parts._bubbleTimer, parts._accelerateTimer);
  }
}
