import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface UnlockByFuelOptions {
  fuelType?: string;
  needFuelToUnlock?: number;
  currentFuelCount?: number;
}

/** The entity's lock opens when it has been given enough fuel. */
export class UnlockByFuelComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByFuelComponent> = ComponentKeys.unlockByFuel;

  readonly fuelType: string;
  readonly needFuelToUnlock: number;
  private _currentFuelCount: number;

  constructor({ fuelType = '', needFuelToUnlock = 0, currentFuelCount = 0 }: UnlockByFuelOptions = {}) {
    super();
    this.fuelType = fuelType;
    this.needFuelToUnlock = needFuelToUnlock;
    this._currentFuelCount = currentFuelCount;
  }

  get currentFuelCount(): number {
    return this._currentFuelCount;
  }

  /** Whole percents; above 100 when there is more fuel than needed. */
  get progressPercentage(): number {
    return Math.floor((this._currentFuelCount * 100) / this.needFuelToUnlock);
  }

  get isReadyToUnlock(): boolean {
    return this._currentFuelCount >= this.needFuelToUnlock;
  }

  addFuel(amount: number): void {
    this._currentFuelCount += amount;
  }

  override serialize(): { currentFuelCount: number } {
    return { currentFuelCount: this._currentFuelCount };
  }
}
