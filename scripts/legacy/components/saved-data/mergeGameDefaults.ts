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

const FIELDS = Object.keys(defaultMergeGame) as (keyof MergeGameData)[];

/**
 * Adds missing fields to the board itself, not to a copy: callers change the board that they get, and some
 * ask for it in every frame.
 */
export function completeMergeGame(board: Partial<MergeGameData>): MergeGameData {
  for (const field of FIELDS) {
    if (!board[field]) Reflect.set(board, field, copyOf(defaultMergeGame[field]));
  }
  return board as MergeGameData;
}
