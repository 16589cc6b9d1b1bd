// The components of entities that must be fed before they emit.

import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface AccumulateOptions {
  currentValue?: number | null;
  maxValue?: number;
  type?: unknown;
}

/** Counts how much the entity was fed; it can't emit until `maxValue` is reached. */
export class AccumulateComponent extends Component {
  static override readonly KEY: ComponentKey<AccumulateComponent> = ComponentKeys.accumulate;

  readonly maxValue: number;
  /** What the entity is fed with. Nothing reads it at present. */
  readonly type: unknown;
  private _currentValue: number;

  constructor({ currentValue, maxValue = 0, type }: AccumulateOptions = {}) {
    super();
    this._currentValue = currentValue ?? 0;
    this.maxValue = maxValue;
    this.type = type;
  }

  get currentValue(): number {
    return this._currentValue;
  }

  get isMaxAccumulated(): boolean {
    return this._currentValue >= this.maxValue;
  }

  addValue(value: number): void {
    this._currentValue += value;
  }

  resetValue(): void {
    this._currentValue = 0;
  }

  override serialize(): { currentValue: number } {
    return { currentValue: this._currentValue };
  }
}

/** How much one tap feeds the entity. The configuration gives a plain number. */
export class AccumulateOnTapComponent extends Component {
  static override readonly KEY: ComponentKey<AccumulateOnTapComponent> = ComponentKeys.accumulateOnTap;

  constructor(readonly accumulatedValue: number) {
    super();
  }
}

/** After the entity has emitted, it must be fed again. */
export class ResetAccumulateOnEmitComponent extends Component {
  static override readonly KEY: ComponentKey<ResetAccumulateOnEmitComponent> =
    ComponentKeys.resetAccumulateOnEmit;
}
