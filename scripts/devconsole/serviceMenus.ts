import type { DevConsoleMenu } from '@quorvane/playrig/devconsole';
import AppDI from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { UserStorageMockRemoteConfig } from '#scripts/remote-config/UserStorageMockRemoteConfig';
import { sdks } from '#scripts/sdks/sdks';
import { AnalyticsEventDevConsoleCommand } from './commands/analytics/AnalyticsEventDevConsoleCommand';
import {
  PrintRemoteConfigDevConsoleCommand,
  ResetRemoteConfigDevConsoleCommand,
  SetRemoteConfigPropertyDevConsoleCommand,
} from './commands/remote-config/remoteConfigCommands';
import { ResetAdsProviderDevConsoleCommand, ResetShopDevConsoleCommand } from './commands/services';
import { AdsOfferDevConsoleMenu, AnalyticsBufferMenu } from './diagnosticMenus';

export const shopMenu = (): DevConsoleMenu => ({
  reset: { title: 'Forget all purchases', command: new ResetShopDevConsoleCommand({ userStorage }) },
  energy: {
    title: 'Purchases of the energy offer',
    // The energy that players get for watching an ad.
    items: new AdsOfferDevConsoleMenu({ userStorage, offerId: 'energyOffer2' }),
  },
  ads: {
    title: 'Reset the provider of ads',
    command: new ResetAdsProviderDevConsoleCommand({ adService: service('AdService') }),
  },
});

export function remoteConfigMenu(): DevConsoleMenu {
  const remoteConfigStorage = service('RemoteConfigStorage');
  const values = { remoteConfigStorage, mockRemoteConfig: new UserStorageMockRemoteConfig({ userStorage }) };
  return {
    print: {
      title: "Print them in the browser's console",
      command: new PrintRemoteConfigDevConsoleCommand(values),
    },
    set: {
      title: 'Set one',
      command: new SetRemoteConfigPropertyDevConsoleCommand({ ...values, placeholder: 'name: value' }),
    },
    reset: { title: 'Forget what was set here', command: new ResetRemoteConfigDevConsoleCommand(values) },
  };
}

export const analyticsMenu = (): DevConsoleMenu => ({
  event: {
    title: 'Send a test event',
    command: new AnalyticsEventDevConsoleCommand({ sdks, event: 'game:error', data: { message: 'Test' } }),
  },
  buffer: {
    title: 'Buffer',
    items: new AnalyticsBufferMenu(AppDI.create('BufferClickhouseAnalyticsProvider')),
  },
});
