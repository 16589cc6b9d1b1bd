import { type Button, Component, component, globalEvents, type Node } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { GameEvents } from '#scripts/common/GameEvents';
import { HudEvents } from '#scripts/common/HudEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { runAction } from '#scripts/common/runAction';
import { untilPaid } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { LayoutSortElementComponent } from '#scripts/merge-game/panels/layout/LayoutSortElementComponent';
import type { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { userStorage } from '../../saved-data/userStorage';
import { listenToEvents } from './listenToEvents';

/** A scripted scene that gave the first gift of the event "longOrder". Only saved games still know it. */
const INTRO_TASK = 'showLongOrderIntroRewardWindow';
const INTRO_RECEIVED = 'isStartingRewardReceived';

/** An order for one rare item: what it brings, how the item is made, and the gift that it begins with. */
@component('longOrderEventInfoInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/LongOrderEventInfoInterfaceMetaComponent',
})
export class longOrderEventInfoInterfaceMetaComponent extends Component {
  /** If false, the order is shown as soon as the event may start. */
  _showOnlyIfEventActive = false;
  /** Number of the event; 1 is none. */
  _event = 1;
  /** Shown while the item is on the board or in the inventory. */
  _completeNodes: Node[] = [];
  /** Hidden while the first gift waits. */
  _mainPartNodes: Node[] = [];
  /** Completes the order. The next two show how the item is made, and give the first gift. */
  _button: Button | null = null;
  _partButton: Button | null = null;
  _portraitButton: Button | null = null;
  /** Where the rewards fly from. */
  _rewardHolder: Node | null = null;
  _layoutSortElement: LayoutSortElementComponent | null = null;
  /** While there is something to collect, the order takes this element's place in the bar. */
  _placeAboveOnComplete: LayoutSortElementComponent | null = null;
  _baseAttentionIndicator: BaseAttentionIndicator | null = null;
  #eventGame: EventGame | null = null;

  override onLoad(): void {
    this.#eventGame = eventById(this._event);
    listenToEvents(this, this._updateVisibility);
    globalEvents.on(GameEvents.START_GAME_EVENT, this._updateState, this);
    globalEvents.on(HudEvents.LONG_ORDER_COMPLETE, this._updateState, this);
  }

  override start(): void {
    this._updateVisibility();
    if (this.#eventGame?.isActive) this._updateState();
  }

  _updateVisibility(): void {
    const event = this.#eventGame;
    if (event) this.node.active = this._showOnlyIfEventActive ? event.isActive === true : event.isAvailable;
  }

  _updateState(): void {
    const event = this.#eventGame;
    if (!event) return;
    const isComplete = this.#isThingThere(event);
    const hasIntro = !this._isIntroRewardUnavailable();
    this._baseAttentionIndicator?.showIndicator(hasIntro);
    this._updateButtons(isComplete, hasIntro);
  }

  _isIntroRewardUnavailable(): boolean {
    const event = this.#eventGame;
    if (!event || event.getParam(INTRO_RECEIVED)) return true;
    return (
      event.eventName === EventNames.LONG_ORDER &&
      Boolean(userStorage.getTaskGameData(INTRO_TASK)['executed'])
    );
  }

  _updateButtons(isComplete: boolean, hasIntro: boolean): void {
    for (const node of this._completeNodes) node.active = isComplete;
    for (const node of this._mainPartNodes) node.active = !hasIntro;
    const buttons: [Button | null, boolean][] = [
      [this._button, isComplete],
      [this._partButton, !isComplete],
      [this._portraitButton, hasIntro],
    ];
    for (const [button, isAlive] of buttons) if (button) button.interactable = isAlive;
    const cursor = this._button?.getComponent('cursorPointer');
    if (cursor) cursor.enabled = isComplete;
    const element = this._layoutSortElement;
    if (!element) return;
    if ((isComplete || hasIntro) && this._placeAboveOnComplete)
      element.necessaryIndex = this._placeAboveOnComplete.currentIndex;
    else element.resetPriority();
  }

  /** The buttons call these by name. */
  onClick(): void {
    const event = this.#eventGame;
    if (!event) return;
    // The item may be gone without the button having been told.
    if (!this.#isThingThere(event)) {
      this._updateState();
      return;
    }
    // The button covers the customer, whose first gift would be lost with the order.
    if (!this._isIntroRewardUnavailable()) {
      void this.onPortraitClick();
      return;
    }
    const { completionReward = [] } = event.config;
    // With `isPrioritized`, items leave the board's storage before all older ones.
    const look = { animatedNode: this._rewardHolder, isPrioritized: true };
    void runAction(ACTIONS.COMPLETE_LONG_ORDER, {
      reward: completionReward.map((reward) => ({ ...reward, ...look })),
      eventGameName: event.eventName,
    });
  }

  onPartClick(): void {
    void runAction(ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW, { itemId: this.#eventGame?.config.completionItemId });
  }

  /** Resolves when the gift has been taken, or the window has closed without it. */
  async onPortraitClick(): Promise<void> {
    const event = this.#eventGame;
    const action = event?.config.showIntroWindowAction;
    if (!event || !action || this._isIntroRewardUnavailable()) return;
    const options = {
      reward: event.config.introReward,
      ...opensDuring.checks,
      rewardPrioritized: true,
      save: true,
    };
    await untilPaid(
      (callbackOptions) => runAction(action, { ...options, ...callbackOptions }),
      () => event.setParam(INTRO_RECEIVED, true),
    );
    if (this.isValid) this._updateState();
  }

  /** Whether the item is on the board or in the inventory. In the storage it doesn't count. */
  #isThingThere({ config: { completionItemId } }: EventGame): boolean {
    const { storage } = config.merge.places;
    const items = Object.values(userStorage.getMergeItems());
    return items.some(({ id, place }) => id === completionItemId && place !== storage);
  }
}
