import type { Node, Skeleton, Vec2 } from '@quorvane/stage';
import type { Entity, World } from '@quorvane/tesselix/engine';
import { type Animation, viewNodeOf } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import { LevelComponent } from '../../buildings';
import { buildingOf, effectOf } from '../../cell-effects/effects';
import { cellUnder, GraphLinkComponent } from '../../graph/links';
import { BoardGameMovePlayerSystem } from '../../movement/BoardGameMovePlayerSystem';
import type { MoveRecord, MovesComponent } from '../../movement/MovesComponent';
import { face, type PlayerResolvers, spineOf } from '../PlayerLook';

export interface HopOptions extends PlayerResolvers {
  world: World;
}

/** What is needed to show one step of the player's piece. */
export interface Hop {
  player: Entity;
  moves: MovesComponent;
  cell: Entity | null;
  node: Node;
  spine: Skeleton | null;
  /** Skeleton of the cell, which sinks under the piece. */
  cellSpine: Skeleton | null;
  from: Vec2;
  to: Vec2;
  /** The piece will build there. The effect `addBuildingLevel` shows this hop, as a longer jump. */
  endsAtBuilding: boolean;
  paysWhenPassing: boolean;
  face(): Animation;
}

/** Returns the entity that is moving, while the cell it has reached applies its effects. */
export const currentMove = (world: World): MoveRecord | null =>
  world.getState(BoardGameMovePlayerSystem.STATE_PROCESS)?.data ?? null;

export const cellSpineOf = (cell: Entity | null): Skeleton | null =>
  (cell && viewNodeOf(cell)?.getComponentInChildren(SpineEntityViewComponent)?.getSpine()) ?? null;

/** Returns null when there is no move, or no view of the piece. */
export function readHop(options: HopOptions): Hop | null {
  const { world, playerCellPositionResolver } = options;
  const move = currentMove(world);
  const node = move && viewNodeOf(move.entity);
  const graph = world.getEnabledComponent(GraphLinkComponent.KEY)?.graph;
  if (!move || !node || !graph) return null;
  const { entity: player, component: moves } = move;
  const [start, reached] = [moves.path[0], moves.path.at(-1)!].map((id) => graph.getVertex(id)!);
  const cell = cellUnder(player);
  const building = buildingOf(world, cell)?.getEnabledComponentByClass(LevelComponent);
  return {
    player,
    moves,
    cell,
    node,
    spine: spineOf(node),
    cellSpine: cellSpineOf(cell),
    from: playerCellPositionResolver.getPosition(start),
    to: playerCellPositionResolver.getPosition(reached),
    endsAtBuilding: moves.isLastStep && Boolean(building?.canLevelUp),
    paysWhenPassing: effectOf(cell, 'giveReward')?.applyWhenPassing ?? false,
    face: () => face(player, reached, options),
  };
}
