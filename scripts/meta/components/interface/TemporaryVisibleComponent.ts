import { component, tween } from '@quorvane/stage';
import { VisibleComponent } from './VisibleComponent';

/** Shows for a while and goes by itself. */
@component('TemporaryVisibleComponent', { menu: 'Ruzid/Interface/TemporaryVisibleComponent' })
export class TemporaryVisibleComponent extends VisibleComponent {
  /** Seconds that it stays. */
  _duration = 2;

  override onLoad(): void {
    this.node.active = false;
  }

  /** Completes when it is gone again; one that shows already isn't asked to stay longer. */
  override async show(animated?: boolean): Promise<void> {
    if (this.node.active) return;
    await super.show(animated);
    if (!this.isValid) return;
    await tween(this.node).delay(this._duration).start().finished;
    if (this.isValid) await this.hide(animated);
  }
}
