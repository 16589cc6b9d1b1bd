import { component } from '@quorvane/stage';
import { AvailableMetaTasksIndicator } from './AvailableMetaTasksIndicator';

/** By so much the button grows, and so many seconds a breath takes. */
const BREATH = { growth: 0.06, seconds: 1.6 };

/** The way to the board breathes while no task of the room can be paid: there is nothing else to do then. */
@component('BoardIsNextIndicator')
export class BoardIsNextIndicator extends AvailableMetaTasksIndicator {
  /** Seconds since it began; none while it rests. */
  #time: number | null = null;

  override showIndicator(canDecorate: boolean): void {
    if (!canDecorate) this.#time ??= 0;
    else if (this.#time !== null) {
      this.#time = null;
      this.node.scale = 1;
    }
  }

  /** No action: those of a button end whenever the interface slides. */
  override update(seconds: number): void {
    if (this.#time === null) return;
    this.#time += seconds;
    const share = (1 - Math.cos((2 * Math.PI * this.#time) / BREATH.seconds)) / 2;
    this.node.scale = 1 + BREATH.growth * share;
  }
}
