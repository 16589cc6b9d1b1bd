import type { Node } from '@quorvane/stage';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';

/** Asks several resolvers; the first one that finds something is right. */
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
