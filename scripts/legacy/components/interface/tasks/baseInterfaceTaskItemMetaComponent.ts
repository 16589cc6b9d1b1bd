import { type Button, Component, component, type Node, type Sprite } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { MetaTask } from '#scripts/configs/meta/roomRecord';
import type { RoomTaskState } from '../../saved-data/SavedData';
import { metaHelper } from '../../services/metaHelper';

export type RowTask = MetaTask & { taskId: number; rewards: readonly RewardRecord[] };

/** One task of the room, with its price and what it pays. */
@component('baseInterfaceTaskItemMetaComponent', {
  menu: 'Ruzid/Main/Interface/Tasks/BaseInterfaceTaskItemMetaComponent',
})
export class baseInterfaceTaskItemMetaComponent extends Component {
  /** Not used yet. */
  background: Node | null = null;
  titleLabel: LocalisedLabel | null = null;
  taskIcon: Sprite | null = null;
  button: Button | null = null;
  buttonFreeNode: Node | null = null;
  buttonCostNode: Node | null = null;
  buttonCostLabel: LocalisedLabel | null = null;
  /** Holds the icon of what the task costs. */
  buttonCostResource: Node | null = null;
  buttonBlockedNode: Node | null = null;
  /** Not used yet. */
  buttonBlockedText: Node | null = null;
  /** The node of the label that names the level at which the task unlocks. */
  buttonBlockedTextLabel: Node | null = null;
  rewardsNode: Node | null = null;
  rewardsContent: Node | null = null;
  /** Only in the rooms of events: opens the list of what all tasks pay. */
  infoButton: Node | null = null;
  /** Shown with the number of pieces that the task asks for, if it is more than one. */
  leftNode: Node | null = null;
  leftCountLabel: LocalisedLabel | null = null;
  /** The mark on the button while the player can do the task. */
  attentionIcon: Node | null = null;

  /** Fills the row. Does nothing here, as the look of some rows never changes. */
  setData(_state: RoomTaskState, _task: RowTask): void {}

  /** For rows that change while they are shown. There are none yet. */
  updateData(): void {}

  /** For rows whose button depends on what the player has. */
  updateState(): void {}

  setIcon({ icon }: Pick<MetaTask, 'icon'>): void {
    const picture = metaHelper.getMetaTaskIconView(icon);
    if (picture && this.taskIcon) this.taskIcon.spriteFrame = picture;
  }
}
