// Actions that load scenes, update them and count visits to them.

import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globalEvents } from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { GameEvents } from '#scripts/common/GameEvents';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';

export interface LoadSceneActionOptions extends ActionOptions {
  sceneName: string;
}

/** Changes the scene at once, without curtain and loading screen. Not used yet. */
export class LoadSceneAction extends Action<LoadSceneActionOptions> {
  override async run(): Promise<void> {
    globalEvents.emit(ActionEvents.LOAD_SCENE, { scene: this.options.sceneName });
    await new Promise<void>((resolve, reject) => {
      director.loadScene(this.options.sceneName, (error) => (error ? reject(error) : resolve()));
    });
  }
}

/**
 * Always fails: scenes change through the scene manager, and old configurations that still use this must
 * notice. Not used yet.
 */
export class ChangeGameSceneAction extends Action {
  override run(): Promise<never> {
    return Promise.reject(new Error('DEPRECATED'));
  }
}

/** Asks the scene to check again what is due. */
export class UpdateSceneManagerAction extends Action {
  override async run(): Promise<void> {
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
    globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
  }
}

export interface TrackSessionScenesOpenedOptions extends ActionOptions {
  userSessionStorage: Pick<UserSessionStorage, 'getParam' | 'setParam'>;
  metaHelper: Pick<MetaHelper, 'getLocation'>;
}

const COUNTERS = 'trackSessionScenesCounters';
const LAST_SCENE = 'lastTrackedScene';

/** Counts how often the player comes into each scene. Repeated runs in the same scene count once. */
export class TrackSessionScenesOpened extends Action<TrackSessionScenesOpenedOptions> {
  override async run(): Promise<void> {
    const { userSessionStorage, metaHelper } = this.options;
    const scene = metaHelper.getLocation();
    const counters = userSessionStorage.getParam<Record<string, number>>(COUNTERS) ?? {};
    if (userSessionStorage.getParam(LAST_SCENE) !== scene) {
      counters[scene] = (counters[scene] ?? 0) + 1;
      userSessionStorage.setParam(LAST_SCENE, scene);
    }
    userSessionStorage.setParam(COUNTERS, counters);
  }
}
