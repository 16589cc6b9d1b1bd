import type { WindowComponent } from '@quorvane/playrig';
import type { CollectionEventGameCollection } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { cardWindowEvents } from '#scripts/configs/card-collection/cardWindowEvents';
import { CollectionGameCardLayoutComponent } from '../../../windows/collection/CollectionGameCardLayoutComponent';
import { CollectionGameCardsLayoutComponent } from '../../../windows/collection/CollectionGameCardsLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions {
  eventGame: CollectionEventGame;
  /** The page that is opened first. */
  collectionId: string;
}

/** Shows the album page by page. */
export class ShowCollectionGameCardsWindowAction extends BaseWindowAction<Options> {
  static readonly EVENT_INFO_CLICK = cardWindowEvents.pageInfo;
  static readonly CALLER_SHOW_CARD = Symbol('ShowCollectionGameCardsWindowAction.CALLER_SHOW_CARD');
  static readonly CALLER_SHOW_INFO = Symbol('ShowCollectionGameCardsWindowAction.CALLER_SHOW_INFO');

  private readonly collections: readonly CollectionEventGameCollection[];
  private index: number;

  constructor(options: Options) {
    super(options);
    const repository = options.eventGame.getRepository();
    this.collections = repository.getCollections();
    this.index = this.collections.indexOf(repository.getCollection(options.collectionId));
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_SHOW_CARD, CALLER_SHOW_INFO, EVENT_INFO_CLICK } = ShowCollectionGameCardsWindowAction;
    const { EVENT_PREV_COLLECTION, EVENT_NEXT_COLLECTION } = CollectionGameCardsLayoutComponent;
    const { events } = window;
    const layout = window.getLayout('content', CollectionGameCardsLayoutComponent);
    if (!layout) return;
    this.fill(layout);
    events.on(EVENT_PREV_COLLECTION, () => this.turn(layout, -1));
    events.on(EVENT_NEXT_COLLECTION, () => this.turn(layout, 1));
    events.on(EVENT_INFO_CLICK, () => this.caller?.run(CALLER_SHOW_INFO));
    events.on(
      CollectionGameCardLayoutComponent.EVENT_CLICK,
      async (view: CollectionGameCardLayoutComponent) => {
        const { eventGame } = this.options;
        await this.caller?.run(CALLER_SHOW_CARD, { eventGame, card: view.getContent()?.card });
        // Takes the mark off a new card, which counts as seen since `fill`.
        if (view.isValid) view.updateNewNode();
      },
    );
  }

  /** After the last page comes the first. */
  private turn(layout: CollectionGameCardsLayoutComponent, pages: 1 | -1): void {
    const count = this.collections.length;
    this.index = (this.index + pages + count) % count;
    this.fill(layout);
  }

  /** Shows the current page. New cards are marked this once, and count as seen from now on. */
  private fill(layout: CollectionGameCardsLayoutComponent): void {
    const { eventGame } = this.options;
    const collection = this.collections[this.index]!;
    const cards = collection.getCards();
    layout.setContent({
      layouts: { timer: { targetDate: eventGame.endDate } },
      eventGame,
      collection,
      cards,
      activity: { prize: !collection.getProgress().isComplete() },
      dots: { count: this.collections.length, current: this.index },
    });
    const newCards = cards.filter((card) => card.isNew());
    if (newCards.length > 0) eventGame.viewCards(newCards);
  }
}
