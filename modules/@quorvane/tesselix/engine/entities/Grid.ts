import type { SizeComponent } from '../components/entityComponents';
import { type ComponentKey, ComponentKeys } from '../keys';
import type { Matrix, MatrixIterator } from '../models/MatrixIterator';
import type { Cell } from './Cell';
import { Entity } from './Entity';

const SIZE: ComponentKey<SizeComponent> = ComponentKeys.size;

export interface GridOptions {
  rows?: number;
  cols?: number;
}

export interface VisibleSize {
  rows: number;
  cols: number;
  rowsOffset: number;
  colsOffset: number;
}

/**
 * Rows and columns of cells. Methods without an iterator go row by row, and within a cell from the lowest
 * layer up.
 */
export class Grid extends Entity {
  readonly rows: number;
  readonly cols: number;
  /** Indexed by row and column; the grid loader fills it. */
  readonly cells: Matrix<Cell>;
  /** Mirrors the columns for callers that pass `useInvert`. */
  inverted = false;

  constructor(type = 'grid', { rows = 0, cols = 0 }: GridOptions = {}) {
    super(type);
    this.rows = rows;
    this.cols = cols;
    this.cells = Array.from({ length: rows }, () => []);
  }

  /** The bounding box of the enabled cells. */
  get visibleSize(): VisibleSize {
    const enabled = this.filterCells((cell) => cell.isEnabled);
    if (enabled.length === 0) return { rows: 0, cols: 0, rowsOffset: 0, colsOffset: 0 };
    const rows = enabled.map((cell) => cell.row);
    const cols = enabled.map((cell) => cell.col);
    const rowsOffset = Math.min(...rows);
    const colsOffset = Math.min(...cols);
    return {
      rows: Math.max(...rows) - rowsOffset + 1,
      cols: Math.max(...cols) - colsOffset + 1,
      rowsOffset,
      colsOffset,
    };
  }

  isContain(row: number, col: number): boolean {
    return row >= 0 && row < this.rows && col >= 0 && col < this.cols;
  }

  getCell(row: number, col: number, useInvert = false): Cell {
    return this.cells[row][useInvert && this.inverted ? this.cols - 1 - col : col];
  }

  /** An entity with a size covers all its cells, or is not placed at all when it does not fit. */
  setEntity(entity: Entity, row: number, col: number, useInvert = false): void {
    const size = entity.getEnabledComponent(SIZE);
    if (!size) {
      this.getCell(row, col, useInvert).setEntity(entity);
      return;
    }
    if (!this.isContain(row + size.rows - 1, col + size.cols - 1)) return;
    const area: Cell[] = [];
    for (let i = 0; i < size.rows; i++) {
      for (let j = 0; j < size.cols; j++) area.push(this.getCell(row + i, col + j, useInvert));
    }
    for (const cell of area) cell.setEntity(entity);
    size.head = area[0];
    size.area = area;
  }

  forEach(iterator: MatrixIterator, callback: (cell: Cell, row: number, col: number) => void): void {
    const [along, next] = iterator.dirs;
    const start = iterator.begin.clone();
    while (this.isContain(start.y, start.x)) {
      const { x, y } = start;
      for (let i = 0; this.isContain(y + i * along.y, x + i * along.x); i++) {
        const row = y + i * along.y;
        const col = x + i * along.x;
        callback(this.getCell(row, col), row, col);
      }
      if (next.isZero()) return;
      start.x += next.x;
      start.y += next.y;
    }
  }

  forEachEntities(callback: (entity: Entity, cell: Cell) => void): void {
    for (const row of this.cells) {
      for (const cell of row) {
        for (const entity of cell.entities) callback(entity, cell);
      }
    }
  }

  /** An entity that covers several cells is listed once for each of them. */
  filterEntities(predicate: (entity: Entity) => boolean): Entity[] {
    return this.cells.flatMap((row) => row.flatMap((cell) => cell.entities.filter(predicate)));
  }

  filterCells(predicate: (cell: Cell) => boolean): Cell[] {
    return this.cells.flatMap((row) => row.filter(predicate));
  }

  findCell(predicate: (cell: Cell) => boolean): Cell | null {
    for (const row of this.cells) {
      const found = row.find(predicate);
      if (found) return found;
    }
    return null;
  }

  clean(): Entity[] {
    return [...new Set(this.cells.flatMap((row) => row.flatMap((cell) => cell.clean())))];
  }
}

/** Removes an entity from every cell that it covers, without removing any other entity. */
export const leaveCells = (entity: Entity, cell: Cell): void => {
  const area = entity.getEnabledComponent(SIZE)?.area ?? [];
  for (const covered of new Set([cell, ...area])) {
    if (covered.getEntity(entity.layer) === entity) covered.setEntity(null, entity.layer);
  }
};
