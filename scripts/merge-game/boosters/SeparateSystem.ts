// Boosters that turn one item into two.

import {
  type Cell,
  type ComponentKey,
  ComponentKeys,
  DestroySystem,
  Effect,
  type EmitTargetStrategy,
  type Entity,
  type EntitySystem,
  type Grid,
  type GridComponent,
  leaveCells,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import type { EffectName } from '#scripts/configs/general/sounds';
import type { EffectData } from './MergeBoosterComponent';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface SeparateRequest extends EffectData {
  /** Type of the two new items. */
  targetEntityType: string;
  /** "SeparateEffect" or "DuplicateEffect". */
  source: string;
  soundName: EffectName;
}

export interface SeparateRecord {
  /** Where the target stood. */
  currentCell: Cell;
  /** The first new item, which now stands there. */
  entity: Entity;
  /** The item out of which the second one jumps: the same as `entity`. */
  emitterEntity: Entity;
  /** The second new item. */
  newEntity: Entity;
  /** Where the second new item lands. */
  targetCell: Cell;
  source: string;
  soundName: EffectName;
}

export interface SeparateSystemOptions {
  /** Finds the place of the second new item. */
  emitTargetStrategy: EmitTargetStrategy;
}

/** Replaces one item with two. */
export class SeparateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SeparateSystem> = 'separate';
  static readonly STATE_DO_SEPARATE: StateKey<SeparateRequest> = 'doSeparate';
  static readonly STATE: StateKey<SeparateRecord[]> = 'separate';

  private readonly _emitTargetStrategy: EmitTargetStrategy;

  constructor(
    private readonly _world: World,
    private readonly _entitySystem: EntitySystem,
    { emitTargetStrategy }: SeparateSystemOptions,
  ) {
    super();
    this._emitTargetStrategy = emitTargetStrategy;
  }

  override process(): boolean {
    const request = this._world.getState(SeparateSystem.STATE_DO_SEPARATE)?.data;
    const grid = this._world.getEnabledComponent(TILES)?.grid;
    if (request && grid) this.separate(grid, request);
    return false;
  }

  separate(grid: Grid, request: SeparateRequest): void {
    const { cellA, entityA, cellB, entityB, targetEntityType, source, soundName } = request;
    // Made before anything leaves the board: if the configuration lacks the new item, the player must not
    // lose two others.
    const newEntity = this._entitySystem.createEntity(targetEntityType);
    const entity = this._entitySystem.createEntity(targetEntityType);
    leaveCells(entityA, cellA);
    leaveCells(entityB, cellB);
    const place = { grid, cell: cellB, entity: entityB, trigger: '' };
    const targetCell = this._emitTargetStrategy.getEmitTarget(place) ?? cellA;
    targetCell.setEntity(newEntity);
    cellB.setEntity(entity);
    this._world.setState(SeparateSystem.STATE, [
      { currentCell: cellB, entity, emitterEntity: entity, newEntity, targetCell, source, soundName },
    ]);
    this._world.pushState(DestroySystem.STATE_DESTROY, [
      { grid, cell: cellA, entity: entityA },
      { grid, cell: cellB, entity: entityB },
    ]);
  }
}

/** Returns "design-tool-3" for "design-tool-4", and an empty string for a name without a level. */
const oneLevelBelow = (type: string): string => {
  const [, line, level] = /^(.+-)(\d+)$/.exec(type) ?? [];
  return line ? `${line}${Number(level) - 1}` : '';
};

/** Replaces the target with two items of the level below. */
export class SeparateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(SeparateSystem.STATE_DO_SEPARATE, {
      ...this._data,
      targetEntityType: oneLevelBelow(this._data.entityB.type),
      source: 'SeparateEffect',
      soundName: 'effectSeparate',
    });
    return true;
  }
}

/** Replaces the target with two items of its kind. */
export class DuplicateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(SeparateSystem.STATE_DO_SEPARATE, {
      ...this._data,
      targetEntityType: this._data.entityB.type,
      source: 'DuplicateEffect',
      soundName: 'effectDuplicate',
    });
    return true;
  }
}
