import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** An amount of a resource of the player. */
export interface UnlockResource {
  readonly type: number;
  readonly amount: number;
}

/** What it costs to open the entity's locks by payment, for each lock type. */
export class UnlockByResourceComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByResourceComponent> = ComponentKeys.unlockByResource;

  private readonly _current = new Map<string, UnlockResource>();

  constructor(private readonly _initial: Readonly<Record<string, UnlockResource>> = {}) {
    super();
  }

  getInitialUnlockResource(lockType: string): UnlockResource | null {
    return Object.hasOwn(this._initial, lockType) ? this._initial[lockType] : null;
  }

  getUnlockResource(lockType: string): UnlockResource | null {
    return this._current.get(lockType) ?? this.getInitialUnlockResource(lockType);
  }

  /** Lasts until the board is loaded again. */
  setUnlockResource(lockType: string, resource: UnlockResource): void {
    this._current.set(lockType, resource);
  }
}
