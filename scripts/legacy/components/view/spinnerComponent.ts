import { Component, component, tween } from '@quorvane/stage';

/** Turns clockwise without an end, while something is awaited. */
@component('spinnerComponent', { menu: 'Ruzid/Common/Interface/SpinnerComponent' })
export class spinnerComponent extends Component {
  /** Seconds for one turn. */
  duration = 2;

  override onLoad(): void {
    tween(this.node).to(this.duration, { angle: -360 }).set({ angle: 0 }).forever().start();
  }
}
