import { DI } from '@quorvane/corebits';
import { pay, payItem } from './general/rewardRecord';

/** Records from which others derive; a platform may change single fields. */
export const AppDefaultsDIConfig = {
  // The reward for each friend whom the player invites, the energy that friends can ask each other for, and
  // the lowest level at which the player can have friends.
  DefaultViralModuleConfig: DI.instance(Object, {
    refEnabled: true,
    refReward: DI.raw([payItem('friend-chest-1'), pay('crystal', 5)]),
    requestEnergyAmount: 10,
    requiredLevel: 0,
  }),
  // Milliseconds for which a ranking that was fetched counts as fresh.
  DefaultChampionshipModuleConfig: DI.instance(Object, { cache: { ttl: 3000 } }),
  ViralModuleConfig: DI.from('DefaultViralModuleConfig'),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    ViralModuleConfig: object;
  }
}
