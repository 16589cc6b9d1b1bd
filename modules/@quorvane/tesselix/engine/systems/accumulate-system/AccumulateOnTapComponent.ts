import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** What one tap feeds its owner. The configuration gives the bare number. */
export class AccumulateOnTapComponent extends Component {
  static override readonly KEY: ComponentKey<AccumulateOnTapComponent> = ComponentKeys.accumulateOnTap;

  constructor(readonly accumulatedValue: number) {
    super();
  }
}
