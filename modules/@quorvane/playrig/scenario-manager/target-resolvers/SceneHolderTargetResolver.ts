import { director, type Node } from '@quorvane/stage';
import { SceneComponent } from '../../scene-manager';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';

/** Knows the places that the current scene has named. */
export class SceneHolderTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    const scene = typeof target === 'string' ? director.scene?.getComponentInChildren(SceneComponent) : null;
    const holder = scene?.getHolder(target as string);
    return holder ? [holder] : super.resolveTarget(target);
  }
}
