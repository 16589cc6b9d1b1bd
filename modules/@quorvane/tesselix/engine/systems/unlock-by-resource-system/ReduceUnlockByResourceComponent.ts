import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The price of opening the entity's lock follows how much there is left to wait for. */
export class ReduceUnlockByResourceComponent extends Component {
  static override readonly KEY: ComponentKey<ReduceUnlockByResourceComponent> =
    ComponentKeys.reduceUnlockByResource;

  override serialize(): object {
    return {};
  }
}
