import { EventEmitter } from '@quorvane/corebits';
import { type Asset, reportError, type Sheet } from '@quorvane/stage';

/** Checks for, loads and releases a set of assets in bundles. */
export abstract class AssetLoader extends EventEmitter {
  /** Emitted with the progress in whole percent, the completed count, the total count and the loader. */
  static readonly EVENT_PROGRESS = 'progress';
  /**
   * Emitted with false, or with the error that made a group fail, and with the assets and the loader. For
   * loading views; those of the game don't need it.
   */
  static readonly EVENT_COMPLETED = 'completed';

  private ownTotal = 1;
  private ownCompleted = 0;
  private isCompleted = false;

  constructor(private readonly ownDescription?: string) {
    super();
  }

  /** For logs and loading views. The game doesn't read it. */
  get description(): string | undefined {
    return this.ownDescription;
  }

  get totalCount(): number {
    return this.ownTotal;
  }

  get completedCount(): number {
    return this.ownCompleted;
  }

  /** Also true after a group has failed. */
  get completed(): boolean {
    return this.isCompleted;
  }

  get progress(): number {
    return this.totalCount > 0 ? Math.trunc((this.completedCount / this.totalCount) * 100) : 0;
  }

  abstract has(): boolean;
  /** Returns the assets that are already loaded. Throws while one of their bundles isn't open. */
  abstract get(): Asset[];
  abstract load(): Promise<Asset[]>;
  /** Downloads the assets so that a later `load` is quick. Until then `has` and `get` don't find them. */
  abstract preload(): Promise<unknown[]>;
  abstract release(): void;
  /** Also releases what others have loaded from the same bundles. */
  abstract releaseAll(): void;

  /** The sheets that hold the pictures of the loaded assets. By default none, so they aren't loaded ahead. */
  async sheets(): Promise<Sheet[]> {
    return [];
  }

  protected _setCounts(completed: number, total: number): void {
    this.ownCompleted = completed;
    this.ownTotal = total;
  }

  protected _tellProgress(): void {
    // Counting is costly: for each file, a group asks all its members how far they are.
    if (!this.hasListener(AssetLoader.EVENT_PROGRESS)) return;
    void this.tell(AssetLoader.EVENT_PROGRESS, this.progress, this.completedCount, this.totalCount, this);
  }

  protected async _complete(error: unknown, assets: readonly Asset[]): Promise<void> {
    await this.tell(AssetLoader.EVENT_COMPLETED, error, assets, this);
    this.isCompleted = true;
  }

  /** A failing listener must not make the load fail. */
  private async tell(event: string, ...args: unknown[]): Promise<void> {
    try {
      await this.emit(event, ...args);
    } catch (error) {
      reportError(error);
    }
  }
}
