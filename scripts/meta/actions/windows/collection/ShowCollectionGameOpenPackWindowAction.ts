import { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { CardRewardFlyAnimation } from '#scripts/animations/RewardFlyAnimation';
import type { CollectionEventGameCard } from '#scripts/card-collection/album';
import type { CollectionEventGame, CollectPackResult } from '#scripts/card-collection/CollectionEventGame';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { CollectionGamePackOpenWindowLayoutComponent } from '../../../windows/collection/CollectionGamePackOpenWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions {
  eventGame: CollectionEventGame;
  /** Without it, no window opens. All callers have one, as they open packs only while a season runs. */
  collectPackResult?: CollectPackResult;
}

/** More cards than this are laid out as a grid. */
const MAX_ROW_LENGTH = 3;
/** Seconds between the take-offs of two cards. */
const FLIGHT_INTERVAL = 0.033;

/** Lets the player open a pack. Its cards have already been added to the album. */
export class ShowCollectionGameOpenPackWindowAction extends BaseWindowAction<Options> {
  static readonly CALLER_GIVE_REWARD = Symbol('ShowCollectionGameOpenPackWindowAction.CALLER_GIVE_REWARD');
  static readonly CALLER_UPDATE_EVENT_GAME = Symbol(
    'ShowCollectionGameOpenPackWindowAction.CALLER_UPDATE_EVENT_GAME',
  );

  private state: 'sealed' | 'opening' | 'open' | 'collecting' = 'sealed';

  override async run(): Promise<unknown> {
    if (this.options.collectPackResult) return super.run();
    console.warn('ShowCollectionGameOpenPackWindowAction skipped, no active collection event game');
    return undefined;
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', CollectionGamePackOpenWindowLayoutComponent);
    const { eventGame, collectPackResult } = this.options;
    if (!layout || !collectPackResult) return;
    const { pack, cards } = collectPackResult;
    layout.setContent({
      // A pack's id is its number of stars.
      skin: `${pack.getId()}_star`,
      cards,
      layoutType: cards.length > MAX_ROW_LENGTH ? 'grid' : 'row',
      eventGame,
      cardsNewStatuses: new Map(cards.map((card) => [card, isNewCard(card, cards)])),
    });
    window.events.once(WindowComponent.EVENT_SHOW, () => {
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'showPack');
      layout.init();
    });
    window.events.on(CollectionGamePackOpenWindowLayoutComponent.EVENT_CLICK, () => this.go(window, layout));
  }

  /** The first tap opens the pack, the next one makes the cards fly away and closes the window. */
  private async go(
    window: WindowComponent,
    layout: CollectionGamePackOpenWindowLayoutComponent,
  ): Promise<void> {
    if (this.state === 'sealed') {
      this.state = 'opening';
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'openPack');
      await layout.runOpenAnimation();
      this.state = 'open';
    } else if (this.state === 'open') {
      this.state = 'collecting';
      await this.collectCards(window, layout);
    }
  }

  private async collectCards(
    window: WindowComponent,
    layout: CollectionGamePackOpenWindowLayoutComponent,
  ): Promise<void> {
    const { CALLER_GIVE_REWARD, CALLER_UPDATE_EVENT_GAME } = ShowCollectionGameOpenPackWindowAction;
    // From the bottom right to the top left.
    const order = ({ x, y }: { x: number; y: number }) => 2 * x - y;
    const cards = [...(layout.getCardsRoot()?.children ?? [])].sort((a, b) => order(b) - order(a));
    try {
      await this.caller?.run(CALLER_GIVE_REWARD, {
        reward: cards.map((animatedNode, index) => ({ animatedNode, delay: index * FLIGHT_INTERVAL })),
        onlyAnimation: true,
        rewardNodesToCanvas: true,
        hideInterface: false,
        waitAnimation: false,
        customFlyAnimation: CardRewardFlyAnimation,
      });
    } finally {
      await this.closeWindow(window);
    }
    // If a page is complete now, the scene's checks pay its reward.
    await this.caller?.run(CALLER_UPDATE_EVENT_GAME);
  }
}

/** Whether this pack has brought all copies of the card that the player has. */
function isNewCard(card: CollectionEventGameCard, cards: readonly CollectionEventGameCard[]): boolean {
  return card.getCount() === cards.filter((other) => other === card).length;
}
