import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Counts the seconds since the player last touched the board. */
export class InactiveTimerComponent extends Component {
  static override readonly KEY: ComponentKey<InactiveTimerComponent> = ComponentKeys.inactiveTimer;

  private _inactiveSeconds = 0;

  get inactiveSeconds(): number {
    return this._inactiveSeconds;
  }

  set inactiveSeconds(value: number | null | undefined) {
    this._inactiveSeconds = value || 0;
  }

  tick(): number {
    this._inactiveSeconds += 1;
    return this._inactiveSeconds;
  }

  reset(): void {
    this._inactiveSeconds = 0;
  }
}
