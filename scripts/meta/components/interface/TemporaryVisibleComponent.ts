import { component, tween } from '@quorvane/stage';
import { VisibleComponent } from './VisibleComponent';

/** Shows its node for a while, and then hides it. */
@component('TemporaryVisibleComponent', { menu: 'Ruzid/Interface/TemporaryVisibleComponent' })
export class TemporaryVisibleComponent extends VisibleComponent {
  /** Seconds for which the node stays. */
  _duration = 2;

  override onLoad(): void {
    this.node.active = false;
  }

  /** Resolves when the node is hidden again; at once if it is already shown, and it doesn't stay longer. */
  override async show(animated?: boolean): Promise<void> {
    if (this.node.active) return;
    await super.show(animated);
    if (!this.isValid) return;
    await tween(this.node).delay(this._duration).start().finished;
    if (this.isValid) await this.hide(animated);
  }
}
