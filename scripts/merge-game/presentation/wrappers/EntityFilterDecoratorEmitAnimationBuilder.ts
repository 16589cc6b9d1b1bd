import type { EmitRecord, State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';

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
