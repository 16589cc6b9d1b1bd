import type { Getter } from '@quorvane/corebits';
import type { EntityPoolSystemHandler, PoolClaim } from '#scripts/merge-game/entities/HMEntityPoolSystem';
import type { CollectionEventGame } from './CollectionEventGame';

interface Options {
  /** All card seasons, also those that don't run. */
  eventGameGetter: Getter<readonly CollectionEventGame[]>;
}

/** A pack that leaves the storage of the board is opened. Without a season it goes onto the board. */
export class CollectionEventGameEntityPoolSystemHandler implements EntityPoolSystemHandler {
  constructor(private readonly options: Options) {}

  handle(itemType: string): PoolClaim | false {
    const eventGame = this.options.eventGameGetter
      .get()
      .find((event) => event.isActive && event.isPackMergeItem(itemType));
    if (!eventGame) return false;
    return {
      action: eventGame.getConfig().actions.showPackOpenWindow,
      options: { eventGame, collectPackResult: eventGame.collectPackByMergeItem(itemType) },
    };
  }
}
