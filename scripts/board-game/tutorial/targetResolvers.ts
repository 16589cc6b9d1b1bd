import { ScenarioTargetResolver } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { Entity, RenderComponent, World } from '@quorvane/tesselix/engine';
import { isTargetOf } from '#scripts/merge-game/tutorial/targets';
import { openPass } from '#scripts/meta/windows/battle-pass/openPass';
import { buildingOf } from '../engine/cell-effects/effects';
import { findEntity } from '../engine/graph/EntityRepositoryComponent';
import { cellUnder } from '../engine/graph/links';

/** Finds an entity on the dice board, or something that belongs to it. */
abstract class BoardTargetResolver extends ScenarioTargetResolver {
  protected abstract readonly _type: string;

  constructor(
    protected readonly _world: World,
    private readonly _renderKey = 'render',
  ) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<{ entity: string }>(target, this._type)) return super.resolveTarget(target);
    const owner = findEntity(this._world, target.entity);
    const entity = owner && this._find(owner);
    const node = entity?.getComponent<RenderComponent<Node>>(this._renderKey)?.node;
    return node ? [node] : [];
  }

  protected abstract _find(owner: Entity): Entity | null;
}

export class EntityRepositoryTargetResolver extends BoardTargetResolver {
  static readonly TARGET_TYPE = 'entity';
  protected readonly _type = EntityRepositoryTargetResolver.TARGET_TYPE;

  protected _find(owner: Entity): Entity {
    return owner;
  }
}

export class CellLinkEntityRepositoryTargetResolver extends BoardTargetResolver {
  static readonly TARGET_TYPE = 'cellLink';
  protected readonly _type = CellLinkEntityRepositoryTargetResolver.TARGET_TYPE;

  protected _find(owner: Entity): Entity | null {
    return cellUnder(owner);
  }
}

/** Finds the building to which the cell under the entity adds a level. */
export class CellBuildingTargetResolver extends BoardTargetResolver {
  static readonly TARGET_TYPE = 'cellBuilding';
  protected readonly _type = CellBuildingTargetResolver.TARGET_TYPE;

  protected _find(owner: Entity): Entity | null {
    return buildingOf(this._world, cellUnder(owner));
  }
}

/** Finds the first free reward of the open pass, or the buy button below its rewards. */
export class OpenPassTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<{ part: 'freeReward' | 'buyButton' }>(target, 'openPass'))
      return super.resolveTarget(target);
    const node = target.part === 'buyButton' ? openPass.frame()?._buyPassButton : openPass.freeReward(0);
    return node ? [node] : [];
  }
}
