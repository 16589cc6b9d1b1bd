import { completeMergeGame } from '../mergeGameDefaults';
import type { RecordCore } from '../RecordCore';
import type { RecordMergeBoards } from '../RecordMergeBoards';
import type { RecordParams } from '../RecordParams';
import type { RecordResources } from '../RecordResources';
import type { RecordRoomItems } from '../RecordRoomItems';
import type { RecordRooms } from '../RecordRooms';
import type { MergeGameData, SavedData, SavedMergeItem, StoredRecord } from '../SavedData';

/** The public members only: classes whose private ones have the same names can't be combined. */
type Operations<Part> = Pick<Part, keyof Part>;

/** What the steps use of `UserStorage`, which has no `boardParams` of its own. */
export type OldRecord = Operations<RecordCore> &
  Operations<RecordParams> &
  Operations<RecordResources> &
  Operations<RecordRooms> &
  Operations<RecordRoomItems> &
  Omit<RecordMergeBoards, 'boardParams'>;

/** Converts one thing from the way it was stored before to the way it is stored now. */
export type Step = (record: OldRecord) => void;
/** Steps by the record version that they convert. */
export type Steps = Record<number, Step>;

export const isRecord = (value: unknown): value is StoredRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isEmpty = (value: object | null | undefined): boolean =>
  !value || Object.keys(value).length === 0;

/** Returns the record at the path, or undefined when there is none. */
export function at(root: unknown, ...path: string[]): StoredRecord | undefined {
  let place = root;
  for (const key of path) place = isRecord(place) ? place[key] : undefined;
  return isRecord(place) ? place : undefined;
}

/** Completes the single board of the oldest saves. Where there is none, the main board takes its place. */
export function legacyBoard({ data }: { data: SavedData }): MergeGameData {
  const board = data.merge && !isEmpty(data.merge) ? data.merge : data.mergeGames?.['main'];
  data.merge = completeMergeGame(board ?? {});
  return data.merge;
}

export const mainBoard = ({ data }: OldRecord): MergeGameData | undefined => data.mergeGames?.['main'];

export const itemsOf = (board: MergeGameData | undefined): SavedMergeItem[] =>
  Object.values(board?.items ?? {});

export function deleteItems(
  board: MergeGameData | undefined,
  isUnwanted: (item: SavedMergeItem) => boolean,
): void {
  for (const [uid, item] of Object.entries(board?.items ?? {}))
    if (isUnwanted(item)) delete board!.items[uid];
}

export const componentOf = (item: SavedMergeItem, key: string): StoredRecord | undefined =>
  at(item.state?.components, key);

/** Removes the saved components. The board rebuilds them from the item's definition. */
export function emptyComponents(item: SavedMergeItem): void {
  item.state = { ...item.state, components: {} };
}
