import { CLICK, component, globalEvents } from '@quorvane/stage';
import {
  type Cell,
  EmitOnTapComponent,
  type Entity,
  LockComponent,
  SaleComponent,
  TimerComponent,
  type UnlockResource,
} from '@quorvane/tesselix/engine';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { AdPlacements } from '#scripts/configs/constants/AdPlacements';
import { gridOf } from '../../presentation/toolkit/boardPlaces';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';
import { PanelEvents } from '../PanelEvents';
import { EntityInfoDisplay } from './EntityInfoDisplay';
import { hasAd } from './UnlockOffers';
import { isWaiting } from './waiting';

const { advertising } = config.general.resources;
const { Generator, Chest, Bubble } = AdPlacements.RewardedAddition;

/**
 * Describes the selected item and offers what can be done with it. It changes nothing on the board: what the
 * player asks for is emitted on this node.
 */
@component('EntityInfoComponent', { menu: 'MergeGame/EntityInfoComponent' })
export class EntityInfoComponent extends EntityInfoDisplay {
  /** The player wants to sell the item in `cell`. */
  static readonly EVENT_SALE = 'sale';
  /** The player wants the item back that was sold last. */
  static readonly EVENT_CANCEL_SALE = 'cancelSale';
  /** The player wants to unlock the item in `cell`, and pays with `resource`. */
  static readonly EVENT_UNLOCK = 'unlock';
  /** The player wants to open the chest in `cell`, which then takes some time. */
  static readonly EVENT_ACTIVATE = 'activate';
  /** The player wants to choose what the chest in `cell` gives. */
  static readonly EVENT_OPEN = 'open';
  /** The player has watched an ad that shortens the wait of `entity`. */
  static readonly EVENT_REDUCE_TIMER = 'reduceTimer';
  /** The player wants the resources that the item in `cell` holds. */
  static readonly EVENT_COLLECT = 'tryCollectResource';

  override onLoad(): void {
    this._eventProgressInfoButton?.node.on(CLICK, this.onShowEventProgressInfo, this);
    globalEvents.on(PanelEvents.CHECK_OPENED_ITEMS, this.checkRewardsForOpenedMergeItems, this);
    globalEvents.on(PanelEvents.HIDE_ITEM_INFO, this.hideEntityInfo, this);
    super.onLoad();
  }

  onSale(): void {
    this.hideHelpBubble();
    const [entity, cell] = [this._entity, this._cell];
    const sale = entity?.getEnabledComponent(SaleComponent.KEY);
    if (!entity || !sale) return;
    const onSell = (): void => {
      // The item may have moved or gone while the window was open.
      if (cell?.getEntity(entity.layer) !== entity) return;
      this._soldFor = sale.cost;
      this.#request(EntityInfoComponent.EVENT_SALE, { cell });
      // The board refuses while an animation locks it.
      if (cell.getEntity(entity.layer) === entity) this._soldFor = null;
    };
    if (!service('mergeHelper').isSellConfirmationNeeded(this._itemId)) {
      onSell();
      return;
    }
    const sellConfig = { type: sale.resource, amount: sale.cost };
    void runAction(ACTIONS.SHOW_CONFIRM_ITEM_SALE_WINDOW, { sellConfig, mergeItemId: this._itemId, onSell });
  }

  onCancelSale(): void {
    this.hideHelpBubble();
    this.node.emit(EntityInfoComponent.EVENT_CANCEL_SALE);
  }

  onUnlock(price?: UnlockResource | null): void {
    this.hideHelpBubble();
    // A button that is connected to this in a prefab passes its touch, whose `type` is a text.
    const resource = Number.isInteger(price?.type) ? price : undefined;
    this.#request(EntityInfoComponent.EVENT_UNLOCK, { cell: this._cell, resource });
  }

  /** The ad opens the item it was watched for, whatever is selected by then. */
  async onUnlockWithAd(): Promise<void> {
    this.hideHelpBubble();
    const entity = this._entity;
    const timer = entity?.getComponent(TimerComponent.KEY);
    if (!entity || !timer) return;
    const isWatched = await this.#watchAd(timer, Bubble);
    const cell = this.#findCell(entity);
    if (isWatched && cell) {
      const resource = { type: advertising, amount: 0 };
      this.#request(EntityInfoComponent.EVENT_UNLOCK, { cell, resource }, entity);
    }
    // An item that is still locked continues to wait.
    if (entity.getEnabledComponent(LockComponent.KEY)) timer.enable = true;
    // If no ad was watched, the panel is cleared, and with it the offer.
    if (!isWatched && this._entity === entity) this.hideEntityInfo();
  }

  async onReduceTimer(): Promise<void> {
    this.hideHelpBubble();
    const entity = this._entity;
    const timer = entity?.getComponent(TimerComponent.KEY);
    const reduceTimer = entity?.getEnabledComponent(ReduceTimerComponent.KEY);
    if (!isWaiting(entity) || !timer || !reduceTimer) return;
    const isGenerator = entity.getComponent(EmitOnTapComponent.KEY) !== null;
    this.hideReduceTimerButton();
    const isWatched = await this.#watchAd(timer, isGenerator ? Generator : Chest);
    timer.enable = true;
    const cell = this.#findCell(entity);
    if (!isWatched || !cell || !this.isValid) return;
    this.node.emit(EntityInfoComponent.EVENT_REDUCE_TIMER, { entity, cell, timer, reduceTimer });
  }

  onActivate(): void {
    this.hideHelpBubble();
    this.#request(EntityInfoComponent.EVENT_ACTIVATE, { cell: this._cell });
  }

  onOpen(): void {
    this.hideHelpBubble();
    this.#request(EntityInfoComponent.EVENT_OPEN, { cell: this._cell, entity: this._entity });
  }

  onCollect(): void {
    this.hideHelpBubble();
    this.#request(EntityInfoComponent.EVENT_COLLECT, { cell: this._cell });
  }

  onBreakBubble(): void {
    this.hideHelpBubble();
    const mergeItem = this._entity;
    const cell = this._cell;
    if (!cell || !isWaiting(mergeItem)) return;
    void runAction(ACTIONS.SHOW_BREAK_BUBBLE_CONFIRMATION_WINDOW, {
      mergeItem,
      cell,
      mergeItemId: this._itemId,
    });
  }

  onShowEventProgressInfo(): void {
    this.hideHelpBubble();
    void runAction(ACTIONS.TRY_SHOW_EVENT_PROGRESS_INFO_WINDOW, { entity: this._entity });
  }

  /** Emits the event, unless there is no item that it is about. */
  #request(event: string, data: object, item = this._entity): void {
    const grid = this._world && gridOf(this._world);
    if (grid && item && this.isValid) this.node.emit(event, { grid, ...data });
  }

  /** The item's current cell; it may have been moved or removed. */
  #findCell(entity: Entity): Cell | null {
    const grid = this._world && gridOf(this._world);
    return grid?.findCell((cell) => cell.getEntity(entity.layer) === entity) ?? null;
  }

  /** Disables `timer` during the ad; the caller enables it again. Returns false if no ad was watched. */
  async #watchAd(timer: TimerComponent, addition: string): Promise<boolean> {
    if (!hasAd()) return false;
    const placement = { main: AdPlacements.Rewarded.EntityInfo, addition };
    timer.enable = false;
    try {
      await service('ActionManager').run(ACTIONS.SHOW_REWARDED_AD, {
        placement,
        data: { itemId: this._itemId },
      });
      return true;
    } catch (error) {
      console.warn('The ad could not be shown:', error);
      return false;
    }
  }
}
