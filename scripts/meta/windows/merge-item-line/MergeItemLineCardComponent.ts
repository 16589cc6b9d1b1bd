import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  type Button,
  component,
  delay,
  forever,
  type Node,
  reportError,
  run,
  type Sprite,
  sequence,
  stopAllActions,
} from '@quorvane/stage';
import { FadeInAnimation, FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { AnimatedReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import {
  ExtendedButtonControlComponent,
  type ExtendedButtonOptions,
} from '../../components/ExtendedButtonControlComponent';
import { RewardsSetComponent } from '../../components/RewardsSetComponent';
import type { TargetComponent } from '../../components/TargetComponent';
import { ShopButtonControlComponent } from '../shop/components/ShopButtonControlComponent';
import type { ShopOfferCardContent } from '../shop/content/ShopWindowContent';
import type { LineItem } from './MergeItemLineContent';

export interface LineOfferClick {
  offer: ShopOfferCardContent;
  /** The picture from which the item flies. */
  rewardNode: Node | null;
}

export interface LineRewardClick {
  itemId: number;
  reward: AnimatedReward[];
}

const UNKNOWN_OPACITY = 140;
/** Seconds. */
const FADE = 0.2;
const WIGGLE_INTERVAL = 1.2;

/** One step of a line: what the player knows of it, and what he can take or buy there. */
@component('MergeItemLineCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/MergeItemLine/MergeItemLineCardComponent',
})
export class MergeItemLineCardComponent extends WindowLayoutComponent {
  static readonly EVENT_GIVE_REWARD = Symbol('MergeItemLineCardComponent.EVENT_GIVE_REWARD');
  static readonly EVENT_BUY_OFFER = Symbol('MergeItemLineCardComponent.EVENT_BUY_OFFER');

  _sprite: Sprite | null = null;
  /** Stands for an item that the player hasn't found yet. */
  _closedItem: Node | null = null;
  _selection: Node | null = null;
  _arrow: Node | null = null;
  _positionLabel: LocalisedLabel | null = null;
  _button: Button | null = null;
  _rewardsSetNode: Node | null = null;
  _buyButtonHolder: Node | null = null;
  /** A gift that hides what the last item pays until the player takes it. */
  _lastItemReward: Node | null = null;
  _target: TargetComponent | null = null;
  #item: LineItem | null = null;
  #isClicked = false;

  override setContent(item: LineItem): void {
    this.#item = item;
    this._target?.addHolder(`mergeItemLineCard.${config.merge.items[item.itemId]}`, this._target.node);
    if (item.offer) this.#addBuyButton(item.offer);
    this.#showItem(item);
    if (this._arrow) this._arrow.active = !item.isLast;
    showRaw(this._positionLabel, item.position);
    if (item.showSelection && this._selection) this._selection.active = true;
    const hasReward = item.isOpened && item.rewards.length > 0;
    if (this._button) this._button.interactable = hasReward;
    if (hasReward) this.#offerReward(item);
  }

  handleClick(): void {
    if (this.#isClicked || !this.#item) return;
    this.#isClicked = true;
    if (this._button) this._button.interactable = false;
    for (const node of this.#rewardNodes) stopAllActions(node);
    this.#takeReward(this.#item).catch(reportError);
  }

  hideBuyButton(): void {
    if (this._buyButtonHolder) this._buyButtonHolder.active = false;
  }

  get #rewardsSet(): RewardsSetComponent | null {
    return this._rewardsSetNode?.getComponent(RewardsSetComponent) ?? null;
  }

  get #rewardNodes(): Node[] {
    const icons = this.#rewardsSet?.getRewardNodes() ?? [];
    return this._lastItemReward ? [...icons, this._lastItemReward] : [...icons];
  }

  #addBuyButton(offer: ShopOfferCardContent): void {
    const { buyButton } = this.getOptions() as LayoutOptions & { buyButton?: ExtendedButtonOptions };
    if (!buyButton || !this._buyButtonHolder) return;
    const { icon, label } = offer.buyButton ?? {};
    // Only for the icon: the label says the price.
    const reward = icon?.resource === undefined ? undefined : { type: icon.resource, amount: 0 };
    const control = this._instantiateControl(this._buyButtonHolder, { ...buyButton, reward, label });
    // Hides the icon of a price that has none, such as one in real money.
    if (control instanceof ShopButtonControlComponent) control.setIcon(false, icon?.resource);
    control.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () => {
      const click: LineOfferClick = { offer, rewardNode: this._sprite?.node ?? null };
      return this.window?.events.emit(MergeItemLineCardComponent.EVENT_BUY_OFFER, click);
    });
  }

  /** The item that the window is about and items on sale are shown even if unknown, but pale. */
  #showItem({ isOpened, showImageIfNoOpened, offer, image }: LineItem): void {
    const isShown = isOpened || showImageIfNoOpened || offer !== undefined;
    if (this._closedItem) this._closedItem.active = !isShown;
    const picture = this._sprite;
    if (!picture) return;
    picture.node.active = isShown;
    if (isShown) picture.spriteFrame = image;
    if (!isOpened) picture.node.opacity = UNKNOWN_OPACITY;
  }

  #offerReward({ rewards, isLast }: LineItem): void {
    const [set, last] = [this._rewardsSetNode, this._lastItemReward];
    this.#rewardsSet?.setReward(rewards);
    if (set) Object.assign(set, { active: true, opacity: isLast ? 0 : 255 });
    if (last) Object.assign(last, { active: true, opacity: isLast ? 255 : 0 });
    for (const node of this.#rewardNodes) wiggle(node);
  }

  async #takeReward({ itemId, isLast }: LineItem): Promise<void> {
    if (isLast) {
      await Promise.all([
        new FadeOutAnimation({ targetNode: this._lastItemReward, duration: FADE }).run(),
        new FadeInAnimation({ targetNode: this._rewardsSetNode, duration: FADE }).run(),
      ]);
    }
    const click: LineRewardClick = { itemId, reward: this.#rewardsSet?.getAnimatedRewards() ?? [] };
    await this.window?.events.emit(MergeItemLineCardComponent.EVENT_GIVE_REWARD, click);
  }
}

function wiggle(node: Node): void {
  const { scale } = node;
  const once = service('metaHelper').wiggleIcon(node, { initScale: scale, scaleTo: 1.1, dontRun: true });
  if (once) void run(node, forever(sequence(once, delay(WIGGLE_INTERVAL))));
}
