import { type Entity, LockComponent, type PlaceRecord, type State } from '../../engine';
import type { LockAnimationCreator } from '../creators';
import { EntityViewComponent } from '../entity-views';
import { type AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

export interface LockEntityAnimationBuilderOptions {
  /** By lock type. */
  creators: Readonly<Record<string, LockAnimationCreator>>;
}

/** Shows locks closing, each in the way of its type. */
export class LockEntityAnimationBuilder extends GameActionBuilder {
  private readonly _creators: LockEntityAnimationBuilderOptions['creators'];

  constructor(options: LockEntityAnimationBuilderOptions) {
    super({});
    this._creators = options.creators;
  }

  override build(state: State<readonly Partial<PlaceRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ entity }) => (entity ? this._lock(entity) : []));
  }

  private _lock(entity: Entity): AnimationData[][] {
    const lockType = entity.getComponent(LockComponent.KEY)?.type ?? '';
    const creator = this._creators[lockType];
    const entityView = viewNodeOf(entity)?.getComponent(EntityViewComponent);
    return creator && entityView ? [creator.create({ lockType, entity, entityView })] : [];
  }
}
