import {
  type AutoWinModule,
  type Painter,
  type PainterConfig,
  type PainterModule,
  type ProgressAdapter,
  ProgressModule,
  ResourceModule,
} from '@quorvane/brushwork';
import { EventEmitter } from '@quorvane/corebits';
import { type Mask, type Node, reportError } from '@quorvane/stage';
import type { GalleryConfig } from '#scripts/configs/event-games/events/galleries';
import type { ComputedValues } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { buildRewardsListData, type RewardsListData } from './buildRewardsListData';
import { getPixelPrice } from './getPixelPrice';

export interface ArtGalleryGameOptions {
  painter: Painter;
  painterConfig: PainterConfig;
  progressAdapter: ProgressAdapter;
}

export interface PictureOptions {
  /** In pixels. A pixel is what the player pays for, and covers more than one unit of the scene. */
  width: number;
  height: number;
  /** The player's points. */
  resourceAmount: number;
  /** Price of the whole picture, in points. */
  levelPrice: number;
}

export interface StartOptions extends PictureOptions {
  mask: Mask;
  /** The cloth over the picture, which has the same size. */
  overlay: Node;
  /** Receives the player's strokes. */
  interactionNode: Node;
  /** The saved progress. */
  progress?: string | null;
}

/** A picture that the player scratches free, paying with event points. */
export class ArtGalleryGame extends EventEmitter {
  /** The picture must be saved, after many changes or a pause. */
  static readonly EVENT_SYNC_PROGRESS = 'EVENT_SYNC_PROGRESS';
  /** The scratched part of the picture has changed. */
  static readonly EVENT_PROGRESS_CHANGE = 'EVENT_PROGRESS_CHANGE';
  /** A stroke has begun or ended without points for another pixel. */
  static readonly EVENT_OUT_OF_RESOURCE = 'EVENT_OUT_OF_RESOURCE';
  /** The number of points has changed. */
  static readonly EVENT_RESOURCE_CHANGE = 'EVENT_RESOURCE_CHANGE';

  private readonly _painter: Painter;
  private _loaded = false;

  constructor(private readonly _options: ArtGalleryGameOptions) {
    super();
    this._painter = _options.painter;
  }

  /** While false, there is nothing worth saving. */
  get isLoaded(): boolean {
    return this._loaded;
  }

  async start(options: StartOptions): Promise<void> {
    const { mask, overlay, interactionNode, width, height, progress } = options;
    const pixels = (await this._readProgress(progress)) ?? new Uint8Array(width * height);
    await this._painter.init(width, height, this._options.painterConfig);
    await this._painter.initModules({ render: { mask, overlay }, interaction: { interactionNode } });
    this._resource.setResource(options.resourceAmount);
    this._resource.setPixelPrice(this._priceOf(options));
    this._listen();
    await this._show(pixels);
  }

  /** Completes when the changes that are being counted are done. Those that still wait are dropped. */
  stop(): Promise<void> {
    return this._progress.disable();
  }

  /** Starts a new, fully covered picture of the same size. */
  async restart(options: PictureOptions): Promise<void> {
    this._progress.enable();
    this._progress.resetProgress();
    this._resource.setPixelPrice(this._priceOf(options));
    this._resource.setResource(options.resourceAmount);
    await this._show(new Uint8Array(options.width * options.height));
  }

  getResourceAmount(): number {
    return this._resource.getResource();
  }

  /** True if the points are enough for at least one pixel. */
  canPaint(): boolean {
    return this._resource.hasResource();
  }

  setResourceAmount(amount: number): void {
    this._resource.setResource(amount);
  }

  getCompressedProgress(): string {
    return this._options.progressAdapter.compressSync(this._progress.progressStore ?? []);
  }

  getComputedValues(): ComputedValues {
    const { progress, isComplete } = this._progress;
    return { progress, isComplete };
  }

  getProgressValue(): number {
    return this._progress.progress;
  }

  buildRewardsListData(
    config: GalleryConfig,
    paintingIndex: number,
    rewardsState?: readonly boolean[] | null,
  ): RewardsListData {
    return buildRewardsListData(config, paintingIndex, rewardsState);
  }

  private get _progress(): ProgressModule {
    return this._module<ProgressModule>('progress');
  }
  private get _resource(): ResourceModule {
    return this._module<ResourceModule>('resource');
  }

  private _module<M extends PainterModule>(key: string): M {
    return this._painter.getModule(key) as M;
  }

  private _priceOf({ width, height, levelPrice }: PictureOptions): number {
    const needed = this._module<AutoWinModule>('autoWin').getAutoWinProgress();
    return getPixelPrice(levelPrice, width * height, needed);
  }

  /**
   * Damaged progress can't be repaired, and starting over is better for the player than being shut out of the
   * event.
   */
  private async _readProgress(text: string | null | undefined): Promise<Uint8Array | null> {
    if (!text) return null;
    try {
      return await this._options.progressAdapter.decompress(text);
    } catch (error) {
      reportError(error);
      return null;
    }
  }

  private async _show(pixels: Uint8Array): Promise<void> {
    this._painter.loadStores({ progress: pixels });
    this._loaded = true;
    await this._painter.start();
  }

  private _listen(): void {
    this._progress.on(ProgressModule.EVENT_SYNC, () => this.emit(ArtGalleryGame.EVENT_SYNC_PROGRESS));
    this._progress.subscribeToChanges((_progress: number, isComplete: boolean) => {
      // No later save is needed: the scene saves a finished picture itself, as its last reward is due.
      if (isComplete) this.stop().catch(reportError);
      return this.emit(ArtGalleryGame.EVENT_PROGRESS_CHANGE);
    });
    let wasEmittedAtStart = false;
    this._resource.subscribeToChanges(() => {
      // The player has points again. When these run out, he gets a new offer.
      if (this.canPaint()) wasEmittedAtStart = false;
      return this.emit(ArtGalleryGame.EVENT_RESOURCE_CHANGE);
    });
    this._resource.on(ResourceModule.EVENT_OUT_OF_RESOURCE, (reason: string) => {
      // The stroke may still go on, and a finished picture needs no more points.
      if (reason === ResourceModule.OUT_OF_RESOURCE_ON_MOVE || this._progress.isComplete) return;
      // Emitted once per stroke: otherwise the offer would come back as soon as it is closed.
      const isRepeated = wasEmittedAtStart && reason === ResourceModule.OUT_OF_RESOURCE_ON_END;
      wasEmittedAtStart = reason === ResourceModule.OUT_OF_RESOURCE_ON_START;
      if (!isRepeated) return this.emit(ArtGalleryGame.EVENT_OUT_OF_RESOURCE);
    });
  }
}
