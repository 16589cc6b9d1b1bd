import { EventEmitter, type EventKey } from '@quorvane/corebits';
import { Component, component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { tell } from './helpers/tell';

/** Shows the time left until a date, and emits an event when the time is up. */
@component('CountdownTimerComponent', { menu: 'Ruzid/Common/Components/CountdownTimerComponent' })
export class CountdownTimerComponent extends Component {
  static readonly EVENT_TIMES_UP = Symbol('CountdownTimerComponent.EVENT_TIMES_UP');

  _label: LocalisedLabel | null = null;
  /** Seconds. */
  _updateInterval = 1;
  /** Shows the node only while there is a date. */
  _hideIfNoTargetDate = true;
  /** Hides the node when the time is up, for events that stay visible until their last rewards are taken. */
  _hideWhenOver = false;
  /** Goes on after the time is up instead of emitting the event. The label then shows "--". */
  _allowNegativeRange = false;
  readonly events = new EventEmitter();
  #timesUpEvent: EventKey = CountdownTimerComponent.EVENT_TIMES_UP;
  #targetDate: Date | null = null;

  setTargetDate(date?: Date | null): void {
    this.#targetDate = date ?? null;
    if (date) this.schedule(this.#updateState, this._updateInterval);
    else this.unschedule(this.#updateState);
    this.#updateState();
  }

  getTargetDate(): Date | null {
    return this.#targetDate;
  }

  setTimesUpEvent(event: EventKey): void {
    this.#timesUpEvent = event;
  }

  readonly #updateState = (): void => {
    const date = this.#targetDate;
    if (this._hideIfNoTargetDate) this.node.active = date !== null;
    if (!date) return;
    const left = date.getTime() - Date.now();
    showRaw(this._label, service('timerHelper').format(Math.round(left / 1000)));
    if (left > 0 || this._allowNegativeRange) return;
    this.unschedule(this.#updateState);
    if (this._hideWhenOver) this.node.active = false;
    void tell(this.events, this.#timesUpEvent);
  };
}
