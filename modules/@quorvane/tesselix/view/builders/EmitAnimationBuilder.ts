import type { State } from '../../engine';
import type { EmitAnimationCreator, EmitRecord } from '../creators';
import { type AnimationData, GameActionBuilder } from '../game-actions';

export interface EmitAnimationBuilderOptions {
  /** By the trigger of the emission. */
  creators: Readonly<Record<string, EmitAnimationCreator>>;
}

/** Shows each new item coming out of its generator in the way that its trigger asks for. */
export class EmitAnimationBuilder extends GameActionBuilder {
  private readonly _creators: EmitAnimationBuilderOptions['creators'];

  constructor(options: EmitAnimationBuilderOptions) {
    super({});
    this._creators = options.creators;
  }

  override build(state: State<readonly EmitRecord[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap((record) => {
      const creator = this._creators[record.trigger];
      return creator ? [creator.create(record)] : [];
    });
  }
}
