import { WindowComponent } from '@quorvane/playrig';
import { cloneNode, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { textKeys } from '#scripts/configs/textKeys';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import { GlowAnimationBuilder } from '#scripts/merge-game/presentation/flights/GlowAnimationBuilder';
import { HeaderWindowLayoutComponent } from '../../windows/common/HeaderWindowLayoutComponent';
import { MergeItemCardComponent } from '../../windows/merge-item-line/MergeItemCardComponent';
import {
  type LineOfferClick,
  type LineRewardClick,
  MergeItemLineCardComponent,
} from '../../windows/merge-item-line/MergeItemLineCardComponent';
import type { LineItem } from '../../windows/merge-item-line/MergeItemLineContent';
import { MergeItemLineWindowLayoutComponent } from '../../windows/merge-item-line/MergeItemLineWindowLayoutComponent';
import type { ShopOfferCardContent } from '../../windows/shop/content/ShopWindowContent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { payRewards } from './events/takingRewards';
import { FlashSaleOffers, type FlashSaleOffersOptions } from './FlashSaleOffers';
import { MergeItemLineFacts } from './MergeItemLineFacts';

export interface ShowMergeItemLineWindowActionOptions
  extends BaseWindowActionOptions,
    FlashSaleOffersOptions {
  /** By number or by name. */
  itemId: number | string;
  mergeHelper: MergeHelper;
  metaHelper: Pick<MetaHelper, 'getMergeItemView'>;
  userStorage: Pick<UserStorage, 'getAwardedOpenedMergeItems' | 'isOpenedMergeItem'>;
}

const FLIGHT_OPTIONS = { scaleFactor: 1.3, speedFactor: 0.5 };

const isSame = (offer?: ShopOfferCardContent, other?: ShopOfferCardContent): boolean =>
  offer?.offerId === other?.offerId && offer?.deal === other?.deal;

/** Explains a merge item by its line: what of it the player has found, what drops it and what it brings. */
export class ShowMergeItemLineWindowAction extends BaseWindowAction {
  static readonly CALLER_GIVE_REWARD = Symbol('ShowMergeItemLineWindowAction.CALLER_GIVE_REWARD');
  static readonly CALLER_AFTER_REWARD = Symbol('ShowMergeItemLineWindowAction.CALLER_AFTER_REWARD');
  static readonly SHOW_MERGE_ITEM_LINE_WINDOW = Symbol(
    'ShowMergeItemLineWindowAction.SHOW_MERGE_ITEM_LINE_WINDOW',
  );
  static readonly CALLER_PLAY_SOUND = Symbol('ShowMergeItemLineWindowAction.CALLER_PLAY_SOUND');
  static readonly CALLER_MERGE_INPUT = Symbol('ShowMergeItemLineWindowAction.CALLER_MERGE_INPUT');
  static readonly CALLER_CLOSE_ALL_WINDOWS = Symbol('ShowMergeItemLineWindowAction.CALLER_CLOSE_ALL_WINDOWS');
  /** Any type would do: the board searches for whatever an input names as its `entityFinderQuery`. */
  static readonly INPUT_TYPE_GLOW_FIND_ENTITIES = Symbol(
    'ShowMergeItemLineWindowAction.INPUT_TYPE_GLOW_FIND_ENTITIES',
  );

  private readonly facts: MergeItemLineFacts;
  private readonly offers: FlashSaleOffers;

  constructor(options: ShowMergeItemLineWindowActionOptions) {
    super(options);
    this.facts = new MergeItemLineFacts(options);
    this.offers = new FlashSaleOffers(options);
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { facts, offers } = this;
    offers.refresh();
    const layout = window.getLayout('content', MergeItemLineWindowLayoutComponent);
    const lineItems = facts.listItems((id) => offers.find(id));
    this.listen(window, layout, lineItems);
    window.getLayout('header', HeaderWindowLayoutComponent)?.setTitle(textKeys.itemLine(facts.lineName));
    layout?.setContent({
      lineItems,
      generateItems: facts.listGenerated(),
      dropsFromItems: facts.listGenerators(),
    });
  }

  private listen(
    window: WindowComponent,
    layout: MergeItemLineWindowLayoutComponent | null,
    lineItems: readonly LineItem[],
  ): void {
    const { events } = window;
    const { EVENT_DESTROY, EVENT_FIND_CLICK } = MergeItemLineWindowLayoutComponent;
    const { EVENT_BUY_OFFER, EVENT_GIVE_REWARD } = MergeItemLineCardComponent;
    const { SHOW_MERGE_ITEM_LINE_WINDOW } = ShowMergeItemLineWindowAction;
    const update = (): void => {
      this.offers.refresh();
      layout?.updateLineItems(lineItems.map(({ itemId, offer }) => isSame(this.offers.find(itemId), offer)));
    };
    const onPurchase = (offerId: string): void => {
      if (this.offers.has(offerId)) update();
    };
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, onPurchase, this);
    // While another window was in front, the sale may have changed.
    events.on(WindowComponent.EVENT_SHOW, update);
    events.once(EVENT_DESTROY, () => globalEvents.offOwner(this));
    events.once(WindowComponent.EVENT_SHOWN, () => layout?.onWindowShown());
    events.once(EVENT_FIND_CLICK, () => this.highlightGenerators());
    events.on(EVENT_BUY_OFFER, (click: LineOfferClick) => this.buy(click));
    events.on(EVENT_GIVE_REWARD, (click: LineRewardClick) => this.takeReward(click));
    events.once(MergeItemCardComponent.OPEN_NEW_ITEM_LINE, async ({ itemId }: { itemId: string }) => {
      await this.caller?.run(SHOW_MERGE_ITEM_LINE_WINDOW, { itemId });
      await this.closeWindow(window);
    });
    events.once(WindowComponent.EVENT_HIDDEN, () => globalEvents.emit(PanelEvents.CHECK_OPENED_ITEMS));
  }

  /** Makes the generators glow on the board, so that the player finds them. */
  private async highlightGenerators(): Promise<void> {
    const { CALLER_MERGE_INPUT, CALLER_CLOSE_ALL_WINDOWS, INPUT_TYPE_GLOW_FIND_ENTITIES } =
      ShowMergeItemLineWindowAction;
    const entityFinderQuery = this.facts.generators.map((type) => ({ type }));
    const search = this.caller?.run(CALLER_MERGE_INPUT, {
      // Also while something plays on the board.
      force: true,
      data: { entityFinderQuery, type: GlowAnimationBuilder.TYPE },
      inputType: INPUT_TYPE_GLOW_FIND_ENTITIES,
    });
    await Promise.all([search, this.caller?.run(CALLER_CLOSE_ALL_WINDOWS)]);
  }

  /** Buys the item and lets it fly. The flight is only for show: the shop has already credited the item. */
  private async buy({ offer, rewardNode }: LineOfferClick): Promise<void> {
    const source = this._window.key;
    if (!this.offers.purchase(offer, source)) return;
    const { CALLER_GIVE_REWARD, CALLER_PLAY_SOUND } = ShowMergeItemLineWindowAction;
    await this.caller?.run(CALLER_PLAY_SOUND, { soundName: 'purchase' });
    if (!rewardNode?.isValid) return;
    const animatedNode = cloneNode(rewardNode);
    // The window shows an item that the player hasn't had yet as pale.
    animatedNode.opacity = 255;
    rewardNode.parent?.addChild(animatedNode);
    const reward = [{ ...offer.layout!.items[0].reward, animatedNode }];
    const options = { reward, rewardSource: source, ...FLIGHT_OPTIONS, jump: true, onlyAnimation: true };
    await this.caller?.run(CALLER_GIVE_REWARD, options);
  }

  /** Saves the reward together with the note that it has been taken, before anything flies. */
  private async takeReward({ itemId, reward }: LineRewardClick): Promise<void> {
    const { CALLER_AFTER_REWARD, CALLER_GIVE_REWARD } = ShowMergeItemLineWindowAction;
    const onPaid = () => this.caller?.run(CALLER_AFTER_REWARD, { itemId });
    const options = {
      reward,
      rewardSource: 'openNewMergeItemReward',
      ...FLIGHT_OPTIONS,
      onPaid,
      waitAnimation: false,
    };
    await payRewards(this.caller, CALLER_GIVE_REWARD, options);
    globalEvents.emit(PanelEvents.CHECK_OPENED_ITEMS);
  }
}
