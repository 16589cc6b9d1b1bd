import type { Getter } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';
import type { RewardIcon, RewardResource } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { PlaySoundOnDestroyComponent } from '#scripts/merge-game/presentation/toolkit/sounds';
import { ResourceIconComponent } from './ResourceIconComponent';

interface Options {
  parentNodeGetter: Getter<Node>;
  prefabFactory: { createNode(key?: string): Node };
  /** By resource. */
  collectSounds: Readonly<Record<number, EffectName>>;
  /** The resource type of merge items. */
  mergeItemId: number;
  mergeHelper: Pick<MergeHelper, 'getMergeItemLine'>;
}

const MAX_ICONS = 6;

/** Makes the icons that spill out of a cell of the board. */
export class RewardNodeGenerator {
  constructor(private readonly options: Options) {}

  generate(rewards: readonly RewardResource[]): RewardIcon[] {
    const parent = this.options.parentNodeGetter.get();
    return rewards.flatMap((reward) =>
      Array.from({ length: countOf(reward.amount) }, () => ({ node: this.makeIcon(reward, parent), reward })),
    );
  }

  private makeIcon(reward: RewardResource, parent: Node): Node {
    const { prefabFactory, collectSounds } = this.options;
    const node = prefabFactory.createNode();
    parent.addChild(node);
    node.opacity = 0;
    this.showReward(node, reward);
    if (reward.source) node.position = parent.toLocal(reward.source.toWorld({ x: 0, y: 0 }));
    const sound = collectSounds[reward.type];
    // The node is destroyed when it arrives, and the sound plays then.
    if (sound)
      node.getComponent<PlaySoundOnDestroyComponent>('PlaySoundOnDestroyComponent')?.setSoundName(sound);
    return node;
  }

  /** For a resource without a picture, shows the first item of the line whose item gave the reward. */
  private showReward(node: Node, { type, amount, entity }: RewardResource): void {
    const icon = node.getComponent(ResourceIconComponent);
    icon?.setReward({ type, amount });
    if (!icon || icon.getIconNode()) return;
    const { mergeHelper, mergeItemId: mergeItemType } = this.options;
    const line = entity && mergeHelper.getMergeItemLine(entity.type);
    if (line && line[0] !== undefined) icon.setReward({ type: mergeItemType, amount, mergeItemId: line[0] });
  }
}

/** Returns how many icons are shown. The count grows slowly, so that a fortune doesn't flood the screen. */
function countOf(amount: number): number {
  if (amount === 0) return 0;
  // Also 1 if the amount is missing.
  const count = amount > 0 ? Math.round(Math.log2(amount)) : 1;
  return Math.min(MAX_ICONS, Math.max(1, count));
}
