import { Button, Component, component, globals } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';

/** Seconds after a talk until every player has noticed its end. */
const LATE_TAP_TIME = 1.5;

/**
 * Makes a button careful for a moment after a talk, as it comes up where players have just tapped through that. If it
 * always were, it wouldn't answer players who begin to tap before it works, and go on.
 */
@component('CarefulAfterTalk', { requires: [Button] })
export class CarefulAfterTalk extends Component {
  #left = 0;

  override update(dt: number): void {
    this.#left = globals[GameFlags.DIALOG_TAKES_TAPS] ? LATE_TAP_TIME : this.#left - dt;
    this.getComponent(Button)!.careful = this.#left > 0;
  }
}
