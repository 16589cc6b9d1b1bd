import type { DestroyRecord, Entity, State } from '../../engine';
import { FunctionAnimation } from '../animations';
import { AnimationComponent, AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

/** Takes the views of removed entities away, each after its own animations. */
export class DestroyAnimationBuilder extends GameActionBuilder {
  override build(state: State<readonly DestroyRecord[] | null> | null): AnimationData[][] {
    const records = state?.data;
    if (!records) return [[]];
    const begin = new FunctionAnimation(() => {
      for (const { entity } of records) destroyView(entity);
    });
    return [[new AnimationData(null, begin)]];
  }
}

function destroyView(entity: Entity): void {
  const node = viewNodeOf(entity);
  if (!node?.isValid) return;
  const destroy = (): void => node.destroy();
  // A failed animation must not leave its node behind.
  Promise.resolve(entity.getComponent(AnimationComponent.KEY)?.settled).then(destroy, destroy);
}
