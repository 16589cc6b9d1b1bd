// Free unlocks for beginners.

import {
  Component,
  type ComponentKey,
  type Entity,
  LockComponent,
  type ResourceAdapter,
} from '@quorvane/tesselix/engine';
import { config } from '#scripts/configs/config';

/** Lists the item's locks that open with a free unlock, if the player has one. */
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

const { experienceLevel, freeUnlock } = config.general.resources;

/** Whether a beginner's free unlock is used instead of paying. Panels and rules must agree on it. */
export const canUnlockForFree = (entity: Entity, resources: ResourceAdapter): boolean => {
  const lock = entity.getEnabledComponent(LockComponent.KEY);
  const free = entity.getEnabledComponent(UnlockForFreeComponent.KEY);
  return (
    Boolean(lock && free?.canUnlockType(lock.type)) &&
    resources.get(experienceLevel) < config.general.freeUnlockMaxLevel &&
    resources.get(freeUnlock) > 0
  );
};
