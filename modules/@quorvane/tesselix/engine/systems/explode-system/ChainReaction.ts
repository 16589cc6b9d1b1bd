import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { CellRecord } from '../../models/records';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { GoalComponent } from '../goal-system/GoalComponent';
import type { Input } from '../input-system/Input';
import { type CombinationNeighbor, ExplodeStateModel } from './ExplodeStateModel';
import { type AffectNeighborStrategy, type ExplosionRule, findSpared } from './ExplosionRule';
import {
  type BlastArea,
  ExplodeAffectNeighborsComponent,
  ExplodeBlastAsCombinationComponent,
  ExplodeComponent,
  ExplodeLayerOnExplodeComponent,
  ExplodeLayerOnRemoveComponent,
  ExplodeOnBlastComponent,
  ExplodeOnBlastNeighborComponent,
  ExplodeOnCombinationNeighborComponent,
  ExplodeOnExplodeNeighborComponent,
  ExplodeOneCellComponent,
} from './explodeComponents';

export interface ChainReactionOptions {
  grid: Grid;
  retrieverFactory: RetrieverFactory;
  /** `handlers` and `testers` are those of `ExplodeOptions`. */
  handlers: readonly ExplosionRule[];
  testers: readonly ExplosionRule[];
  strategies: ReadonlyMap<string, AffectNeighborStrategy>;
  /** Cells that were requested to explode and are in no combination. Blasts skip them. */
  protectedCells: ReadonlySet<Cell>;
  /** The index of the pass in the run. */
  loopIndex: number | null;
}

/** Why an entity explodes. */
export interface Cause {
  input?: Input | null;
  isBlast?: boolean;
  /** Also true for a blast that counts as a combination. Then there is no `combination`. */
  isCombination?: boolean;
  combination?: readonly CellRecord[] | null;
  combinationType?: string | null;
  /** The entity whose blast hit this one. */
  blastedBy?: Entity | null;
  /** The neighbour that set this one off. */
  affectedBy?: Entity | null;
}

/** The neighbours: `affected` were set off, those in the other two lists were not. */
interface Aftermath {
  affected: ExplodeStateModel[];
  combinationNeighbors: CombinationNeighbor[];
  blastNeighbors: { cell: Cell }[];
}

/**
 * The explosions of one pass. An entity explodes at most once in each of its cells. It is marked before it
 * sets off others, so two entities can't set each other off for ever.
 */
export class ChainReaction {
  /** Entities that another one set off come before it. */
  readonly models: ExplodeStateModel[] = [];
  private readonly _exploded = new Map<Entity, Set<Cell>>();
  /** For each entity, the one whose blast reached it first. */
  private readonly _blasters = new Map<Entity, Entity>();
  /** For each entity, the explosions that its blasts caused. */
  private readonly _blasted = new Map<Entity, ExplodeStateModel[]>();

  constructor(private readonly _options: ChainReactionOptions) {}

  /**
   * Sets off the topmost entity of the cell that the game's rules react to. Nothing below one that was hit
   * earlier in the pass is set off.
   */
  start(cell: Cell, cause: Cause): void {
    for (const entity of cell.invertedEntities) {
      if (this._hasExploded(entity, cell) || this._explode(entity, cell, cause)) return;
    }
  }

  private _hasExploded(entity: Entity, cell: Cell): boolean {
    const cells = this._exploded.get(entity);
    if (!cells) return false;
    return cells.has(cell) || entity.getComponentByClass(ExplodeOneCellComponent) !== null;
  }

  /** Returns null if no handler did anything to the entity and no tester wants it removed. */
  private _explode(entity: Entity, cell: Cell, cause: Cause): ExplodeStateModel | null {
    this._exploded.set(entity, (this._exploded.get(entity) ?? new Set()).add(cell));
    const { handlers, testers, grid, loopIndex } = this._options;
    const kind = cause.isBlast ? 'blast' : 'explode';
    // `filter` rather than `some`: every handler must be called.
    const handled = handlers.filter((handler) => handler.process(cell, entity, kind)).length > 0;
    const remove = testers.some((tester) => tester.process(cell, entity, kind));

    const aftermath: Aftermath = { affected: [], combinationNeighbors: [], blastNeighbors: [] };
    const explode = entity.getEnabledComponent(ExplodeComponent.KEY);
    if (explode) {
      this._blast(entity, cell, explode.retriever, cause);
      if (entity.hasEnabledComponent(ExplodeAffectNeighborsComponent.KEY)) {
        this._affectNeighbors(entity, cell, cause, aftermath);
      }
      const onRemove = entity.getEnabledComponent(ExplodeLayerOnRemoveComponent.KEY);
      if (remove && onRemove) this._explodeLayers(cell, onRemove.layers, cause);
    }
    const onExplode = entity.getEnabledComponent(ExplodeLayerOnExplodeComponent.KEY);
    if (onExplode) this._explodeLayers(cell, onExplode.layers, cause);
    if (!handled && !remove) return null;

    const model = new ExplodeStateModel({
      ...aftermath,
      entity,
      cell,
      remove,
      blasted: this._explosionsCausedBy(entity),
      combination: cause.combination ?? null,
      combinationType: cause.combinationType,
      input: cause.input,
      isBlast: cause.isBlast,
      blastedBy: this._blasters.get(entity) ?? cause.blastedBy,
      affectedBy: cause.affectedBy,
      loopIndex,
      grid,
      isGoalTarget: !entity.getEnabledComponent(GoalComponent.KEY)?.goal?.isCompleted,
    });
    this.models.push(model);
    return model;
  }

  /** What the entity has blasted. Its model holds the same list, which can still grow. */
  private _explosionsCausedBy(blaster: Entity): ExplodeStateModel[] {
    const models = this._blasted.get(blaster) ?? [];
    this._blasted.set(blaster, models);
    return models;
  }

  private _blast(source: Entity, center: Cell, area: BlastArea, { blastedBy }: Cause): void {
    // Some retrievers look around a cell, others around a chunk of cells.
    const options = { cell: center, chunk: [center], ...area };
    const groups = this._options.retrieverFactory
      .createRetriever(area.type, options)
      .retrieve(this._options.grid);
    const spared = findSpared(groups.flat(), area);
    const asCombination = source.hasEnabledComponent(ExplodeBlastAsCombinationComponent.KEY);
    const cause: Cause = { isBlast: !asCombination, isCombination: asCombination, blastedBy: source };
    for (const group of groups) {
      const cells = group.filter((each) => each !== center && !this._options.protectedCells.has(each));
      // The whole group is claimed before the first of its entities explodes and blasts others.
      for (const cell of cells) this._claim(source, cell, spared, blastedBy);
      for (const cell of cells) this._blastCell(source, cell, spared, cause);
    }
  }

  /**
   * Notes the source as the blaster of the cell's entities. If it covers several cells, it can be its own
   * blaster, but it is never that of the entity that blasted it.
   */
  private _claim(source: Entity, cell: Cell, spared: ReadonlySet<Entity>, blastedBy?: Entity | null): void {
    for (const entity of cell.entities) {
      if (entity === blastedBy || spared.has(entity)) continue;
      if (this._blasters.has(entity) || this._hasExploded(entity, cell)) continue;
      this._blasters.set(entity, source);
    }
  }

  /** Sets off the topmost entity that a blast can reach and that the game's rules react to. */
  private _blastCell(source: Entity, cell: Cell, spared: ReadonlySet<Entity>, cause: Cause): void {
    for (const entity of cell.invertedEntities) {
      if (entity === source || spared.has(entity) || this._hasExploded(entity, cell)) continue;
      if (!entity.hasEnabledComponent(ExplodeOnBlastComponent.KEY)) continue;
      const model = this._explode(entity, cell, cause);
      if (!model) continue;
      this._explosionsCausedBy(this._blasters.get(entity) ?? source).push(model);
      return;
    }
  }

  private _affectNeighbors(source: Entity, center: Cell, cause: Cause, aftermath: Aftermath): void {
    const [neighbors] = this._options.retrieverFactory
      .createRetriever(RetrieverFactory.RETRIEVER_NEIGHBOR, { chunk: [center] })
      .retrieve(this._options.grid);
    for (const cell of neighbors) {
      for (const entity of cell.invertedEntities) {
        const models = this._affect(source, entity, cell, cause);
        aftermath.affected.push(...models);
        if (models.length > 0) break;
        const combinationType = cause.combinationType ?? null;
        if (cause.isCombination) aftermath.combinationNeighbors.push({ cell, combinationType });
        if (cause.isBlast) aftermath.blastNeighbors.push({ cell });
      }
    }
  }

  private _affect(source: Entity, neighbor: Entity, cell: Cell, cause: Cause): ExplodeStateModel[] {
    if (!neighbor.hasEnabledComponent(ExplodeComponent.KEY)) return [];
    const models: ExplodeStateModel[] = [];
    for (const trigger of this._getTriggers(cause)) {
      for (const name of Object.keys(neighbor.getComponent(trigger)?.strategies ?? {})) {
        if (!this._options.strategies.get(name)?.compare(trigger, source, neighbor)) continue;
        if (this._hasExploded(neighbor, cell)) continue;
        const model = this._explode(neighbor, cell, { affectedBy: source });
        if (model) models.push(model);
      }
    }
    return models;
  }

  private _getTriggers({ isBlast, isCombination }: Cause) {
    return [
      ...(isBlast ? [ExplodeOnBlastNeighborComponent.KEY] : []),
      ...(isCombination ? [ExplodeOnCombinationNeighborComponent.KEY] : []),
      ...(isBlast ? [] : [ExplodeOnExplodeNeighborComponent.KEY]),
    ];
  }

  private _explodeLayers(cell: Cell, layers: readonly number[], cause: Cause): void {
    const { input, affectedBy, blastedBy } = cause;
    for (const layer of layers) {
      const entity = cell.getEntity(layer);
      if (entity && !this._hasExploded(entity, cell)) {
        this._explode(entity, cell, { input, affectedBy, blastedBy });
      }
    }
  }
}
