import { Random } from '@quorvane/corebits';
import { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { EntityFinder, EntityQuery } from '../tutorial-system/EntityFinder';
import { MergeHelpStrategy } from './MergeHelpStrategy';

export interface EntitiesMergeHelpOptions {
  world: World;
  entityFinder?: EntityFinder | null;
  /** The first one that fits anybody in a cell decides for the cell. */
  conditions?: readonly EntityQuery[] | null;
  /** Point to one of the candidates only. */
  randomEntity?: boolean;
  /** Point to the same one again for as long as it is a candidate. */
  forcePrevRandomEntity?: boolean;
  /** 0 points to all candidates. */
  limit?: number;
  /** True helps on a full board only, false only while there is room. */
  gridCondition?: { full?: boolean };
}

/** Points to entities of a certain kind. */
export class EntitiesMergeHelpStrategy extends MergeHelpStrategy {
  private readonly _options: EntitiesMergeHelpOptions;
  private _randomEntity: Entity | null = null;

  constructor(options: EntitiesMergeHelpOptions) {
    super();
    this._options = options;
  }

  override getHelp(): { entities: Entity[] } | null {
    const candidates = this._findCandidates();
    return candidates.length > 0 ? { entities: this._select(candidates) } : null;
  }

  private _findCandidates(): Entity[] {
    const { world, gridCondition } = this._options;
    const candidates: Entity[] = [];
    for (const { grid } of world.getEnabledComponentsByClass(GridComponent)) {
      // Something on any layer fills a cell here: the player sees no room in it.
      const isFull = !grid.findCell((cell) => cell.isEnabled && cell.entities.length === 0);
      if (isFull !== (gridCondition?.full ?? isFull)) return [];
      candidates.push(...grid.cells.flat().flatMap((cell) => this._choose(cell) ?? []));
    }
    return candidates;
  }

  private _choose({ entities }: Cell): Entity | null {
    const { entityFinder, conditions } = this._options;
    if (!entityFinder || !conditions) return entities[0] ?? null;
    for (const condition of conditions) {
      const entity = entityFinder.find(entities, condition);
      if (entity) return entity;
    }
    return null;
  }

  private _select(candidates: Entity[]): Entity[] {
    const { randomEntity, forcePrevRandomEntity, limit } = this._options;
    if (!randomEntity) return limit ? candidates.slice(0, limit) : candidates;
    const previous = this._randomEntity;
    if (previous && candidates.includes(previous)) return [previous];
    const entity = new Random().sample(candidates)!;
    if (forcePrevRandomEntity) this._randomEntity = entity;
    return [entity];
  }
}
