import { Vector2D } from './Vector2D';

/** Items in rows and columns, iterated row by row. */
export class Matrix<T = unknown> {
  private readonly items: T[] = [];

  constructor(
    readonly rows = 0,
    readonly cols = 0,
    fill: (row: number, column: number) => T = () => undefined as T,
  ) {
    for (let row = 0; row < rows; row++) for (let col = 0; col < cols; col++) this.items.push(fill(row, col));
  }

  static fromArray2D<T>(lines: readonly (readonly T[])[]): Matrix<T> {
    return new Matrix(lines.length, lines[0]?.length ?? 0, (row, column) => lines[row][column]);
  }

  static fromArray<T>(rows: number, cols: number, items: readonly T[]): Matrix<T> {
    return new Matrix(rows, cols, (row, column) => items[row * cols + column]);
  }

  get centerPosition(): Vector2D {
    return new Vector2D(Math.floor(this.cols / 2), Math.floor(this.rows / 2));
  }

  getItem({ x, y }: Vector2D): T {
    return this.getItemByCoords(x, y);
  }

  getItemByCoords(x: number, y: number): T {
    return this.items[y * this.cols + x];
  }

  getItemByIndex(index: number): T {
    return this.items[index];
  }

  *[Symbol.iterator](): Generator<[item: T, position: Vector2D]> {
    for (let i = 0; i < this.items.length; i++)
      yield [this.items[i], new Vector2D(i % this.cols, Math.floor(i / this.cols))];
  }
}
