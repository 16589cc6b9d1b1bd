import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity counts for more than one, or takes something off what was counted. */
export class GoalAmountComponent extends Component {
  static override readonly KEY: ComponentKey<GoalAmountComponent> = ComponentKeys.goalAmount;

  private readonly _value: number;

  constructor({ value }: { value?: number } = {}) {
    super();
    this._value = value || 1;
  }

  getValue(): number {
    return this._value;
  }
}
