import type { ChangedPixel } from '../../ChangedPixel';
import type { AbstractStore } from '../../stores/AbstractStore';
import { PainterModule, type PainterModuleOptions } from '../PainterModule';

export interface ProgressModuleOptions extends PainterModuleOptions {
  /** The store whose changes count as progress. */
  progressStoreKey: string;
  /** The number of batches after which progress should be saved. */
  syncChangesCount?: number;
  /** Progress should also be saved after a pause of this many milliseconds. */
  syncActivityTimeout?: number;
}

/** Counts the correct pixels and emits `EVENT_SYNC` when it is time to save them. */
export class ProgressModule extends PainterModule {
  /**
   * Progress should be saved now. The arguments: the progress, whether the picture is complete, and one of
   * the types below.
   */
  static readonly EVENT_SYNC = 'sync';
  static readonly SYNC_TYPE_COUNTER = 'counter';
  static readonly SYNC_TYPE_NO_ACTIVITY = 'noActivity';

  private allPixels = 0;
  private correctPixels = 0;
  private unsyncedBatches = 0;
  private idleTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly options: ProgressModuleOptions) {
    super(options);
  }

  /** From 0 to 1. */
  get progress(): number {
    return this.allPixels === 0 ? 0 : this.correctPixels / this.allPixels;
  }
  get isComplete(): boolean {
    return this.correctPixels === this.allPixels;
  }
  get progressStore(): AbstractStore | undefined {
    return this._painter.getStore(this.options.progressStoreKey);
  }

  /** Call this before another picture starts, since a start adds to the count. */
  resetProgress(): void {
    if (this.correctPixels === 0) return;
    this.correctPixels = 0;
    void this._emitChange(this.progress, this.isComplete);
  }

  protected override _init(): void {
    this.allPixels = this._world.width * this._world.height;
  }

  protected override _beforeHandlingChanges(changes: readonly ChangedPixel[], isStart: boolean): boolean {
    const before = this.correctPixels;
    let isProgress = false;
    for (const change of changes) {
      // At the start, `becameIncorrect` is true for all incorrect pixels, though none was counted before.
      if (change.becameCorrect) this.correctPixels++;
      else if (change.becameIncorrect && !isStart) this.correctPixels--;
      if (!isStart && change.storeChanged(this.options.progressStoreKey)) isProgress = true;
    }
    if (this.correctPixels !== before) void this._emitChange(this.progress, this.isComplete);
    return isProgress;
  }

  protected override async _handleChanges(): Promise<void> {
    this.unsyncedBatches++;
    if (this.unsyncedBatches < (this.options.syncChangesCount || 10)) return;
    // Otherwise a second save could be requested while this one is still running.
    clearTimeout(this.idleTimer);
    await this.sync(ProgressModule.SYNC_TYPE_COUNTER);
  }

  protected override _afterHandlingLastChangesInQueue(): void {
    clearTimeout(this.idleTimer);
    if (!this._isEnabled) return;
    this.idleTimer = setTimeout(() => {
      if (this._isEnabled) void this.sync(ProgressModule.SYNC_TYPE_NO_ACTIVITY);
    }, this.options.syncActivityTimeout || 10_000);
  }

  private sync(type: string): Promise<unknown> {
    this.unsyncedBatches = 0;
    return this.emit(ProgressModule.EVENT_SYNC, this.progress, this.isComplete, type);
  }
}
