import { ValueComponent } from '../../components/ValueComponent';
import { type ComponentKey, ComponentKeys } from '../../keys';

const MAX = 9;

/** Adds to what the entity counts for. */
export class MultiplierComponent extends ValueComponent {
  static override readonly KEY: ComponentKey<MultiplierComponent> = ComponentKeys.multiplier;

  constructor({ enable = true }: { enable?: boolean } = {}) {
    super({ max: MAX });
    this.enable = enable;
  }

  get value(): number {
    return this.getValue();
  }

  addValue(delta: number): number {
    this.setValue(this._value + delta);
    return this.value;
  }

  reset(): void {
    this.setValue(this.getMinValue());
  }
}
