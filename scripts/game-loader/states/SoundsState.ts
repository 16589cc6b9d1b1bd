import { Inject } from '@quorvane/corebits';
import { withTimeout } from '@quorvane/hostlink';
import { AudioClip, audio, bundles, currentPicturesShown, globalEvents, onReset } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { LoadingState } from '../LoadingState';
import { eventSounds, isTune, roomSounds, sceneSounds } from './soundLists';

/** Seconds for which the player waits for the sounds at most. */
const TIMEOUT = 4;

/** Sounds requested in this run, so that none is requested twice. */
const requested = new Set<string>();
onReset(() => requested.clear());

/** Loads the sounds that play soon. The player needn't wait for one that can't be loaded. */
export class SoundsState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderSoundsStateProgress';
  @Inject('EventGameManager') private readonly eventGameManager!: EventGameManager;

  protected override async _load(): Promise<void> {
    this.context.asyncEmitAnalyticsEvent('game', 'preloadSoundsStarted');
    const resources = await bundles.load('resources');
    const names = new Set(
      [...this.soundsOfScene(), ...this.soundsOfEvents()].filter((name) => !requested.has(name)),
    );
    for (const name of names) requested.add(name);
    const folder = `sounds/${this.context.soundManager.format}`;
    const effects = [...names].filter((name) => !isTune(name));
    const loading = Promise.allSettled(
      effects.map(async (name, index) => {
        const progress = this._progressOf(`${SoundsState.PROGRESS_KEY}-${index}`);
        audio.prepareEffect(await resources.load(`${folder}/${name}`, progress, AudioClip));
      }),
    );
    // Tunes are long files, so loading doesn't wait for them.
    void this.untilFirstView().then(() => {
      for (const tune of [...names].filter(isTune))
        resources.load(`${folder}/${tune}`, undefined, AudioClip, 'preload').catch(() => {});
    });
    await withTimeout(loading, TIMEOUT, 'loading sounds').catch((error) => console.warn(String(error)));
  }

  /**
   * Music plays from the first touch on, which also requests it. Until then, the first view has the
   * connection to itself.
   */
  private async untilFirstView(): Promise<void> {
    if (!this.context.isFirstLoad) return;
    await new Promise<void>((resolve) => globalEvents.once(SceneEvents.GAME_LOADED, resolve));
    await currentPicturesShown();
  }

  private soundsOfScene(): string[] {
    const { sceneName = '' } = this._sceneContext.loadSceneOptions ?? {};
    if (sceneName !== SceneName.Main) return [...(sceneSounds[sceneName] ?? [])];
    const { isFirstLoad, roomMetaHelper, userStorage } = this.context;
    // The record still names the last session's room, and is only corrected when the room is loaded.
    const lastOpenId = roomMetaHelper.getLastOpenRoom()?.roomId;
    return roomSounds((isFirstLoad ? lastOpenId : userStorage.getParam<number>('currentRoomConfigId')) ?? 0);
  }

  private soundsOfEvents(): string[] {
    return this.eventGameManager.getActiveEvents().flatMap(({ eventName }) => eventSounds[eventName] ?? []);
  }
}
