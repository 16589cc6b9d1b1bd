import type { ActionManager, BackdropManager, PresenterManager, WindowManager } from '@quorvane/playrig';
import type { RewardCreator } from '@quorvane/tesselix/view';
import { service } from '../../meta/components/helpers/services';
import type { MergeGameManager } from '../game/MergeGameManager';
import type { OpenWindows } from '../neighbours';
import type { Analytics } from '../presentation/neighbours';
import type { SceneEventGames } from './neighbours';

/** What the merge scene finds by name, when it needs it. */
export const sceneServices = {
  get actionManager(): ActionManager {
    return service('ActionManager');
  },
  get backdropManager(): BackdropManager {
    return service('BackdropManager');
  },
  get eventGameManager(): SceneEventGames {
    return service('EventGameManager');
  },
  get mergeGameManager(): MergeGameManager {
    return service('MergeGameManager');
  },
  get presenterManager(): PresenterManager {
    return service('MergeScenePresenterManager');
  },
  get windowManager(): WindowManager {
    return service('WindowManager');
  },
  get windowsHelper(): OpenWindows {
    return service('WindowsHelper');
  },
  get languageHelper(): { get(key: string): string } {
    return service('languageHelper');
  },
  get sdks(): Analytics {
    return service('sdks');
  },
  /** Whether a canvas of another size needs another scene. */
  get mustReopenAfterResize(): boolean {
    return service<{ get(): boolean }>('NeedRebootGameSceneAfterChangeDimensions').get();
  },
  /** Of the experiment that the player takes part in; empty for most. */
  get balance(): string | undefined {
    return service<{ getConfig(): { balance?: string } }>('RemoteConfigStorage').getConfig().balance;
  },
  /** A new flight of icons to the player's counters. */
  createRewardFlight(): RewardCreator {
    return service('RewardSpillCollectAnimationCreator');
  },
};
