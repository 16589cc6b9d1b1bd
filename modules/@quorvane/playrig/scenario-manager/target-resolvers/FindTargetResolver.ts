import { findNode, type Node } from '@quorvane/stage';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';

/** Knows nodes by their path from the scene's root. */
export class FindTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    const node = typeof target === 'string' ? findNode(target) : null;
    return node ? [node] : super.resolveTarget(target);
  }
}
