import { director, globals } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { ILoadSceneOptions } from '#scripts/scene-manager/ILoadSceneOptions';
import type { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import type { LoadingData } from '#scripts/scene-manager/SceneManagerContext';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { BaseFader } from './BaseFader';
import type { CrossSceneFader } from './CrossSceneFader';
import type { FaderConfigType, FaderShowCondition } from './FaderConfigType';
import { FaderManagerUIConfig } from './FaderManagerUIConfig';

interface Collaborators {
  sceneFaderContext: SceneFaderContext;
  eventGameManager: EventGameManager;
  userStorage: Pick<UserStorage, 'getParam'>;
}

/** What covers the screen. If it can't tell when it is `closed`, its whole fade-in is awaited. */
type Curtain = BaseFader &
  Pick<CrossSceneFader, 'prepare' | 'initLogo' | 'disableLogo' | 'disableVersion' | 'setLoadingTextVisible'> &
  Pick<CrossSceneFader, 'enableAgeRating' | 'enableProgressBar' | 'enablePercentView'> &
  Pick<CrossSceneFader, 'updateProgressBarByValue' | 'updateProgressBarByPercent' | 'setCallbackProgress'> &
  Partial<Pick<CrossSceneFader, 'isClosed' | 'closed'>>;

/** The only access to the curtain: chooses its look and passes on what it should do. */
export class FaderManagerController {
  private readonly sceneFaderContext: SceneFaderContext;
  private readonly eventGameManager: EventGameManager;
  private readonly userStorage: Pick<UserStorage, 'getParam'>;
  private curtain: Curtain | null = null;
  /** The last fade-in that `closeCurtain` has started. */
  private fadingIn: Promise<void> = Promise.resolve();
  /** The logo and the loading text may be requested before the curtain exists, which then shows them. */
  private hasLogo = false;
  private hasLoadingText = false;
  /** Scenes, and rooms of the main scene, that this run has loaded before. */
  private readonly loadedPlaces = new Set<unknown>();

  constructor({ sceneFaderContext, eventGameManager, userStorage }: Collaborators) {
    this.sceneFaderContext = sceneFaderContext;
    this.eventGameManager = eventGameManager;
    this.userStorage = userStorage;
  }

  setComponentInstance(curtain: Curtain): void {
    this.curtain = curtain;
    if (this.hasLogo) curtain.initLogo();
    if (this.hasLoadingText) curtain.setLoadingTextVisible(true);
  }

  /** Whether the curtain is closed. It also counts as closed while it fades. */
  get isClosed(): boolean {
    return this.curtain?.isClosed ?? false;
  }

  /** Completes when the curtain has its look for the scene change. */
  async prepare(options: ILoadSceneOptions): Promise<void> {
    const { curtain } = this;
    if (!curtain) return;
    const look = this.lookFor(options);
    const isRepeat = this.isRepeat(options.sceneName);
    curtain.updateProgressBarByPercent(0);
    curtain.enableProgressBar(!isRepeat && options.enableProgress === true);
    curtain.enablePercentView(options.showPercent === true);
    curtain.enableAgeRating(options.showAgeRating === true);
    await curtain.prepare(look);
  }

  /**
   * Completes when the scene is hidden. The next one can be made while the curtain stays closed for its
   * minimum time.
   */
  async closeCurtain(): Promise<void> {
    this.fadingIn = this.fadeIn();
    await Promise.race([this.fadingIn, this.curtain?.closed ?? this.fadingIn]);
  }

  /** Completes when the curtain has been closed for its minimum time. */
  untilMinimumTime(): Promise<void> {
    return this.fadingIn;
  }

  async fadeIn(): Promise<void> {
    await this.curtain?.doFadeIn();
  }

  async fadeOut(): Promise<void> {
    await this.fadingIn;
    await this.curtain?.doFadeOut();
    this.sceneFaderContext.finishSceneChange();
  }

  reset(): void {
    this.curtain?.reset();
  }

  updateProgress(progress: LoadingData): void {
    this.curtain?.updateProgressBarByValue(progress);
  }

  startFakeProgress(percent: number, milliseconds: number): void {
    this.curtain?.startFakeProgress(percent, milliseconds);
  }

  stopFakeProgress(): void {
    this.curtain?.stopFakeProgress();
  }

  setCallbackProgress(callback: (progress: number) => void): void {
    this.curtain?.setCallbackProgress(callback);
  }

  initLogo(): void {
    this.hasLogo = true;
    this.curtain?.initLogo();
  }

  setLoadingTextVisible(isVisible: boolean): void {
    this.hasLoadingText = isVisible;
    this.curtain?.setLoadingTextVisible(isVisible);
  }

  disableLogo(): void {
    this.curtain?.disableLogo();
  }

  disableVersion(): void {
    this.curtain?.disableVersion();
  }

  /** Returns the most specific look that fits. */
  lookFor({ sceneName, faderConfigOverride }: ILoadSceneOptions): FaderConfigType {
    // Only the default look can be requested: the conditions of all others also have a value.
    const requestedType = faderConfigOverride as FaderShowCondition['type'] | undefined;
    return (
      (requestedType && findLook(requestedType)) ??
      this.lookOfEvents(sceneName) ??
      findLook('scene', sceneName) ??
      findLook('room', this.currentRoom) ??
      findLook('default')!
    );
  }

  /** Events only change the curtain's look on the way to and from the merge board. */
  private lookOfEvents(sceneName: string): FaderConfigType | undefined {
    // The first two are normally the same: the scene that the player leaves.
    const scenes: unknown[] = [director.scene?.name, globals.prevScene, sceneName];
    if (!scenes.includes(SceneName.Merge) || !this.eventGameManager.inited) return undefined;
    const looks = this.eventGameManager
      .getActiveEvents()
      .map(({ eventName }) => findLook('event', eventName));
    return looks.findLast((look) => look !== undefined);
  }

  /** Remembers the scene or room. If it was loaded before, it loads quickly and needs no progress bar. */
  private isRepeat(sceneName: string): boolean {
    const place = sceneName === SceneName.Main ? `room ${this.currentRoom}` : sceneName;
    const isKnown = this.loadedPlaces.has(place);
    this.loadedPlaces.add(place);
    return isKnown;
  }

  private get currentRoom(): number | undefined {
    return this.userStorage.getParam<number>('currentRoomConfigId');
  }
}

function findLook(type: FaderShowCondition['type'], value?: string | number): FaderConfigType | undefined {
  const fits = (condition: FaderShowCondition): boolean =>
    condition.type === type && String(condition.value) === String(value);
  return FaderManagerUIConfig.find(({ conditions }) => conditions.length > 0 && conditions.every(fits));
}

declare module '#scripts/common/services' {
  interface Services {
    FaderManager: FaderManagerController;
  }
}
