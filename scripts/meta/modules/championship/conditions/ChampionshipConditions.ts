import { EventNames } from '#scripts/configs/event-games/EventNames';
import { findLiveEvent } from '../../../conditions/liveEvents';
import { MetaCondition } from '../../../conditions/MetaCondition';
import type { EventGameResolver } from '../../events/EventGameResolver';
import type { ChampionshipEventGame } from '../../events/event-games/championship/ChampionshipEventGame';
import type { ChampionshipStatus } from '../ChampionshipModule';

type Container = Parameters<typeof findLiveEvent>[0];

const findChampionship = (di: Container) =>
  findLiveEvent(di, EventNames.CHAMPIONSHIP) as ChampionshipEventGame | null;

export class ChampionshipEnabledCondition extends MetaCondition {
  constructor(private readonly di: Container) {
    super();
  }

  override check(): boolean {
    return findChampionship(this.di)?.isChampionshipEnabled() ?? false;
  }
}

export class ChampionshipStatusCondition extends MetaCondition {
  constructor(
    private readonly di: Container,
    private readonly status: ChampionshipStatus,
  ) {
    super();
  }

  override check(): boolean {
    return findChampionship(this.di)?.checkChampionshipStatus(this.status) ?? false;
  }

  /** Doesn't wait for the service, as its answer triggers another check. */
  override async update(): Promise<void> {
    findChampionship(this.di)
      ?.syncChampionship()
      .catch((error: unknown) => console.error('Cannot sync the championship:', error));
  }
}

/** The player's final place has earned a reward. */
export class HasChampionshipRewardCondition extends MetaCondition {
  constructor(private readonly eventGameResolver: Pick<EventGameResolver<ChampionshipEventGame>, 'getGame'>) {
    super();
  }

  override check(): boolean {
    return this.eventGameResolver.getGame()?.isCurrentUserHaveFinalReward() ?? false;
  }
}
