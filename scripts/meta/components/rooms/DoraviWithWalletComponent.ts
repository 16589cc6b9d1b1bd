import { Component, component, type Skeleton } from '@quorvane/stage';
import { idleAfterEntrance } from './DoraviIdleHeartComponent';

/** After her entrance, Doravi keeps looking into an empty wallet. Not used yet. */
@component('DoraviWithWalletComponent')
export class DoraviWithWalletComponent extends Component {
  doravi: Skeleton | null = null;

  override start(): void {
    idleAfterEntrance(this.doravi, 'noMoney_idle');
  }
}
