// What each state of a pass shows.

import type { Node } from '@quorvane/stage';
import {
  type Goal,
  type Grid,
  PipelineProcessSystem,
  type State,
  StateComponent,
  type StateKey,
  type SystemKey,
  SystemKeys,
  type World,
} from '../../engine';
import type { GoalCollectionViewComponent } from '../entity-views';
import type { GridViewComponent } from '../grid';
import { renderComponentOf } from '../grid/ViewComponent';
import type { EntityRenderer } from './EntityRenderer';
import type { PrefabFactory } from './PrefabFactory';

/** Shows what one kind of state tells. */
export class Renderer {
  render(_state: State): void {
    throw new Error('Method not implemented');
  }
}

/** The world is seen as the whole scene. */
export class WorldRenderer extends Renderer {
  constructor(private readonly _sceneNode: Node) {
    super();
  }

  override render({ data: world }: State<World>): void {
    const component = renderComponentOf(world);
    if (component) component.node = this._sceneNode;
  }
}

export class GridRenderer extends Renderer {
  constructor(
    protected readonly _gridView: GridViewComponent,
    protected readonly _entityRenderer: EntityRenderer,
  ) {
    super();
  }

  override render({ data: grid }: State<Grid>): void {
    this._gridView.renderGrid(grid, this._entityRenderer);
    const component = renderComponentOf(grid);
    if (component) component.node = this._gridView.node;
  }
}

export interface GoalsBarRendererOptions {
  goalsView: GoalCollectionViewComponent;
  /** Knows the icon of each type of goal. */
  prefabFactory: PrefabFactory;
}

export class GoalsBarRenderer extends Renderer {
  constructor(private readonly _options: GoalsBarRendererOptions) {
    super();
  }

  override render({ data: goals }: State<readonly Goal[] | null>): void {
    const { goalsView, prefabFactory } = this._options;
    for (const goal of goals ?? []) goalsView.addGoal(goal, prefabFactory.createNode(goal.type));
  }
}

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
