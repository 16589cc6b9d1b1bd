import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { mergeHelper } from '../../services/mergeHelper';
import type { MergeGameData, SavedMergeItem, StoredRecord } from '../SavedData';
import {
  at,
  componentOf,
  deleteItems,
  emptyComponents,
  isRecord,
  itemsOf,
  legacyBoard,
  mainBoard,
  type OldRecord,
  type Steps,
} from './oldRecord';

const coinNumbers = [5000, 5001, 5002, 5003, 5004];
const coinNames = ['coin-1', 'coin-2', 'coin-3', 'coin-4', 'coin-5'];
const tutorialsOfCashDash = ['cashDashTutorial', 'cashDashTutorialTicket'];

/** The items on the current board. When the steps run, at start-up, that is the main board. */
const currentItems = (record: OldRecord): SavedMergeItem[] => itemsOf(record.getMergeData());

/** Whether `id` is one of every second number from `first` to `last`: closed and open items alternate. */
const isEverySecond = (id: number, first: number, last: number): boolean =>
  id >= first && id <= last && (id - first) % 2 === 0;

/** Ends the orders for coins, a line of items that no longer exists. */
function dropCoins(board: MergeGameData): void {
  if (board.tasks?.current === 'coins') board.tasks.current = '';
}

/** Whether a saved generator gives coins. */
function namesCoin(item: SavedMergeItem): boolean {
  const entitiesOf = (trigger: string) => componentOf(item, trigger)?.['entities'];
  const entities = entitiesOf('emitOnTap') ?? entitiesOf('emitAuto') ?? {};
  const names = Array.isArray(entities) ? entities : Object.keys(entities);
  return names.some((name) => coinNames.includes(String(name)) || coinNumbers.includes(Number(name)));
}

function deleteUnknownItems(record: OldRecord): void {
  deleteItems(mainBoard(record), ({ id }) => {
    const name = id && config.merge.items[id];
    return !name || !mergeHelper.getMergeItemConfig(id);
  });
}

/**
 * Stores how many charges a generator has left, which used to follow from the number of taps; with any left,
 * it isn't locked. Only concerns generators that leave the board in the end.
 */
function countCharges(item: SavedMergeItem): void {
  const charge = componentOf(item, 'charge');
  const { maxGenerationCount, maxGenerationCountToRemove } =
    mergeHelper.getMergeItemConfig(item.id)?.generator ?? {};
  if (!charge || !maxGenerationCount || !maxGenerationCountToRemove) return;
  const spent = Number(componentOf(item, 'lockOnChargeSpend')?.['currentEmitCount'] ?? 0);
  const left = Math.max(0, maxGenerationCount - spent);
  charge['currentPartCount'] = left;
  if (left > 0) delete item.state?.components?.['lock'];
}

/** Whether a bubble, or an opening chest, has lost its timer and would stay like that for good. */
function isLeftoverBubble(item: SavedMergeItem): boolean {
  if (componentOf(item, 'timer')) return false;
  const lock = componentOf(item, 'lock')?.['type'];
  return lock === 'bubble' || lock === 'bubbleAd' || componentOf(item, 'activation')?.['activated'] === true;
}

/** The lesson on chests used to be the second part of the one on the storage. */
function splitStorageTutorial(record: OldRecord): void {
  const { key, currentStepIndex = 0 } = record.getMergeTutorial();
  const isCompleted = record.isTutorialCompleted('storage');
  const addChest = (): void => record.addMergeCompletedTutorial('chest', false);
  if (isCompleted) addChest();
  if (key === 'storage') {
    record.setMergeTutorial({}, false);
    if (currentStepIndex >= 2) addChest();
  } else if (!isCompleted) {
    // Players of this level are past the beginning, and need no lesson on chests.
    const params = record.getDI()?.create<MergeGameManager>('MergeGameManager').getCurrentGameParams();
    const level = record.getResource(resourcesEnum.experienceLevel);
    if (level >= (params?.minLevelForStorageTutorial ?? 4)) addChest();
  }
}

function renameVinyl(item: SavedMergeItem): void {
  const unlock = componentOf(item, 'unlockByEntity');
  const requiredItems = unlock?.['entitiesToUnlock'];
  if (!unlock || !isRecord(requiredItems)) return;
  const renamed = Object.entries(requiredItems).map(([name, count]) => [
    name.replace('vynil', 'vinyl'),
    count,
  ]);
  unlock['entitiesToUnlock'] = Object.fromEntries(renamed);
}

/** Steps for the merge boards and their items, by the record version that they convert. */
export const boardSteps: Steps = {
  14: ({ data }) => {
    // This lesson no longer exists.
    if (data.merge?.tutorial?.key === 'halloweenStart') data.merge.tutorial = {};
  },
  19: (record) => {
    const { data } = record;
    const main = legacyBoard(record);
    data.mergeGames = { main };
    data.merge = {} as MergeGameData;
    const slots = record.getParam<number>('availableInventorySlotsCount');
    if (slots) main.availableInventorySlotsCount = slots;
    record.removeParam('availableInventorySlotsCount');
  },
  30: (record) => record.setMergeTasks({ current: '', collections: {} }, false),
  43: (record) => {
    for (const item of currentItems(record)) {
      // Neither number is in use any more.
      if (item.id !== 33005) continue;
      item.id = 33004;
      emptyComponents(item);
    }
  },
  52: (record) => {
    for (const board of Object.values(record.getMergeGames())) dropCoins(board);
  },
  54: (record) => {
    for (const item of currentItems(record)) {
      // The first ten closed blenders become open ones.
      if (!isEverySecond(item.id, 22000, 22018)) continue;
      item.id++;
      emptyComponents(item);
    }
  },
  57: (record) => {
    // Closed DJ consoles ask for vinyl records.
    for (const item of currentItems(record)) if (isEverySecond(item.id, 27000, 27038)) renameVinyl(item);
  },
  59: (record) => {
    const board = record.getMergeData();
    deleteItems(board, ({ id }) => coinNumbers.includes(id) || coinNames.includes(String(id)));
    for (const item of itemsOf(board)) if (namesCoin(item)) emptyComponents(item);
    dropCoins(board);
  },
  60: (record) => {
    // The first groups of orders have become the front yard's own list.
    const { current, collections = {} } = record.getMergeTasks();
    if (current !== 'main' || !(Number(collections['main']?.group) <= 6)) return;
    collections['officeFrontYard'] = collections['main'];
    delete collections['main'];
  },
  61: (record) => {
    for (const item of currentItems(record)) {
      const timer: StoredRecord = componentOf(item, 'reduceTimer') ?? {};
      for (const field of ['resource', 'reduceBy', 'reduceDelay']) delete timer[field];
    }
  },
  62: (record) => {
    const { current, collections } = record.getMergeTasks();
    if (current === 'championship' && collections) collections['championship'] = {};
  },
  63: (record) => currentItems(record).forEach(countCharges),
  64: (record) => {
    const championship = record.getMergeTasks().collections?.['championship'];
    if (championship?.group) championship.group = 0;
  },
  71: ({ data }) => {
    delete data.mergeGames?.['newYear'];
  },
  73: deleteUnknownItems,
  83: deleteUnknownItems,
  87: (record) => {
    // This lesson no longer exists.
    const board = mainBoard(record);
    if (board?.tutorial?.key === 'xmasPointsGet') board.tutorial = {};
  },
  88: ({ data }) => {
    // Without items the board could not be played. A new one gets its first items.
    const isStarted = at(data.events, 'newYear')?.['startedAt'];
    if (isStarted && itemsOf(data.mergeGames?.['newYear']).length === 0) delete data.mergeGames?.['newYear'];
  },
  90: (record) => deleteItems(mainBoard(record), isLeftoverBubble),
  92: (record) => {
    for (const key of tutorialsOfCashDash) record.removeMergeCompletedTutorial(key, false);
    if (record.isTutorialActive('cashDashTutorialTicket')) record.setMergeTutorial({}, false);
  },
  93: splitStorageTutorial,
  95: (record) => {
    const { current = '', collections } = mainBoard(record)?.tasks ?? {};
    if (current !== 'officeStudio' && current !== 'officeFrontYard') return;
    const collection = collections?.[current];
    if (collection) Object.assign(collection, { group: 0, completedCount: 0, completed: [] });
    record.setMergeTutorial({}, false);
  },
  101: (record) => {
    for (const { id, state } of itemsOf(mainBoard(record))) {
      // The board gives the last two levels of `pinata-origami` a new charge.
      if (id === 2905 || id === 2906) delete state?.components?.['charge'];
    }
  },
};
