import { Button, Component, component } from '@quorvane/stage';
import type { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { ButtonHintComponent } from '../ButtonHintComponent';
import type { CounterBadgeComponent } from '../CounterBadgeComponent';
import { GrayscaleButtonComponent } from '../GrayscaleButtonComponent';

interface FriendsButton {
  show: boolean;
  interactable: boolean;
  /** How many messages are waiting. */
  counter: number;
  /** Why the button can't be pressed. */
  hint: string;
}

/** The button that leads to the player's friends. */
@component('ViralController', { menu: 'Ruzid/Common/Components/ViralController' })
export class ViralController extends Component {
  _interfaceComponent: interfaceComponent | null = null;
  _button: interfaceItemComponent | null = null;
  _counter: CounterBadgeComponent | null = null;

  updateButton({ show, interactable, counter, hint }: FriendsButton): void {
    const item = this._button;
    if (!item) return;
    item.node.active = show;
    const button = item.getComponent(Button);
    if (button) button.interactable = interactable;
    const gray = item.getComponent(GrayscaleButtonComponent);
    if (gray) gray.grayscale = !interactable;
    item.getComponent(ButtonHintComponent)?.setMessage(hint);
    if (interactable && this._counter) this._counter.counter = counter;
    if (show) this._interfaceComponent?.addLastShowedItem(item.id);
  }
}
