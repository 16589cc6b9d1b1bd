import type { ActionId } from '@quorvane/playrig';
import { EntityPoolSystem, type EntitySystem, type StateKey, type World } from '@quorvane/tesselix/engine';
import type { HMEntityPool } from './HMEntityPool';

/** What happens instead of placing an item on the board. */
export interface PoolAction {
  action: ActionId;
  options: object;
}

export interface EntityPoolSystemHandler {
  /**
   * Returns the action to run instead of placing the item, whose contents may already be paid out by then. A
   * falsy result puts the item on the board.
   */
  handle(itemType: string): PoolAction | false | null | undefined;
}

/** Some stored items, such as packs of cards, can start an action instead of going onto the board. */
export class HMEntityPoolSystem extends EntityPoolSystem {
  static readonly STATE_POP_ENTITY_ACTION: StateKey<PoolAction> = Symbol(
    'EntityPoolSystem.STATE_POP_ENTITY_ACTION',
  );

  constructor(
    world: World,
    entitySystem: EntitySystem,
    private readonly _pool: HMEntityPool,
    private readonly _poolHandler: EntityPoolSystemHandler,
  ) {
    super(world, entitySystem, _pool);
  }

  override process(): boolean {
    const poolAction = this._world.hasState(EntityPoolSystem.STATE_DO_POP_ENTITY) && this._handleNext();
    if (!poolAction) return super.process();
    this._pool.pop();
    this._world.setState(HMEntityPoolSystem.STATE_POP_ENTITY_ACTION, poolAction);
    return false;
  }

  private _handleNext(): ReturnType<EntityPoolSystemHandler['handle']> {
    const next = this._pool.get();
    return next && this._poolHandler.handle(next.type);
  }
}
