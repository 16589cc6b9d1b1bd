import type { SavedEntity } from '../entities/Entity';
import { Grid } from '../entities/Grid';
import { Component } from './Component';

export interface SavedCell {
  row: number;
  col: number;
  /** The cell's own: `STATE_ENABLED` or `STATE_DISABLED`. */
  state: number;
  entity: SavedEntity;
}

export interface SavedGrid {
  rows: number;
  cols: number;
  /** One for each entity of a cell; cells without entities are left out. */
  cells: SavedCell[];
}

/** Holds a grid of the world. Each board chooses the component's key, usually "tiles". */
export class GridComponent extends Component {
  grid = new Grid();

  override serialize(): SavedGrid {
    const { rows, cols } = this.grid;
    const cells: SavedCell[] = [];
    this.grid.forEachEntities((entity, { row, col, state }) => {
      cells.push({ row, col, state, entity: entity.serialize() });
    });
    return { rows, cols, cells };
  }
}
