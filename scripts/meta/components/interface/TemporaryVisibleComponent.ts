import { component, tween } from '@quorvane/stage';
import { VisibleComponent } from './VisibleComponent';

/** Shows its node for a while, and then hides it. */
@component('TemporaryVisibleComponent', { menu: 'Ruzid/Interface/TemporaryVisibleComponent' })
export class TemporaryVisibleComponent extends VisibleComponent {
  /** Seconds for which the node stays. */
  _duration = 2;
  /** How often it has been shown. */
  #turn = 0;

  override onLoad(): void {
    this.node.active = false;
  }

  /** Resolves when the node is hidden again; at once if it is already shown, and it doesn't stay longer. */
  override async show(animated?: boolean): Promise<void> {
    if (this.node.active) return;
    const turn = ++this.#turn;
    await super.show(animated);
    if (!this.isValid) return;
    await tween(this.node).delay(this._duration).start().finished;
    // It may have been hidden early and shown again since.
    if (this.isValid && turn === this.#turn) await this.hide(animated);
  }
}
