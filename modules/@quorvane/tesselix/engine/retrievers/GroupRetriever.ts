import type { Random } from '@quorvane/corebits';
import type { Component } from '../components/Component';
import type { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import { type ComponentKey, ComponentKeys } from '../keys';
import { RelativeRetriever } from './RelativeRetriever';

const GROUP: ComponentKey<Component & { readonly id?: number }> = ComponentKeys.group;

/** 0 stands for no group. */
const groupOf = (cell: Cell): number => cell.getEntity()?.getEnabledComponent(GROUP)?.id ?? 0;

/** Every cell of the same group; with a source of chance, a cell without a group takes any group there is. */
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
    const group = groupOf(this._cell) || this._drawGroup(grid);
    return group ? [grid.filterCells((cell) => groupOf(cell) === group)] : [];
  }

  private _drawGroup(grid: Grid): number {
    if (!this._random) return 0;
    const groups = new Set(grid.cells.flat().map(groupOf));
    groups.delete(0);
    return this._random.shuffle([...groups]).at(-1) ?? 0;
  }
}
