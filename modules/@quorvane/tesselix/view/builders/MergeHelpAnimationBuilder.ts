import type { MergeHelpRecord, State } from '../../engine';
import { type AnimationData, GameActionBuilder } from '../game-actions';

/** Leaves each hint to the builder that knows how to show it. */
export class MergeHelpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _builders: Readonly<Record<string, GameActionBuilder>> = {}) {
    super({});
  }

  override build(state: State<MergeHelpRecord | null> | null): AnimationData[][] {
    const builder = state?.data && this._builders[state.data.key];
    return builder ? builder.build(state) : [];
  }
}
