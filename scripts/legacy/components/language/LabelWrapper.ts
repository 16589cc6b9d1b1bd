import { Component, component, Label } from '@quorvane/stage';

/** Breaks the line after the first `_wrapAfterSymbol` in the label on the same node. Not used yet. */
@component('LabelWrapper', { requires: [Label], menu: 'Ruzid/Common/Components/LabelWrapper' })
export class LabelWrapper extends Component {
  _wrapAfterSymbol = '.';

  override start(): void {
    const label = this.getComponent(Label)!;
    label.string = label.string.replace(this._wrapAfterSymbol, (sign) => `${sign}\n`);
  }
}
