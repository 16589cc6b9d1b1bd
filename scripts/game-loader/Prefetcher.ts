import { Inject } from '@quorvane/corebits';
import {
  buildQuietly,
  bundles,
  currentPicturesShown,
  fetchQuietly,
  input,
  prepareQuietly,
  Sheet,
} from '@quorvane/stage';
import type { AssetsManagerRequest } from '#scripts/assets-manager/AssetsManagerRequest';
import { AssetsManagerPreloadCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadWindowsStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadWindowsStrategy';
import { AssetsManagerRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerRoomPreviewStrategy';
import { AssetsManagerWindowStrategy } from '#scripts/assets-manager/strategies/AssetsManagerWindowStrategy';
import { isAnythingUnderWay } from '#scripts/common/busy';
import { pause } from '#scripts/common/waits';
import { WINDOWS, type WindowId } from '#scripts/configs/constants/WindowConstants';
import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { requestFor } from '#scripts/fader-manager/FaderManagerAssetsResolver';
import type { FaderManagerController } from '#scripts/fader-manager/FaderManagerController';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { GameLoaderContext } from './GameLoaderContext';
import { isTune, sceneSounds } from './states/soundLists';

const windowRequest = (windowKey: WindowId): AssetsManagerRequest => ({
  strategy: AssetsManagerWindowStrategy.KEY,
  options: { windowKey },
});

/** The close button: its sheet has the frames, headings and buttons of all windows. */
const windowFrames: AssetsManagerRequest = { options: { bundle: 'resources', path: 'ui/windows/close' } };
/** The effect where a coin lands. */
const landing: AssetsManagerRequest = { options: { bundle: 'resources', path: 'ui/skeletons/arrivalAnim' } };
/** Windows whose buttons are in sight in every room. */
const buttonWindows = [WINDOWS.SHOP, WINDOWS.JOURNAL].map(windowRequest);
/** Windows that may open by themselves or from several places, and the characters who speak then. */
const common: readonly AssetsManagerRequest[] = [
  { strategy: AssetsManagerPreloadCharactersStrategy.KEY },
  { strategy: AssetsManagerPreloadWindowsStrategy.KEY },
];

/** Milliseconds from one piece of work to the next. */
const STEP_DELAY = 40;
/** How many copies are built ahead of each part that a window or the board repeats. */
const COPIES = 4;
/** True while the player neither does nor watches anything. */
const isIdle = (): boolean => !input.pressed && !isAnythingUnderWay();

/** Loads what the player's next taps are likely to need, while they look around. */
export class Prefetcher {
  @Inject('FaderManager') private readonly faderManager!: FaderManagerController;
  /** Changes whenever work that is still running has to end. */
  private turn = 0;
  private building: Promise<unknown> = Promise.resolve();
  private readonly ready = new Set<SceneName>();

  constructor(private readonly context: GameLoaderContext) {}

  /** Whether all that the scene needs has been loaded ahead. Only the merge board ever is. */
  isReady(scene: SceneName): boolean {
    return this.ready.has(scene);
  }

  /**
   * Ends when everything is loaded, the connection fails, or the player moves on. What is missing is then
   * loaded when it is needed.
   */
  async begin(scene: SceneName): Promise<void> {
    const turn = ++this.turn;
    const isWanted = (): boolean => this.turn === turn;
    try {
      // The pictures in view load first.
      await currentPicturesShown();
      if (scene === SceneName.Main) await this.prefetchFromRoom(isWanted);
      if (scene === SceneName.Merge) await this.prefetchFromBoard(isWanted);
      await this.fetch(common, isWanted);
      if (scene !== SceneName.Main) return;
      await this.load(buttonWindows, isWanted);
      this.build(buttonWindows, isWanted);
    } catch (error) {
      console.warn('Cannot load assets ahead of time:', error);
    }
  }

  /** Frees the connection for what the player is about to see. */
  stop(): void {
    this.turn++;
  }

  /** Loads what a tap in the room leads to: its tasks or the board. */
  private async prefetchFromRoom(isWanted: () => boolean): Promise<void> {
    const { userStorage, config } = this.context;
    const roomId = userStorage.getParam<number>('currentRoomConfigId') ?? 0;
    const curtain = Object.values(this.faderManager.lookFor({ sceneName: SceneName.Merge }).content);
    const place = boardPlaces[roomId];
    const preview = { strategy: AssetsManagerRoomPreviewStrategy.KEY, options: { roomId } };
    // All windows need the frames, and the board's button to the room shows its picture.
    await this.fetch([windowFrames, preview], isWanted);
    await prepareQuietly(await this.fetch([landing], isWanted), isWanted);
    const next: readonly AssetsManagerRequest[] = [
      ...curtain.filter(Boolean).map(requestFor),
      windowRequest(WINDOWS.META_TASKS),
      { options: { bundle: 'resources', path: config.meta.taskIconPath, isDir: true } },
      // Marks on the board's items, such as webs.
      { options: { bundle: 'resources', path: 'ui/decorators', isDir: true } },
      { options: { bundle: 'resources', path: `scenes/${SceneName.Merge}` } },
      ...(place ? [{ options: { bundle: 'resources', path: place } }] : []),
    ];
    await this.load(next, isWanted);
    this.build(next, isWanted);
    const sheets = await this.fetch(next, isWanted, () => this.itemSheets());
    await prepareQuietly(sheets, isWanted);
    const resources = await bundles.load('resources');
    for (const name of sceneSounds[SceneName.Merge]!) {
      if (!isWanted()) return;
      if (!isTune(name)) await resources.preload(`sounds/${this.context.soundManager.format}/${name}`);
    }
    this.ready.add(SceneName.Merge);
  }

  /**
   * Players who come back from the board with money look at their tasks. The pictures of that window are left
   * to `prefetchFromRoom`.
   */
  private async prefetchFromBoard(isWanted: () => boolean): Promise<void> {
    const itemLine = windowRequest(WINDOWS.MERGE_ITEM_LINE);
    const next = [itemLine, windowRequest(WINDOWS.META_TASKS)];
    await this.load(next, isWanted);
    this.build(next, isWanted);
    await this.fetch([itemLine], isWanted);
  }

  private async load(requests: readonly AssetsManagerRequest[], isWanted: () => boolean): Promise<void> {
    for (const request of requests) {
      if (!isWanted()) return;
      const loader = this.context.assetsManager.getLoaderByRequest(request);
      if (!loader.has()) await loader.load();
    }
  }

  /** Builds loaded windows and scenes ahead, whenever the player is idle. The caller goes on meanwhile. */
  private build(requests: readonly AssetsManagerRequest[], isWanted: () => boolean): void {
    const untilIdle = async (): Promise<boolean> => {
      do await pause(STEP_DELAY);
      while (isWanted() && !isIdle());
      return isWanted();
    };
    this.building = this.building
      .then(() => {
        if (!isWanted()) return;
        const loaders = requests.map((request) => this.context.assetsManager.getLoaderByRequest(request));
        return buildQuietly(
          loaders.flatMap((loader) => loader.get()),
          untilIdle,
          COPIES,
        );
      })
      .catch((error) => console.warn('Cannot build prefabs ahead of time:', error));
  }

  /** Loads the assets, then the sheets with their pictures and `moreSheets`. Returns all these sheets. */
  private async fetch(
    requests: readonly AssetsManagerRequest[],
    isWanted: () => boolean,
    moreSheets: () => Sheet[] = () => [],
  ): Promise<Sheet[]> {
    await this.load(requests, isWanted);
    if (!isWanted()) return [];
    const loaders = requests.map((request) => this.context.assetsManager.getLoaderByRequest(request));
    const sheets = (await Promise.all(loaders.map((loader) => loader.sheets()))).flat();
    sheets.push(...moreSheets());
    await fetchQuietly(sheets, isWanted);
    return sheets;
  }

  /** The sheets with the pictures of what lies on the board. */
  private itemSheets(): Sheet[] {
    const { userStorage, roomMetaHelper } = this.context;
    return Object.values(userStorage.getMergeItems()).flatMap(({ id }) => {
      const sheet = roomMetaHelper.getMergeItemView(id)?.texture;
      return sheet instanceof Sheet ? [sheet] : [];
    });
  }
}
