import { Inject } from '@quorvane/corebits';
import type { ActionManager, WindowManager } from '@quorvane/playrig';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { TimerHelper } from '#scripts/legacy/components/services/timerHelper';
import type { GameHelper, Languages, Tasks } from './neighbours';

export function service<T>(key: string): T {
  const registry = Inject.getRegistry();
  if (!registry) throw new Error(`"${key}" is asked for before the game has set up its services`);
  return registry.getInject(key) as T;
}

/** What widgets ask all the time. Looked up at every use, so that a prefab can be loaded before them. */
export const services = {
  get actionManager(): ActionManager {
    return service('ActionManager');
  },
  get windowManager(): WindowManager {
    return service('WindowManager');
  },
  get assetsManager(): AssetsManager {
    return service('AssetsManager');
  },
  get userStorage(): UserStorage {
    return service('userStorage');
  },
  get metaHelper(): MetaHelper {
    return service('metaHelper');
  },
  get mergeHelper(): MergeHelper {
    return service('mergeHelper');
  },
  get timerHelper(): TimerHelper {
    return service('timerHelper');
  },
  get gameHelper(): GameHelper {
    return service('gameHelper');
  },
  get taskMetaHelper(): Tasks {
    return service('taskMetaHelper');
  },
  get languageHelper(): Languages {
    return service('languageHelper');
  },
};
