// A booster that shortens a wait.

import {
  type ComponentKey,
  ComponentKeys,
  DestroySystem,
  Effect,
  type Entity,
  type Grid,
  type GridComponent,
  leaveCells,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  TimerComponent,
  type World,
} from '@quorvane/tesselix/engine';
import type { EffectData } from './MergeBoosterComponent';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface AccelerateRecord {
  entity: Entity;
  timer: TimerComponent;
  /** Milliseconds that were left before the change. */
  startTimeLeft: number;
}

/** Shortens an item's wait. */
export class AccelerateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<AccelerateSystem> = 'accelerate';
  static readonly STATE_DO_ACCELERATE: StateKey<EffectData> = 'doAccelerate';
  static readonly STATE: StateKey<AccelerateRecord> = 'accelerate';

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const request = this._world.getState(AccelerateSystem.STATE_DO_ACCELERATE)?.data;
    const grid = this._world.getEnabledComponent(TILES)?.grid;
    if (request && grid) this.accelerate(grid, request);
    return false;
  }

  /** A wait that has just ended by itself costs no booster. */
  accelerate(grid: Grid, { mergeBoosterComponent, cellA, entityA, entityB }: EffectData): void {
    const timer = entityB.getEnabledComponent(TimerComponent.KEY);
    const startTimeLeft = timer?.timeLeft ?? 0;
    if (!timer || startTimeLeft === 0) return;
    // The timer is saved, and JSON can't store `Infinity`.
    timer.skipDuration += Math.min(mergeBoosterComponent.accelerateTime, Number.MAX_SAFE_INTEGER);
    this._world.setState(AccelerateSystem.STATE, { entity: entityB, timer, startTimeLeft });
    leaveCells(entityA, cellA);
    this._world.pushState(DestroySystem.STATE_DESTROY, { grid, cell: cellA, entity: entityA });
  }
}

/** What a booster of type "accelerator" does. */
export class AccelerateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(AccelerateSystem.STATE_DO_ACCELERATE, this._data);
    return true;
  }
}
