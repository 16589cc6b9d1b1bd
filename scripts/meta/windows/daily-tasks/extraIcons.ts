import type { AnimatedReward, ShownReward } from '../../../common/rewards/AnimatedReward';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';

type MakeIcon = (reward: ShownReward) => ResourceIconLayoutComponent;

/** The icons of what other events add. They are made once; later contents only change what is beside them. */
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
