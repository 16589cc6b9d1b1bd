import {
  type Button,
  Component,
  component,
  globalEvents,
  globals,
  type Node,
  NodeEvent,
  type ScrollView,
  type Sprite,
  type Tween,
  tween,
  type Vec2,
} from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { ForeverActionComponent } from '../../presentation/toolkit/ForeverActionComponent';
import { SoloMotion } from '../../presentation/toolkit/SoloMotion';
import { worldPosition } from '../places';
import { toggle } from '../toggle';

const SCROLL_SECONDS = 0.25;
/** How far the column can be scrolled while the button is still visible. */
const NEAR_TOP = 5;

/** The button for items that wait for room on the board. It is hidden when there are none. */
@component('StorageViewComponent', { menu: 'MergeGame/StorageViewComponent' })
export class StorageViewComponent extends Component {
  /** The player has tapped the button. */
  static readonly EVENT_INPUT = 'input';
  /** A touch of the button has lasted for `_holdTime`. */
  static readonly EVENT_HOLD_START = 'holdStart';
  /** That touch has ended, or the button is being hidden. */
  static readonly EVENT_HOLD_END = 'holdEnd';

  /** Shows the first waiting item. */
  _sprite: Sprite | null = null;
  /** Grows and shrinks with the button; its height makes room for it. */
  _storageButtonHolder: Node | null = null;
  _icon: ForeverActionComponent | null = null;
  _counter: Node | null = null;
  _counterLabel: LocalisedLabel | null = null;
  _popUpMessageHolder: Node | null = null;
  /** Seconds that one loop of the icon's animation takes. */
  _duration = 1.36;
  /** The column in which the button stands. */
  _scrollView: ScrollView | null = null;
  /** Seconds until a touch counts as a hold. */
  _holdTime = 0.5;
  _storageButton: Button | null = null;
  shown = false;
  #openHeight = 0;
  #isHeld = false;
  readonly #motion = new SoloMotion();

  override onLoad(): void {
    this.#openHeight = this._storageButtonHolder?.height ?? 0;
    // An item may have flown into the storage.
    globalEvents.on(ShopEvents.ANIMATION_END, () => this.updateState(), this);
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, () => this.scheduleOnce(this.#showDelivery), this);
    const button = this._storageButton?.node;
    button?.on(NodeEvent.TOUCH_START, () => this.scheduleOnce(this.#startHold, this._holdTime), this);
    for (const end of [NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL]) button?.on(end, this.#endHold, this);
    this.updateState(false);
  }

  updateState(animated = true): void {
    const userStorage = service('userStorage');
    const metaHelper = service('metaHelper');
    const count = userStorage.getStorageMergeItems().length;
    const first = userStorage.getFirstItemFromStorage();
    if (this._sprite) {
      this._sprite.spriteFrame = first ? metaHelper.getMergeItemView(first.id) : null;
    }
    toggle(count > 1, this._counter);
    showRaw(this._counterLabel, count);
    if (first) {
      void this.show(animated);
      // Makes the board run its rules: a tutorial may be waiting for this item.
      globalEvents.emit(GameEvents.MERGE_UPDATE);
    } else void this.hide(animated);
  }

  async show(animated = true): Promise<void> {
    this.#setShown(true);
    this._icon?.runLoopAnim(this._duration);
    const height = this.#openHeight;
    const fullScale = { scaleX: 1, scaleY: 1 };
    await this.#play((motion) =>
      animated
        ? motion.to(0.1, { height }).to(0.25, fullScale, { easing: 'sineIn' })
        : motion.set({ height, ...fullScale }),
    );
  }

  /** Completes when the button is gone, while what is below it still moves up. */
  async hide(animated = true): Promise<void> {
    this.#setShown(false);
    this._icon?.stopLoopAnim();
    this.#endHold();
    const collapsed = { scaleX: 0, scaleY: 0 };
    if (!animated) return this.#play((motion) => motion.set({ height: 0, ...collapsed }));
    await this.#play((motion) => motion.to(0.25, collapsed, { easing: 'sineOut' }));
    if (!this.shown) void this.#play((motion) => motion.to(0.1, { height: 0 }));
  }

  async scrollToStorage(): Promise<void> {
    const scroll = this._scrollView;
    if (!scroll || scroll.offset.y <= NEAR_TOP) return;
    scroll.scrollToTop(SCROLL_SECONDS);
    await tween(this.node).delay(SCROLL_SECONDS).start().finished;
  }

  /** Where a message about the storage can appear, in world coordinates. Not used yet. */
  getPopUpMessagePosition(): Vec2 {
    return worldPosition(this._popUpMessageHolder ?? this.node);
  }

  async onClick(): Promise<void> {
    await this.scrollToStorage();
    if (this.isValid) this.node.emit(StorageViewComponent.EVENT_INPUT);
  }

  #setShown(isShown: boolean): void {
    this.shown = isShown;
    if (this._storageButton) this._storageButton.interactable = isShown;
  }

  async #play(addSteps: (motion: Tween<Node>) => Tween<Node>): Promise<void> {
    const holder = this._storageButtonHolder;
    if (holder?.isValid) await this.#motion.play(addSteps(tween(holder)));
  }

  /** Goods fly out of the window that sells them, unless the store has confirmed the payment too late. */
  readonly #showDelivery = (): void => {
    if (!globals[GameFlags.REWARDS_FLYING]) this.updateState();
  };

  readonly #startHold = (): void => {
    this.#isHeld = true;
    this.node.emit(StorageViewComponent.EVENT_HOLD_START);
  };

  #endHold(): void {
    this.unschedule(this.#startHold);
    if (!this.#isHeld) return;
    this.#isHeld = false;
    this.node.emit(StorageViewComponent.EVENT_HOLD_END);
  }
}
