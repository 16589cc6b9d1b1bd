import type { Cell } from '../entities/Cell';
import type { Matrix } from '../models/MatrixIterator';
import { Result } from '../models/Result';

export interface ChunkPattern {
  /** Name of the shape. */
  type: string;
  /** 1 requires a cell of the chunk; 0 accepts anything. */
  data: Matrix<number>;
}

const MIN_CHUNK = 3;

/** Recognises shapes in a chunk of cells. The last matching pattern decides the type of the whole chunk. */
export class ChunkClassifier {
  /** The weakest shape first. */
  constructor(private readonly _patterns: readonly ChunkPattern[] = []) {}

  classify(chunk: readonly Cell[]): Result {
    const result = new Result();
    if (chunk.length < MIN_CHUNK) return result;
    const box = this._layOut(chunk);
    for (const { type, data } of this._patterns) {
      for (let row = 0; row + data.length <= box.length; row++) {
        for (let col = 0; col + data[0].length <= box[0].length; col++) {
          const covered = data.flatMap((marks, i) =>
            marks.flatMap((mark, j) => (mark ? [box[row + i][col + j]] : [])),
          );
          const cells = covered.filter((cell) => cell !== null);
          if (cells.length === covered.length) result.patterns.push({ type, chunk: cells });
        }
      }
    }
    return result;
  }

  /** Returns the chunk's bounding box with its cells in place. */
  private _layOut(chunk: readonly Cell[]): Matrix<Cell | null> {
    const rows = chunk.map((cell) => cell.row);
    const cols = chunk.map((cell) => cell.col);
    const [top, left] = [Math.min(...rows), Math.min(...cols)];
    const [height, width] = [Math.max(...rows) - top + 1, Math.max(...cols) - left + 1];
    const box = Array.from({ length: height }, () => new Array<Cell | null>(width).fill(null));
    for (const cell of chunk) box[cell.row - top][cell.col - left] = cell;
    return box;
  }
}
