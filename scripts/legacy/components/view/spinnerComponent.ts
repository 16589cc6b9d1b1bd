import { Component, component, tween } from '@quorvane/stage';

/** A loading indicator that turns clockwise without end. */
@component('spinnerComponent', { menu: 'Ruzid/Common/Interface/SpinnerComponent' })
export class spinnerComponent extends Component {
  /** Seconds for one turn. */
  duration = 2;

  override onLoad(): void {
    tween(this.node).to(this.duration, { angle: -360 }).set({ angle: 0 }).forever().start();
  }
}
