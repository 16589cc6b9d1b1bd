import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** Dropped on an entity that waits for fuel of this type, the owner is used up and gives `amount`. */
export class FuelComponent extends Component {
  static override readonly KEY: ComponentKey<FuelComponent> = ComponentKeys.fuel;

  readonly type: string;
  readonly amount: number;

  constructor({ type = '', amount = 0 }: { type?: string; amount?: number } = {}) {
    super();
    this.type = type;
    this.amount = amount;
  }
}
