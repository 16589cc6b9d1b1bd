import { Component, component } from '@quorvane/stage';
import { config } from '#scripts/configs/config';

/** Hides its node in the production build. Not used yet. */
@component('disabledOnProduction')
export class disabledOnProduction extends Component {
  override onLoad(): void {
    if (config.isProduction) this.node.active = false;
  }
}
