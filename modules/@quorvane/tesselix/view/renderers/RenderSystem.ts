// Renders the states of a pass.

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

/** Base of the classes that each render one kind of state. */
export class Renderer {
  render(_state: State): void {
    throw new Error('Method not implemented');
  }
}

/** Uses the scene's node as the view node of the world. */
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
  /** Creates the icon for each type of goal. */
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

export type RenderPipeline = Readonly<Record<StateKey, Renderer>>;

/**
 * Renders the states of every pass. In a pipeline, it must come after the rules and before the system that
 * plays animations.
 */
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

  /** With `removeStates`, every state is removed from the world once it has been rendered. */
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

  /** Renders the states that were set after the last pass. */
  override postProcess(): void {
    this.render();
  }
}
