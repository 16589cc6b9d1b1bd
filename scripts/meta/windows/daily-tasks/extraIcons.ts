import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';

type MakeIcon = (reward: ShownReward) => ResourceIconLayoutComponent;

/** Icons of the rewards that other events add to daily tasks. Updates of the window keep the first icons. */
export class ExtraIcons {
  private icons: readonly ResourceIconLayoutComponent[] = [];

  show(rewards: readonly ShownReward[], makeIcon: MakeIcon): void {
    if (this.icons.length === 0) this.icons = rewards.map(makeIcon);
  }

  /** Returns the rewards ready to fly, or null if there are none. */
  get animated(): AnimatedReward[] | null {
    const rewards = this.icons.flatMap((icon) => icon.getAnimatedReward() ?? []);
    return rewards.length > 0 ? rewards : null;
  }
}
