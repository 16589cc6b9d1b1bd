import { AnimationData } from '@quorvane/tesselix/view';
import type { PrefabAnimationContext, PrefabAnimationCreator } from './PrefabAnimationCreator';

export class PrefabAnimationBuilderHandler {
  constructor(private readonly _options: { animationCreator: Pick<PrefabAnimationCreator, 'create'> }) {}

  handle(context: PrefabAnimationContext): AnimationData[] {
    return [new AnimationData(context.entity, this._options.animationCreator.create(context))];
  }
}
