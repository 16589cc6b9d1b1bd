// Tutorial targets that are on a board.

import { Node } from '@quorvane/stage';
import {
  type BoardCell,
  type BoardEntity,
  type BoardEntityFinder,
  type BoardGrid,
  cellsOf,
  gridOf,
} from '../Board';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { isOfType } from './typedTarget';

/** Limits a target to the cell's own node or to the nodes of the entities in it. */
export type CellPart = 'cell' | 'entities';

/** Returns the cell's own node, then those of the given entities in it. What isn't drawn has no node. */
export function nodesOf(
  cell: BoardCell,
  entities: readonly BoardEntity[],
  renderKey: string,
  only?: CellPart,
): Node[] {
  const drawn = [...(only === 'entities' ? [] : [cell]), ...(only === 'cell' ? [] : entities)];
  return drawn.flatMap((entity) => {
    const render = entity.getComponent(renderKey) as { node?: unknown } | null;
    return render?.node instanceof Node ? [render.node] : [];
  });
}

export interface GridTarget {
  type: 'grid';
  /** The key of the world's component that has the grid. */
  grid: string;
  /** Selects these cells and all entities in them. */
  cells?: readonly { row: number; col: number }[];
  /** Selects the entities that match this query, and the cells that contain them. */
  entity?: object;
  only?: CellPart;
  /** Selects only the node at this index of the result. */
  index?: number;
}

/** Finds the cells of a board and the entities in them. */
export class GridTargetResolver extends ScenarioTargetResolver {
  static readonly TARGET_TYPE = 'grid';

  constructor(
    private readonly _world: BoardEntity,
    private readonly _entityFinder: BoardEntityFinder,
    private readonly _renderComponentKey = 'render',
  ) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isOfType<GridTarget>(target, GridTargetResolver.TARGET_TYPE)) return super.resolveTarget(target);
    const grid = gridOf(this._world, target.grid);
    if (!grid) return [];
    const nodes = [...this.named(grid, target), ...this.matching(grid, target)];
    return target.index === undefined ? nodes : nodes.slice(target.index, target.index + 1);
  }

  private named(grid: BoardGrid, { cells = [], only }: GridTarget): Node[] {
    return cells
      .filter(({ row, col }) => grid.isContain(row, col))
      .map(({ row, col }) => grid.getCell(row, col))
      .flatMap((cell) => nodesOf(cell, cell.entities, this._renderComponentKey, only));
  }

  private matching(grid: BoardGrid, { entity, only }: GridTarget): Node[] {
    if (!entity) return [];
    return cellsOf(grid).flatMap((cell) => {
      const matches = this._entityFinder.filter(cell.entities, entity);
      return matches.length > 0 ? nodesOf(cell, matches, this._renderComponentKey, only) : [];
    });
  }
}

export interface InputTarget {
  type: 'input';
  only?: CellPart;
}

interface InputHolder {
  currentInput?: { data?: { cell?: BoardCell } } | null;
}

/**
 * Finds the cell of the player's latest touch, which may have ended, and the entities in it. On a locked
 * board, it finds nothing.
 */
export class InputTargetResolver extends ScenarioTargetResolver {
  static readonly TYPE = 'input';

  constructor(
    private readonly _world: BoardEntity,
    private readonly _inputComponentKey = 'input',
    private readonly _renderComponentKey = 'render',
  ) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isOfType<InputTarget>(target, InputTargetResolver.TYPE)) return super.resolveTarget(target);
    const input = this._world.getEnabledComponent(this._inputComponentKey) as InputHolder | null;
    const cell = input?.currentInput?.data?.cell;
    return cell ? nodesOf(cell, cell.entities, this._renderComponentKey, target.only) : [];
  }
}
