import { Component, type ComponentKey, ComponentKeys, type UnlockResource } from '@quorvane/tesselix/engine';

/** What opening a lock costs; of a list the player picks one. */
export type UnlockPrice = UnlockResource | readonly UnlockResource[];

/** What it costs to open the item's locks by payment, for each lock type. */
export class UnlockByResourcesComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByResourcesComponent> = ComponentKeys.unlockByResource;

  private readonly _current = new Map<string, UnlockPrice>();

  constructor(private readonly _initial: Readonly<Record<string, UnlockPrice>> = {}) {
    super();
  }

  getInitialUnlockResource(lockType: string): UnlockPrice | null {
    return Object.hasOwn(this._initial, lockType) ? this._initial[lockType] : null;
  }

  getUnlockResource(lockType: string): UnlockPrice | null {
    return this._current.get(lockType) ?? this.getInitialUnlockResource(lockType);
  }

  /** Lasts until the board is loaded again. */
  setUnlockResource(lockType: string, price: UnlockPrice): void {
    this._current.set(lockType, price);
  }
}
