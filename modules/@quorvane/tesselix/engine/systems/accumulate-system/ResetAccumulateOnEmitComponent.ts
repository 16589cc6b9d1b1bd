import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Once its owner has emitted, it has to be fed again. */
export class ResetAccumulateOnEmitComponent extends Component {
  static override readonly KEY: ComponentKey<ResetAccumulateOnEmitComponent> =
    ComponentKeys.resetAccumulateOnEmit;
}
