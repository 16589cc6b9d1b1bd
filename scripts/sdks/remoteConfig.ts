import { inTime } from '@quorvane/hostlink';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { Amounts } from '#scripts/legacy/components/saved-data/SavedData';

/** Seconds for which the start of the game waits. What comes later is for the next one. */
const PATIENCE = 3;

export const remoteConfig = {
  /** Lets remote values and the player's own settings change the configuration. */
  async afterUserLoad(isNewUserData = false): Promise<void> {
    const source = service('RemoteConfig');
    const values = service('RemoteConfigStorage');
    const configurator = service('GeneralConfigConfigurator');
    // One of several sources may have no address. The others have their values all the same.
    for (const step of ['init', 'fetch'] as const) {
      await inTime(source[step](), PATIENCE, step).catch((error) =>
        console.warn(`Error ${step} remote config:`, error),
      );
    }
    // Without them the compiled-in values serve; the game starts all the same.
    await values.sync().catch((error) => console.warn('Error sync remote config:', error));
    try {
      configurator.configure(config);
    } catch (error) {
      console.warn('Error apply remote config:', error);
    }
    // The configuration may have changed what a new player starts with.
    if (isNewUserData)
      service('userStorage').data.resources = { ...config.general.initialResources } as Amounts;
  },
};
