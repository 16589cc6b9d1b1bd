import {
  type EntitySystem,
  type PlaceRecord,
  RemoveOnUnlockSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { UnlockByResourcesSystem } from './UnlockByResourcesSystem';

const BUBBLES = ['bubble', 'bubbleAd'];

/**
 * Removes a chest, or anything else that gives its contents when it is opened. Opening a bubble around it
 * doesn't count: the chest comes out of it whole.
 */
export class RemoveOpenedSystem extends RemoveOnUnlockSystem {
  constructor(
    world: World,
    private readonly _entitySystem: EntitySystem,
  ) {
    super(world);
  }

  protected override _shouldRemove(record: PlaceRecord): boolean {
    if (!super._shouldRemove(record)) return false;
    const paid = this._world.getRecords(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE);
    const isFreed = paid.some(
      ({ entity, lockType }) => entity === record.entity && BUBBLES.includes(lockType),
    );
    if (isFreed) this._restoreContents(record);
    return !isFreed;
  }

  /** Restores the item's own lock and contents, which the bubble has replaced. */
  private _restoreContents({ entity }: PlaceRecord): void {
    // `true`: this copy is never drawn, since it only lends its components.
    const whole = this._entitySystem.createEntity(entity.type, {}, true);
    for (const [key, component] of Object.entries(whole.components)) {
      if (entity.getComponent(key)) continue;
      whole.removeComponent(key);
      entity.addComponent(key, component);
    }
  }
}
