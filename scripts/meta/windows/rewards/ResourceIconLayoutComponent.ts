import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { color, component, type LabelOutline, type Node } from '@quorvane/stage';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ResourceIconComponent } from '../../components/ResourceIconComponent';

export interface ResourceIconLayoutOptions extends LayoutOptions {
  /** "#rrggbb", like `labelOutlineColor`. */
  labelColor?: string;
  labelOutlineColor?: string;
  labelOutlineEnabled?: boolean;
  /** The amount stays behind when the icon flies. */
  useRewardIconOnly?: boolean;
  scale?: number;
}

/** One reward in a window. Code that lets its node fly finds this layout on it by name. */
@component('ResourceIconLayoutComponent', { menu: 'Windows/Common/ResourceIconLayoutComponent' })
export class ResourceIconLayoutComponent extends WindowLayoutComponent {
  _resourceIconComponent: ResourceIconComponent | null = null;
  _label: Node | null = null;
  _labelOutline: LabelOutline | null = null;
  _hideForAnimationNodeList: Node[] = [];

  override initialize(options: ResourceIconLayoutOptions = {}): void {
    super.initialize(options);
    const { labelColor, labelOutlineColor, labelOutlineEnabled, scale } = options;
    if (labelColor && this._label) this._label.color = color(labelColor);
    if (this._labelOutline) {
      if (labelOutlineColor) this._labelOutline.color = color(labelOutlineColor);
      if (labelOutlineEnabled !== undefined) this._labelOutline.enabled = labelOutlineEnabled;
    }
    if (scale !== undefined) this.node.scale = scale;
  }

  override setContent({ reward }: { reward: ShownReward }): void {
    this._resourceIconComponent?.setReward(reward);
  }

  getAnimatedReward(): AnimatedReward | undefined {
    const { useRewardIconOnly } = this.getOptions() as ResourceIconLayoutOptions;
    const [isPrioritized, isWhole] = [true, !useRewardIconOnly];
    return this._resourceIconComponent?.getAnimatedReward(isPrioritized, isWhole);
  }

  hideNodesWhenAnimate(): void {
    for (const node of this._hideForAnimationNodeList) node.active = false;
  }
}
