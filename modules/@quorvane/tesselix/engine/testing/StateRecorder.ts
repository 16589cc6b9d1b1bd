import { StateComponent } from '../components/StateComponent';
import type { World } from '../entities/World';
import type { StateKey } from '../keys';
import { PipelineProcessSystem } from '../systems/pipeline-system/PipelineSystem';

/** Keeps the states that each pass of a run has set, as the world drops them at the end of the pass. */
export class StateRecorder extends PipelineProcessSystem {
  /** The states of each pass; the last entry has those set in `postProcess`. */
  passes: Map<StateKey, unknown>[] = [];

  constructor(private readonly _world: World) {
    super();
  }

  override preProcess(): void {
    this.passes = [];
  }

  override process(): boolean {
    this._note();
    return false;
  }

  override postProcess(): void {
    this._note();
  }

  private _note(): void {
    const states = this._world.getComponent(StateComponent.KEY)?.states ?? [];
    this.passes.push(new Map(states.map(({ type, data }) => [type, data])));
  }
}
