import { copyOf } from '#scripts/utils/values';
import type { MergeGameData } from './SavedData';

/** What a board starts with, also for the fields that an old save lacks. */
export const defaultMergeGame: MergeGameData = {
  inited: false,
  items: {},
  tasks: { current: '', collections: { main: {}, championship: {} } },
  inventory: {},
  tutorial: {},
  completedTutorials: [],
  openedItems: [],
  awardedOpenedItems: [],
  itemsPreset: {},
  refreshEmitCountTimer: {},
  dailyEntityEmitCounter: {},
};

/** Fills in place what is missing or empty, so that references to the board stay good. */
export function completeMergeGame(board: Partial<MergeGameData>): MergeGameData {
  const gaps = Object.entries(defaultMergeGame).filter(([field]) => !board[field as keyof MergeGameData]);
  return Object.assign(board, copyOf(Object.fromEntries(gaps))) as MergeGameData;
}
