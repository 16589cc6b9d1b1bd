import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The owner's lock opens when its timer has run out. Locks put it there in play, so it is saved. */
export class UnlockByTimerComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByTimerComponent> = ComponentKeys.unlockByTimer;

  override serialize(): object {
    return {};
  }
}
