import type { Node } from '@quorvane/stage';
import { type BoardEntity, type BoardEntityFinder, type BoardGrid, cellsOf, gridOf } from '../Board';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { type CellPart, nodesOf } from './boardNodes';
import { isOfType } from './typedTarget';

export interface GridTarget {
  type: 'grid';
  grid: string;
  cells?: readonly { row: number; col: number }[];
  /** A query: the cells that hold a match, and the matches. */
  entity?: object;
  only?: CellPart;
  /** Only the node at this place of the result. */
  index?: number;
}

/** Knows the cells of a board and what lies in them. */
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
