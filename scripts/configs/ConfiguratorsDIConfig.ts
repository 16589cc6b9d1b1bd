import { DI } from '@quorvane/corebits';
import { RemoteConfigStorageConfiguratorCondition } from '#scripts/configurator/ConditionalConfigurator';
import { CompositeConfigurator, CompositeConfiguratorStrategy } from '#scripts/configurator/Configurator';
import {
  SetGeneralConfigFromRemoteConfigStorageConfigurator,
  SetGeneralConfigFromUserSettingsConfigurator,
} from '#scripts/configurator/SetGeneralConfigConfigurator';
import {
  createMergeGameConfigConfigurator,
  createMergeGameParamsConfigurator,
} from '#scripts/merge-game/configs/composition/mergeGameConfigurators';
import { resourcesEnum } from './general/resourcesEnum';

const remoteConfigStorage = DI.cfg('RemoteConfigStorage');
const userStorage = DI.cfg('userStorage');

/** `value` names the setting that says how often the second energy offer can be bought. */
const set = [
  {
    path: 'general.shop.energyPacks.offers.energyOffer2.maxPurchaseCount',
    value: 'energy_offer_2_max_purchase_count',
  },
];

/** Configurators that build the settings of the merge boards and change values of the general ones. */
export const ConfiguratorsDIConfig = {
  RemoteConfigStorageConfiguratorCondition: DI.instance(RemoteConfigStorageConfiguratorCondition, {
    remoteConfigStorage,
  }),
  MergeGameParamsConfigurator: DI.closure(createMergeGameParamsConfigurator),
  MergeGameConfigConfigurator: DI.closure(createMergeGameConfigConfigurator, {
    eventGameManager: DI.cfg('EventGameManager'),
    roomMetaHelper: DI.cfg('metaHelper'),
    userStorage,
    mergeHelper: DI.cfg('mergeHelper'),
    // While the championship runs, items are sold for cups, and a bubble that bursts leaves a cup behind.
    championship: { scoreResourceType: resourcesEnum.cup, entityOnExpiredBubble: 'cup-1' },
    overrides: DI.cfg('MergeGameConfig'),
  }),
  EnergyOffer2RemoteConfigStorageConfigurator: DI.instance(
    SetGeneralConfigFromRemoteConfigStorageConfigurator,
    { remoteConfigStorage, set },
  ),
  EnergyOffer2UserSettingsConfigurator: DI.instance(SetGeneralConfigFromUserSettingsConfigurator, {
    userStorage,
    set,
  }),
  // The player's own settings override the remote ones.
  GeneralConfigConfigurator: DI.instance(CompositeConfigurator, {
    strategy: CompositeConfiguratorStrategy.All,
    configurators: [
      DI.cfg('EnergyOffer2RemoteConfigStorageConfigurator'),
      DI.cfg('EnergyOffer2UserSettingsConfigurator'),
    ],
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    EnergyOffer2RemoteConfigStorageConfigurator: SetGeneralConfigFromRemoteConfigStorageConfigurator;
    EnergyOffer2UserSettingsConfigurator: SetGeneralConfigFromUserSettingsConfigurator;
    MergeGameConfigConfigurator: ReturnType<typeof createMergeGameConfigConfigurator>;
    MergeGameParamsConfigurator: ReturnType<typeof createMergeGameParamsConfigurator>;
  }
}
