import { type Button, Component, type Node, type Prefab, type Sprite } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import type { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import type { RubyPriceComponent } from '#scripts/meta/components/RubyPriceComponent';

/** The parts of the panel for the selected item. A layout may leave out any of them. */
export abstract class EntityInfoParts extends Component {
  /**
   * Shown for a selected item. Those with a `Button` are what can be done with it; each is hidden again if
   * the item doesn't allow it.
   */
  _controlNodes: Node[] = [];

  _header: Node | null = null;
  _title: LocalisedLabel | null = null;
  /** Says why there are no buttons. */
  _info: LocalisedLabel | null = null;
  _description: LocalisedLabel | null = null;
  _entitySprite: Sprite | null = null;
  /** Opens a window with the item's whole line. */
  _infoButton: Button | null = null;
  _infoIcon: Node | null = null;
  /** Shown while the item's line has rewards for new items. */
  _rewardsIndicator: BaseAttentionIndicator | null = null;
  _helpButton: Node | null = null;
  _helpBubble: Node | null = null;
  _helpText: LocalisedLabel | null = null;

  _saleButton: Button | null = null;
  /** The price on the button. */
  _saleButtonMainContent: Node | null = null;
  _saleButtonResourceIcon: ResourceIconComponent | null = null;
  _saleCost: LocalisedLabel | null = null;
  /** Shown instead of a price of 0. */
  _removeLabel: LocalisedLabel | null = null;
  _undoSaleButton: Button | null = null;

  _unlockButton: Button | null = null;
  _unlockText: LocalisedLabel | null = null;
  _unlockCost: LocalisedLabel | null = null;
  _unlockPrice: RubyPriceComponent | null = null;
  /** Contains the price on the button. */
  _unlockResourceHolder: Node | null = null;
  _unlockWithAdButton: Button | null = null;
  /** Shown for items that can be unlocked in several ways. */
  _resourcesForUnlock: Node | null = null;
  /** Gets a button for each way. */
  _resourcesForUnlockButtonsNode: Node | null = null;
  _unlockButtonsPrefab: Prefab | null = null;

  /** Opens a chest, which takes the time on the label. */
  _activateButton: Button | null = null;
  _activateDurationLabel: LocalisedLabel | null = null;
  /** Lets the player choose what a chest gives. */
  _openButton: Button | null = null;
  _collectButton: Button | null = null;
  _breakBubbleButton: Button | null = null;
  _reduceTimerForAdsButton: Button | null = null;
  _eventProgressInfoButton: Button | null = null;
  _eventProgressInfoButtonLabel: LocalisedLabel | null = null;

  /** How full an item is that needs fuel. */
  _progressNode: Node | null = null;
  _progressLabel: LocalisedLabel | null = null;
  /** Always hidden, as bubbles show their time on the board. */
  _bubbleTimer: Node | null = null;
  _bubbleTimerLabel: LocalisedLabel | null = null;
  /** How long the item still has to wait. */
  _accelerateTimer: Node | null = null;
  _accelerateTimerLabel: LocalisedLabel | null = null;
  /** Moves to `_timerLayoutSmall` when several prices need the room. */
  _timerLayout: Node | null = null;
  _timerLayoutSmall: Node | null = null;
  _timerLayoutBig: Node | null = null;

  /** Shows the item that unlocks the selected one. */
  _unlockEntityNode: Node | null = null;
  _unlockEntitySprite: Sprite | null = null;

  /** Seconds between two checks whether an ad can shorten the item's wait. */
  adsButtonUpdateInterval = 0.5;
}
