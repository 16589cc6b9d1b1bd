import { EventEmitter } from '@quorvane/corebits';
import { type Asset, reportError, type Sheet } from '@quorvane/stage';

/** Stands for assets in bundles: tells whether they are there, gets them, lets go of them. */
export abstract class AssetLoader extends EventEmitter {
  /** Whole percent, completed count, total count, the loader. */
  static readonly EVENT_PROGRESS = 'progress';
  /** The error or false, the assets, the loader. */
  static readonly EVENT_COMPLETED = 'completed';

  private ownTotal = 1;
  private ownCompleted = 0;
  private isCompleted = false;

  constructor(private readonly ownDescription?: string) {
    super();
  }

  /** For logs and loading views. */
  get description(): string | undefined {
    return this.ownDescription;
  }

  get totalCount(): number {
    return this.ownTotal;
  }

  get completedCount(): number {
    return this.ownCompleted;
  }

  get completed(): boolean {
    return this.isCompleted;
  }

  get progress(): number {
    return this.totalCount > 0 ? Math.trunc((this.completedCount / this.totalCount) * 100) : 0;
  }

  abstract has(): boolean;
  /** What is loaded already. */
  abstract get(): Asset[];
  abstract load(): Promise<Asset[]>;
  /** Fetches without making anything of it. */
  abstract preload(): Promise<unknown[]>;
  /** Where the pictures lie of what is loaded. */
  abstract sheets(): Promise<Sheet[]>;
  abstract release(): void;
  /** Also what others have loaded from the same bundles. */
  abstract releaseAll(): void;

  protected _setCounts(completed: number, total: number): void {
    this.ownCompleted = completed;
    this.ownTotal = total;
  }

  protected _tellProgress(): void {
    // A group asks all its members how far they are, and that for each of their files.
    if (!this.hasListener(AssetLoader.EVENT_PROGRESS)) return;
    void this.tell(AssetLoader.EVENT_PROGRESS, this.progress, this.completedCount, this.totalCount, this);
  }

  protected async _complete(error: unknown, assets: readonly Asset[]): Promise<void> {
    await this.tell(AssetLoader.EVENT_COMPLETED, error, assets, this);
    this.isCompleted = true;
  }

  /** A listener's fault doesn't make a load fail. */
  private async tell(event: string, ...args: unknown[]): Promise<void> {
    try {
      await this.emit(event, ...args);
    } catch (error) {
      reportError(error);
    }
  }
}
