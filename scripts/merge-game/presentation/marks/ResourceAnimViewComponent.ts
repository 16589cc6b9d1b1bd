import { component } from '@quorvane/stage';
import { ForeverActions } from '../toolkit/ForeverActionComponent';
import { LightningViewComponent } from './LightningViewComponent';

/** Asks the player to collect what lies there. */
@component('ResourceAnimViewComponent', { menu: 'MergeGame/ResourceAnimViewComponent' })
export class ResourceAnimViewComponent extends LightningViewComponent {
  protected override readonly _pulseAnimation = ForeverActions.resourceBounce;
}
