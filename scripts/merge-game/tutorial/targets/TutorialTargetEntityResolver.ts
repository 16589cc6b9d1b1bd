import { ScenarioTargetResolver } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { ComponentKey, Entity, GridComponent, World } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import { TutorialTargetComponent } from '../TutorialTargetComponent';
import { isTargetOf } from './isTargetOf';

interface TutorialTarget {
  grid: ComponentKey<GridComponent>;
  targetName: string;
}

/** Knows the items that a tutorial has given a name. */
export class TutorialTargetEntityResolver extends ScenarioTargetResolver {
  constructor(private readonly _world: World) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<TutorialTarget>(target, 'tutorialTarget')) return super.resolveTarget(target);
    const isNamed = (entity: Entity): boolean =>
      entity.getComponent(TutorialTargetComponent.KEY)?.name === target.targetName;
    const [entity] = this._world.getEnabledComponent(target.grid)?.grid.filterEntities(isNamed) ?? [];
    const node = entity ? viewNodeOf(entity) : null;
    return node ? [node] : [];
  }
}
