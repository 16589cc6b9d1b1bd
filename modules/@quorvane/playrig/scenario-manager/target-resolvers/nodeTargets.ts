// Tutorial targets that are found in the scene.

import { director, findNode, type Node } from '@quorvane/stage';
import { SceneComponent } from '../../scene-manager';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';

/** Finds nodes by their path from the scene's root. */
export class FindTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    const node = typeof target === 'string' ? findNode(target) : null;
    return node ? [node] : super.resolveTarget(target);
  }
}

/** Finds nodes by their holder key in the current scene. */
export class SceneHolderTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    const scene = typeof target === 'string' ? director.scene?.getComponentInChildren(SceneComponent) : null;
    const holder = scene?.getHolder(target as string);
    return holder ? [holder] : super.resolveTarget(target);
  }
}

/** Asks several resolvers and uses the first one that finds something. */
export class CompositeTargetResolver extends ScenarioTargetResolver {
  private readonly _targetResolvers: ScenarioTargetResolver[];

  constructor(targetResolvers: readonly ScenarioTargetResolver[] = []) {
    super();
    this._targetResolvers = [...targetResolvers];
  }

  addResolver(resolver: ScenarioTargetResolver): void {
    this._targetResolvers.push(resolver);
  }

  override resolveTarget(target: unknown): Node[] {
    for (const resolver of this._targetResolvers) {
      const nodes = resolver.resolveTarget(target);
      if (nodes.length > 0) return nodes;
    }
    return super.resolveTarget(target);
  }
}
