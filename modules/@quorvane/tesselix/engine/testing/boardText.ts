import { Cell } from '../entities/Cell';
import type { Grid } from '../entities/Grid';
import type { CellRecordData, GridRecord } from '../systems/load-system/GridRecord';

const EMPTY = '.';
const HOLE = '#';
const LAYER_SEPARATOR = '+';

/**
 * Reads a board from words: rows are separated by a line break or a "/", "." is an empty cell, "#" a hole,
 * and "web+cup" two entities on different layers of one cell.
 */
export const gridFromText = (text: string): GridRecord => {
  const rows = text
    .split(/[\n/]/)
    .map((line) => line.trim())
    .filter((line) => line !== '')
    .map((line) => line.split(/\s+/));
  const cols = rows[0]?.length ?? 0;
  if (rows.some((row) => row.length !== cols)) throw new Error(`Rows of unequal length:\n${text}`);
  const cells = rows.flatMap((words, row) =>
    words.flatMap((word, col): CellRecordData[] => {
      if (word === HOLE) return [{ row, col, state: Cell.STATE_DISABLED }];
      if (word === EMPTY) return [];
      return word.split(LAYER_SEPARATOR).map((type) => ({ row, col, entity: { type } }));
    }),
  );
  return { rows: rows.length, cols, cells };
};

/** Returns the board in the same notation, on one line: "cup . / # web+cup". */
export const gridToText = (grid: Grid): string =>
  grid.cells.map((row) => row.map(cellToText).join(' ')).join(' / ');

const cellToText = (cell: Cell): string => {
  if (cell.entities.length > 0) return cell.entities.map((entity) => entity.type).join(LAYER_SEPARATOR);
  return cell.isEnabled ? EMPTY : HOLE;
};
