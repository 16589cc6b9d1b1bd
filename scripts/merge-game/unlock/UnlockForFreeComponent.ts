import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** A free unlock, if the player has one, opens these locks of the item. */
export class UnlockForFreeComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockForFreeComponent> = 'unlockForFree';

  private readonly _lockTypes: readonly string[];

  constructor({ lockTypes = [] }: { lockTypes?: readonly string[] } = {}) {
    super();
    this._lockTypes = lockTypes;
  }

  canUnlockType(type: string): boolean {
    return this._lockTypes.includes(type);
  }
}
