import { TimeBudget } from '@quorvane/hostlink';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { Amounts } from '#scripts/legacy/components/saved-data/SavedData';

/** Seconds. */
const TIMEOUT = 3;

export const remoteConfig = {
  /**
   * Applies remote values and the player's own settings to the configuration. Late values take effect at the
   * next start.
   */
  async afterUserLoad(isNewUserData = false, patience = new TimeBudget(TIMEOUT)): Promise<void> {
    const source = service('RemoteConfig');
    const values = service('RemoteConfigStorage');
    const configurator = service('GeneralConfigConfigurator');
    // One of several sources may have no address; the others still provide their values.
    await patience
      .waitFor(source.init(), 'init')
      .catch((error) => console.debug('Error init remote config:', error));
    await patience
      .waitFor(source.fetch(), 'fetch')
      .catch((error) => console.warn('Error fetch remote config:', error));
    // If this fails, the game starts with the compiled-in values.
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
