// Retrievers that select cells by what is on them.

import type { Random } from '@quorvane/corebits';
import { CellComparer } from '../cell-comparer/CellComparer';
import type { Component } from '../components/Component';
import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { type ComponentKey, ComponentKeys } from '../keys';
import { NeighborRetriever, RelativeRetriever, Retriever } from './Retriever';

const GROUP: ComponentKey<Component & { readonly id?: number }> = ComponentKeys.group;

/** Returns 0 if there is no group. */
const groupOf = (cell: Cell): number => cell.getEntity()?.getEnabledComponent(GROUP)?.id ?? 0;

/** Selects every cell of the cell's group. If it has none, a `Random` picks one; `allowRandom` isn't read. */
export class GroupRetriever extends RelativeRetriever {
  private readonly _random: Random | null;

  constructor(
    options: { cell?: Cell | null } = {},
    { random = null }: { random?: Random | null; allowRandom?: boolean } = {},
  ) {
    super(options);
    this._random = random;
  }

  override retrieve(grid: Grid): Cell[][] {
    if (!this._cell) return [];
    const group = groupOf(this._cell) || this._pickGroup(grid);
    return group ? [grid.filterCells((cell) => groupOf(cell) === group)] : [];
  }

  private _pickGroup(grid: Grid): number {
    if (!this._random) return 0;
    const groups = new Set(grid.cells.flat().map(groupOf));
    groups.delete(0);
    return this._random.shuffle([...groups]).at(-1) ?? 0;
  }
}

/** What a game's own combination component must carry. */
export interface Combinable extends Component {
  /** The name of the test that decides whether the entity joins a group. */
  readonly compareType: string;
  /** Set by the game and only read here: if true, the entity's cell can't join later groups. */
  visited: boolean;
  /** The index of the entity's combination among those that were found at once. */
  combinationIndex: number;
}

export const COMBINATION: ComponentKey<Combinable> = ComponentKeys.combination;

const MIN_GROUP = 3;

const combinableOf = (cell: Cell): Combinable | null =>
  cell.getEntity()?.getEnabledComponent(COMBINATION) ?? null;

/** Finds groups of three or more similar entities that touch each other along rows and columns. */
export class CombinationRetriever extends Retriever {
  private readonly _cells: readonly Cell[];

  constructor({ cells = [] }: { cells?: readonly Cell[] } = {}) {
    super();
    this._cells = cells;
  }

  override retrieve(grid: Grid): Cell[][] {
    const starts = this._cells.length > 0 ? this._cells : grid.cells.flat();
    const closed = new Set<Cell>();
    const groups: Cell[][] = [];
    for (const { row, col } of starts) {
      const start = grid.getCell(row, col);
      if (closed.has(start) || !combinableOf(start)) continue;
      const group = this._flood(grid, start, closed);
      if (group.length >= MIN_GROUP) groups.push(group);
    }
    return groups;
  }

  /** Compares each cell with the start, using the test that the new cell names. */
  private _flood(grid: Grid, start: Cell, closed: Set<Cell>): Cell[] {
    const flooded = new Set<Cell>();
    const visit = (cell: Cell): void => {
      flooded.add(cell);
      if (combinableOf(cell)?.visited) closed.add(cell);
      for (const [rowStep, colStep] of NeighborRetriever.DIRECTION_4) {
        if (!grid.isContain(cell.row + rowStep, cell.col + colStep)) continue;
        const next = grid.getCell(cell.row + rowStep, cell.col + colStep);
        const compareType = combinableOf(next)?.compareType;
        if (compareType === undefined || flooded.has(next) || closed.has(next)) continue;
        if (CellComparer.compare(compareType, start, next)) visit(next);
      }
    };
    visit(start);
    return [...flooded];
  }
}
