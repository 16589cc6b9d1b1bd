import { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import { ActivationComponent } from './ActivationComponent';
import { ActivationEntityPolicy } from './ActivationEntityPolicy';
import { UniqueActivationComponent } from './UniqueActivationComponent';

/** One chest at a time. */
export class UniqueActivationEntityPolicy extends ActivationEntityPolicy {
  constructor(
    private readonly _world: World,
    /** After these, who is restricted is worked out again. */
    private readonly _states: readonly StateKey[] = [],
  ) {
    super();
  }

  override canActivateEntity(entity: Entity): boolean {
    return !entity.getEnabledComponent(UniqueActivationComponent.KEY)?.isRestricted;
  }

  override updateActivationState(): void {
    if (!this._states.some((state) => this._world.hasState(state))) return;
    const waiting: UniqueActivationComponent[] = [];
    let isAnyActivated = false;
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity) => {
        const unique = entity.getEnabledComponent(UniqueActivationComponent.KEY);
        if (entity.getEnabledComponent(ActivationComponent.KEY)?.isActivated) isAnyActivated = true;
        else if (unique) waiting.push(unique);
      });
    }
    for (const unique of waiting) unique.isRestricted = isAnyActivated;
  }
}
