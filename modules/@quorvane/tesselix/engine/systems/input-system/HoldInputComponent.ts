import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Input } from './Input';

/** The finger rests on something. */
export class HoldInputComponent extends Component {
  static override readonly KEY: ComponentKey<HoldInputComponent> = ComponentKeys.hold;

  constructor(readonly input: Input) {
    super();
  }
}
