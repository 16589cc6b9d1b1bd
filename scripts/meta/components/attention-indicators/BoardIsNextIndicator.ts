import { component } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { AvailableMetaTasksIndicator } from './AvailableMetaTasksIndicator';

/** How much the button grows, and how many seconds a breath takes. */
const BREATH = { growth: 0.06, seconds: 1.6 };

/**
 * Makes the button to the board "breathe" while no task of the room can be paid for and no new room waits:
 * there is nothing else to do then.
 */
@component('BoardIsNextIndicator')
export class BoardIsNextIndicator extends AvailableMetaTasksIndicator {
  /** Seconds since the motion began; null while the button rests. */
  #time: number | null = null;

  override showIndicator(canDecorate: boolean): void {
    if (!canDecorate && !service('metaHelper').isNewRoomWaiting()) this.#time ??= 0;
    else if (this.#time !== null) {
      this.#time = null;
      this.node.scale = 1;
    }
  }

  /** Not a tween, because a button's tweens end whenever the interface slides. */
  override update(seconds: number): void {
    if (this.#time === null) return;
    this.#time += seconds;
    const share = (1 - Math.cos((2 * Math.PI * this.#time) / BREATH.seconds)) / 2;
    this.node.scale = 1 + BREATH.growth * share;
  }
}
