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
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { userStorage } from '../../saved-data/userStorage';

interface TextStyle {
  textColor?: Color;
  outlineColor?: Color;
  disableOutline?: boolean;
}

interface ShownReward extends RewardRecord {
  /** Comes out of the storage before the others. */
  isPrioritized?: boolean;
}

/** Where a reward comes from. */
interface RewardSource {
  source?: string;
  sourceType?: string;
  sourceId?: string | number;
}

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

  /** The icon covers the given size. */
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

  giveReward(save = true, boardKey?: string, options: RewardSource = {}): void {
    const reward = this.rewardConfig;
    if (!reward) return;
    if (this.resourceId === resourcesEnum.mergeItem) this.giveMergeItem(reward, save, boardKey);
    else if (this.resourceId === resourcesEnum.inventorySlot) {
      const { startInventorySlotsCount } = service('MergeGameManager').getCurrentGameParams();
      const count = userStorage.getAvailableInventorySlotsCount(boardKey);
      const slots = count ? count + reward.amount : startInventorySlotsCount;
      userStorage.setAvailableInventorySlotsCount(slots, save, boardKey);
    } else userStorage.giveResource(reward.type, reward.amount, options, save);
  }

  private giveMergeItem(reward: ShownReward, save: boolean, boardKey?: string): void {
    const { mergeItemId, amount = 1, isPrioritized = false } = reward;
    for (let i = 0; i < amount; i++) {
      const item = userStorage.addMergeItem({ id: mergeItemId }, false, boardKey);
      userStorage.addMergeItemToStorage(item, save, boardKey, isPrioritized);
    }
    globalEvents.emit(RoomSceneEvents.STORAGE_FILLED, mergeItemId);
    globalEvents.emit(RoomSceneEvents.WIGGLE_PLAY_BUTTON);
  }
}
