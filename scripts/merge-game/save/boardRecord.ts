import type { GridRecord, SavedCell, SavedGrid, SavedTutorial } from '@quorvane/tesselix/engine';
import { config } from '#scripts/configs/config';
import type {
  MergeTasks,
  SavedMergeItem,
  StoredRecord,
} from '#scripts/legacy/components/saved-data/SavedData';
import { copyOf } from '#scripts/utils/values';
import { numberOfItem, typeOfItem } from './itemTypes';

const { field } = config.merge.places;

/** The saved data of the world, keyed by component. */
export interface SavedWorld {
  tiles: SavedGrid;
  tasks: MergeTasks;
  tutorial: SavedTutorial;
  entityProbabilityPreset: { entityPreset?: Record<string, number> };
  refreshEmitCountTimer?: StoredRecord;
  dailyEntityEmitCounter?: StoredRecord;
}

/**
 * Converts the counts of an `EntityProbabilityPresetComponent`, which has them by item type, for the record,
 * which has them by item number. `toPresetByType` converts them back.
 */
export const toPresetByNumber = (byType: Readonly<Record<string, number>> = {}): Record<number, number> =>
  Object.fromEntries(
    Object.entries(byType).flatMap(([type, count]) => {
      const id = numberOfItem(type);
      return id === undefined ? [] : [[id, count]];
    }),
  );

export const toPresetByType = (byNumber: Readonly<Record<number, number>>): Record<string, number> =>
  Object.fromEntries(
    Object.entries(byNumber).flatMap(([id, count]) => {
      const type = typeOfItem(Number(id));
      return type === undefined ? [] : [[type, count]];
    }),
  );

/** Returns null for what can't be saved. */
export function toSavedItem({ row, col, entity }: SavedCell): SavedMergeItem | null {
  if (!entity?.id) {
    console.warn('Not found Entity ID:', { row, col, entity });
    return null;
  }
  const { id: uid, type } = entity;
  const id = numberOfItem(type);
  if (id === undefined) {
    console.warn('Error serialize entity data:', { row, col, entity });
    return null;
  }
  const components = copyOf(entity.components) as Record<string, StoredRecord>;
  return { uid, id, place: field, state: { x: col, y: row, components }, updatedAt: Date.now() };
}

export interface LoadedBoard {
  tiles: GridRecord;
  /** Ids of items that have no place on this board or are unknown to it. Another version may know them. */
  setAside: ReadonlySet<string>;
}

/** Puts the saved items onto a board of the start board's size. */
export function readBoard(
  start: GridRecord,
  items: readonly SavedMergeItem[],
  isKnown: (type: string) => boolean,
): LoadedBoard {
  const cells: NonNullable<GridRecord['cells']> = [];
  const taken = new Set<string>();
  const setAside = new Set<string>();
  for (const item of items) {
    const { x: col, y: row, components = {} } = item.state ?? {};
    // An item taken out of the storage gets a new id on the board. Its old record has no cell, and the next
    // save of the board deletes it.
    if (col === undefined || row === undefined) {
      console.warn(`Error deserialize entity: ${item.uid},`, item);
      continue;
    }
    const type = typeOfItem(item.id);
    const place = `${row}, ${col}`;
    if (type === undefined || !isKnown(type)) {
      console.warn(`Not found Entity type by id: ${item.id}`);
      setAside.add(item.uid);
    } else if (!(row >= 0 && row < start.rows && col >= 0 && col < start.cols) || taken.has(place)) {
      // Also said of a cell that another item has taken.
      console.warn(`Cell is outside grid with position [${place}]`);
      setAside.add(item.uid);
    } else {
      taken.add(place);
      cells.push({ row, col, entity: { id: item.uid, type, components: copyOf(components) } });
    }
  }
  return { tiles: { ...start, cells }, setAside };
}
