import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { ChampionshipAdapter, ChampionshipUser } from '../ChampionshipAdapter';

/** Paying players compete only with each other. */
export const ChampionshipCategory = { NotPayer: 0, Payer: 1 } as const;

/** The service's name for players who have none yet. Each player sees it in his own language. */
export const DEFAULT_NAME = 'Player';

export class AppChampionshipAdapter implements ChampionshipAdapter {
  constructor(private readonly scoreResourceType: number) {}

  getUserData(): ChampionshipUser {
    const userStorage = service('userStorage');
    const id = userStorage.getId();
    return {
      id: id ? `${config.currentPlatform}:${id}` : null,
      name: userStorage.getParam<string>('studioName') || DEFAULT_NAME,
      category: ChampionshipCategory[userStorage.getParam('isPaidUser') ? 'Payer' : 'NotPayer'],
    };
  }

  getCurrentScore(): number {
    return service('userStorage').getResource(this.scoreResourceType);
  }
}
