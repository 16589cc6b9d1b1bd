// Animations that are shown only after certain results of a pass of the board's rules.

import type { EmitRecord, EmitRefusal, State, StateKey, World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';

export interface ConditionalAnimationOptions {
  world: World;
  builder: GameActionBuilder;
  /** States that must not be present in the pass. */
  blockingStates?: readonly StateKey[];
  /** States that must all be present in the pass. */
  extraStates?: readonly StateKey[];
}

/** Shows something only if the other states of the pass allow it. */
export class ConditionalAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: ConditionalAnimationOptions) {
    super();
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const { world, builder, blockingStates = [], extraStates = [] } = this._options;
    const isBlocked = blockingStates.some((key) => world.hasState(key));
    const isComplete = extraStates.every((key) => world.hasState(key));
    return isBlocked || !isComplete ? [[]] : builder.build(...states);
  }
}

export interface EntityFilterOptions {
  builder: GameActionBuilder;
  /** The generator must give an item of one of these types; without a list, any type will do. */
  requiredNewEntities?: readonly string[] | null;
}

/** Runs the inner builder only for certain new items. */
export class EntityFilterDecoratorEmitAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: EntityFilterOptions) {
    super();
  }

  override build(state: State<readonly EmitRecord[]> | null): AnimationData[][] {
    const { builder, requiredNewEntities } = this._options;
    const isMeant =
      !requiredNewEntities ||
      state?.data?.some(({ newEntity }) => newEntity && requiredNewEntities.includes(newEntity.type));
    return isMeant ? builder.build(state) : [];
  }
}

export interface OnEmitValidatorActionOptions {
  /** Code of the refusal to respond to. */
  validatorError: EmitRefusal['code'];
  builder: GameActionBuilder;
}

/** Responds to one of the reasons why a generator gave nothing. */
export class OnEmitValidatorActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: OnEmitValidatorActionOptions) {
    super();
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const { validatorError, builder } = this._options;
    const refusals = (states[0]?.data ?? []) as readonly EmitRefusal[];
    return refusals.some(({ code }) => code === validatorError) ? builder.build(...states) : [];
  }
}
