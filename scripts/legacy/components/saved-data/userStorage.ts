import type { TimeBudget } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { hash } from '../services/ids';
import { defaultMergeGame } from './mergeGameDefaults';
import { dataVersion, migrate } from './migration/migrate';
import * as moneyNeeds from './moneyNeeds';
import { type LoadResult, RecordCore } from './RecordCore';
import { RecordInventory } from './RecordInventory';
import { RecordLanguage } from './RecordLanguage';
import { RecordMergeBoards } from './RecordMergeBoards';
import { RecordMergeItems } from './RecordMergeItems';
import { RecordParams } from './RecordParams';
import { RecordResources } from './RecordResources';
import { RecordRoomItems } from './RecordRoomItems';
import { RecordRooms } from './RecordRooms';
import type { ChangeAttributes } from './ResourceChange';
import type { ErrorRecord, SavedData, StoredRecord } from './SavedData';

/** `LoadResult` explains the fields; `newUser` is its `isNew`. */
interface Loaded {
  newUser: boolean;
  backendAvail: boolean;
  isNewUserData: boolean;
  data: SavedData;
}

export interface ReceivedReward {
  type: number;
  amount: number;
  mergeItemId?: number;
  /** The board that gets the item or the slots. Left out, the one that is played now. */
  mergeGameKey?: string;
  /** Whether a merge item leaves the storage before the others. True if left out. */
  isPrioritized?: boolean;
}

/**
 * Owns the player's saved data for the whole run of the game. Other code uses its methods, or `data` for
 * parts of the record that have none, such as `auth`.
 */
export class UserStorage extends RecordCore {
  readonly params = new RecordParams(this);
  readonly language = new RecordLanguage(this.params);
  readonly resources = new RecordResources(this, this.params);
  readonly rooms = new RecordRooms(this, this.params);
  readonly roomItems = new RecordRoomItems(this, this.rooms);
  readonly board = new RecordMergeBoards(this);
  readonly items = new RecordMergeItems(this, this.board);
  readonly inventory = new RecordInventory(this, this.board, this.items);
  /** What a new board begins with. For callers that only know this class; others read `defaultMergeGame`. */
  readonly defaults = { mergeGames: { main: defaultMergeGame } };

  /** Fails when no record could be loaded, so that nothing is written over the stored one. */
  async load(patience?: TimeBudget): Promise<Loaded> {
    const { isNew, isNewUserData, backendAvail, data }: LoadResult = await this.keeper.load(true, patience);
    if (!data) throw new Error('No player record was loaded');
    this.take(data);
    this.isLoaded = true;
    return { newUser: isNew, backendAvail, data: this.data, isNewUserData };
  }

  /**
   * Starts again as a new player. Returns false after a conflict, when the record stays as it was. With
   * `reload`, a web page then starts anew; an app goes on.
   */
  async reset(reload = false): Promise<boolean> {
    const isReset = await this.inOneSave(async () => {
      const result = await this.keeper.reset(this.data);
      if (this.isConflict(result)) return false;
      this.take(result.data ?? {});
      // Stores the points from which the first level counts.
      this.checkResourcesDepends(false);
      return true;
    });
    if (!isReset) return false;
    await this.saved();
    if (reload && !system.isNative && typeof location !== 'undefined') system.restart();
    return true;
  }

  delete(): Promise<unknown> {
    return this.keeper.delete();
  }

  /** Converts a record of an older version, or replaces one that is too old. Start-up must wait for this. */
  async checkMigration(): Promise<void> {
    const version = Number(this.getParam('lastMigrationNumber') ?? 0);
    if (version >= dataVersion) return;
    // A new record has no version yet, and nothing to convert.
    if (version > 0 && migrate(this, version) === 'too old' && !(await this.replace())) return;
    this.setParam('lastMigrationNumber', dataVersion);
  }

  /** Puts a reward where the player finds it: a merge item into the storage, a slot beside the board. */
  receive(reward: ReceivedReward, source: ChangeAttributes = {}, save = true): void {
    const { type, amount, mergeGameKey } = reward;
    if (type === resourcesEnum.mergeItem) this.storeItems(reward, source, save);
    else if (type === resourcesEnum.inventorySlot)
      this.inventory.addInventorySlots(amount, save, mergeGameKey);
    else this.giveResource(type, amount, source, save);
  }

  /** Returns what the room's remaining tasks and the way to the next room cost, counting only money. */
  getMoneyToCompleteRoomRemainingTasks(roomConfigId: number): number {
    return moneyNeeds.getMoneyToCompleteRoomRemainingTasks(this, roomConfigId);
  }

  /** Returns how much money the player lacks for the room's remaining tasks and the way to the next room. */
  getNeededMoneyToCompleteRoomTasks(roomConfigId: number): number {
    return moneyNeeds.getNeededMoneyToCompleteRoomTasks(this, roomConfigId);
  }

  /** Returns how much money the player lacks to do all tasks and still have what a new player begins with. */
  getNeededMoneyToCompleteTasks(withEventRooms = false): number {
    return moneyNeeds.getNeededMoneyToCompleteTasks(this, withEventRooms);
  }

  getRemoteConfig(key: string): unknown {
    return this.remoteConfigMap()[key];
  }

  setRemoteConfig(key: string, value: unknown, save = true): void {
    this.data.remoteConfig = JSON.stringify({ ...this.remoteConfigMap(), [key]: value });
    if (save) this.save();
  }

  getErrors(): Record<string, ErrorRecord> {
    return this.section('errors');
  }

  getError(message: unknown, source: unknown, line: unknown): ErrorRecord | false {
    return this.getErrors()[errorKey(message, source, line)] ?? false;
  }

  /** Counts an error. Doesn't save before the record is loaded, as that would only cause a second error. */
  setError(message: unknown, source: unknown, line: unknown, save = true): ErrorRecord {
    const key = errorKey(message, source, line);
    const text = String(message).slice(0, 200);
    const known = this.getErrors()[key] ?? { hash: key, message: text, source, lineNo: line, count: 0 };
    const error = Object.assign(known, { count: known.count + 1, lastTime: new Date() });
    this.getErrors()[key] = error;
    if (save && this.isLoaded) this.save();
    return error;
  }

  private storeItems(
    { mergeItemId, amount, mergeGameKey, isPrioritized = true }: ReceivedReward,
    { source }: ChangeAttributes,
    save: boolean,
  ): void {
    // Such an item could never leave the storage.
    if (!mergeItemId) throw new Error(`A reward from "${source}" names no merge item`);
    // Tables leave the amount out for a single item.
    for (let count = amount || 1; count > 0; count--) {
      const item = this.addMergeItem({ id: mergeItemId }, false, mergeGameKey);
      this.addMergeItemToStorage(item, save, mergeGameKey, isPrioritized, source);
    }
  }

  /** If this fails, the next start tries again. */
  private async replace(): Promise<boolean> {
    try {
      return await this.reset();
    } catch (error) {
      console.error('The record is too old and could not be replaced:', error);
      return false;
    }
  }

  private take(data: SavedData): void {
    Object.assign(this.data, data);
    removeBroken(this.data.houses);
    removeBroken(this.data.rooms);
    if (!this.data.id) console.error('INVALID USER ID');
  }

  private remoteConfigMap(): StoredRecord {
    const { remoteConfig } = this.data;
    if (typeof remoteConfig !== 'string') return remoteConfig ?? {};
    try {
      return JSON.parse(remoteConfig) ?? {};
    } catch (error) {
      console.error('invalid remote config:', remoteConfig, error);
      return {};
    }
  }

  // Methods of the parts, for callers that only know this class.

  readonly setParam = this.params.setParam.bind(this.params);
  readonly getParam = this.params.getParam.bind(this.params);
  readonly hasParam = this.params.hasParam.bind(this.params);
  readonly removeParam = this.params.removeParam.bind(this.params);
  readonly getTutorial = this.params.getTutorial.bind(this.params);
  readonly setTutorial = this.params.setTutorial.bind(this.params);
  readonly resetShopCategory = this.params.resetShopCategory.bind(this.params);
  readonly getEventGameData = this.params.getEventGameData.bind(this.params);
  readonly setEventGameData = this.params.setEventGameData.bind(this.params);
  readonly getTaskGameData = this.params.getTaskGameData.bind(this.params);
  readonly setTaskGameData = this.params.setTaskGameData.bind(this.params);
  readonly getUAData = this.params.getUAData.bind(this.params);
  readonly setUAData = this.params.setUAData.bind(this.params);
  readonly getUtm = this.params.getUtm.bind(this.params);

  readonly getLanguage = this.language.getLanguage.bind(this.language);
  readonly setLanguage = this.language.setLanguage.bind(this.language);
  readonly setupLanguage = this.language.setupLanguage.bind(this.language);

  readonly checkResourcesDepends = this.resources.checkResourcesDepends.bind(this.resources);
  readonly checkEnergyRestore = this.resources.checkEnergyRestore.bind(this.resources);
  readonly checkExperienceLevel = this.resources.checkExperienceLevel.bind(this.resources);
  readonly getResources = this.resources.getResources.bind(this.resources);
  readonly getResource = this.resources.getResource.bind(this.resources);
  readonly setResource = this.resources.setResource.bind(this.resources);
  readonly giveResource = this.resources.giveResource.bind(this.resources);
  readonly giveResources = this.resources.giveResources.bind(this.resources);
  readonly takeResource = this.resources.takeResource.bind(this.resources);
  readonly takeResources = this.resources.takeResources.bind(this.resources);
  readonly haveResource = this.resources.haveResource.bind(this.resources);
  readonly haveResources = this.resources.haveResources.bind(this.resources);
  readonly trackResource = this.resources.trackResource.bind(this.resources);

  readonly getHouses = this.rooms.getHouses.bind(this.rooms);
  readonly setHouse = this.rooms.setHouse.bind(this.rooms);
  readonly addHouse = this.rooms.addHouse.bind(this.rooms);
  readonly getHouseByConfigId = this.rooms.getHouseByConfigId.bind(this.rooms);
  readonly deleteHouseByConfigId = this.rooms.deleteHouseByConfigId.bind(this.rooms);
  readonly getCurrentHouse = this.rooms.getCurrentHouse.bind(this.rooms);
  readonly getRooms = this.rooms.getRooms.bind(this.rooms);
  readonly getRoom = this.rooms.getRoom.bind(this.rooms);
  readonly getRoomByConfigId = this.rooms.getRoomByConfigId.bind(this.rooms);
  readonly deleteRoomByConfigId = this.rooms.deleteRoomByConfigId.bind(this.rooms);
  readonly setRoom = this.rooms.setRoom.bind(this.rooms);
  readonly addRoom = this.rooms.addRoom.bind(this.rooms);
  readonly getCurrentRoom = this.rooms.getCurrentRoom.bind(this.rooms);

  readonly getRoomItems = this.roomItems.getRoomItems.bind(this.roomItems);
  readonly getRoomItem = this.roomItems.getRoomItem.bind(this.roomItems);
  readonly setRoomItem = this.roomItems.setRoomItem.bind(this.roomItems);
  readonly addRoomItem = this.roomItems.addRoomItem.bind(this.roomItems);
  readonly deleteRoomItem = this.roomItems.deleteRoomItem.bind(this.roomItems);
  readonly findRoomItems = this.roomItems.findRoomItems.bind(this.roomItems);
  readonly findRoomItemsByGroup = this.roomItems.findRoomItemsByGroup.bind(this.roomItems);
  readonly findRoomReturnItems = this.roomItems.findRoomReturnItems.bind(this.roomItems);
  readonly getRoomUnlockedItems = this.roomItems.getRoomUnlockedItems.bind(this.roomItems);
  readonly getRoomUnlockedItem = this.roomItems.getRoomUnlockedItem.bind(this.roomItems);
  readonly setRoomUnlockedItem = this.roomItems.setRoomUnlockedItem.bind(this.roomItems);
  readonly addRoomUnlockedItem = this.roomItems.addRoomUnlockedItem.bind(this.roomItems);

  readonly getCurrentMergeGameKey = this.board.getCurrentMergeGameKey.bind(this.board);
  readonly getMergeGames = this.board.getMergeGames.bind(this.board);
  readonly getMergeData = this.board.getMergeData.bind(this.board);
  readonly cleanMergeData = this.board.cleanMergeData.bind(this.board);
  readonly initMergeState = this.board.initMergeState.bind(this.board);
  readonly isMergeStateInited = this.board.isMergeStateInited.bind(this.board);
  readonly getMergeTasks = this.board.getMergeTasks.bind(this.board);
  readonly setMergeTasks = this.board.setMergeTasks.bind(this.board);
  readonly getCompletedTaskCount = this.board.getCompletedTaskCount.bind(this.board);
  readonly getMergeTutorial = this.board.getMergeTutorial.bind(this.board);
  readonly setMergeTutorial = this.board.setMergeTutorial.bind(this.board);
  readonly getMergeCompletedTutorials = this.board.getMergeCompletedTutorials.bind(this.board);
  readonly isTutorialActive = this.board.isTutorialActive.bind(this.board);
  readonly isTutorialActiveAndIncomplete = this.board.isTutorialActiveAndIncomplete.bind(this.board);
  readonly isTutorialCompleted = this.board.isTutorialCompleted.bind(this.board);
  readonly addMergeCompletedTutorial = this.board.addMergeCompletedTutorial.bind(this.board);
  readonly removeMergeCompletedTutorial = this.board.removeMergeCompletedTutorial.bind(this.board);
  readonly getRefreshEmitCountTimer = this.board.getRefreshEmitCountTimer.bind(this.board);
  readonly setRefreshEmitCountTimer = this.board.setRefreshEmitCountTimer.bind(this.board);
  readonly getDailyEntityEmitCounter = this.board.getDailyEntityEmitCounter.bind(this.board);
  readonly setDailyEntityEmitCounter = this.board.setDailyEntityEmitCounter.bind(this.board);
  readonly getMergeItemsPreset = this.board.getMergeItemsPreset.bind(this.board);
  readonly setMergeItemsPreset = this.board.setMergeItemsPreset.bind(this.board);
  readonly getOpenedMergeItems = this.board.getOpenedMergeItems.bind(this.board);
  readonly isOpenedMergeItem = this.board.isOpenedMergeItem.bind(this.board);
  readonly markMergeItemOpened = this.board.markMergeItemOpened.bind(this.board);
  readonly removeMergeItemFromOpened = this.board.removeMergeItemFromOpened.bind(this.board);
  readonly getAwardedOpenedMergeItems = this.board.getAwardedOpenedMergeItems.bind(this.board);
  readonly markMergeItemAwarded = this.board.markMergeItemAwarded.bind(this.board);
  readonly removeMergeItemFromAwarded = this.board.removeMergeItemFromAwarded.bind(this.board);

  readonly getMergeItems = this.items.getMergeItems.bind(this.items);
  readonly getMergeItem = this.items.getMergeItem.bind(this.items);
  readonly setMergeItem = this.items.setMergeItem.bind(this.items);
  readonly addMergeItem = this.items.addMergeItem.bind(this.items);
  readonly deleteMergeItem = this.items.deleteMergeItem.bind(this.items);
  readonly getMergeItemsOnField = this.items.getMergeItemsOnField.bind(this.items);
  readonly getMergeItemsOnFieldFromAllGames = this.items.getMergeItemsOnFieldFromAllGames.bind(this.items);
  readonly cleanMergeStorage = this.items.cleanMergeStorage.bind(this.items);
  readonly cleanMergeField = this.items.cleanMergeField.bind(this.items);
  readonly setMergeItemPlace = this.items.setMergeItemPlace.bind(this.items);
  readonly getLastStorageSortIndex = this.items.getLastStorageSortIndex.bind(this.items);
  readonly getStorageMergeItems = this.items.getStorageMergeItems.bind(this.items);
  readonly getFirstItemFromStorage = this.items.getFirstItemFromStorage.bind(this.items);
  readonly popMergeItemFromStorage = this.items.popMergeItemFromStorage.bind(this.items);
  readonly addMergeItemToStorage = this.items.addMergeItemToStorage.bind(this.items);
  readonly deleteMergeItemFromStorage = this.items.deleteMergeItemFromStorage.bind(this.items);

  readonly getAvailableInventorySlotsCount = this.inventory.getAvailableInventorySlotsCount.bind(
    this.inventory,
  );
  readonly setAvailableInventorySlotsCount = this.inventory.setAvailableInventorySlotsCount.bind(
    this.inventory,
  );
  readonly isInventorySlotsMaxReached = this.inventory.isInventorySlotsMaxReached.bind(this.inventory);
  readonly checkInventoryMergeItems = this.inventory.checkInventoryMergeItems.bind(this.inventory);
  readonly getInventoryMergeItems = this.inventory.getInventoryMergeItems.bind(this.inventory);
  readonly setInventoryMergeItems = this.inventory.setInventoryMergeItems.bind(this.inventory);
  readonly isAvailablePlaceInInventory = this.inventory.isAvailablePlaceInInventory.bind(this.inventory);
  readonly addMergeItemToInventory = this.inventory.addMergeItemToInventory.bind(this.inventory);
  readonly deleteMergeItemFromInventory = this.inventory.deleteMergeItemFromInventory.bind(this.inventory);

  readonly getMoneyToCompleteRoomTasks = moneyNeeds.getMoneyToCompleteRoomTasks;
  readonly getNeededMoneyToCompleteAllTasks = moneyNeeds.getNeededMoneyToCompleteAllTasks;
  readonly getMoneyRewardForAllMergeTask = moneyNeeds.getMoneyRewardForAllMergeTask;
  readonly getMergeTaskGroupByNeedMoney = moneyNeeds.getMergeTaskGroupByNeedMoney;
}

/** Removes damaged states, which would break callers that go through all of them. */
function removeBroken(states: Record<string, unknown> = {}): void {
  for (const [uid, state] of Object.entries(states)) if (!state) delete states[uid];
}

const errorKey = (...parts: unknown[]): string => hash(parts.map(String).join(''));

export const userStorage = new UserStorage();

if (!config.isProduction) {
  const page = globalThis as { debug?: object };
  page.debug = { ...page.debug, userStorage };
}

declare module '#scripts/common/services' {
  interface Services {
    userStorage: UserStorage;
  }
}
