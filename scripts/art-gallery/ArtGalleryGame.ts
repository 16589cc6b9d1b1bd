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
  /** In pixels. */
  width: number;
  height: number;
  /** The player's points. */
  resourceAmount: number;
  /** What the whole picture costs. */
  levelPrice: number;
}

export interface StartOptions extends PictureOptions {
  mask: Mask;
  /** Has the size of the picture. */
  overlay: Node;
  /** Takes the strokes. */
  interactionNode: Node;
  /** As it was saved. */
  progress?: string | null;
}

/** A picture that the player scratches free with event points. */
export class ArtGalleryGame extends EventEmitter {
  static readonly EVENT_SYNC_PROGRESS = 'EVENT_SYNC_PROGRESS';
  static readonly EVENT_PROGRESS_CHANGE = 'EVENT_PROGRESS_CHANGE';
  static readonly EVENT_OUT_OF_RESOURCE = 'EVENT_OUT_OF_RESOURCE';
  static readonly EVENT_RESOURCE_CHANGE = 'EVENT_RESOURCE_CHANGE';

  private readonly painter: Painter;
  private loaded = false;

  constructor(private readonly options: ArtGalleryGameOptions) {
    super();
    this.painter = options.painter;
  }

  /** Before, there is nothing worth saving. */
  get isLoaded(): boolean {
    return this.loaded;
  }

  async start(options: StartOptions): Promise<void> {
    const { mask, overlay, interactionNode, width, height, progress } = options;
    const pixels = this.readProgress(progress) ?? new Uint8Array(width * height);
    await this.painter.init(width, height, this.options.painterConfig);
    await this.painter.initModules({ render: { mask, overlay }, interaction: { interactionNode } });
    this.resource.setResource(options.resourceAmount);
    this.resource.setPixelPrice(this.priceOf(options));
    this.listen();
    await this.show(pixels);
  }

  /** Completes when nothing is left to be handled. */
  stop(): Promise<void> {
    return this.progress.disable();
  }

  /** A new picture of the same size, all covered. */
  async restart(options: PictureOptions): Promise<void> {
    this.progress.enable();
    this.progress.resetProgress();
    this.resource.setPixelPrice(this.priceOf(options));
    this.resource.setResource(options.resourceAmount);
    await this.show(new Uint8Array(options.width * options.height));
  }

  getResourceAmount(): number {
    return this.resource.getResource();
  }

  /** Enough for a pixel. */
  canPaint(): boolean {
    return this.resource.hasResource();
  }

  setResourceAmount(amount: number): void {
    this.resource.setResource(amount);
  }

  getCompressedProgress(): string {
    return this.options.progressAdapter.compressSync(this.progress.progressStore ?? []);
  }

  getComputedValues(): ComputedValues {
    const { progress, isComplete } = this.progress;
    return { progress, isComplete };
  }

  getProgressValue(): number {
    return this.progress.progress;
  }

  buildRewardsListData(
    config: GalleryConfig,
    paintingIndex: number,
    rewardsState?: readonly boolean[] | null,
  ): RewardsListData {
    return buildRewardsListData(config, paintingIndex, rewardsState);
  }

  private get progress(): ProgressModule {
    return this.module<ProgressModule>('progress');
  }
  private get resource(): ResourceModule {
    return this.module<ResourceModule>('resource');
  }

  private module<M extends PainterModule>(key: string): M {
    return this.painter.getModule(key) as M;
  }

  private priceOf({ width, height, levelPrice }: PictureOptions): number {
    const needed = this.module<AutoWinModule>('autoWin').getAutoWinProgress();
    return getPixelPrice(levelPrice, width * height, needed);
  }

  /** A damaged text can't be mended: the player rather begins anew than is shut out of the event. */
  private readProgress(text: string | null | undefined): Uint8Array | null {
    if (!text) return null;
    try {
      return this.options.progressAdapter.decompressSync(text);
    } catch (error) {
      reportError(error);
      return null;
    }
  }

  private async show(pixels: Uint8Array): Promise<void> {
    this.painter.loadStores({ progress: pixels });
    this.loaded = true;
    await this.painter.start();
  }

  private listen(): void {
    this.progress.on(ProgressModule.EVENT_SYNC, () => this.emit(ArtGalleryGame.EVENT_SYNC_PROGRESS));
    this.progress.subscribeToChanges((_progress: number, isComplete: boolean) => {
      if (isComplete) this.stop().catch(reportError);
      return this.emit(ArtGalleryGame.EVENT_PROGRESS_CHANGE);
    });
    this.resource.subscribeToChanges(() => this.emit(ArtGalleryGame.EVENT_RESOURCE_CHANGE));
    let wasToldAtStart = false;
    this.resource.on(ResourceModule.EVENT_OUT_OF_RESOURCE, (reason: string) => {
      // The stroke may still go on, and a finished picture needs no more points.
      if (reason === ResourceModule.OUT_OF_RESOURCE_ON_MOVE || this.progress.isComplete) return;
      // Once for each stroke, or the offer would come back as soon as it is closed.
      const isRepeated = wasToldAtStart && reason === ResourceModule.OUT_OF_RESOURCE_ON_END;
      wasToldAtStart = reason === ResourceModule.OUT_OF_RESOURCE_ON_START;
      if (!isRepeated) return this.emit(ArtGalleryGame.EVENT_OUT_OF_RESOURCE);
    });
  }
}
