import { Component, component, Label } from '@quorvane/stage';

/** Begins a new line after the first full stop of the label beside it, or after another sign. */
@component('LabelWrapper', { requires: [Label], menu: 'Ruzid/Common/Components/LabelWrapper' })
export class LabelWrapper extends Component {
  _wrapAfterSymbol = '.';

  override start(): void {
    const label = this.getComponent(Label)!;
    label.string = label.string.replace(this._wrapAfterSymbol, (sign) => `${sign}\n`);
  }
}
