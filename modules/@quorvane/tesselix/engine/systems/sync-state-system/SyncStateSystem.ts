import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Options } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** Loads and saves a board. */
export class SyncAdapter {
  /** The saved record of each component by the key of its loader. */
  load(): Options | null {
    return null;
  }

  /** True when the board was written. */
  save(_world: World): boolean {
    return false;
  }
}

export interface SyncStateOptions {
  syncAdapter?: SyncAdapter | null;
  /** The states after which the board is saved. */
  syncStates?: StateKey[];
}

/** Saves the board, once for every pass with one of the `syncStates`. */
export class SyncStateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SyncStateSystem> = SystemKeys.SyncStateSystem.KEY;

  private readonly _adapter: SyncAdapter | null;
  private readonly _syncStates: readonly StateKey[];
  /** The last save of the previous run failed, and this run hasn't tried again yet. */
  private _isOverdue = false;
  /** The last save failed. It is repeated once in the next run, not in every pass of this one. */
  private _hasFailed = false;

  constructor(
    private readonly _world: World,
    { syncAdapter = null, syncStates = [] }: SyncStateOptions = {},
  ) {
    super();
    this._adapter = syncAdapter;
    this._syncStates = syncStates;
  }

  load(): Options | null {
    return this._adapter?.load() ?? null;
  }

  save(): boolean {
    const saved = Boolean(this._adapter?.save(this._world));
    this._hasFailed = !saved;
    return saved;
  }

  override preProcess(): void {
    this._isOverdue = this._hasFailed;
  }

  override process(): boolean {
    this._sync();
    return false;
  }

  override postProcess(_changed: boolean): void {
    // Other rules, such as the tutorial, set states after the last pass.
    this._sync();
  }

  private _sync(): void {
    if (!this._isOverdue && !this._syncStates.some((state) => this._world.hasState(state))) return;
    this._isOverdue = false;
    this.save();
  }
}
