import { Button, Component, component, NodeEvent, reportError } from '@quorvane/stage';
import type { HintComponent } from './HintComponent';

/** Shows a hint when the player taps the button while it is disabled. */
@component('ButtonHintComponent', {
  requires: [Button],
  menu: 'Ruzid/Common/Components/ButtonHintComponent',
})
export class ButtonHintComponent extends Component {
  _hint: HintComponent | null = null;
  _showOnLoad = false;

  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_END, this.#showHint, this);
    if (this._showOnLoad) this.#showHint();
  }

  setMessage(text: string): void {
    this._hint?.setMessage(text);
  }

  #showHint(): void {
    const hint = this._hint;
    if (!hint || hint.isShown() || this.getComponent(Button)?.interactable) return;
    hint.tooltip().catch(reportError);
  }
}
