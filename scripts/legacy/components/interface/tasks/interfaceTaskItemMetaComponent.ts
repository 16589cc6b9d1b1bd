import { component, type Node } from '@quorvane/stage';
import { localisedLabelOn, showRaw } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { itemsOf } from '#scripts/meta/modules/meta-tasks/TaskList';
import { taskTitle } from '#scripts/meta/modules/meta-tasks/taskTitle';
import type { resourceMetaComponent } from '../../room-scene/widgets/resourceMetaComponent';
import type { RoomTaskState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { baseInterfaceTaskItemMetaComponent, type RowTask } from './baseInterfaceTaskItemMetaComponent';
import { isEventLevel, isMakeoverLevel } from './eventLevels';

/** The row's node emits these with the row. The panel reads its `taskConfig`, `taskCost` and `taskCostResource`. */
export const RowEvents = { EXECUTE: 'execute', INFO: 'info' } as const;

const ICON = { width: 126, height: 127.5 };
/** Tasks of makeovers have icons that are 15 % smaller. */
const MAKEOVER_ICON = { width: 107.1, height: 108.375 };
const REWARD_ICON = { width: 70, height: 70 };
const REWARD_SCALE = 0.7;
const PRICE_SCALE = 0.65;

interface RowPrice {
  /** Resource number. */
  type: number;
  /** Missing when no piece does the task. */
  amount?: number;
  /** Whether the player pays the price; otherwise it is enough to have that much. */
  isTaken: boolean;
}

/** Returns the task's own price, or that of the cheapest piece that does it. */
function rowPriceOf(room: RoomRecord, task: RowTask): RowPrice {
  const { resource = resourcesEnum.money, price } = task;
  if (price !== undefined) return { type: resource, amount: price, isTaken: !task.notSpending };
  const [cheapest] = itemsOf(room, task).sort((a, b) => a.cost - b.cost);
  return {
    type: cheapest?.resource ?? resource,
    amount: cheapest?.cost,
    isTaken: !cheapest?.notSpending,
  };
}

/** The row of a task that the player can start. */
@component('interfaceTaskItemMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/InterfaceTaskItemMetaComponent',
})
export class interfaceTaskItemMetaComponent extends baseInterfaceTaskItemMetaComponent {
  taskData: RoomTaskState | null = null;
  taskConfig: RowTask | null = null;
  taskCost: number | undefined = undefined;
  /** Whether the player pays the price; otherwise it is enough to have that much. */
  taskSpends = true;
  taskCostResource = 0;
  #priceIcon: Node | null = null;
  #iconRequests = 0;

  override setData(state: RoomTaskState, task: RowTask): void {
    this.taskData = state;
    this.taskConfig = task;
    const room = config.meta.roomsConfig[userStorage.getCurrentRoom().configId];
    this.titleLabel?.setString(taskTitle(room, task));
    this.setIcon(task);
    const size = isMakeoverLevel(task.resource ?? 0) ? MAKEOVER_ICON : ICON;
    this.taskIcon?.node.setSize(size.width, size.height);
    if (task.amount >= 2) {
      if (this.leftNode) this.leftNode.active = true;
      showRaw(this.leftCountLabel, task.amount);
    }
    for (const reward of task.rewards) void this.#addReward(reward);
    if (this.rewardsNode) this.rewardsNode.active = task.rewards.length > 0;
    const price = rowPriceOf(room, task);
    this.taskCost = price.amount;
    this.taskSpends = price.isTaken;
    this.taskCostResource = price.type;
    this.updateState();
  }

  override updateState(): void {
    this.configureButton();
  }

  configureButton(): void {
    const { taskCost = 0, taskSpends, taskCostResource } = this;
    // What costs nothing can always be done, even by a player who never had the resource.
    const isAffordable = !taskCost || userStorage.haveResource(taskCostResource, taskCost);
    const isBlocked = !isAffordable && isEventLevel(taskCostResource);
    // An amount that is only a threshold is shown until the player has it.
    const hasPrice = !isBlocked && (!isAffordable || (taskSpends && taskCost !== 0));
    if (this.button) this.button.interactable = !isBlocked;
    const faces: [Node | null, boolean][] = [
      [this.buttonFreeNode, !isBlocked && !hasPrice],
      [this.buttonCostNode, hasPrice],
      [this.buttonBlockedNode, isBlocked],
    ];
    for (const [face, isShown] of faces) if (face) face.active = isShown;
    // All events share this text.
    if (isBlocked)
      localisedLabelOn(this.buttonBlockedTextLabel)?.setString('officePartyLevelUpForTask', [taskCost]);
    if (hasPrice) {
      showRaw(this.buttonCostLabel, taskCost);
      void this.#showPriceIcon(taskCostResource);
    }
    this.setAttentionButton(isAffordable);
  }

  setAttentionButton(isOn: boolean): void {
    const { attentionIcon } = this;
    if (!attentionIcon) return;
    attentionIcon.active = isOn;
    if (isOn) metaHelper.wiggleIcon(attentionIcon);
  }

  /** The buttons call these by name. */
  onExecute(): void {
    this.node.emit(RowEvents.EXECUTE, this);
  }
  onInfoButtonClick(): void {
    this.node.emit(RowEvents.INFO, this);
  }

  async #addReward({ type, amount, mergeItemId }: RowTask['rewards'][number]): Promise<void> {
    const icon = await this.#makeIcon(type, mergeItemId);
    if (!icon) return;
    icon.setAmount(amount, 'x');
    icon.showAmount(true);
    icon.adjustIcon(REWARD_ICON);
    icon.node.scale = REWARD_SCALE;
    icon.node.active = true;
    this.rewardsContent?.addChild(icon.node);
  }

  /** Only the icon that was asked for last stays. */
  async #showPriceIcon(resource: number): Promise<void> {
    const request = ++this.#iconRequests;
    const icon = await this.#makeIcon(resource);
    if (!icon || request !== this.#iconRequests) return;
    this.#priceIcon?.destroy();
    this.#priceIcon = icon.node;
    icon.node.scale = PRICE_SCALE;
    icon.node.active = true;
    this.buttonCostResource?.addChild(icon.node);
  }

  async #makeIcon(resource: number, mergeItemId?: number): Promise<resourceMetaComponent | null> {
    const icon = await metaHelper.getResourceAsync(resource, { mergeItemId: mergeItemId ?? false });
    return icon && this.isValid ? (icon as resourceMetaComponent) : null;
  }
}
