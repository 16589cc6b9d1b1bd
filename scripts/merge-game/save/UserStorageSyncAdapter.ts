import { globalEvents } from '@quorvane/stage';
import { type Options, SyncAdapter, type World } from '@quorvane/tesselix/engine';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { MergeGameData } from '#scripts/legacy/components/saved-data/SavedData';
import { copyOf } from '#scripts/utils/values';
import type { StartBoard } from '../configs/startBoard';
import { readBoard, type SavedWorld, toPresetByNumber, toPresetByType, toSavedItem } from './boardRecord';
import { leaveBoard } from './leaveBoard';

const { field } = config.merge.places;

/** Keeps a board in the player's record. It never overwrites what it couldn't read. */
export class UserStorageSyncAdapter extends SyncAdapter {
  private _boardKey: string | null = null;
  private _hasFailed = false;
  /** Ids of saved items that aren't on the board but stay in the record. */
  private _setAside: ReadonlySet<string> = new Set();

  constructor(
    private readonly _startBoard: StartBoard,
    /** Whether the board can make an item of this type. */
    private readonly _isKnown: (type: string) => boolean = () => true,
  ) {
    super();
  }

  /** Returns null if the board can't be read. */
  override load(): Options | null {
    try {
      const userStorage = service('userStorage');
      const saved = this._read(userStorage.getMergeData());
      this._boardKey = userStorage.getCurrentMergeGameKey();
      return userStorage.isMergeStateInited() ? saved : { ...saved, ...copyOf(this._startBoard) };
    } catch (error) {
      this._fail(error);
      return null;
    }
  }

  override save(world: World): boolean {
    // Another board may already be the current one while this one still plays its last animations.
    const isOwn =
      this._boardKey !== null && this._boardKey === service('userStorage').getCurrentMergeGameKey();
    if (!isOwn || this._hasFailed) return false;
    try {
      this._write(world.serialize().components as unknown as SavedWorld);
      service('userStorage').save();
      globalEvents.emit(GameEvents.PUSH_UPDATE);
      return true;
    } catch (error) {
      this._fail(error);
      void leaveBoard();
      return false;
    }
  }

  /** Stops saving for good after any error: saving a partly loaded board would lose the rest of it. */
  stop(): void {
    this._hasFailed = true;
  }

  private _fail(error: unknown): void {
    this.stop();
    globalEvents.emit(GameEvents.ERROR, error);
  }

  private _read(data: MergeGameData): Options {
    const items = service('userStorage').getMergeItemsOnField();
    const { tiles, setAside } = readBoard(this._startBoard.tiles, items, this._isKnown);
    this._setAside = setAside;
    const { tutorial, refreshEmitCountTimer, dailyEntityEmitCounter, tasks, itemsPreset } = data;
    return {
      ...copyOf({ tutorial, refreshEmitCountTimer, dailyEntityEmitCounter, tasks }),
      entityProbabilityPreset: { entityPreset: toPresetByType(itemsPreset) },
      tiles,
    };
  }

  /** Prepares everything before changing the record, so that an error leaves the last save intact. */
  private _write({ tiles, entityProbabilityPreset, ...world }: SavedWorld): void {
    const userStorage = service('userStorage');
    const items = tiles.cells.flatMap((cell) => toSavedItem(cell) ?? []);
    const onBoard = new Set(tiles.cells.map(({ entity }) => entity.id));
    const { tutorial, tasks, refreshEmitCountTimer, dailyEntityEmitCounter } = copyOf(world);
    const itemsPreset = toPresetByNumber(entityProbabilityPreset.entityPreset);

    const data = userStorage.getMergeData();
    Object.assign(data, { inited: true, itemsPreset, tutorial, tasks });
    if (refreshEmitCountTimer) data.refreshEmitCountTimer = refreshEmitCountTimer;
    if (dailyEntityEmitCounter) data.dailyEntityEmitCounter = dailyEntityEmitCounter;
    // `false`: the whole record is saved right after this.
    if (tutorial.isComplete) userStorage.addMergeCompletedTutorial(tutorial.key, false);
    for (const { uid, place } of Object.values(data.items)) {
      if (place === field && !onBoard.has(uid) && !this._setAside.has(uid)) delete data.items[uid];
    }
    for (const item of items) data.items[item.uid] = item;
  }
}
