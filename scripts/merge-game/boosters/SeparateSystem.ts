// Boosters that make two items of one.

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
  entity: Entity;
  emitterEntity: Entity;
  newEntity: Entity;
  targetCell: Cell;
  source: string;
  soundName: EffectName;
}

export interface SeparateSystemOptions {
  /** Finds the place of the second new item. */
  emitTargetStrategy: EmitTargetStrategy;
}

/** Puts two items in the place of one. */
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
    // Made before anything leaves the board: an item that the configuration lacks must not cost two others.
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

/** "design-tool-4" gives "design-tool-3", a name without a level nothing that could be made. */
const oneLevelBelow = (type: string): string => {
  const [, line, level] = /^(.+-)(\d+)$/.exec(type) ?? [];
  return line ? `${line}${Number(level) - 1}` : '';
};

/** Two items of the level below. */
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

/** Two items like the one that there was. */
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
