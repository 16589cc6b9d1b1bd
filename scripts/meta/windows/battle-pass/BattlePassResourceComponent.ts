import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { color, component, type LabelOutline, type Node } from '@quorvane/stage';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ResourceIconComponent } from '../../components/ResourceIconComponent';
import type { RewardLayoutOptions } from '../rewards/RewardLayoutOptions';

export interface BattlePassResourceContent {
  reward: ShownReward;
}

interface BattlePassResourceOptions extends LayoutOptions {
  /** "#rrggbb" */
  labelOutlineColor?: string;
}

/** One reward of a level. */
@component('BattlePassResourceComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassResourceComponent',
})
export class BattlePassResourceComponent extends WindowLayoutComponent {
  _resourceIconComponent: ResourceIconComponent | null = null;
  _labelOutline: LabelOutline | null = null;

  override initialize(options: BattlePassResourceOptions = {}): void {
    super.initialize(options);
    const { labelOutlineColor = '#000000' } = this.getOptions() as BattlePassResourceOptions;
    if (this._labelOutline) this._labelOutline.color = color(labelOutlineColor);
  }

  override setContent({ reward }: BattlePassResourceContent): void {
    const icon = this._resourceIconComponent;
    if (!icon) return;
    // A single item needs no number.
    icon._dontShowAmount = reward.amount === 1;
    icon.setReward(reward);
  }

  getAnimatedReward(isPrioritized = true): AnimatedReward | undefined {
    return this._resourceIconComponent?.getAnimatedReward(isPrioritized);
  }
}

export interface BattlePassResourcesContent {
  resources: readonly BattlePassResourceContent[];
}

/** The rewards of one level, each in a holder of its own. */
@component('BattlePassResourcesLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassResourcesLayoutComponent',
})
export class BattlePassResourcesLayoutComponent extends WindowLayoutComponent {
  _holders: Node[] = [];
  readonly #icons: BattlePassResourceComponent[] = [];

  override setContent({ resources }: BattlePassResourcesContent): void {
    const { resource = {} } = this.getOptions() as RewardLayoutOptions;
    for (const [index, content] of resources.entries()) {
      this.#icons.push(this._instantiateLayout(this._holders[index]!, resource, content));
    }
  }

  getAnimatedRewards(isPrioritized = true): AnimatedReward[] {
    return this.#icons.flatMap((icon) => icon.getAnimatedReward(isPrioritized) ?? []);
  }
}
