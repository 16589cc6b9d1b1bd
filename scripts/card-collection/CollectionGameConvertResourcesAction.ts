import { Action, type ActionOptions } from '@quorvane/playrig';
import { config } from '#scripts/configs/config';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { CollectionEventGame } from './CollectionEventGame';

interface Options extends ActionOptions {
  eventGame: CollectionEventGame;
  userStorage: Pick<UserStorage, 'getMergeGames'>;
  /** The board whose packs are converted. If left out, those on all boards are. */
  mergeGameKey?: string;
}

const LOG_PREFIX = '[Collection game conversion]';

/** An opened pack stays in the record, without a cell, until its board is saved. */
const isUsedUp = ({ place, state }: SavedMergeItem): boolean =>
  place === config.merge.places.field && state?.x === undefined;

/** Turns unopened packs and spare cards into stars, for which the season then pays energy. */
export class CollectionGameConvertResourcesAction extends Action<Options> {
  override async run(): Promise<void> {
    const { eventGame } = this.options;
    const repository = eventGame.getRepository();
    const packStars = this.takePacks();
    console.log(`${LOG_PREFIX} Packs converted to ${packStars} stars`);
    const cardStars = repository.getDuplicateStarsCount();
    console.log(`${LOG_PREFIX} There is ${cardStars} card duplicate stars`);
    const total = packStars + cardStars;
    console.log(`${LOG_PREFIX} Final stars amount is ${total}`);
    repository.addStarsForConversion(total);
    eventGame.spendCardDuplicates(cardStars, { reason: 'conversion' });
  }

  /** Removes the packs from the boards and returns their worth in stars. */
  private takePacks(): number {
    const { eventGame, userStorage, mergeGameKey } = this.options;
    const boards = Object.entries(userStorage.getMergeGames()).flatMap(([key, board]) =>
      board?.inited && (!mergeGameKey || key === mergeGameKey) ? [board] : [],
    );
    let stars = 0;
    for (const { items = {} } of boards) {
      for (const [uid, item] of Object.entries(items)) {
        const name = String(config.merge.items[item.id]);
        if (!eventGame.isPackMergeItem(name) || isUsedUp(item)) continue;
        stars += eventGame.getPackByMergeItem(name).getConversionRate();
        delete items[uid];
      }
    }
    return stars;
  }
}
