import { Button, CLICK, globals } from '@quorvane/stage';
import {
  type Cell,
  type Entity,
  LockComponent,
  UniqueActivationComponent,
  UnlockByEntityComponent,
  type UnlockResource,
  type World,
} from '@quorvane/tesselix/engine';
import { GameFlags } from '#scripts/common/GameFlags';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { gridOf } from '../../presentation/toolkit/boardPlaces';
import { toggle } from '../toggle';
import { definitionOf, itemIdOf } from './definitions';
import { EntityInfoParts } from './EntityInfoParts';
import { showActions, showFuel, showSale } from './itemButtons';
import { describe, titleOf } from './itemTexts';
import { isFree, UnlockOffers } from './UnlockOffers';
import { WaitingTime } from './WaitingTime';

const { experienceLevel } = config.general.resources;
/** Below this level, players aren't told about rewards for new items. */
const LEVEL_FOR_REWARDS = 3;

/** Shows the selected item in the panel. */
export abstract class EntityInfoDisplay extends EntityInfoParts {
  protected _world: World | null = null;
  /** The selected item and its cell. `hideEntityInfo` keeps both, although the panel no longer shows them. */
  protected _entity: Entity | null = null;
  protected _cell: Cell | null = null;
  protected _itemId = 0;
  /** Id of the item that opens the selected one's lock; 0 if there is none. */
  protected _openingItemId = 0;
  /** What the player has just been paid for the item. */
  protected _soldFor: number | null = null;
  protected _isHelpPinned = false;
  private readonly _offers = new UnlockOffers(this, {
    pay: (price) => this.onUnlock(price),
    watchAd: () => this.onUnlockWithAd(),
  });
  private readonly _waiting = new WaitingTime(this);

  override onLoad(): void {
    this._unlockButton?.node.on(CLICK, () => this.onUnlock(this._offers.price), this);
    this._unlockWithAdButton?.node.on(CLICK, this.onUnlockWithAd, this);
    this.hideEntityInfo();
  }

  /** Follows what changes on the board without an event for this panel. */
  override update(): void {
    // Another chest has finished opening, so that the selected one needn't wait any longer.
    const { _activateButton: activate, _undoSaleButton: undo } = this;
    const chest = this._entity?.getEnabledComponent(UniqueActivationComponent.KEY);
    if (activate?.node.active && activate.interactable === chest?.isRestricted) {
      this.showEntityInfo(this._entity, this._cell);
    }
    // A generator that works by itself has filled the last free cell: what was sold can't come back. While the
    // board is busy, it may just be coming back.
    const isSettled = !globals[GameFlags.MERGE_GAME_ACTIONS_ACTIVE];
    if (undo?.node.active && isSettled && !this._hasRoom()) this.hideEntityInfo();
  }

  abstract onUnlock(price?: UnlockResource | null): void;
  abstract onUnlockWithAd(): Promise<void>;

  setWorld(world: World): void {
    this._world = world;
  }

  getCurrentEntity(): Entity | null {
    return this._entity;
  }

  getCurrentCell(): Cell | null {
    return this._cell;
  }

  showEntityInfo(entity: Entity | null, cell: Cell | null = null): void {
    this._entity = entity;
    this._cell = cell;
    if (!entity) {
      this.hideEntityInfo();
      return;
    }
    const { type } = entity;
    this._soldFor = null;
    this._itemId = itemIdOf(type);
    this.hideHelpBubble();
    toggle(true, ...this._controlNodes, this._helpButton);
    toggle(false, this._progressNode);
    showRaw(this._description, describe(entity));
    // The title is on a single line here.
    showRaw(this._title, titleOf(type).replace('\n', ' '));
    this._showInfoButton(type);
    this._showOpeningItem(entity);
    // A layout without these prices doesn't offer to sell or to unlock.
    if (this._saleCost) showSale(this, entity, this._world);
    if (this._unlockCost) this._offers.show(entity);
    if (this._entitySprite) this._entitySprite.spriteFrame = service('metaHelper').getMergeItemView(type);
    showActions(this, entity);
    showFuel(this, entity);
    this._waiting.watch(entity);
    const canAct = this._controlNodes.some((node) => node.active && node.getComponent(Button));
    if (canAct) showRaw(this._info, '');
    else this._info?.setString('merge-info-not-for-sale');
    this.checkRewardsForOpenedMergeItems();
  }

  /** Shows that nothing is selected. Right after a sale, offers to undo that instead. */
  hideEntityInfo(): void {
    if (!this.isValid) return;
    this._itemId = 0;
    this._openingItemId = 0;
    this._waiting.stop();
    this._offers.hide();
    this.hideHelpBubble();
    this._description?.setString('merge-info-default');
    this._info?.setString('merge-info-no-entity');
    toggle(false, this._helpButton, ...this._controlNodes, this._unlockEntityNode, this._progressNode);
    this._rewardsIndicator?.showIndicator(false);
    if (this._soldFor !== null) this._offerUndo();
  }

  /** Shows whether rewards for new items are waiting in the window of the item's line. */
  checkRewardsForOpenedMergeItems(): void {
    if (!this._entity) return;
    const userStorage = service('userStorage');
    const mergeHelper = service('mergeHelper');
    const rewards = mergeHelper.getRewardsForOpenedMergeItems(
      mergeHelper.getMergeItemLineName(this._entity.type) ?? '',
      userStorage.getOpenedMergeItems(),
      userStorage.getAwardedOpenedMergeItems(),
    );
    const knowsRewards = userStorage.getResource(experienceLevel) >= LEVEL_FOR_REWARDS;
    this._rewardsIndicator?.showIndicator(knowsRewards && Object.keys(rewards).length > 0);
  }

  /** Shows a help that stays open while the player drags an item that works on only some of the others. */
  pinHelpBubble(isPinned: boolean): void {
    this._isHelpPinned = isPinned;
    if (isPinned) this._helpText?.setString('merge-info-help-drop');
    toggle(isPinned, this._helpBubble);
  }

  /** Opens the help, or closes it if it is open. */
  showHelpBubble(): void {
    if (this._helpBubble?.active) {
      this.hideHelpBubble();
      return;
    }
    this._helpText?.setString('merge-info-help');
    toggle(true, this._helpBubble);
  }

  hideHelpBubble(): void {
    if (!this._isHelpPinned) toggle(false, this._helpBubble);
  }

  showMergeItemLineMetaWindow(): void {
    this._showLine(this._itemId);
  }

  showUnlockEntityItemLineMetaWindow(): void {
    this._showLine(this._openingItemId);
  }

  updateUnlockInfo(price: UnlockResource): void {
    this._offers.setPrice(price, this._entity);
  }

  hideReduceTimerButton(): void {
    this._waiting.hideReduction();
  }

  /** Whether the shown item can be unlocked for free. */
  isFreeUnlockAvailable(): boolean {
    return this._entity !== null && isFree(this._entity);
  }

  private _hasRoom(): boolean {
    const grid = this._world && gridOf(this._world);
    return !grid || grid.findCell(({ isEmpty }) => isEmpty) !== null;
  }

  private _showInfoButton(type: string): void {
    const { box, webBox } = definitionOf(type);
    const hasLine = !box && !webBox;
    if (this._infoButton) this._infoButton.interactable = hasLine;
    toggle(hasLine, this._infoIcon);
  }

  private _showOpeningItem(entity: Entity): void {
    if (!this._unlockEntityNode || !this._unlockEntitySprite) return;
    const lock = entity.getEnabledComponent(LockComponent.KEY);
    const [opening] =
      (lock && entity.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds) ?? [];
    toggle(Boolean(opening), this._unlockEntityNode);
    this._openingItemId = opening ? itemIdOf(opening) : 0;
    if (opening) this._unlockEntitySprite.spriteFrame = service('metaHelper').getMergeItemView(opening);
  }

  private _offerUndo(): void {
    const textKey = this._soldFor === 0 ? 'merge-info-undo-sale-free' : 'merge-info-undo-sale';
    this._soldFor = null;
    toggle(true, this._header, this._undoSaleButton, this._helpButton);
    showRaw(this._info, '');
    this._description?.setString(textKey);
  }

  private _showLine(itemId: number): void {
    this.hideHelpBubble();
    if (itemId) void runAction(ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW, { itemId });
  }
}
