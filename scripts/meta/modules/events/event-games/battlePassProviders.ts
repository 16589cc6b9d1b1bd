import type { Getter } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGame } from '../EventGame';
import type { LevelProgress } from './BattlePassEventGame';

type ResourceReader = Pick<UserStorage, 'getResource'>;

/** Reads the level from a resource in the player's record. */
export class ResourceBattlePassLevelProvider {
  constructor(private readonly options: { userStorage: ResourceReader; resource: number }) {}

  getLevel(): number {
    return this.options.userStorage.getResource(this.options.resource);
  }
}

/** How far the player is on the way to the next level of an event. */
export class EventGameBattlePassProgressProvider {
  constructor(
    private readonly options: { userStorage: ResourceReader; eventGameGetter: Getter<readonly EventGame[]> },
  ) {}

  getNextLevelProgress(): LevelProgress {
    const [event] = this.options.eventGameGetter.get();
    if (!event) return { value: 0, goal: 0 };
    const { pointsResourceType } = event.config;
    const points = pointsResourceType ? this.options.userStorage.getResource(pointsResourceType) : 0;
    return {
      value: points - (event.getParam<number>('pointsBeforeNewLevel') ?? 0),
      goal: event.getParam<number>('pointsNeededForNextLevel') ?? 0,
    };
  }
}
