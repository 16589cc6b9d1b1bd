import { Component, component } from '@quorvane/stage';
import { config } from '#scripts/configs/config';

/** Hides its node in the production build. */
@component('disabledOnProduction')
export class disabledOnProduction extends Component {
  override onLoad(): void {
    if (config.isProduction) this.node.active = false;
  }
}
