import { Component } from './Component';

export interface ValueModifier {
  /** Returns what to add to the value. */
  getValue(base: number): number;
}

export interface ValueOptions {
  value?: number;
  min?: number;
  max?: number;
}

/** A number that `setValue` keeps within bounds. Modifiers are added when it is read, even beyond them. */
export class ValueComponent extends Component {
  readonly modifiers: ValueModifier[] = [];
  protected _value: number;
  protected _min: number;
  protected _max: number;

  constructor({ value = 0, min = 0, max = 0 }: ValueOptions = {}) {
    super();
    this._value = value;
    this._min = min;
    this._max = Math.max(value, max);
  }

  getValue(): number {
    const extra = this.modifiers.reduce((sum, modifier) => sum + modifier.getValue(this._value), 0);
    return this._value + Math.round(extra);
  }

  /** As a share of the maximum; always 0 if the maximum is 0. */
  getNormalizeValue(): number {
    return this._max === 0 ? 0 : this.getValue() / this._max;
  }

  setValue(value: number): void {
    this._value = Math.min(Math.max(value, this._min), this._max);
  }

  getMaxValue(): number {
    return this._max;
  }

  setMaxValue(max: number): void {
    this._max = max;
  }

  getMinValue(): number {
    return this._min;
  }

  setMinValue(min: number): void {
    this._min = min;
  }
}
