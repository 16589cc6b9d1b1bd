// The rules run in passes until none of them reports a change.

import { EventObject } from '@quorvane/corebits';
import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';

/** Base of everything that an engine holds. */
export class System extends EventObject {}

/** A rule of the board. It reads the states of the pass and writes new ones. */
export class PipelineProcessSystem extends System {
  /** Called once, before the first pass of a run. */
  preProcess(): void {}

  /** Called once in every pass. True asks for another pass: return it only for a change made in this one. */
  process(): boolean {
    return false;
  }

  /** Called once, after the last pass. `changed` tells whether any pass of the run changed something. */
  postProcess(_changed: boolean): void {}
}

/** Far more than any chain of rules needs; a run that gets here would never end. */
const MAX_PASSES = 1000;

export interface PipelineOptions {
  pipeline?: PipelineProcessSystem[];
  world?: World | null;
}

/** Runs the rules of a board in order, pass after pass, until none of them changes anything. */
export class PipelineSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<PipelineSystem> = SystemKeys.PipelineSystem.KEY;
  static readonly STATE: StateKey<{ loopIndex: number }> = SystemKeys.PipelineSystem.STATE;

  /** The same system may occur more than once. */
  pipeline: PipelineProcessSystem[];
  private readonly _world: World | null;

  constructor({ pipeline = [], world = null }: PipelineOptions = {}) {
    super();
    this.pipeline = pipeline;
    this._world = world;
  }

  override process(): boolean {
    const { pipeline } = this;
    // Only possible if code without types has replaced the list.
    if (!pipeline) throw new Error('Pipeline not defined');
    try {
      for (const system of pipeline) system.preProcess();
      const changed = this._runPasses(pipeline);
      for (const system of pipeline) system.postProcess(changed);
      return changed;
    } catch (error) {
      // If the states that caused the error stayed, every later run would fail as well.
      this._world?.resetState();
      throw error;
    }
  }

  private _runPasses(pipeline: readonly PipelineProcessSystem[]): boolean {
    for (let loopIndex = 0; loopIndex < MAX_PASSES; loopIndex++) {
      this._world?.setState(PipelineSystem.STATE, { loopIndex });
      const changedSystems = pipeline.filter((system) => system.process());
      if (changedSystems.length === 0) return loopIndex > 0;
      if (loopIndex === MAX_PASSES - 1) {
        const names = changedSystems.map((system) => system.constructor.name).join(', ');
        console.error(`The board's rules did not come to rest after ${MAX_PASSES} passes: ${names}`);
      }
    }
    return true;
  }
}
