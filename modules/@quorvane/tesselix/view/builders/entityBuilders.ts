// Shows entities that leave the board, come out of a generator or are locked.

import {
  type DestroyRecord,
  type EmitRecord,
  type Entity,
  LockComponent,
  type PlaceRecord,
  type State,
} from '../../engine';
import { FunctionAnimation } from '../animations';
import type { EmitAnimationCreator, LockAnimationCreator } from '../creators';
import { EntityViewComponent } from '../entity-views';
import { AnimationComponent, AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

/** Takes the views of removed entities away, each after its own animations. */
export class DestroyAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly DestroyRecord[] | null> | null): AnimationData[][] {
    const records = state?.data;
    if (!records) return [[]];
    const removal = new FunctionAnimation(() => {
      for (const { entity } of records) destroyView(entity);
    });
    return [[new AnimationData(null, removal)]];
  }
}

function destroyView(entity: Entity): void {
  const node = viewNodeOf(entity);
  if (!node?.isValid) return;
  const destroy = (): void => node.destroy();
  // A failed animation must not leave its node behind.
  Promise.resolve(entity.getComponent(AnimationComponent.KEY)?.settled).then(destroy, destroy);
}

export interface EmitAnimationBuilderOptions {
  /** Keyed by the trigger of the emission. */
  creators: Readonly<Record<string, EmitAnimationCreator>>;
}

/** Shows each new item coming out of its generator in the way that its trigger asks for. */
export class EmitAnimationBuilder extends GameActionBuilder {
  private readonly _creators: EmitAnimationBuilderOptions['creators'];

  constructor(options: EmitAnimationBuilderOptions) {
    super();
    this._creators = options.creators;
  }

  override build(state: State<readonly EmitRecord[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap((record) => {
      const creator = this._creators[record.trigger];
      return creator ? [creator.create(record)] : [];
    });
  }
}

export interface LockEntityAnimationBuilderOptions {
  /** Keyed by lock type. */
  creators: Readonly<Record<string, LockAnimationCreator>>;
}

/** Shows locks closing, each with the animation for its type. */
export class LockEntityAnimationBuilder extends GameActionBuilder {
  private readonly _creators: LockEntityAnimationBuilderOptions['creators'];

  constructor(options: LockEntityAnimationBuilderOptions) {
    super();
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
