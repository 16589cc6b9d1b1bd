import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { Amounts } from '#scripts/legacy/components/saved-data/SavedData';

export const remoteConfig = {
  /** Lets remote values and the player's own settings change the configuration. */
  async afterUserLoad(isNewUserData = false): Promise<void> {
    const source = service('RemoteConfig');
    const values = service('RemoteConfigStorage');
    const configurator = service('GeneralConfigConfigurator');
    try {
      await source.init();
      await source.fetch();
    } catch (error) {
      console.warn('Error init remote config:', error);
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
