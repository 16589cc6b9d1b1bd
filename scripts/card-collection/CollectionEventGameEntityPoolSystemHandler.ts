import type { Getter } from '@quorvane/corebits';
import type { EntityPoolSystemHandler, PoolAction } from '#scripts/merge-game/entities/HMEntityPoolSystem';
import type { CollectionEventGame } from './CollectionEventGame';

interface Options {
  /** All card seasons, including those that aren't running. */
  eventGameGetter: Getter<readonly CollectionEventGame[]>;
}

/**
 * Opens a pack when it leaves the board's storage. Without a running season, the pack goes onto the board.
 */
export class CollectionEventGameEntityPoolSystemHandler implements EntityPoolSystemHandler {
  constructor(private readonly options: Options) {}

  handle(itemType: string): PoolAction | false {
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
