import type { Getter } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { refuse } from '#scripts/common/refuse';
import { service } from '#scripts/common/services';
import type { StarStoreRow } from '#scripts/configs/card-collection/cardSets';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { ShopOfferCardComponent } from '../shop/components/ShopOfferCardComponent';
import {
  OFFER_PURCHASED,
  type ShopOfferBuyButtonHandler,
  type ShopWindow,
} from '../shop/content/buyButtonHandlers';
import { runningSeason } from './CollectionGameStarsOfferGroupContentBuilder';

interface Options {
  eventGameGetter: Getter<readonly CollectionEventGame[]>;
  groupId: string;
  actionManager: Pick<ActionManager, 'run'>;
}

/** Sells the star store's offers for spare cards. It handles every tap, so no other handler is asked. */
export class CollectionGameStarsOfferButtonHandler implements ShopOfferBuyButtonHandler {
  private readonly eventGame: CollectionEventGame;

  constructor(private readonly options: Options) {
    this.eventGame = runningSeason(options);
  }

  handle(window: ShopWindow, card: Pick<ShopOfferCardComponent, 'getContent' | 'getBuyButton'>): boolean {
    const content = card.getContent();
    const repository = this.eventGame.getRepository();
    const offer = repository.getStarStoreOffers().find(({ id }) => id === content?.offerId);
    if (!content || !offer || content.buying) return true;
    if (repository.getDuplicateStarsCount() < offer.price) {
      const button = card.getBuyButton()?.node;
      if (button) refuse(button, 'notEnoughStars');
      return true;
    }
    content.buying = true;
    this.sell(window, offer).catch(reportError);
    return true;
  }

  /**
   * Takes the cards and gives the goods in one save. `OFFER_PURCHASED` follows even after an error: without
   * it, the offer couldn't be bought again.
   */
  private async sell(window: ShopWindow, { id: offerId, price, reward: goods }: StarStoreRow): Promise<void> {
    const { actionManager, groupId } = this.options;
    const give = (item: StarStoreRow['reward'][number]): Promise<unknown> => {
      const reward = { ...item, mergeGameKey: MergeGameKey.Main };
      return actionManager.run(ACTIONS.ADD_REWARD_TO_STORAGE, {
        reward,
        rewardSource: window.key ?? undefined,
      });
    };
    try {
      await service('userStorage').inOneSave(async () => {
        this.eventGame.spendCardDuplicates(price, { reason: 'shop', offerId });
        await Promise.all(goods.map(give));
      });
    } finally {
      await window.events.emit(OFFER_PURCHASED, offerId, groupId);
    }
  }
}
