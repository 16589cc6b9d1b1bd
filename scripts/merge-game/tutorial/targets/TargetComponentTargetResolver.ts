import { ScenarioTargetResolver } from '@quorvane/playrig';
import { type Component, findNode, type Node } from '@quorvane/stage';
import { isTargetOf } from './isTargetOf';

/** Somewhere on the screen, a list of named places. */
interface Places extends Component {
  getHolder(key: string): Node | null | undefined;
}

/** Knows the places that windows and panels have named. */
export class TargetComponentTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<{ holder: string }>(target, 'targetComponent')) return super.resolveTarget(target);
    const places = findNode('Canvas')?.getComponentsInChildren<Places>('TargetComponent') ?? [];
    for (const place of places) {
      const node = place.getHolder(target.holder);
      if (node) return [node];
    }
    return [];
  }
}
