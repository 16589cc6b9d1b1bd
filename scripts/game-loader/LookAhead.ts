import { Inject } from '@quorvane/corebits';
import { bringQuietly, bundles, fetchQuietly, Sheet } from '@quorvane/stage';
import type { AssetsManagerRequest } from '../assets-manager/AssetsManagerRequest';
import { AssetsManagerPreloadCharactersStrategy } from '../assets-manager/strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadWindowsStrategy } from '../assets-manager/strategies/AssetsManagerPreloadWindowsStrategy';
import { AssetsManagerRoomPreviewStrategy } from '../assets-manager/strategies/AssetsManagerRoomPreviewStrategy';
import { AssetsManagerWindowStrategy } from '../assets-manager/strategies/AssetsManagerWindowStrategy';
import { WINDOWS, type WindowId } from '../configs/constants/WindowConstants';
import { boardPlaces } from '../configs/meta/boardPlaces';
import { requestFor } from '../fader-manager/FaderManagerAssetsResolver';
import type { FaderManagerController } from '../fader-manager/FaderManagerController';
import { SceneName } from '../scene-manager/SceneName';
import type { GameLoaderContext } from './GameLoaderContext';
import { isTune, sceneSounds } from './states/soundLists';

const windowRequest = (windowKey: WindowId): AssetsManagerRequest => ({
  strategy: AssetsManagerWindowStrategy.KEY,
  options: { windowKey },
});

/** On its sheet lie the frames, headings and buttons of all windows. */
const windowFrames: AssetsManagerRequest = { options: { bundle: 'resources', path: 'ui/windows/close' } };
/** What may open by itself or from several places, and who speaks then. */
const common: readonly AssetsManagerRequest[] = [
  { strategy: AssetsManagerPreloadCharactersStrategy.KEY },
  { strategy: AssetsManagerPreloadWindowsStrategy.KEY },
];

/** Gets what the player's next taps are likely to want, while he looks around. */
export class LookAhead {
  @Inject('FaderManager') private readonly faderManager!: FaderManagerController;
  private turn = 0;
  private readonly ready = new Set<SceneName>();

  constructor(private readonly context: GameLoaderContext) {}

  /** Nothing of the scene is still to come. */
  isReady(scene: SceneName): boolean {
    return this.ready.has(scene);
  }

  /** Ends when all is there, the line fails, or the player goes on. What is missing then comes when it is wanted. */
  async begin(scene: SceneName): Promise<void> {
    const turn = ++this.turn;
    const isWanted = (): boolean => this.turn === turn;
    try {
      if (scene === SceneName.Main) await this.followRoom(isWanted);
      if (scene === SceneName.Merge) await this.fetch([windowRequest(WINDOWS.MERGE_ITEM_LINE)], isWanted);
      await this.fetch(common, isWanted);
    } catch (error) {
      console.warn('Not fetched ahead:', error);
    }
  }

  /** Whatever the player is about to see needs the whole line. */
  stop(): void {
    this.turn++;
  }

  /** From the room a tap leads to its tasks or to the board. */
  private async followRoom(isWanted: () => boolean): Promise<void> {
    const { userStorage, config } = this.context;
    const roomId = userStorage.getParam<number>('currentRoomConfigId') ?? 0;
    const curtain = Object.values(this.faderManager.lookFor({ sceneName: SceneName.Merge }).content);
    const place = boardPlaces[roomId];
    const preview = { strategy: AssetsManagerRoomPreviewStrategy.KEY, options: { roomId } };
    await this.fetch([windowFrames, preview], isWanted);
    const next: readonly AssetsManagerRequest[] = [
      ...curtain.filter(Boolean).map(requestFor),
      windowRequest(WINDOWS.META_TASKS),
      { options: { bundle: 'resources', path: config.meta.taskIconPath, isDir: true } },
      { options: { bundle: 'resources', path: 'ui/decorators', isDir: true } },
      { options: { bundle: 'resources', path: `scenes/${SceneName.Merge}` } },
      ...(place ? [{ options: { bundle: 'resources', path: place } }] : []),
    ];
    const sheets = await this.fetch(next, isWanted, () => this.itemSheets());
    await bringQuietly(sheets, isWanted);
    const resources = await bundles.load('resources');
    for (const name of sceneSounds[SceneName.Merge]!) {
      if (!isWanted()) return;
      if (!isTune(name)) await resources.preload(`sounds/${this.context.soundManager.format}/${name}`);
    }
    this.ready.add(SceneName.Merge);
  }

  /** Answers where the pictures lie. */
  private async fetch(
    requests: readonly AssetsManagerRequest[],
    isWanted: () => boolean,
    others: () => Sheet[] = () => [],
  ): Promise<Sheet[]> {
    const sheets: Sheet[] = [];
    for (const request of requests) {
      if (!isWanted()) return [];
      const loader = this.context.assetsManager.getLoaderByRequest(request);
      if (!loader.has()) await loader.load();
      sheets.push(...(await loader.sheets()));
    }
    sheets.push(...others());
    await fetchQuietly(sheets, isWanted);
    return sheets;
  }

  /** Of what lies on the board. */
  private itemSheets(): Sheet[] {
    const { userStorage, roomMetaHelper } = this.context;
    return Object.values(userStorage.getMergeItems()).flatMap(({ id }) => {
      const sheet = roomMetaHelper.getMergeItemView(id)?.texture;
      return sheet instanceof Sheet ? [sheet] : [];
    });
  }
}
