import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity reacts to taps. */
export class TapComponent extends Component {
  static override readonly KEY: ComponentKey<TapComponent> = ComponentKeys.tap;
}
