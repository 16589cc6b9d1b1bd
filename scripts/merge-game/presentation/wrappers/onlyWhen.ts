// What is only shown when the pass allows it.

import type { EmitRecord, EmitRefusal, State, StateKey, World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';

export interface ConditionalAnimationOptions {
  world: World;
  builder: GameActionBuilder;
  /** None of them may be present in the pass. */
  blockingStates?: readonly StateKey[];
  /** All of them have to be. */
  extraStates?: readonly StateKey[];
}

/** Shows something only when the rest of the pass allows it. */
export class ConditionalAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: ConditionalAnimationOptions) {
    super({});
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
  /** One of them has to come out; without a list anything will do. */
  requiredNewEntities?: readonly string[] | null;
}

/** Takes note of certain new items only. */
export class EntityFilterDecoratorEmitAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: EntityFilterOptions) {
    super({});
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
  /** The code of the refusal that it answers. */
  validatorError: EmitRefusal['code'];
  builder: GameActionBuilder;
}

/** Answers one reason for which a generator gave nothing. */
export class OnEmitValidatorActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: OnEmitValidatorActionOptions) {
    super({});
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const { validatorError, builder } = this._options;
    const refusals = (states[0]?.data ?? []) as readonly EmitRefusal[];
    return refusals.some(({ code }) => code === validatorError) ? builder.build(...states) : [];
  }
}
