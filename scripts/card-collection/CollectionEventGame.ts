import { reportError } from '@quorvane/stage';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { service } from '#scripts/common/services';
import { withInputEnabled } from '#scripts/common/waits';
import {
  type CollectionGameAction,
  CollectionGameActions,
} from '#scripts/configs/card-collection/CollectionGameActions';
import type { CollectionGameConfig } from '#scripts/configs/card-collection/CollectionGameConfig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { EventGame, type EventGameOptions } from '#scripts/meta/modules/events/EventGame';
import type { CollectionEventGameCard, CollectionEventGamePack } from './album';
import type { AlbumRecord, CollectionEventGameRepository } from './CollectionEventGameRepository';
import { albumDue, type Due, lostStarsDue, pageDue, restartDue } from './dues';
import type { PackStrategy } from './PackStrategy';

const { ShowCollectionRewardWindow, ShowAllCollectionsRewardWindow } = CollectionGameActions;
const { ShowEventPrestigeStartWindow, ShowLostRewardsWindow, ConvertResources } = CollectionGameActions;

export interface CollectionEventGameOptions extends Omit<EventGameOptions, 'config'> {
  config: CollectionGameConfig;
  repository: CollectionEventGameRepository;
  packStrategy: Pick<PackStrategy, 'getCards'>;
}

/** The contents of an opened pack. The same card may appear twice. */
export interface CollectPackResult {
  pack: CollectionEventGamePack;
  cards: readonly CollectionEventGameCard[];
}

/**
 * A season in which the player fills an album with cards from packs. Every change of the album is saved at
 * once.
 */
export class CollectionEventGame extends EventGame<CollectionGameConfig> {
  static readonly PARAM_STATE = 'state';
  /** Keeps an album that could not be read, so that the new one doesn't replace it. */
  static readonly PARAM_UNREADABLE_STATE = 'unreadableState';

  constructor(private readonly season: CollectionEventGameOptions) {
    super(season);
  }

  getConfig(): CollectionGameConfig {
    return this.season.config;
  }
  getRepository(): CollectionEventGameRepository {
    return this.season.repository;
  }

  save(): void {
    this.setParam(CollectionEventGame.PARAM_STATE, this.getRepository().serialize());
  }

  override needToShowAccentIndicator(): boolean {
    return this.getRepository().hasNewCards();
  }

  isPackMergeItem(itemName: string): boolean {
    return Object.hasOwn(this.getConfig().packMergeItems, itemName);
  }
  getPackMergeItems(): string[] {
    return Object.keys(this.getConfig().packMergeItems);
  }
  getPackByMergeItem(itemName: string): CollectionEventGamePack {
    return this.getRepository().getPack(this.getConfig().packMergeItems[itemName as MergeItemName]);
  }

  /** Gives the player the cards at once, before anything is shown. */
  collectPackByMergeItem(itemName: string): CollectPackResult {
    const pack = this.getPackByMergeItem(itemName);
    const cards = this.season.packStrategy.getCards(pack);
    this.collectCards(cards, pack);
    return { pack, cards };
  }

  collectCards(cards: readonly CollectionEventGameCard[], pack?: CollectionEventGamePack): void {
    this.getRepository().collectCards(cards);
    this.save();
    for (const card of cards) {
      const collection = card.getCollection();
      this.report('cardCollected', {
        cardId: card.getId(),
        cardPosition: card.getPosition(),
        collectionId: collection.getId(),
        collectionPosition: collection.getPosition(),
        packId: pack?.getId(),
        packPosition: pack?.getPosition(),
      });
    }
  }

  /** May take slightly more than `stars`, since cards can't be split. */
  spendCardDuplicates(stars: number, why: { reason: 'conversion' | 'shop'; offerId?: string }): void {
    const amount = this.getRepository().removeDuplicateCards(stars);
    this.save();
    this.report('starsSpend', { amount, ...why });
  }

  viewCards(cards: readonly CollectionEventGameCard[]): void {
    this.getRepository().viewCards(cards);
    this.save();
  }

  override async onInitialized(): Promise<void> {
    if (this.isActive) this.loadAlbum(this.eventPrestigeCounter);
  }

  override async onBeforeStart(): Promise<void> {
    this.beginAlbum(0);
    const { showStartWindow, showTutorial, showPrestigeTutorial } = this.getConfig().tasks;
    for (const taskId of [showStartWindow, showTutorial, showPrestigeTutorial])
      await this.actionManager.run(ACTIONS.RESET_GAME_TASK, { taskId });
  }

  /** Shows the windows that are due, one by one. If the busy game refuses one, the next check tries again. */
  override async onUpdate(): Promise<void> {
    for (const collection of this.getRepository().getCollections()) {
      if (pageDue(this, collection).isDue())
        await this.showWindow(ShowCollectionRewardWindow, { collection, eventGame: this });
    }
    if (albumDue(this).isDue()) await this.showWindow(ShowAllCollectionsRewardWindow, { eventGame: this });
    if (restartDue(this).isDue()) await this.showWindow(ShowEventPrestigeStartWindow, { eventGame: this });
  }

  override async onBeforePrestigeStarted(): Promise<void> {
    await this.settle();
    await this.payLostStars();
  }

  override async onPrestigeStarted(): Promise<void> {
    // The counter is raised only after this hook.
    this.beginAlbum(this.eventPrestigeCounter + 1);
  }

  override async onBeforeEnd(): Promise<void> {
    await this.settle();
    await this.showWindow(this.getConfig().openEndWindowAction);
    await this.payLostStars();
  }

  override async onEnded(): Promise<void> {
    this.getRepository().release();
  }

  /** Begins an empty album. `cycle` is how often the player has restarted the album in this season. */
  private beginAlbum(cycle: number): void {
    this.resetParams();
    this.loadAlbum(cycle);
  }

  private loadAlbum(cycle: number): void {
    const { PARAM_STATE, PARAM_UNREADABLE_STATE } = CollectionEventGame;
    const repository = this.getRepository();
    const state = this.getParam<AlbumRecord>(PARAM_STATE);
    repository.release();
    try {
      repository.load(state, cycle);
    } catch (error) {
      console.error(`The album of ${this.eventName} can't be read:`, error);
      this.setParam(PARAM_UNREADABLE_STATE, state);
      repository.release();
      repository.load({}, cycle);
    }
  }

  /** Pays rewards that the player hasn't claimed, and turns packs and spare cards into stars. */
  private async settle(): Promise<void> {
    const pages = this.getRepository()
      .getCollections()
      .map((collection) => pageDue(this, collection));
    for (const claim of [...pages, albumDue(this), restartDue(this)]) await this.pay(claim);
    await this.actionManager.run(ConvertResources, { eventGame: this });
  }

  private async payLostStars(): Promise<void> {
    if (!lostStarsDue(this).isDue()) return;
    await this.showWindow(ShowLostRewardsWindow, { eventGame: this });
    // Does nothing if the player has taken them in the window.
    await this.pay(lostStarsDue(this));
  }

  private async pay({ rewards, isDue, mark }: Due): Promise<void> {
    if (!isDue()) return;
    const rewardSource = this.eventName;
    await service('userStorage').inOneSave(async () => {
      mark(true);
      try {
        for (const record of rewards) {
          const reward = { ...record, mergeGameKey: MergeGameKey.Main };
          await this.actionManager.run(ACTIONS.ADD_REWARD_TO_STORAGE, { reward, rewardSource });
        }
      } catch (error) {
        mark(false);
        throw error;
      }
    });
  }

  /** Shows a window and waits until it is closed. Meanwhile it allows touches, which checks block. */
  private showWindow(action: CollectionGameAction, options: object = {}): Promise<void> {
    return withInputEnabled(async () => {
      await this.actionManager.run(action, options);
      await this.actionManager.run(ACTIONS.WAIT_CLOSE_WINDOWS);
    });
  }

  /** Callers don't wait for the report. */
  private report(type: 'cardCollected' | 'starsSpend', data: object): void {
    const options = { eventName: 'game:events:collection', eventData: { type, ...data } };
    this.actionManager.run(ACTIONS.SEND_ANALYTICS_EVENT, options).catch(reportError);
  }
}
