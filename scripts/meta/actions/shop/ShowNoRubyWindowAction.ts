import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { getLocation } from '#scripts/legacy/components/services/interfaceItems';
import { isStoreThere } from '#scripts/legacy/components/shop/products';
import { tellNoConnection } from '#scripts/legacy/components/shop/tellNoConnection';
import { ShopOfferGroupWithHeaderComponent } from '../../windows/shop/components/ShopOfferGroupWithHeaderComponent';
import { ShowShopWindowAction, type ShowShopWindowActionOptions } from './ShowShopWindowAction';

interface Condition {
  check(): boolean;
}

export interface ShowNoRubyWindowActionOptions extends ShowShopWindowActionOptions {
  resource?: number;
  /** How much is needed. */
  price?: number;
  /** The scenes in which another offer may follow. */
  mergeOrMainSceneCondition?: Condition;
  hasRoomPackCondition?: Condition;
}

const GROUP = 'hardCurrencyPacks';

/**
 * Offers the crystals that the player is short of, and that the game's texts call rubies. If he buys none,
 * another offer may follow.
 */
export class ShowNoRubyWindowAction extends ShowShopWindowAction<ShowNoRubyWindowActionOptions> {
  static readonly CALLER_SHOW_ROOM_PACK = Symbol('ShowNoRubyWindowAction.CALLER_SHOW_ROOM_PACK');
  static readonly CALLER_SHOW_LIMITED_PACKS = Symbol('ShowNoRubyWindowAction.CALLER_SHOW_LIMITED_PACKS');
  /** Events that replace the main board with one of their own. */
  static readonly NON_DEFAULT_BOARD_EVENTS: readonly string[] = [EventNames.NEW_YEAR];

  private hasBought = false;

  override async run(): Promise<unknown> {
    if (!isStoreThere()) await this.options.paymentHelper.waitForStore();
    return isStoreThere() ? super.run() : tellNoConnection('storeAwayText');
  }

  protected override _configureWindow(window: WindowComponent): void {
    this.hasBought = false;
    const { resource, price, contentProvider } = this.options;
    contentProvider.setNeed({ resource, price });
    super._configureWindow(window);
    if (resource === undefined || price === undefined) {
      console.warn('[ShowNoRubyWindowAction] Missing resource or price');
      return;
    }
    const missing = price - contentProvider.getContext().userStorage.getResource(resource);
    const group = this._layout?.getGroup(GROUP);
    if (group instanceof ShopOfferGroupWithHeaderComponent)
      group.getHeader()?.setHeaderFormatData([String(missing)]);
    window.events.once(WindowComponent.EVENT_CLOSE, () => this.offerAnother());
  }

  protected override _handleOfferPurchased(offerId: string): void {
    this.hasBought = true;
    super._handleOfferPurchased(offerId);
  }

  private offerAnother(): void {
    const { mergeOrMainSceneCondition } = this.options;
    if (this.hasBought || !mergeOrMainSceneCondition?.check() || this.isInEvent()) return;
    const slot = this.chooseOffer();
    if (!slot) return;
    this.caller?.run(slot, opensDuring.roomUpdate).catch(reportError);
  }

  private chooseOffer(): symbol | null {
    const { CALLER_SHOW_ROOM_PACK, CALLER_SHOW_LIMITED_PACKS } = ShowNoRubyWindowAction;
    const { caller } = this;
    if (caller?.has(CALLER_SHOW_ROOM_PACK) && this.options.hasRoomPackCondition?.check()) {
      return CALLER_SHOW_ROOM_PACK;
    }
    const isLimitedPackSold = this._getShopManager()?.isEventPackSaleAllowed(EventNames.DAILY_LIMITED_PACKS);
    return caller?.has(CALLER_SHOW_LIMITED_PACKS) && isLimitedPackSold ? CALLER_SHOW_LIMITED_PACKS : null;
  }

  /** Whether the player is in an event's room or on its board, where he gets no further offer. */
  private isInEvent(): boolean {
    const { activeEventGames, userStorage } = this.options.contentProvider.getContext();
    const roomId = userStorage.getParam<number>('currentRoomConfigId');
    if (roomId === undefined) return false;
    const scene = getLocation();
    const events = activeEventGames.filter(({ config }) => config?.relatedRoomConfigId === roomId);
    if (scene === 'main') return events.length > 0;
    const { NON_DEFAULT_BOARD_EVENTS } = ShowNoRubyWindowAction;
    return scene === 'merge' && events.some(({ eventName }) => NON_DEFAULT_BOARD_EVENTS.includes(eventName));
  }
}
