import { DI } from '@quorvane/corebits';
import { CompositeRemoteConfig, GrowthbookRemoteConfig, NativeRemoteConfig } from '@quorvane/hostlink';
import { CompositeConfigurator, CompositeConfiguratorStrategy } from '#scripts/configurator/Configurator';
import { SetGeneralConfigConfigurator } from '#scripts/configurator/SetGeneralConfigConfigurator';
import { config } from './config';
import { storeAnalytics } from './google-play/storeAnalytics';
import { storePlayer } from './google-play/storePlayer';
import { storeReminders } from './google-play/storeReminders';
import { storeServices } from './google-play/storeServices';

const { growthbookApiKey: apiKey, growthbookApiUrl: apiUrl } = config;

/** The price of the first energy offer, in rubies, rises with each purchase. */
const increasingTakeAmount = {
  path: 'general.shop.energyPacks.offers.energyOffer1.increasingTakeAmount',
  value: [10, 20, 40, 80, 100],
};

/**
 * The services of the phone and the backend. They replace the defaults everywhere: in a browser,
 * `platform/bridge` stands in for the phone.
 */
export const LocalDIConfig = {
  ...storeServices,
  ...storeAnalytics,
  ...storePlayer,
  ...storeReminders,
  // If both have a value, the later one wins.
  RemoteConfig: DI.singleton(CompositeRemoteConfig, {
    configs: [
      DI.instance(NativeRemoteConfig, { fetchInterval: 0, defaults: DI.cfg('RemoteConfigDefaults') }),
      DI.instance(GrowthbookRemoteConfig, {
        apiUrl,
        apiKey,
        httpClient: DI.cfg('HttpClient'),
        userAttributesResolver: DI.cfg('UserAttributesResolver'),
        analyticsService: DI.cfg('AnalyticsService'),
        syncService: DI.cfg('RemoteConfigFallback'),
      }),
    ],
  }),
  GeneralConfigConfigurator: DI.instance(CompositeConfigurator, {
    strategy: CompositeConfiguratorStrategy.All,
    configurators: [
      DI.instance(SetGeneralConfigConfigurator, { set: DI.raw([increasingTakeAmount]) }),
      DI.cfg('EnergyOffer2RemoteConfigStorageConfigurator'),
      DI.cfg('EnergyOffer2UserSettingsConfigurator'),
    ],
  }),
};
