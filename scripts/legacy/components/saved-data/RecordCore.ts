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
  isNew: boolean;
  isNewUserData: boolean;
  backendAvail: boolean;
  data?: SavedData | null;
}

/** Stores the record on the device and in the backend. */
export interface RecordKeeper {
  /** Milliseconds between two ordinary saves. */
  readonly savingDelay?: number;
  /** `patience` is for the backend's answers. */
  load(copy: boolean, patience?: TimeBudget): Promise<LoadResult>;
  /** Ends when the device has the record, as it was at the call. */
  save(data: SavedData): Promise<SaveResult>;
  /** Ends when the backend has all that was saved until now. Never, when another copy of the game has taken over. */
  delivered(): Promise<void>;
  reset(data: SavedData): Promise<SaveResult>;
  delete(): Promise<unknown>;
}

/** The record itself, and the one way to store it. */
export class RecordCore {
  /** Changed in place, so that references to it stay good. */
  readonly data: SavedData = {};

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
   * Stores the whole record soon. What changes within one turn is saved together: a payment never without its
   * goods. `callback` is called when the device has it.
   */
  save(callback?: SaveCallback): void {
    this.checkLoaded();
    this.queue
      .save()
      .then(
        (isStored) => isStored && callback?.(this.data),
        (error: unknown) => {
          if (callback) callback(this.data, error);
          else console.error('The record could not be saved:', error);
        },
      )
      .catch(reportError);
  }

  /** Ends when all that has changed until now is on the device, and fails when it can't be. */
  async saved(): Promise<void> {
    this.checkLoaded();
    if (!(await this.queue.saved())) throw new Error('Another copy of the game has taken over the record');
  }

  /** Ends when the backend has all that was on the device at the call; later or never if offline. */
  delivered(): Promise<void> {
    return this.keeper.delivered();
  }

  /**
   * Ends when the backend has all that has changed until now; later or never if offline. Before that another
   * device may take over the record, and what was paid into this one is lost: the backend mustn't forget a
   * gift yet.
   */
  async savedEverywhere(): Promise<void> {
    await this.saved();
    await this.delivered();
  }

  /**
   * For a payment and its mark with a wait between them: they are always saved together. `work` must never
   * wait for pictures, time, the network or `saved`.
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

  protected isConflict(result: SaveResult): boolean {
    if (result.conflict) globalEvents.emit(GameEvents.CONFLICT);
    return result.conflict === true;
  }

  /** A map in the record, made when it is missing. */
  section<T extends object>(name: string): T {
    if (!this.data[name]) this.data[name] = {};
    return this.data[name] as T;
  }

  /** Statistics must never stand between a payment and what was paid for. */
  report(event: string, data: object, extra?: object): void {
    const warn = (error: unknown): void => console.warn(`"${event}" was not reported:`, error);
    try {
      Promise.resolve(this.sdks.analytics.event(event, data, extra)).catch(warn);
    } catch (error) {
      warn(error);
    }
  }
}
