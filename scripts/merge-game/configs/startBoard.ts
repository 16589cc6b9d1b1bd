import type { CellRecordData, GridRecord } from '@quorvane/tesselix/engine';
import { type MergeItemName, mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';

/** A new player's board and the lesson it begins with. */
export interface StartBoard {
  tutorial: { key: string };
  tiles: GridRecord;
}

const isItem = (name: string): name is MergeItemName => Object.hasOwn(mergeItemsEnum, name);

/**
 * Reads a board from rows of words: "2:ny-cocoa-3" is the second kind of box with that item inside, "web:cup-1"
 * an item under a web, and a bare name an item that stands free.
 */
export function boardFromRows(boxes: MergeLine, rows: readonly string[]): GridRecord {
  const cells = rows.flatMap((line, row) =>
    line
      .trim()
      .split(/\s+/)
      .map((word, col): CellRecordData => ({ row, col, entity: readItem(boxes, word) })),
  );
  return { rows: rows.length, cols: cells.length / rows.length, cells };
}

function readItem(boxes: MergeLine, word: string): CellRecordData['entity'] {
  const [name, wrapping] = word.split(':').reverse();
  if (!isItem(name)) throw new Error(`Unknown merge item "${name}"`);
  if (wrapping === undefined) return { type: name };
  if (wrapping === 'web') return { type: name, web: {} };
  return { type: `${boxes}-${wrapping}`, box: { entities: { [name]: {} } } };
}
