import { Node } from '@quorvane/stage';

/** Finds the nodes that a step refers to. Each subclass handles its own kind of target; all accept a node. */
export class ScenarioTargetResolver {
  resolveTarget(target: unknown): Node[] {
    return target instanceof Node ? [target] : [];
  }

  resolveTargets(targets: readonly unknown[]): Node[] {
    return targets.flatMap((target) => this.resolveTarget(target));
  }
}
