import {
  type Color,
  Component,
  component,
  fadeTo,
  globalEvents,
  LabelOutline,
  run,
  type Size,
  Sprite,
  type SpriteFrame,
  stopAllActions,
} from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { userStorage } from '../../saved-data/userStorage';
import { ShopEvents } from '../../shop/ShopEvents';

interface TextStyle {
  textColor?: Color;
  outlineColor?: Color;
  disableOutline?: boolean;
}

interface ShownReward extends RewardRecord {
  /** Whether a merge item leaves the storage before the others. False if left out. */
  isPrioritized?: boolean;
}

/** Where a reward comes from, for statistics. */
interface RewardSource {
  source?: string;
  sourceType?: string;
  sourceId?: string | number;
}

/** Seconds. */
const FADE = 0.25;

/** The icon of a resource or a merge item. It can pay the reward that it stands for. */
@component('resourceMetaComponent', { menu: 'Ruzid/Main/Resources/ResourceComponent' })
export class resourceMetaComponent extends Component {
  resourceId: number = resourcesEnum.money;
  amountLabel: LocalisedLabel | null = null;
  /** 0: none. */
  mergeItemId = 0;
  mergeItemView: Sprite | null = null;
  rewardConfig: ShownReward | null = null;

  /** Makes the icon cover the given size. */
  adjustIcon({ width, height }: Size): void {
    const icon = this.node.child('icon');
    if (!icon) return;
    const sprite = icon.getComponent(Sprite);
    if (sprite) sprite.sizeMode = 'trimmed';
    if (icon.width > 0 && icon.height > 0) icon.scale = Math.max(width / icon.width, height / icon.height);
  }

  setTextColor({ textColor, outlineColor, disableOutline }: TextStyle): void {
    const { amountLabel } = this;
    if (!amountLabel) return;
    if (textColor) amountLabel.node.color = textColor;
    const outline = amountLabel.getComponent(LabelOutline);
    if (!outline) return;
    if (outlineColor) outline.color = outlineColor;
    if (disableOutline) outline.enabled = false;
  }

  setAmount(amount: number | string, prefix = this.mergeItemId ? 'x' : ''): void {
    if (!this.amountLabel) return;
    showRaw(this.amountLabel, `${prefix}${amount}`);
    this.amountLabel.node.active = true;
  }

  showAmount(visible: boolean, instant = false): void {
    const label = this.amountLabel?.node;
    if (!label) return;
    const opacity = visible ? 255 : 0;
    stopAllActions(label);
    if (instant) label.opacity = opacity;
    else void run(label, fadeTo(FADE, opacity));
  }

  setMergeItemView(picture: SpriteFrame): void {
    if (this.mergeItemView) this.mergeItemView.spriteFrame = picture;
  }

  setRewardConfig(reward: ShownReward): void {
    this.rewardConfig = reward;
  }

  giveReward(save = true, boardKey?: string, source: RewardSource = {}): void {
    const reward = this.rewardConfig;
    if (!reward) return;
    const isItem = this.resourceId === resourcesEnum.mergeItem;
    // The icon stands for a single item.
    const amount = isItem ? 1 : reward.amount;
    const { isPrioritized = false } = reward;
    userStorage.receive({ ...reward, amount, isPrioritized, mergeGameKey: boardKey }, source, save);
    if (!isItem) return;
    globalEvents.emit(ShopEvents.ANIMATION_END, reward.mergeItemId);
    globalEvents.emit(RoomSceneEvents.WIGGLE_PLAY_BUTTON);
  }
}
