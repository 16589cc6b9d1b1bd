import { type DI, Inject } from '@quorvane/corebits';
import type { TimeBudget } from '@quorvane/hostlink';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import type { Sdks } from '#scripts/sdks/sdks';
import type { SavedData } from './SavedData';
import { SaveQueue } from './SaveQueue';

export type SaveCallback = (data: SavedData, error?: unknown) => void;

export interface SaveResult {
  /** Another running copy of the game has changed the stored record. */
  conflict?: boolean;
  data?: SavedData | null;
}

export interface LoadResult {
  /** Whether the record is new, or was unknown to the backend when that answered. */
  isNew: boolean;
  /** Whether the player starts from the beginning. */
  isNewUserData: boolean;
  /** Whether the backend has answered in time. */
  backendAvail: boolean;
  data?: SavedData | null;
}

/** Stores the record on the device and in the backend. */
export interface RecordKeeper {
  /** Milliseconds between two ordinary saves. */
  readonly savingDelay?: number;
  /** With `copy`, the result isn't the stored record itself. `patience` limits the wait for the backend. */
  load(copy: boolean, patience?: TimeBudget): Promise<LoadResult>;
  /** Resolves when the device has stored the record as it was at the call. */
  save(data: SavedData): Promise<SaveResult>;
  /**
   * Resolves when the backend has all that was saved so far. Never if another copy of the game took over.
   * Without this, all that was saved counts as delivered.
   */
  delivered?(): Promise<void>;
  /** Returns the record of a new player. What a reset keeps, such as purchases, comes from `data`. */
  reset(data: SavedData): Promise<SaveResult>;
  delete(): Promise<unknown>;
}

/** The player's record in memory, and the only way to store it. */
export class RecordCore {
  /** Changed in place, so that references to it stay valid. */
  readonly data: SavedData = {};

  /** Not cached, because tests give the same record other services. */
  @Inject('sdks', false) private readonly sdks!: Sdks;

  protected isLoaded = false;
  private container: DI | null = null;
  private readonly queue = new SaveQueue(
    async () => !this.isConflict(await this.keeper.save(this.data)),
    () => this.keeper.savingDelay ?? 0,
  );

  setDI(container: DI): void {
    this.container = container;
  }

  getDI(): DI | null {
    return this.container;
  }

  /** False until the player's record has been loaded. */
  get inited(): boolean {
    return this.isLoaded;
  }

  getId(): string | null {
    return this.data.id ?? null;
  }

  /**
   * Stores the whole record soon. Changes made in one turn of the event loop are saved together, so a payment
   * is never stored without its goods. `callback` is called when the device has the record, or with an error,
   * but not after a conflict.
   */
  save(callback?: SaveCallback): void {
    this.checkLoaded();
    this.queue
      .saveSoon()
      .then(
        (isStored) => isStored && callback?.(this.data),
        (error: unknown) => {
          if (callback) callback(this.data, error);
          else console.error('user save error:', error);
        },
      )
      .catch(reportError);
  }

  /** Resolves when all changes made until now are on the device. Fails if they can't be stored. */
  async saved(): Promise<void> {
    this.checkLoaded();
    if (!(await this.queue.saveNow())) throw new Error('Another copy of the game has taken over the record');
  }

  /** Resolves when the backend has all that was on the device at the call. Offline, that may never happen. */
  async delivered(): Promise<void> {
    await this.keeper.delivered?.();
  }

  /**
   * Resolves when the backend has all changes made until now. Offline, that may never happen. Wait for this
   * before the backend may forget a gift: until then, another device can take over a record without it.
   */
  async savedEverywhere(): Promise<void> {
    await this.saved();
    await this.delivered();
  }

  /**
   * Saves nothing until `work` has ended, so that a reward and the note that it was paid are stored together
   * even with an `await` between them. `work` must not wait for pictures, timers, the network or `saved`:
   * after a few seconds the record is saved anyway.
   */
  inOneSave<T>(work: () => Promise<T>): Promise<T> {
    return this.queue.inOneSave(work);
  }

  private checkLoaded(): void {
    if (!this.isLoaded) throw new Error('User attempt save, but user not initiated');
  }

  service<T>(key: string): T {
    if (!this.container) throw new Error(`Cannot create "${key}": the saved data has no DI container`);
    return this.container.create<T>(key);
  }

  protected get keeper(): RecordKeeper {
    return this.service('UserAdapter');
  }

  /** Also tells the game about the conflict. */
  protected isConflict(result: SaveResult): boolean {
    if (result.conflict) globalEvents.emit(GameEvents.CONFLICT);
    return result.conflict === true;
  }

  /** A map in the record, made when it is missing. */
  section<T extends object>(name: string): T {
    if (!this.data[name]) this.data[name] = {};
    return this.data[name] as T;
  }

  /** Reports to statistics. Errors are only logged, as they must not interrupt a payment. */
  report(event: string, data: object, extra?: object): void {
    const warn = (error: unknown): void => console.warn(`"${event}" was not reported:`, error);
    try {
      Promise.resolve(this.sdks.analytics.event(event, data, extra)).catch(warn);
    } catch (error) {
      warn(error);
    }
  }
}
