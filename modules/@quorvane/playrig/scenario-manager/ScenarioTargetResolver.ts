import { Node } from '@quorvane/stage';

/** Finds the nodes that a step names. Each kind knows its own targets; all know a node itself. */
export class ScenarioTargetResolver {
  resolveTarget(target: unknown): Node[] {
    return target instanceof Node ? [target] : [];
  }

  resolveTargets(targets: readonly unknown[]): Node[] {
    return targets.flatMap((target) => this.resolveTarget(target));
  }
}
