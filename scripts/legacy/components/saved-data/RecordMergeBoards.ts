import type { BoardParams } from '#scripts/merge-game/configs/BoardParams';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { completeMergeGame } from './mergeGameDefaults';
import type { RecordCore } from './RecordCore';
import type { MergeGameData, MergeTasks, MergeTutorial, StoredRecord } from './SavedData';

type NumberList = 'openedItems' | 'awardedOpenedItems';

/**
 * Every merge board's orders, tutorials and discovered items. Methods that get no key concern the current
 * board.
 */
export class RecordMergeBoards {
  constructor(private readonly record: RecordCore) {}

  getCurrentMergeGameKey(): string {
    return this.record.service<MergeGameManager>('MergeGameManager').getCurrentGameKey();
  }

  getMergeGames(): Record<string, MergeGameData> {
    return this.record.section('mergeGames');
  }

  /** Returns the board's record with all its fields, whatever was stored. */
  getMergeData(key = this.getCurrentMergeGameKey()): MergeGameData {
    const boards = this.getMergeGames();
    if (!boards[key]) boards[key] = {} as MergeGameData;
    return completeMergeGame(boards[key]);
  }

  cleanMergeData(key = this.getCurrentMergeGameKey(), save = true): void {
    this.getMergeGames()[key] = {} as MergeGameData;
    if (save) this.record.save();
  }

  /** Marks the board as begun, so that it no longer gets its start items. */
  initMergeState(save = true): void {
    this.setInBoard('inited', true, save);
  }

  isMergeStateInited(): boolean {
    return this.getMergeData().inited === true;
  }

  getMergeTasks(key?: string): MergeTasks {
    return this.getMergeData(key).tasks;
  }

  setMergeTasks(tasks: MergeTasks = {}, save = true, key?: string): void {
    this.setInBoard('tasks', tasks, save, key);
  }

  /** Returns how many orders of the current board the player has completed, in all rooms and events. */
  getCompletedTaskCount(): number {
    const collections = Object.values(this.getMergeTasks().collections ?? {});
    return collections.reduce((sum, { completedCount }) => sum + (completedCount ?? 0), 0);
  }

  getMergeTutorial(): MergeTutorial {
    return this.getMergeData().tutorial;
  }

  setMergeTutorial(tutorial: MergeTutorial, save = true): void {
    this.setInBoard('tutorial', tutorial, save);
  }

  getMergeCompletedTutorials(): string[] {
    return this.getMergeData().completedTutorials;
  }

  isTutorialActive(key: string): boolean {
    return this.getMergeTutorial().key === key;
  }

  isTutorialActiveAndIncomplete(key: string): boolean {
    return Boolean(key) && this.isTutorialActive(key) && !this.getMergeTutorial().isComplete;
  }

  isTutorialCompleted(key: string): boolean {
    return this.getMergeCompletedTutorials().includes(key);
  }

  addMergeCompletedTutorial(key: string, save = true): void {
    if (!key) return;
    if (!this.isTutorialCompleted(key)) this.getMergeCompletedTutorials().push(key);
    if (save) this.record.save();
  }

  removeMergeCompletedTutorial(key: string, save = true): void {
    const others = this.getMergeCompletedTutorials().filter((completed) => completed !== key);
    this.setInBoard('completedTutorials', others, save);
  }

  getRefreshEmitCountTimer(): StoredRecord {
    return this.getMergeData().refreshEmitCountTimer;
  }

  setRefreshEmitCountTimer(timer: StoredRecord, save = true): void {
    this.setInBoard('refreshEmitCountTimer', timer, save);
  }

  getDailyEntityEmitCounter(): StoredRecord {
    return this.getMergeData().dailyEntityEmitCounter;
  }

  setDailyEntityEmitCounter(counter: StoredRecord, save = true): void {
    this.setInBoard('dailyEntityEmitCounter', counter, save);
  }

  getMergeItemsPreset(): Record<number, number> {
    return this.getMergeData().itemsPreset;
  }

  setMergeItemsPreset(preset: Record<number, number>, save = true): void {
    this.setInBoard('itemsPreset', preset, save);
  }

  getOpenedMergeItems(): number[] {
    return this.getMergeData().openedItems;
  }

  isOpenedMergeItem(id: number): boolean {
    return this.getOpenedMergeItems().includes(id);
  }

  /** Returns false if the player had discovered the item before. */
  markMergeItemOpened(id: number, save = true): boolean {
    return this.addNumber('openedItems', id, save);
  }

  removeMergeItemFromOpened(id: number, save = false): boolean {
    return this.removeNumber('openedItems', id, save);
  }

  getAwardedOpenedMergeItems(): number[] {
    return this.getMergeData().awardedOpenedItems;
  }

  /** Returns false if the reward for the discovery was taken before. */
  markMergeItemAwarded(id: number, save = true): boolean {
    return this.addNumber('awardedOpenedItems', id, save);
  }

  removeMergeItemFromAwarded(id: number, save = false): boolean {
    return this.removeNumber('awardedOpenedItems', id, save);
  }

  /** The settings of the current board. */
  get boardParams(): BoardParams {
    return this.record.service<MergeGameManager>('MergeGameManager').getCurrentGameParams();
  }

  private setInBoard<Field extends keyof MergeGameData>(
    field: Field,
    value: MergeGameData[Field],
    save: boolean,
    key?: string,
  ): void {
    this.getMergeData(key)[field] = value;
    if (save) this.record.save();
  }

  private addNumber(field: NumberList, id: number, save: boolean): boolean {
    const list = this.getMergeData()[field];
    if (list.includes(id)) return false;
    list.push(id);
    if (save) this.record.save();
    return true;
  }

  private removeNumber(field: NumberList, id: number, save: boolean): boolean {
    const list = this.getMergeData()[field];
    const index = list.indexOf(id);
    if (index < 0) return false;
    list.splice(index, 1);
    if (save) this.record.save();
    return true;
  }
}
