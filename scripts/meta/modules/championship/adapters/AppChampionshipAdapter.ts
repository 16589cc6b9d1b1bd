import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { ChampionshipAdapter, ChampionshipUser } from '../ChampionshipAdapter';

/** Who pays plays against those who pay. */
export const ChampionshipCategory = { NotPayer: 0, Payer: 1 } as const;

/** How the service knows players who have no name yet. Each of them reads it in his own language. */
export const NAMELESS = 'Player';

export class AppChampionshipAdapter implements ChampionshipAdapter {
  constructor(private readonly scoreResourceType: number) {}

  getUserData(): ChampionshipUser {
    const userStorage = service('userStorage');
    const id = userStorage.getId();
    return {
      id: id ? `${config.currentPlatform}:${id}` : null,
      name: userStorage.getParam<string>('studioName') || NAMELESS,
      category: ChampionshipCategory[userStorage.getParam('isPaidUser') ? 'Payer' : 'NotPayer'],
    };
  }

  getCurrentScore(): number {
    return service('userStorage').getResource(this.scoreResourceType);
  }
}
