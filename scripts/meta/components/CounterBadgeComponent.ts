import { Component, component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

/** A number that is hidden while it is 0. */
@component('CounterBadgeComponent', { menu: 'Ruzid/Common/Components/CounterBadgeComponent' })
export class CounterBadgeComponent extends Component {
  _label: LocalisedLabel | null = null;
  _counter = 0;

  override onLoad(): void {
    this.counter = this._counter;
  }

  get counter(): number {
    return this._counter;
  }
  set counter(count: number) {
    this._counter = count;
    showRaw(this._label, count);
    if (this.node) this.node.active = count > 0;
  }
}
