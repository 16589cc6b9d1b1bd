import {
  PipelineProcessSystem,
  StateComponent,
  type StateKey,
  type SystemKey,
  SystemKeys,
  type World,
} from '../../engine';
import type { Renderer } from './Renderer';

/** State key to the renderer of such states. */
export type RenderPipeline = Readonly<Record<StateKey, Renderer>>;

/** Shows the states of every pass. It stands after the rules and before what plays animations. */
export class RenderSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<RenderSystem> = SystemKeys.RenderSystem.KEY;

  constructor(
    private readonly _world: World,
    private _renderPipeline: RenderPipeline = {},
  ) {
    super();
  }

  setRenderPipeline(pipeline: RenderPipeline): void {
    this._renderPipeline = pipeline;
  }

  /** With the flag every state is taken off the world after its turn. */
  render(removeStates = false): void {
    for (const state of this._world.getEnabledComponent(StateComponent.KEY)?.states ?? []) {
      this._renderPipeline[state.type]?.render(state);
      if (removeStates) this._world.removeState(state.type);
    }
  }

  override process(): boolean {
    this.render();
    return false;
  }

  override postProcess(): void {
    this.render();
  }
}
