import type { State, StateKey, World } from '@quorvane/tesselix/engine';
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
