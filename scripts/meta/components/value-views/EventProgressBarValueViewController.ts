import { Component, component } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { service } from '#scripts/common/services';
import type { EventGame } from '../../modules/events/EventGame';
import type { ProgressBarValueView } from './ProgressBarValueView';

/** Lets a bar follow the points of an event. Not used yet. */
@component('EventProgressBarValueViewController', {
  menu: 'Ruzid/Common/Components/ValueViews/EventProgressBarValueViewController',
})
export class EventProgressBarValueViewController extends Component {
  _progressView: ProgressBarValueView | null = null;
  /** Seconds. */
  _updateInterval = 1;
  /** Shows how often the bar was full even if that is 0. */
  _showZeroPacks = false;
  /** The event's number. */
  _event = 1;
  #eventGame: EventGame | null = null;
  #animate = false;

  override onLoad(): void {
    this.#eventGame = eventById(this._event);
  }

  override start(): void {
    if (!this.#eventGame) return;
    // Points of a full bar; without it the event's levels fill the bar.
    const { pointPackDivider } = this.#eventGame.config;
    if (pointPackDivider) this._progressView?.initialize(pointPackDivider);
    this.updateViews();
    this.#animate = true;
    this.schedule(this.updateViews, this._updateInterval);
  }

  updateViews(): void {
    const event = this.#eventGame;
    if (!event) return;
    const { pointsResourceType, pointPackDivider } = event.config;
    const totalPoints = pointsResourceType ? service('userStorage').getResource(pointsResourceType) : 0;
    const needed = Number(event.getParam?.('pointsNeededForNextLevel') || 0);
    const before = Number(event.getParam?.('pointsBeforeNewLevel') || 0);
    let value = 0;
    if (pointPackDivider) value = (totalPoints % pointPackDivider) / pointPackDivider;
    else if (needed) value = (totalPoints - before) / needed;
    const options = { animate: this.#animate, totalPoints, showZeroPacks: this._showZeroPacks };
    this._progressView?.setValue(value, options);
  }
}
