import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The owner's lock opens when its charge is back. Locks put it there in play, so it is saved. */
export class UnlockByChargePartRestoreComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByChargePartRestoreComponent> =
    ComponentKeys.unlockByChargePartRestore;

  override serialize(): object {
    return {};
  }
}
