import type { CollectionEventGame, CollectPackResult } from '#scripts/card-collection/CollectionEventGame';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { EventGameGetterInputDevConsoleCommand } from '../InputDevConsoleCommand';
import { CollectionGameDevConsoleUtils } from './parseCardIds';

const { parseCardIds } = CollectionGameDevConsoleUtils;

const showPack = (eventGame: CollectionEventGame, collectPackResult: CollectPackResult): Promise<void> =>
  runAction(eventGame.getConfig().actions.showPackOpenWindow, { eventGame, collectPackResult });

const cardsOf = (eventGame: CollectionEventGame, ids: readonly string[]) =>
  ids.map((id) => eventGame.getRepository().getCard(id));

/** Takes "all", or the cards' ids: "3*2|7" is card 3 twice, and card 7. */
export class CollectCardsCollectionEventGameDevConsoleCommand extends EventGameGetterInputDevConsoleCommand<CollectionEventGame> {
  protected _onInput(text: string): void {
    const event = this._getEventGame();
    const cards = text === 'all' ? event.getRepository().getCards() : cardsOf(event, parseCardIds(text));
    console.log(
      'Cards:',
      cards.map((card) => card.getId()),
    );
    event.collectCards(cards);
  }
}

/** Opens a pack as if it came from the merge board. Takes the name of its item, such as "card-set-1". */
export class CollectPackCollectionEventGameDevConsoleCommand extends EventGameGetterInputDevConsoleCommand<CollectionEventGame> {
  protected async _onInput(text: string): Promise<void> {
    const event = this._getEventGame();
    await showPack(event, event.collectPackByMergeItem(text.trim()));
  }
}

/** Opens a pack with the given cards: "3:1*2|15" is pack 3 with card 1 twice, and card 15. */
export class CollectCustomPackCollectionEventGameDevConsoleCommand extends EventGameGetterInputDevConsoleCommand<CollectionEventGame> {
  protected async _onInput(text: string): Promise<void> {
    const event = this._getEventGame();
    const [packId = '', list = ''] = text.split(':');
    const ids = parseCardIds(list);
    const pack = event.getRepository().getPack(packId.trim());
    const cards = cardsOf(event, ids);
    event.collectCards(cards);
    await service('DevConsoleState').component?.hide();
    await showPack(event, { pack, cards });
  }
}
