import { Entity, PipelineProcessSystem, type SystemKey, type World } from '@quorvane/tesselix/engine';
import { CellLinkComponent, GraphLinkComponent, VertexLinkComponent } from '../graph/links';
import { BoardGameMovePlayerSystem } from './BoardGameMovePlayerSystem';
import type { MovesType } from './MovesComponent';

/** Indexes in the result of `findPaths`: the path along the ring, and the one against it. */
const PATHS: Readonly<Record<MovesType, 0 | 1>> = { forwardMoves: 0, backwardMoves: 1 };

/** Carries out a step that has started: puts the player's piece on the next place, or on the previous one. */
export class GraphMovementSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<GraphMovementSystem> = 'GraphMovementSystem';

  constructor(
    private readonly _world: World,
    private readonly _pathsByType = PATHS,
    private readonly _pathLength = 1,
    private readonly _cellLayer = Entity.LAYER_LOWER,
  ) {
    super();
  }

  override process(): boolean {
    const started = this._world.getState(BoardGameMovePlayerSystem.STATE_STARTED)?.data;
    if (!started) return false;
    const { entity, component } = started;
    const place = entity.getEnabledComponentByClass(VertexLinkComponent);
    const cellLink = entity.getEnabledComponentByClass(CellLinkComponent);
    const graph = place?.vertex?.getEnabledComponentByClass(GraphLinkComponent)?.graph;
    if (!graph || !place?.vertexId || !cellLink) return false;
    const path = graph.findPaths(place.vertexId, this._pathLength)[this._pathsByType[component.type]];
    const target = path.at(-1)!;
    place.vertex = target;
    cellLink.cell = target.getEntity(this._cellLayer);
    component.path = path.map(({ id }) => id!);
    component.status = 'moved';
    return true;
  }
}
